/*
 * Supplies the two 'Sur' spellcasting powers of this class, ids 4226 and 4227, as one read-only
 * list of bilingual rows.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { attack, daily, features } from '../../features';

/**
 * Both rows spread attack, but only 4227 also spreads daily. The slot rule of 4226 exists only as
 * text: a level 3 spell of one class takes a level 4 slot of the other.
 */
export const mysticTheurgePowers: readonly PouvoirRow[] = features('Sur', [
  told('txtSorts', {
    id: 4226,
    nom_EN: 'Combined Spells',
    nom_FR: 'Sorts combinés',
    ...attack,
    resume_EN: 'You prepare or cast spells up to this level from one class with slots one level higher of the other.',
    resume_FR:
      "Vous préparez ou lancez les sorts d'une classe, jusqu'à ce niveau, avec des emplacements d'un niveau de plus de l'autre.",
  }),
  told('txtSorts', {
    id: 4227,
    nom_EN: 'Spell Synthesis',
    nom_FR: 'Synthèse de sortilèges',
    ...attack,
    ...daily,
    resume_EN:
      'You cast an arcane and a divine spell with one action. A target of both takes -2 on its saves, and you gain +2 against its spell resistance.',
    resume_FR:
      'Vous lancez un sort profane et un sort divin en une action. Une cible des deux subit -2 aux sauvegardes, et vous gagnez +2 contre sa résistance à la magie.',
  }),
]);
