/*
 * Lists the class powers of the arcane trickster as bilingual rows, grouped by the Sur and Ext
 * tags rather than by id. The spread of both groups yields one flat list, so 4222 comes after
 * 4224. Summaries that go through told name the text field they belong to: txtComb for the sneak
 * attack, txtSorts for the two spell powers.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { attack, daily, features } from '../../features';

/**
 * In row 4224 the fields written after the daily spread win over any of the same name inside it,
 * so keep that order. The id list '2674,' is a string with a closing comma, not a number. The
 * readonly type stops edits at compile time only; the array is not frozen at run time.
 */
export const arcaneTricksterPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 4221, nom_EN: 'Ranged Legerdemain', nom_FR: 'Escamotage à distance' },
    {
      id: 4224,
      nom_EN: 'Invisible Thief',
      nom_FR: 'Voleur invisible',
      ...daily,
      activation_utile: true,
      pouvoirs_ajoutes_actifs: '2674,',
      resume_EN: 'You become invisible, as by greater invisibility.',
      resume_FR: "Vous devenez invisible, comme par l'invisibilité suprême.",
    },
  ]),
  ...features('Ext', [
    told('txtComb', {
      id: 4222,
      nom_EN: 'Impromptu Sneak Attack',
      nom_FR: 'Attaque imprévisible',
      ...attack,
      ...daily,
      resume_EN: 'You make one attack a sneak attack, and its target loses its Dexterity bonus to AC.',
      resume_FR: "Vous faites d'une attaque une attaque sournoise, et sa cible perd son bonus de Dextérité à la CA.",
    }),
    told('txtSorts', {
      id: 4223,
      nom_EN: 'Tricky Spells',
      nom_FR: 'Sorts vicieux',
      ...daily,
      resume_EN: 'You cast a spell silent and still, at no cost in level or time.',
      resume_FR: 'Vous lancez un sort silencieux et statique, sans coût en niveau ni en temps.',
    }),
    told('txtSorts', {
      id: 4225,
      nom_EN: 'Surprise Spells',
      nom_FR: 'Sorts surprise',
      resume_EN: 'Your damaging spells add your sneak attack against flat-footed targets.',
      resume_FR: 'Vos sorts offensifs ajoutent votre attaque sournoise contre les cibles prises au dépourvu.',
    }),
  ]),
];
