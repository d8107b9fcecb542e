/*
 * Builds the Protean bloodline from four groups of rows, one for each kind of power, each row
 * bearing its own lignage. Text reaches a row in two ways. Summaries in resume_EN and resume_FR go
 * with a field name passed to told, while the arcana hands gives a ready pair of lines under
 * txtSorts.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { daily, defence, features, manyADay } from '../features';

/**
 * In the arcana's pair the English line comes first and the French second, and each line repeats
 * the power's name before the dash, so a renaming touches both the name and the line. Its +4 is
 * text: a DC of 20 to dispel would be read as 24. Avatar of Chaos mixes both forms, with a
 * resistance and two immunities as values and the +2 against lawful creatures as a summary.
 */
export const proteanPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 6375,
      nom_EN: 'Protoplasm',
      nom_FR: 'Protoplasme',
      ...manyADay,
      lignage: '97,',
      resume_EN:
        'A blob thrown up to 30 feet works as a tanglefoot bag and deals 1 acid damage a round for 1d3 rounds.',
      resume_FR:
        "Une masse lancée à 9 m ou moins agit comme une sacoche immobilisante et inflige 1 dégât d'acide par round pendant 1d3 rounds.",
    }),
    { id: 6378, nom_EN: 'Spatial Tear', nom_FR: 'Déchirure spatiale', lignage: '97,' },
  ]),
  ...features('Ext', [
    { id: 6376, nom_EN: 'Protean Resistances', nom_FR: 'Résistance des protéens', ...defence, lignage: '97,' },
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 6377,
      nom_EN: 'Reality Wrinkle',
      nom_FR: 'Plis dans la réalité',
      ...daily,
      lignage: '97,',
      resume_EN:
        'Within 10 feet, space bends like a solid fog that does not block sight, and attacks from outside miss 20% of the time.',
      resume_FR:
        "À 3 m ou moins, l'espace se plie comme un brouillard dense qui laisse voir, et les attaques venues du dehors ont 20% de chances de rater.",
    }),
    told('txtSorts', {
      id: 6379,
      nom_EN: 'Avatar of Chaos',
      nom_FR: 'Avatar du chaos',
      ...defence,
      lignage: '97,',
      ...gives({ res_acide: 99, imm_petrification: true, imm_metamorphose: true }),
      resume_EN: 'Against creatures of the lawful subtype, you gain +2 to DCs and on checks against spell resistance.',
      resume_FR:
        'Contre les créatures de sous-type Loi, vous gagnez +2 aux DD et aux tests contre la résistance à la magie.',
    }),
  ]),
  ...features('Nat', [
    {
      id: 6374,
      nom_EN: 'Bloodline Arcana [Protean]',
      nom_FR: 'Arcanes de lignage [Protéen]',
      ...gives({
        txtSorts: [
          'Bloodline Arcana [Protean] - +4 to the DC to dispel your transmutations and creations',
          'Arcanes de lignage [Protéen] - +4 au DD pour dissiper vos transmutations et vos créations',
        ],
      }),
      lignage: '97,',
    },
  ]),
];
