import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, features, manyADay, onAttacks } from '../features';

/** What the Chaos domain and its subdomains give. */
export const chaosPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3699, nom_EN: 'Touch of Chaos', nom_FR: 'Toucher du chaos', ...attack, ...manyADay, domaine: 4 },
  ]),
  ...features('Sur', [
    {
      id: 3700,
      nom_EN: 'Chaos Blade',
      nom_FR: 'Lame du chaos',
      ...daily,
      ...onAttacks,
      domaine: 4,
      resume_EN: 'A weapon that you touch becomes anarchic.',
      resume_FR: 'Une arme que vous touchez devient anarchique.',
    },
    told('txtComb', {
      id: 6265,
      nom_EN: 'Aura of Chaos',
      nom_FR: 'Aura de chaos',
      ...aura,
      ...daily,
      domaine: 174,
      resume_EN: 'Foes within 30 feet name their action, then do another one (Will negates).',
      resume_FR: 'Les ennemis à 9 m ou moins annoncent leur action, puis en accomplissent une autre (Volonté annule).',
    }),
    told('txtComb', {
      id: 8157,
      nom_EN: 'Hasten the End',
      nom_FR: 'Fin précipitée',
      ...attack,
      domaine: 173,
      ...daily,
      resume_EN: 'As an immediate action, you shorten each helpful effect on a target by one unit of its duration.',
      resume_FR: "Par une action immédiate, vous abrégez d'une unité de durée chaque effet bénéfique d'une cible.",
    }),
    told('txtSorts', {
      id: 8158,
      nom_EN: 'Intense Celebration',
      nom_FR: 'Célébration intense',
      domaine: 175,
      resume_EN: 'Your spells that give a morale bonus last twice as long.',
      resume_FR: 'Vos sorts qui donnent un bonus de moral durent deux fois plus longtemps.',
    }),
    told('txtSorts', {
      id: 8159,
      nom_EN: 'Aura of Bedlam',
      nom_FR: 'Aura de chahut',
      ...aura,
      domaine: 176,
      ...daily,
      resume_EN: 'Foes within 30 feet take the penalty on concentration checks.',
      resume_FR: 'Les ennemis à 9 m ou moins subissent le malus à leurs tests de concentration.',
    }),
  ]),
];
