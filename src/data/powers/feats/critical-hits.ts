/*
 * Builds the table of feats that act on critical hits, from the bonus to confirm them to the harm
 * done to the victim. The rows come in two groups. The second passes don_de_combat and
 * don_de_critique once for the whole group, while in the first a row that counts as a critical
 * feat sets don_de_critique itself: Crippling Critical does, Critical Focus does not. Most effects
 * run through victim, which hands a pair of combat notes to always, and the result is spread into
 * the row. The feats also build on one another through the ids in their conditions.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always } from '../effects';
import { combatFeats, feats } from './feat-rows';

/** A critical hit also does something to its victim. */
function victim(english: string, french: string): Partial<PouvoirRow> {
  // The pair must stay English first, because gives takes index 0 for the English field and index
  // 1 for the French one; both are plain strings, so a swap would compile and show each text in
  // the wrong language. For Tiring Critical the result has affecte 'txtComb_FR,txtComb_EN,' and
  // opt_bazar '__txtComb_FR:Coups critiques - la cible est fatiguée__txtComb_EN:Critical hits -
  // the target is fatigued__', with toujours_actif set. Arguments begin in lower case as they
  // follow the heading and dash. A row that needs a further bonus must put it in the same always
  // call, since a second spread would replace these fields.
  return always({ txtComb: [`Critical hits - ${english}`, `Coups critiques - ${french}`] });
}

/**
 * Each conditions string joins clauses that end in '//': 'pou:' takes feat ids, 'BBA:' the lowest
 * base attack bonus, and 'classe:5_14' stands for fighter level 14. Only the direct prerequisite
 * is named, so chains arise step by step: Stunning Critical (1363) asks for 1362 and +17, 1362
 * asks for 1356 and +13, and 1356 asks for +9. The cond texts repeat those names and figures and
 * must be kept in step. Crippling Critical is the one row without always: it has activation_utile
 * and a variable to enter, 'vd', instead of a standing note. Critical Focus calls always directly
 * because its note needs another heading than victim writes.
 */
export const criticalFeats: readonly PouvoirRow[] = [
  ...combatFeats([
    {
      id: 1356,
      nom_EN: 'Critical Focus',
      nom_FR: 'Don pour les critiques',
      conditions: 'BBA:9//',
      cond_EN: 'Base attack bonus +9',
      cond_FR: 'BBA +9',
      resume_EN: '+4 on rolls to confirm critical hits.',
      resume_FR: '+4 aux jets de confirmation de critique.',
      ...always({
        txtComb: ['Critical confirmation - +4 (circumstance)', 'Confirmation de critique - +4 (circonstance)'],
      }),
    },
    {
      id: 5434,
      nom_EN: 'Crippling Critical',
      nom_FR: 'Mutilation',
      activation_utile: true,
      variable_a_entrer: 'vd',
      conditions: 'pou:1356,//BBA:13//',
      cond_EN: 'Critical Focus, base attack bonus +13',
      cond_FR: 'Don pour les critiques, BBA +13',
      don_de_critique: true,
      resume_EN:
        "Your critical hits halve one of the victim's speeds for 1 minute, or 1d4 rounds after a Fortitude save.",
      resume_FR:
        'Vos critiques réduisent de moitié une vitesse de la victime pendant 1 minute, ou 1d4 rounds après un jet de Vigueur réussi.',
    },
  ]),
  ...feats({ don_de_combat: true, don_de_critique: true }, [
    {
      id: 1357,
      nom_EN: 'Deafening Critical',
      nom_FR: 'Critique assourdissant',
      conditions: 'pou:1356,//BBA:13//',
      cond_EN: 'Critical Focus, base attack bonus +13',
      cond_FR: 'Don pour les critiques, BBA +13',
      resume_EN: 'Your critical hits deafen: for good, or for 1 round after a Fortitude save.',
      resume_FR: 'Vos coups critiques rendent sourd : pour toujours, ou 1 round après un jet de Vigueur réussi.',
      ...victim(
        'the target is deafened (1 rd after a Fortitude save)',
        'la cible est assourdie (1 rd si Vigueur réussie)',
      ),
    },
    {
      id: 1358,
      nom_EN: 'Blinding Critical',
      nom_FR: 'Critique aveuglant',
      conditions: 'pou:1356,//BBA:15//',
      cond_EN: 'Critical Focus, base attack bonus +15',
      cond_FR: 'Don pour les critiques, BBA +15',
      resume_EN: 'Your critical hits blind for good, or dazzle for 1d4 rounds after a Fortitude save.',
      resume_FR:
        'Vos coups critiques aveuglent pour toujours, ou éblouissent pendant 1d4 rounds après un jet de Vigueur réussi.',
      ...victim(
        'the target is blinded (dazzled for 1d4 rd after a Fortitude save)',
        'la cible est aveuglée (éblouie 1d4 rd si Vigueur réussie)',
      ),
    },
    {
      id: 1359,
      nom_EN: 'Tiring Critical',
      nom_FR: 'Critique fatigant',
      conditions: 'pou:1356,//BBA:13//',
      cond_EN: 'Critical Focus, base attack bonus +13',
      cond_FR: 'Don pour les critiques, BBA +13',
      resume_EN: 'Your critical hits leave the target fatigued.',
      resume_FR: 'Vos coups critiques fatiguent leur cible.',
      ...victim('the target is fatigued', 'la cible est fatiguée'),
    },
    {
      id: 1360,
      nom_EN: 'Exhausting Critical',
      nom_FR: 'Critique épuisant',
      conditions: 'pou:1359,//BBA:15//',
      cond_EN: 'Tiring Critical, base attack bonus +15',
      cond_FR: 'Critique fatigant, BBA +15',
      resume_EN: 'Your critical hits leave the target exhausted.',
      resume_FR: 'Vos coups critiques épuisent leur cible.',
      ...victim('the target is exhausted', 'la cible est épuisée'),
    },
    {
      id: 1361,
      nom_EN: 'Sickening Critical',
      nom_FR: 'Critique fébrile',
      conditions: 'pou:1356,//BBA:11//',
      cond_EN: 'Critical Focus, base attack bonus +11',
      cond_FR: 'Don pour les critiques, BBA +11',
      resume_EN: 'Your critical hits leave the target sickened for 1 minute.',
      resume_FR: 'Vos coups critiques rendent leur cible fiévreuse pendant 1 minute.',
      ...victim('the target is sickened for 1 min', 'la cible est fiévreuse pendant 1 min'),
    },
    {
      id: 1362,
      nom_EN: 'Staggering Critical',
      nom_FR: 'Critique ralentissant',
      conditions: 'pou:1356,//BBA:13//',
      cond_EN: 'Critical Focus, base attack bonus +13',
      cond_FR: 'Don pour les critiques, BBA +13',
      resume_EN: 'Your critical hits stagger for 1d4 + 1 rounds, or for 1 round after a Fortitude save.',
      resume_FR:
        'Vos coups critiques rendent chancelant pendant 1d4 + 1 rounds, ou 1 round après un jet de Vigueur réussi.',
      ...victim(
        'the target is staggered for 1d4+1 rd (1 rd after a Fortitude save)',
        'la cible est chancelante pendant 1d4+1 rd (1 rd si Vigueur réussie)',
      ),
    },
    {
      id: 1363,
      nom_EN: 'Stunning Critical',
      nom_FR: 'Critique étourdissant',
      conditions: 'pou:1362,//BBA:17//',
      cond_EN: 'Staggering Critical, base attack bonus +17',
      cond_FR: 'Critique ralentissant, BBA +17',
      resume_EN: 'Your critical hits stun for 1d4 rounds, or stagger as long after a Fortitude save.',
      resume_FR:
        'Vos coups critiques étourdissent pendant 1d4 rounds, ou rendent chancelant aussi longtemps après un jet de Vigueur réussi.',
      ...victim(
        'the target is stunned for 1d4 rd (staggered after a Fortitude save)',
        'la cible est étourdie pendant 1d4 rd (chancelante si Vigueur réussie)',
      ),
    },
    {
      id: 1364,
      nom_EN: 'Bleeding Critical',
      nom_FR: 'Critique sanglant',
      conditions: 'pou:1356,//BBA:11//',
      cond_EN: 'Critical Focus, base attack bonus +11',
      cond_FR: 'Don pour les critiques, BBA +11',
      resume_EN: 'Critical hits with slashing and piercing weapons deal 2d6 points of bleed each round.',
      resume_FR:
        'Les coups critiques de vos armes perforantes et tranchantes font saigner : 2d6 points de dégâts par round.',
      ...victim(
        'the target takes 2d6 points of bleed with slashing or piercing weapons',
        'la cible subit un saignement de 2d6 avec une arme tranchante ou perforante',
      ),
    },
    {
      id: 1365,
      nom_EN: 'Critical Mastery',
      nom_FR: 'Maîtrise du critique',
      conditions: 'nbdCri:2//classe:5_14//',
      cond_EN: 'Two critical feats, fighter level 14',
      cond_FR: 'Deux dons de critique, guerrier de niveau 14',
      resume_EN: 'A critical hit can carry the effects of two critical feats.',
      resume_FR: 'Un coup critique peut porter les effets de deux dons de critique.',
      ...victim('the effects of two critical feats apply', "les effets de deux dons de critique s'appliquent"),
    },
  ]),
];
