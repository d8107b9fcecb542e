/*
 * Describes the Shadow bloodline in four groups, one for each kind of power, spread into a single
 * list. Rows whose effect needs words go through told with a field name, except the arcana, which
 * gives its finished lines under txtComp.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features, manyADay, namesake } from '../features';

/**
 * Shadow Master writes no nom_EN or nom_FR: its names come from namesake, which is handed the name
 * and the class word in each language. The arcana's bonus equals the level of the spell just cast,
 * so a darkness spell of level 2 gives +2 to Stealth for 1 to 4 rounds.
 */
export const shadowPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 6356, nom_EN: 'Shadowstrike', nom_FR: "Frappe de l'ombre", ...attack, ...manyADay, lignage: '93,' },
    { id: 6358, nom_EN: 'Shadow Well', nom_FR: "Puits d'ombre", ...daily, lignage: '93,' },
    told('txtSorts', {
      id: 6359,
      nom_EN: 'Enveloping Darkness',
      nom_FR: 'Ténèbres enveloppantes',
      ...daily,
      lignage: '93,',
      resume_EN: 'You create a deeper darkness in which you see, and which entangles all others.',
      resume_FR: 'Vous créez des ténèbres profondes où vous voyez, et qui enchevêtrent tous les autres.',
    }),
  ]),
  ...features('Ext', [{ id: 6357, nom_EN: 'Nighteye', nom_FR: 'Œil nocturne', lignage: '93,' }]),
  ...features('Sur', [
    told('txtSorts', {
      id: 6360,
      ...namesake('Shadow Master', 'Maître des ombres', 'sorcerer', 'ensorceleur'),
      lignage: '93,',
      ...gives({ vis_ten: 1 }),
      resume_EN: 'Your shadow conjurations and shadow evocations are 20% more real.',
      resume_FR: "Vos convocations d'ombres et magies des ombres sont 20% plus réelles.",
    }),
  ]),
  ...features('Nat', [
    {
      id: 6355,
      nom_EN: 'Bloodline Arcana [Shadow]',
      nom_FR: 'Arcanes de lignage [Ombre]',
      ...gives({
        txtComp: [
          'Bloodline Arcana [Shadow] - after a spell of darkness or shadow, its level counts as a bonus to Stealth for 1d4 rounds',
          "Arcanes de lignage [Ombre] - après un sort d'obscurité ou d'ombre, son niveau s'ajoute à vos tests de Discrétion pendant 1d4 rounds",
        ],
      }),
      lignage: '93,',
    },
  ]),
];
