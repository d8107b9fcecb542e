import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { limited, magic } from './item-rows';

/** What the remaining wondrous items of the core rulebook do for whoever wears or carries them. */
export const costlyItems: readonly PouvoirRow[] = magic([
  {
    id: 2044,
    nom_EN: 'Mask of the Skull',
    nom_FR: 'Masque de mort',
    ...gives({
      txtComb: [
        'Mask of the Skull - 1/day, it flies up to 50 ft and kills by its touch (Fortitude DC 20)',
        "Masque de mort - 1/j, il vole jusqu'à 15 m et tue par son contact (Vigueur DD 20)",
      ],
    }),
  },
  {
    id: 2045,
    nom_EN: 'Cloak of Displacement, Minor',
    nomV_EN: 'Minor Cloak of Displacement',
    nom_FR: 'Cape de déplacement inférieure',
    ...gives({ txtCA: ['Displacement - 20% miss chance', "Déplacement - 20% d'échec"] }),
  },
  {
    id: 2047,
    nom_EN: 'Helm of Underwater Action',
    nom_FR: "Heaume d'action sous-marine",
    ...gives({
      txtComb: [
        'Underwater - you breathe, and see five times as far as others',
        "Sous l'eau - vous respirez et voyez cinq fois plus loin que les autres",
      ],
    }),
  },
  {
    id: 2049,
    nom_EN: 'Eyes of Doom',
    nom_FR: 'Yeux funestes',
    ...gives({ pou_mag: '11///c_3071,///v_2432,///1s_2489d16,' }),
  },
  {
    id: 2053,
    nom_EN: 'Cube of Frost Resistance',
    nom_FR: 'Cube de résistance au froid',
    ...limited({
      txtRes: [
        'Cube of Frost Resistance - within 5 ft it stops up to 100 points of cold damage a day',
        "Cube de résistance au froid - à 1,50 m, il arrête jusqu'à 100 points de dégâts de froid par jour",
      ],
    }),
  },
  {
    id: 2054,
    nom_EN: 'Helm of Telepathy',
    nom_FR: 'Heaume de télépathie',
    ...gives({ pou_mag: '5///v_2525,///1j_2488d14,' }),
  },
  {
    id: 2055,
    nom_EN: 'Periapt of Proof against Poison',
    nom_FR: "Pendentif d'antidote",
    ...gives({ imm_poison: true }),
  },
  {
    id: 2086,
    nom_EN: 'Ioun Stone, Orange Prism',
    nomV_EN: 'Orange Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme orange',
    ...gives({ NLS_pui: 1 }),
  },
  {
    id: 2087,
    nom_EN: 'Ioun Stone, Pale Green Prism',
    nomV_EN: 'Pale Green Prism Ioun Stone',
    nom_FR: 'Pierre ioun, prisme vert pâle',
    ...gives({ attaque_comp: 1, JS_comp: 1, comp_glob_com: 1, test_de_carac: 1 }),
  },
  {
    id: 2089,
    nom_EN: 'Lantern of Revealing',
    nom_FR: 'Lanterne de révélation',
    ...gives({
      txtComp: [
        'Lantern of Revealing - its light shows what is invisible within 25 ft',
        'Lanterne de révélation - sa lumière montre ce qui est invisible à 7,50 m',
      ],
    }),
  },
  {
    id: 2090,
    nom_EN: 'Amulet of Proof against Detection and Location',
    nom_FR: "Amulette d'antidétection",
    ...gives({ pou_mag: '8///c_2984,' }),
  },
  { id: 2091, nom_EN: 'Scarab of Protection', nom_FR: 'Scarabée de protection', ...gives({ RM: 20 }) },
  {
    id: 2099,
    nom_EN: 'Boots of Teleportation',
    nom_FR: 'Bottes de téléportation',
    ...gives({ pou_mag: '9///3j_2538,' }),
  },
  { id: 2100, nom_EN: 'Wings of Flying', nom_FR: 'Ailes de vol', ...gives({ VD_vol_bon: 60, vol_man: 3 }) },
  {
    id: 2107,
    nom_EN: 'Helm of Teleportation',
    nom_FR: 'Heaume de téléportation',
    ...gives({ pou_mag: '9///3j_2538,' }),
  },
  { id: 2112, nom_EN: 'Mantle of Faith', nom_FR: 'Manteau de la foi', ...gives({ RD_mal: 5 }) },
  { id: 2115, nom_EN: 'Mantle of Spell Resistance', nom_FR: 'Manteau de résistance à la magie', ...gives({ RM: 21 }) },
  {
    id: 2119,
    nom_EN: 'Helm of Brilliance',
    nom_FR: 'Heaume de mille feux',
    ...gives({
      res_feu: 30,
      txtComb: [
        'Helm of Brilliance - your weapon can burn like a flaming one; its gems hold prismatic sprays, walls of fire, fireballs and daylight',
        'Heaume de mille feux - votre arme peut brûler comme une arme de feu ; ses gemmes renferment rayons prismatiques, murs de feu, boules de feu et lumières du jour',
      ],
    }),
  },
]);
