import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, effects, features, manyADay } from '../features';

/** What the Sun domain and its subdomains give. */
export const sunPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 3762, nom_EN: "Sun's Blessing", nom_FR: 'Bénédiction solaire', domaine: 30 },
    told('txtComb', {
      id: 3763,
      nom_EN: 'Nimbus of Light',
      nom_FR: 'Halo lumineux',
      ...aura,
      ...daily,
      domaine: 30,
      resume_EN: 'Daylight within 30 feet dispels darkness and deals your level in damage to undead each round.',
      resume_FR:
        'À 9 m ou moins, la lumière du jour dissipe les ténèbres et inflige votre niveau en dégâts aux morts-vivants à chaque round.',
    }),
    told('txtComp', {
      id: 6320,
      nom_EN: "Day's Resurgence",
      nom_FR: 'Renouveau du jour',
      ...daily,
      domaine: 247,
      resume_EN: 'In 10 minutes, you give a creature the benefit of 8 hours of rest.',
      resume_FR: 'En 10 minutes, vous procurez à une créature les bienfaits de 8 heures de repos.',
    }),
    told('txtComb', {
      id: 6321,
      nom_EN: 'Blinding Flash',
      nom_FR: 'Éclair aveuglant',
      ...attack,
      ...manyADay,
      domaine: 248,
      resume_EN: 'A flash dazzles all within 20 feet, and blinds the weaker for 1d4 rounds (Fortitude negates).',
      resume_FR:
        'Un éclair éblouit tout le monde à 6 m ou moins, et aveugle 1d4 rounds les plus faibles (Vigueur annule).',
    }),
  ]),
  ...effects('Sur', [
    told('txtComb', {
      id: 3764,
      nom_EN: 'Nimbus of Light',
      nom_FR: 'Halo lumineux',
      resume_EN: 'Daylight within 30 feet dispels darkness and deals your level in damage to undead each round.',
      resume_FR:
        'À 9 m ou moins, la lumière du jour dissipe les ténèbres et inflige votre niveau en dégâts aux morts-vivants à chaque round.',
    }),
  ]),
];
