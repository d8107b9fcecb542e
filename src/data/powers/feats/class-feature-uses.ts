import { feats } from './kinds';

/** More uses of a class feature for each time that the feat is taken. */
export const classFeatureUses = feats({ se_cumule: true }, [
  {
    id: 1395,
    nom_EN: 'Extra Lay On Hands',
    nom_FR: 'Imposition des mains supplémentaire',
    conditions: 'pou:3634,//',
    cond_EN: 'Lay on hands',
    cond_FR: 'Imposition des mains',
    resume_EN: 'You can lay on hands two more times per day. Can be taken several times.',
    resume_FR: 'Vous imposez les mains deux fois de plus par jour. Peut être pris plusieurs fois.',
  },
  {
    id: 1397,
    nom_EN: 'Extra Ki',
    nom_FR: 'Ki supplémentaire',
    conditions: 'pou:3617,//',
    cond_EN: 'Ki pool',
    cond_FR: 'Réserve de ki',
    resume_EN: 'Your ki pool holds two more points. Can be taken several times.',
    resume_FR: 'Votre réserve de ki contient deux points de plus. Peut être pris plusieurs fois.',
  },
  {
    id: 1476,
    nom_EN: 'Extra Rage',
    nom_FR: 'Rage supplémentaire',
    conditions: 'pou:3,//',
    cond_EN: 'Rage',
    cond_FR: 'Rage de berserker',
    resume_EN: 'You can rage for six more rounds per day. Can be taken several times.',
    resume_FR: 'Votre rage dure six rounds de plus par jour. Peut être pris plusieurs fois.',
  },
  {
    id: 1484,
    nom_EN: 'Extra Performance',
    nom_FR: 'Représentation supplémentaire',
    conditions: 'pou:5,//',
    cond_EN: 'Bardic performance',
    cond_FR: 'Représentation bardique',
    resume_EN: 'You can use bardic performance for six more rounds per day. Can be taken several times.',
    resume_FR: 'Vos représentations bardiques durent six rounds de plus par jour. Peut être pris plusieurs fois.',
  },
]);
