import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, aura, daily, defence, features, namesake, weakness } from '../features';

const monster = { type: 'pouvoir de monstre' } as const;

/** What creatures of many kinds can do. A creature's record says which of them it has, and with what numbers. */
export const universalAbilities: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      { id: 2194, nom_EN: 'Amphibious', nom_FR: 'Amphibie', ...gives({ pas_besoin_respirer: true }) },
      { id: 2195, nom_EN: 'Pull', nom_FR: 'Attirer', ...attack },
      {
        id: 2196,
        nom_EN: 'Light Blindness',
        nom_FR: 'Aveuglé par la lumière',
        ...weakness,
        ...gives({
          txtComb: [
            'Light Blindness - blinded for 1 rd by bright light, then dazzled',
            'Aveuglé par la lumière - une lumière vive vous aveugle pendant 1 rd, puis vous éblouit',
          ],
        }),
      },
      { id: 2197, nom_EN: 'Pounce', nom_FR: 'Bond', ...attack },
      { id: 2199, nom_EN: 'Powerful Charge', nom_FR: 'Charge puissante', ...attack },
      { id: 2200, nom_EN: 'Burn', nom_FR: 'Combustion', ...attack },
      { id: 2201, nom_EN: 'Constrict', nom_FR: 'Constriction', ...attack },
      { id: 2202, nom_EN: 'Trip', nom_FR: 'Croc-en-jambe', ...attack },
      { id: 2203, nom_EN: 'Distraction', ...attack },
      { id: 2204, nom_EN: 'Swallow Whole', nom_FR: 'Engloutissement', ...attack },
      { id: 2205, nom_EN: 'Grab', nom_FR: 'Étreinte', ...attack },
      { id: 2206, nom_EN: 'Rend', nom_FR: 'Éventration', ...attack },
      {
        id: 2207,
        nom_EN: 'Ferocity',
        nom_FR: 'Férocité',
        ...defence,
        ...gives({
          txtCA: [
            'Ferocity - below 0 hit points you fight on, staggered, and lose 1 hit point a round',
            'Férocité - sous 0 point de vie, vous vous battez encore, chancelant, et perdez 1 point de vie par round',
          ],
        }),
      },
      { id: 2208, nom_EN: 'Incorporeal', nom_FR: 'Intangible', ...defence, ...gives({ rend_intangible: true }) },
      { id: 2209, nom_EN: 'Rock Throwing', nom_FR: 'Lancer de rochers', ...attack },
      { id: 2210, ...namesake('Paralysis', 'Paralysie', 'creature', 'créature'), ...attack },
      { id: 2220, nom_EN: 'Rake', nom_FR: 'Pattes arrière', ...attack },
      { id: 2221, nom_EN: 'Trample', nom_FR: 'Piétinement', ...attack },
      { id: 2224, nom_EN: 'Frightful Presence', nom_FR: 'Présence terrifiante', ...aura },
      { id: 2225, nom_EN: 'Stench', nom_FR: 'Puanteur', ...aura },
      {
        id: 2227,
        nom_EN: 'Rock Catching',
        nom_FR: 'Réception de rochers',
        ...defence,
        ...gives({
          txtCA: [
            'Rocks - once a rd, Reflex DC 15 (20 Medium, 25 Large) to catch one that would hit you',
            'Rochers - une fois par rd, Réflexes DD 15 (20 taille M, 25 taille G) pour en attraper un qui vous toucherait',
          ],
        }),
      },
      { id: 2228, nom_EN: 'Bleed', nom_FR: 'Saignement', ...attack },
      {
        id: 2229,
        nom_EN: 'Light Sensitivity',
        nom_FR: 'Sensibilité à la lumière',
        ...weakness,
        ...gives({
          txtComb: [
            'Light Sensitivity - dazzled in bright light',
            'Sensibilité à la lumière - ébloui par une lumière vive',
          ],
        }),
      },
      { id: 2240, nom_EN: 'Web', nom_FR: 'Toile', ...attack, ...daily },
      { id: 2244, nom_EN: 'Channel Resistance', nom_FR: 'Résistance à la canalisation', ...defence },
      { id: 2246, nom_EN: 'Vulnerability to Fire', nom_FR: 'Vulnérabilité au feu', ...weakness },
      { id: 2247, nom_EN: 'Vulnerability to Cold', nom_FR: 'Vulnérabilité au froid', ...weakness },
      { id: 2248, nom_EN: 'Vulnerability to Sonic', nom_FR: 'Vulnérabilité au son', ...weakness },
      { id: 2249, nom_EN: 'Vulnerability to Electricity', nom_FR: "Vulnérabilité à l'électricité", ...weakness },
      { id: 2250, nom_EN: 'Vulnerability to Acid', nom_FR: "Vulnérabilité à l'acide", ...weakness },
      { id: 2409, nom_EN: 'Hold Breath', nom_FR: 'Retenir son souffle' },
      { id: 2427, nom_EN: 'Jet', nom_FR: 'Propulsion' },
      { id: 2431, nom_EN: 'Compression' },
      { id: 4804, nom_EN: 'Freeze', nom_FR: 'Immobilité' },
      { id: 5267, nom_EN: 'Push', nom_FR: 'Repousser', ...attack },
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      { id: 2169, nom_EN: 'Energy Drain', nom_FR: "Absorption d'énergie", ...attack },
      { id: 2198, nom_EN: 'Change Shape', nom_FR: 'Changement de forme' },
      { id: 2230, nom_EN: 'Breath Weapon', nom_FR: 'Souffle', ...attack },
      { id: 2232, nom_EN: 'Fear', nom_FR: 'Terreur', ...attack },
      { id: 2233, ...namesake('Fear', 'Terreur', 'aura', 'aura'), ...aura },
      { id: 2234, ...namesake('Fear', 'Terreur', 'cone', 'cône'), ...attack },
      { id: 2235, ...namesake('Fear', 'Terreur', 'ray', 'rayon'), ...attack },
      { id: 2242, nom_EN: 'Whirlwind', nom_FR: 'Tourbillon', ...attack },
    ],
    monster,
  ),
  ...features(
    'Mag',
    [{ id: 2473, nom_EN: 'Summon', nom_FR: 'Convocation', sort_info_parant: true, ...attack }],
    monster,
  ),
];
