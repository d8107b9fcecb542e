/*
 * Lists the powers of the aquatic bloodline, in one features call for each kind of ability: 'Mag',
 * 'Ext', 'Sur' and 'Nat'. Here the bloodline's code stands in the rows and not in a shared last
 * argument, so a new row has to bring its own.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, defence, features, manyADay, namesake } from '../features';

/**
 * Telepathy has two rows, 6338 and the [Call] variant 6341, and only the first has lignage. Deep
 * One, 6340, combines numbers from gives with a summary for what numbers do not express, such as
 * evasion under water. Its 120 feet is 36 m in French.
 */
export const aquaticPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6336, nom_EN: 'Dehydrating Touch', nom_FR: 'Toucher déshydratant', ...attack, ...manyADay, lignage: '67,' },
    { id: 6339, nom_EN: 'Raise the Deep', nom_FR: 'Soulèvement des profondeurs', lignage: '67,' },
  ]),
  ...features('Ext', [
    {
      id: 6337,
      ...namesake('Aquatic Adaptation', 'Adaptation aquatique', 'sorcerer', 'ensorceleur'),
      ...defence,
      lignage: '67,',
    },
    told('txtComb', {
      id: 6340,
      nom_EN: 'Deep One',
      nom_FR: 'Créature des profondeurs',
      ...defence,
      lignage: '67,',
      ...gives({ per_av: 60, RD_perforant: 10, res_froid: 20 }),
      resume_EN:
        'You move freely at all times. Under water you have evasion and blindsight 120 feet, and pressure does not harm you.',
      resume_FR:
        "Vous bougez toujours librement. Sous l'eau, vous avez l'esquive totale et la vision aveugle à 36 m, et la pression ne vous nuit pas.",
    }),
  ]),
  ...features('Sur', [
    { id: 6338, nom_EN: 'Aquatic Telepathy', nom_FR: 'Télépathie aquatique', ...daily, lignage: '67,' },
    { id: 6341, nom_EN: 'Aquatic Telepathy [Call]', nom_FR: 'Télépathie aquatique [Appel]', ...daily },
  ]),
  ...features('Nat', [
    told('txtSorts', {
      id: 4467,
      nom_EN: 'Bloodline Arcana [Aquatic]',
      nom_FR: 'Arcanes de lignage [Aquatique]',
      lignage: '67,',
      resume_EN:
        'Your water spells gain +1 caster level, and the aquatic creatures that you summon +1 (morale) on attack and damage rolls.',
      resume_FR:
        "Vos sorts d'eau gagnent +1 au NLS, et les créatures aquatiques que vous convoquez +1 (moral) aux attaques et aux dégâts.",
    }),
  ]),
];
