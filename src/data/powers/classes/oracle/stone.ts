import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { daily, features, namesake } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of stone. */
export const stoneRevelations: readonly PouvoirRow[] = [
  ...mystery(111, [
    {
      id: 5122,
      nom_EN: 'Touch of Acid',
      nom_FR: 'Caresse acide',
      ...daily,
      resume_EN: 'Your touch is acid.',
      resume_FR: 'Votre contact est acide.',
    },
    told('txtComb', {
      id: 5123,
      nom_EN: 'Shard Explosion',
      nom_FR: "Explosion d'éclats de pierre",
      ...daily,
      resume_EN:
        'As a swift action, shards pierce all within 10 feet (Reflex half) and make the ground difficult for 1 round.',
      resume_FR:
        'Par une action rapide, des éclats percent tout le monde à 3 m ou moins (Réflexes 1/2) et rendent le sol difficile pendant 1 round.',
    }),
    {
      id: 5124,
      nom_EN: 'Rock Throwing',
      nom_FR: 'Lancer de rochers',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You throw rocks like a giant.',
      resume_FR: 'Vous lancez des rochers comme un géant.',
    },
    {
      id: 5125,
      ...namesake('Earth Glide', 'Nage dans la terre', 'oracle', 'oracle'),
      ...daily,
      activation_utile: true,
      niv_min_typ: 7,
      resume_EN: 'You move through earth like a fish through water.',
      resume_FR: "Vous vous déplacez dans la terre comme un poisson dans l'eau.",
    },
    {
      id: 5127,
      nom_EN: 'Acid Skin',
      nom_FR: 'Peau acide',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You resist acid.',
      resume_FR: "Vous résistez à l'acide.",
    },
    {
      id: 5128,
      nom_EN: 'Steelbreaker Skin',
      nom_FR: 'Peau brisefer',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'Weapons that hit you may break.',
      resume_FR: 'Les armes qui vous touchent peuvent se briser.',
    },
    {
      id: 5129,
      nom_EN: 'Mighty Pebble',
      nom_FR: 'Puissant caillou',
      ...daily,
      resume_EN: 'A pebble that you throw explodes like a boulder.',
      resume_FR: 'Un caillou lancé par vous explose comme un rocher.',
    },
    {
      id: 5130,
      nom_EN: 'Stone Stability',
      nom_FR: 'Stabilité de la pierre',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'You are hard to trip or push.',
      resume_FR: 'Il est difficile de vous renverser ou de vous pousser.',
      ...gives({ bousculade_DMD: 4, croc_en_jambe_DMD: 4 }),
    },
    {
      id: 5131,
      nom_EN: 'Crystal Sight',
      nom_FR: 'Vision cristalline',
      ...daily,
      resume_EN: 'You see through stone.',
      resume_FR: 'Vous voyez à travers la pierre.',
    },
    told('txtSorts', {
      id: 8506,
      nom_EN: 'Clobbering Strike',
      nom_FR: 'Passage à tabac',
      typ_ExtSurMag: 'Ext',
      resume_EN: 'After a critical hit with a spell, you can trip its victim as a swift action, at no risk.',
      resume_FR:
        'Après un critique avec un sort, vous pouvez faire un croc-en-jambe à sa victime par une action rapide, sans risque.',
    }),
  ]),
  ...features('Sur', [
    {
      id: 8198,
      nom_EN: 'Final Revelation [Stone]',
      nom_FR: 'Révélation finale [Pierre]',
      ...gives({
        txtSorts: [
          'Final Revelation [Stone] - acid and earth spells can take Enlarge, Extend, Silent or Still Spell at no cost',
          "Révélation finale [Pierre] - vos sorts d'acide et de terre peuvent être étendus en portée ou en durée, silencieux ou statiques sans coût",
        ],
      }),
      domaine: 111,
    },
  ]),
];
