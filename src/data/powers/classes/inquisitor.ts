import type { PouvoirRow } from '../../../model/pouvoir';
import { asking, gives } from '../effects';
import { attack, choices, daily, defence, effects, features, namesake, onAttacks } from '../features';

/** What inquisitors gain by level. */
export const inquisitorPowers: readonly PouvoirRow[] = [
  ...choices('Ext', [{ id: 50, nom_EN: 'Domain', nom_FR: 'Domaine' }]),
  ...features('Sur', [
    { id: 51, nom_EN: 'Judgment', nom_FR: 'Jugement', ...attack, ...daily },
    { id: 5008, nom_EN: 'Judgment [Smiting]', nom_FR: 'Jugement [Châtiment]', ...attack, activation_utile: true },
    { id: 5009, nom_EN: 'Judgment [Destruction]', nom_FR: 'Jugement [Destruction]', activation_utile: true },
    { id: 5010, nom_EN: 'Judgment [Healing]', nom_FR: 'Jugement [Guérison]', activation_utile: true },
    { id: 5011, nom_EN: 'Judgment [Justice]', nom_FR: 'Jugement [Justice]', activation_utile: true },
    { id: 5012, nom_EN: 'Judgment [Piercing]', nom_FR: 'Jugement [Pénétrant]', activation_utile: true },
    { id: 5013, nom_EN: 'Judgment [Protection]', nom_FR: 'Jugement [Protection]', ...defence, activation_utile: true },
    { id: 5014, nom_EN: 'Judgment [Purity]', nom_FR: 'Jugement [Pureté]', ...defence, activation_utile: true },
    {
      id: 5015,
      nom_EN: 'Judgment [Resiliency]',
      nom_FR: 'Jugement [Résilience]',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'aliC',
    },
    {
      id: 5016,
      nom_EN: 'Judgment [Resistance]',
      nom_FR: 'Jugement [Résistance]',
      ...defence,
      activation_utile: true,
      variable_a_entrer: 'ele',
    },
    { id: 5017, nom_EN: 'Second Judgment', nom_FR: 'Deuxième jugement' },
    { id: 5018, nom_EN: 'Third Judgment', nom_FR: 'Troisième jugement' },
    { id: 5023, nom_EN: 'Bane', nom_FR: 'Arme tueuse', ...attack, ...daily, ...onAttacks },
    { id: 5026, nom_EN: 'Bane, Greater', nom_FR: 'Arme tueuse supérieure', ...daily },
    { id: 5029, nom_EN: 'True Judgment', nom_FR: 'Jugement véritable', ...attack },
    {
      id: 5303,
      nom_EN: "Judgment [Witch's Bane]",
      nom_FR: 'Jugement [Fléau des sorcières]',
      ...attack,
      activation_utile: true,
    },
    { id: 5304, nom_EN: "Witch's Bane", nom_FR: 'Fléau des sorcières' },
  ]),
  ...features('Ext', [
    { id: 52, nom_EN: 'Stern Gaze', nom_FR: 'Regard sévère' },
    { id: 53, nom_EN: 'Monster Lore', nom_FR: 'Connaissance des monstres' },
    { id: 5019, nom_EN: 'Cunning Initiative', nom_FR: 'Initiative rusée' },
    {
      id: 5021,
      nom_EN: 'Solo Tactics',
      nom_FR: 'Tactiques solitaires',
      ...gives({
        txtComb: [
          'Solo Tactics - your allies count as if they had your teamwork feats when these feats help you',
          "Tactiques solitaires - vos alliés comptent comme s'ils avaient vos dons d'équipe quand ces dons vous aident",
        ],
      }),
    },
    {
      id: 5022,
      ...namesake('Teamwork Feat', "Don d'équipe", 'inquisitor, change', 'inquisiteur, changement'),
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'donEq',
      ...asking('tout'),
    },
    {
      id: 5025,
      nom_EN: 'Stalwart',
      nom_FR: 'Inébranlable',
      ...defence,
      ...gives({
        txtJS: [
          'Stalwart - a Fortitude or Will save that would halve an effect avoids it altogether, but not in heavy armor',
          "Inébranlable - un jet de Vigueur ou de Volonté qui réduirait un effet l'annule entièrement, sauf en armure lourde",
        ],
      }),
    },
    {
      id: 5027,
      nom_EN: 'Exploit Weakness',
      nom_FR: 'Exploitation des faiblesses',
      ...attack,
      ...gives({
        txtComb: [
          'Exploit Weakness - a confirmed critical hit ignores damage reduction and stops regeneration for 1 round',
          'Exploitation des faiblesses - un coup critique confirmé ignore la réduction de dégâts et interrompt la régénération pendant 1 round',
        ],
      }),
    },
    {
      id: 5028,
      nom_EN: 'Slayer',
      nom_FR: 'Exterminateur',
      activation_utile: true,
      variable_a_entrer: 'jugements',
      ...asking('tout'),
    },
    { id: 5299, nom_EN: 'Spell Sage', nom_FR: 'Sage des sorts' },
    { id: 5300, nom_EN: 'Knowledgeable Defense', nom_FR: 'Défense savante', ...defence, ...daily },
  ]),
  ...features('Mag', [
    { id: 5020, nom_EN: 'Detect Alignment', nom_FR: "Détection de l'alignement" },
    { id: 5024, nom_EN: 'Discern Lies', nom_FR: 'Détection du mensonge', ...daily },
  ]),
  ...choices('Nat', [{ id: 5030, ...namesake('Teamwork Feat', "Don d'équipe", 'inquisitor', 'inquisiteur') }]),
  ...effects('Ext', [
    { id: 5301, nom_EN: 'Knowledgeable Defense', nom_FR: 'Défense savante', variable_a_entrer: 'varEtCAJS' },
  ]),
];
