import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { daily, features, manyADay } from '../features';

/** What the Healing domain and its subdomains give. */
export const healingPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3732,
      nom_EN: 'Rebuke Death',
      nom_FR: 'Repousser la mort',
      ...manyADay,
      domaine: 18,
      resume_EN: 'Your touch heals a living creature that is below 0 hit points.',
      resume_FR: 'Votre contact soigne une créature vivante tombée sous 0 point de vie.',
    }),
  ]),
  ...features('Sur', [
    told('txtSorts', {
      id: 3733,
      nom_EN: "Healer's Blessing",
      nom_FR: 'Bénédiction du guérisseur',
      domaine: 18,
      resume_EN: 'Your cure spells heal half as much again.',
      resume_FR: 'Vos sorts de soins guérissent moitié plus.',
    }),
    told('txtComb', {
      id: 6293,
      nom_EN: 'Restorative Touch',
      nom_FR: 'Contact restaurateur',
      ...manyADay,
      domaine: 209,
      resume_EN: 'Your touch ends one of the conditions dazed, fatigued, shaken, sickened and staggered.',
      resume_FR: "Votre contact met fin à l'un des états hébété, fatigué, secoué, fiévreux et chancelant.",
    }),
    told('txtComb', {
      id: 6294,
      nom_EN: 'Gift of Life',
      nom_FR: 'Don de vie',
      ...daily,
      domaine: 210,
      resume_EN: 'Your touch brings back for some rounds a creature that died within the last minute.',
      resume_FR: "Votre contact ranime pour quelques rounds une créature morte depuis moins d'une minute.",
    }),
  ]),
];
