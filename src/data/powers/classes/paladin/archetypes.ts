import type { PouvoirRow } from '../../../../model/pouvoir';
import { asking, gives } from '../../effects';
import { attack, aura, choices, daily, defence, effects, features, meleeMode, namesake } from '../../features';

/** What the archetypes and oaths of paladins bring. */
export const paladinArchetypes: readonly PouvoirRow[] = [
  // Shining knight, divine defender, undead scourge, warrior of the holy light, sacred servant
  ...features('Sur', [
    { id: 5510, nom_EN: 'Smite Evil [Undead]', nom_FR: 'Châtiment du mal [Morts-vivants]' },
    { id: 6604, nom_EN: 'Aura of Life', nom_FR: 'Aura de vie', ...aura },
    { id: 6606, nom_EN: "Knight's Charge", nom_FR: 'Charge chevaleresque', ...attack },
    { id: 6608, nom_EN: 'Shared Defense', nom_FR: 'Défense commune', ...aura },
    { id: 6611, nom_EN: 'Undead Annihilation', nom_FR: 'Anéantissement des morts-vivants', ...attack },
    { id: 6614, nom_EN: 'Power of Faith', nom_FR: 'Pouvoir de la foi', ...aura },
    { id: 6615, nom_EN: 'Shining Light', nom_FR: 'Lumière éclatante', ...attack, ...daily },
    {
      id: 8211,
      nom_EN: 'Charitable Hands',
      nom_FR: 'Mains charitables',
      ...gives({
        txtComb: [
          'Charitable Hands - your lay on hands heals others by half as much again, and yourself by half',
          'Mains charitables - votre imposition des mains soigne les autres de moitié en plus, et vous de moitié en moins',
        ],
      }),
    },
    {
      id: 8212,
      nom_EN: 'Channel Wrath',
      nom_FR: 'Canalisation de la colère',
      ...attack,
      ...gives({
        txtComb: [
          'Channel Wrath - you can spend two uses of lay on hands for another smite evil',
          'Canalisation de la colère - vous pouvez dépenser deux impositions des mains pour un châtiment du mal de plus',
        ],
      }),
    },
    {
      id: 8213,
      nom_EN: 'Powerful Justice',
      nom_FR: 'Justice puissante',
      ...attack,
      ...gives({
        txtComb: [
          'Powerful Justice - for a use of smite evil, your allies add its damage bonus for a minute',
          'Justice puissante - pour un châtiment du mal, vos alliés ajoutent son bonus aux dégâts pendant une minute',
        ],
      }),
    },
  ]),
  ...features('Ext', [{ id: 6605, nom_EN: 'Skilled Rider', nom_FR: 'Cavalier émérite' }]),
  ...features('Mag', [
    { id: 6609, nom_EN: 'Divine Bond (Armor)', nom_FR: 'Pacte divin (armure)', ...daily },
    { id: 6619, nom_EN: 'Divine Bond (Holy Symbol)', nom_FR: 'Pacte divin (symbole sacré)', ...daily },
    { id: 6620, nom_EN: 'Call Celestial Ally', nom_FR: "Appel d'un allié céleste", ...daily },
  ]),
  ...choices('Nat', [{ id: 6618, ...namesake('Domain', 'Domaine', 'sacred servant', 'serviteur sacré') }]),
  ...effects('Sur', [
    { id: 6607, nom_EN: 'Skilled Rider', nom_FR: 'Cavalier émérite' },
    { id: 6610, nom_EN: 'Shared Defense', nom_FR: 'Défense commune', variable_a_entrer: 'var' },
    { id: 6616, nom_EN: 'Power of Faith', nom_FR: 'Pouvoir de la foi', variable_a_entrer: 'elenls' },
  ]),
  ...effects('Mag', [
    {
      id: 5508,
      nom_EN: 'Divine Bond (Armor)',
      nom_FR: 'Pacte divin (armure)',
      variable_a_entrer: 'armuSac',
      ...asking('tout'),
    },
    {
      id: 6622,
      nom_EN: 'Divine Bond (Lay on Hands)',
      nom_FR: 'Pacte divin (imposition des mains)',
      variable_a_entrer: 'var',
    },
    {
      id: 6623,
      nom_EN: 'Divine Bond (Holy Symbol)',
      nom_FR: 'Pacte divin (symbole sacré)',
      variable_a_entrer: 'symbSac',
      ...asking('tout'),
    },
  ]),
  // Oaths
  ...features('Mag', [
    { id: 7718, ...namesake('Detect Chaos', 'Détection du Chaos', 'paladin', 'paladin') },
    { id: 7750, nom_EN: 'Detect Undead', nom_FR: 'Détection des morts-vivants' },
  ]),
  ...features('Sur', [
    {
      id: 7719,
      ...namesake('Smite Chaos', 'Châtiment du Chaos', 'paladin', 'paladin'),
      ...attack,
      ...daily,
      ...meleeMode,
    },
    { id: 7736, nom_EN: 'Pure of Mind', nom_FR: "Pureté d'esprit", ...defence },
    { id: 7738, nom_EN: 'Aura of Purity', nom_FR: 'Aura de pureté', ...aura },
    { id: 7740, nom_EN: 'Cast into the Void', nom_FR: 'Bannissement dans le vide', ...attack },
    { id: 7743, nom_EN: 'Anchoring Aura', nom_FR: "Aura d'ancrage", ...aura },
    { id: 7744, nom_EN: 'Holy Vessel', nom_FR: 'Réceptacle sacré' },
    { id: 7747, nom_EN: 'Loyal Oath', nom_FR: 'Serment loyal', ...daily },
    { id: 7752, nom_EN: 'Aura of Life (Oath)', nom_FR: 'Aura de vie (serment)', ...aura },
    { id: 7753, nom_EN: 'Channel against Undead', nom_FR: 'Canalisation contre les morts-vivants', ...attack },
    { id: 7762, nom_EN: 'Divine Bond against Dragons', nom_FR: 'Pacte divin contre les dragons' },
    { id: 7763, nom_EN: 'Champion against Dragons', nom_FR: 'Champion contre les dragons' },
  ]),
  ...features('Ext', [{ id: 7756, nom_EN: 'Hold the Line', nom_FR: 'Tenir la ligne', ...defence }]),
  ...effects('Sur', [
    { id: 7742, nom_EN: 'Cleansing Flame', nom_FR: 'Flamme purificatrice', variable_a_entrer: 'ally_enn' },
    {
      id: 7745,
      nom_EN: 'Holy Vessel (Armor)',
      nom_FR: 'Réceptacle sacré (armure)',
      variable_a_entrer: 'recSacA',
      ...asking('tout'),
    },
    {
      id: 7746,
      nom_EN: 'Holy Vessel (Shield)',
      nom_FR: 'Réceptacle sacré (bouclier)',
      variable_a_entrer: 'recSacB',
      ...asking('tout'),
    },
    { id: 7751, nom_EN: 'Ghost Hunter', nom_FR: 'Chasseur de fantômes', ...asking('tout') },
    { id: 7757, nom_EN: 'Holy Reach', nom_FR: 'Allonge sacrée', ...asking('tout') },
  ]),
];
