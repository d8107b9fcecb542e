import type { PouvoirRow } from '../../../../model/pouvoir';
import { daily, effects, features } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of bones. */
export const bonesRevelations: readonly PouvoirRow[] = [
  ...mystery(110, [
    {
      id: 5103,
      nom_EN: 'Armor of Bones',
      nom_FR: "Armure d'os",
      ...daily,
      resume_EN: 'You call up an armor of bones.',
      resume_FR: "Vous créez une armure d'os.",
    },
    {
      id: 5104,
      nom_EN: 'Undead Servitude',
      nom_FR: 'Servitude des morts-vivants',
      ...daily,
      resume_EN: 'You can command undead.',
      resume_FR: 'Vous pouvez contrôler les morts-vivants.',
    },
    {
      id: 5105,
      nom_EN: 'Bleeding Wounds',
      nom_FR: 'Blessures sanglantes',
      resume_EN: 'Your negative energy leaves bleeding wounds.',
      resume_FR: 'Votre énergie négative fait saigner.',
    },
    {
      id: 5106,
      nom_EN: "Death's Touch",
      nom_FR: 'Contact de la mort',
      ...daily,
      resume_EN: 'Your touch wounds the living and heals undead.',
      resume_FR: 'Votre contact blesse les vivants et soigne les morts-vivants.',
    },
    {
      id: 5107,
      nom_EN: 'Near Death',
      nom_FR: 'Proche de la mort',
      resume_EN: 'You resist disease, poison and mental effects.',
      resume_FR: 'Vous résistez aux maladies, aux poisons et aux effets mentaux.',
    },
    {
      id: 5108,
      nom_EN: 'Spirit Walk',
      nom_FR: 'Marche des esprits',
      ...daily,
      niv_min_typ: 11,
      resume_EN: 'You become incorporeal for a short time.',
      resume_FR: 'Vous devenez intangible un court moment.',
    },
    {
      id: 5109,
      nom_EN: 'Raise the Dead',
      nom_FR: 'Relever les morts',
      ...daily,
      resume_EN: 'You call up undead servants for a short time.',
      resume_FR: 'Vous créez brièvement des serviteurs morts-vivants.',
    },
    {
      id: 5110,
      nom_EN: 'Resist Life',
      nom_FR: 'Résistance à la vie',
      resume_EN: 'Positive energy treats you like an undead.',
      resume_FR: "L'énergie positive vous traite comme un mort-vivant.",
    },
    {
      id: 5111,
      nom_EN: 'Soul Siphon',
      nom_FR: 'Siphon des âmes',
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You drain the life force of a creature.',
      resume_FR: "Vous drainez l'énergie vitale d'une créature.",
    },
    {
      id: 5112,
      nom_EN: 'Voice of the Grave',
      nom_FR: 'Voix de la tombe',
      ...daily,
      resume_EN: 'You speak with the dead.',
      resume_FR: 'Vous parlez avec les morts.',
    },
  ]),
  ...features('Sur', [
    { id: 5113, nom_EN: 'Final Revelation [Bones]', nom_FR: 'Révélation finale [Os]', domaine: 110 },
  ]),
  ...effects('Sur', [{ id: 5114, nom_EN: 'Armor of Bones', nom_FR: "Armure d'os", domaine: 110 }], {
    type: 'revelation',
  }),
];
