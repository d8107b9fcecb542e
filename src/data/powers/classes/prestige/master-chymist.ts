/*
 * Sets out the rows of the master chymist, in which the mutagenic form and the advanced mutagens
 * play the main part. Ids 5981 and 5983 are the two choices. The advanced mutagens follow in two
 * blocks that share their type and the grant of 5983 and differ in typ_ExtSurMag, 'Ext' or 'Sur'.
 * These rows describe their effect in a summary and count nothing, except Dual Mind with its +2 on
 * Will saves. Some have conditions that name other powers or extracts by id, so a changed id must
 * be changed in those strings too.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, granting, told } from '../../effects';
import { attack, choices, daily, features, powers } from '../../features';

/**
 * Shared by the mutagens that build on Feral Mutagen. In a condition, "|" marks an alternative, so
 * either 4941 or 5994 will do, 5994 being the row of that name below, and "//" closes the group.
 * The two texts put the condition into words and do not follow from the string, so they are kept
 * in step by hand. Rows 5990, 5993 and 5995 spread the whole object.
 */
const feral = { conditions: 'pou:4941,|5994,//', cond_EN: 'Feral Mutagen', cond_FR: 'Mutagène sauvage' };

/**
 * Draconic Mutagen asks for two things at once, so it puts the string of feral before its own,
 * which gives "pou:4941,|5994,//sort:2832,//", and writes both texts anew. This works because the
 * first string already ends in "//". Growth Mutagen asks for one extract of three, hence the "|"
 * between 1165, 2827 and 2943. Mutate counts nothing: its text tells the player to switch on the
 * effect of Mutagen. Dual Mind uses both helpers, gives for the +2 and told for the whole row,
 * whose second save is no number.
 */
export const masterChymistPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    { id: 5980, nom_EN: 'Bomb-Thrower', nom_FR: 'Lanceur de bombes', ...attack },
    { id: 5999, nom_EN: 'Brutality', nom_FR: 'Brutalité', ...attack },
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 5982,
      nom_EN: 'Mutate',
      nom_FR: 'Mutation',
      ...daily,
      resume_EN: 'You take your mutagenic form without a mutagen: switch on the effect of Mutagen.',
      resume_FR: "Vous prenez votre forme mutagénique sans mutagène : activez l'effet de Mutagène.",
    }),
  ]),
  ...choices('Sur', [
    { id: 5981, nom_EN: 'Mutagenic Form', nom_FR: 'Forme mutagénique', particularite: true },
    { id: 5983, nom_EN: 'Advanced Mutagen', nom_FR: 'Mutagène évolué', particularite: true },
  ]),
  ...powers({ type: 'mutagene evolue', typ_ExtSurMag: 'Ext', toujours_actif: true, ...granting('5983,') }, [
    {
      id: 5984,
      nom_EN: 'Nimble',
      nom_FR: 'Dérobade',
      resume_EN: 'Your mutagenic form is quicker and harder to hit.',
      resume_FR: 'Votre forme mutagénique est plus insaisissable et plus dure à toucher.',
    },
    {
      id: 5986,
      nom_EN: 'Burly',
      nom_FR: 'Costaud',
      resume_EN: 'Your mutagenic form is stronger in maneuvers.',
      resume_FR: 'Votre forme mutagénique est plus forte aux manœuvres.',
    },
    {
      id: 5989,
      nom_EN: 'Evasion',
      nom_FR: 'Esquive totale',
      resume_EN: 'Your mutagenic form gains evasion.',
      resume_FR: "Votre forme mutagénique gagne l'esquive totale.",
    },
    {
      id: 5996,
      nom_EN: 'Scent',
      nom_FR: 'Odorat',
      resume_EN: 'Your mutagenic form gains scent.',
      resume_FR: "Votre forme mutagénique gagne l'odorat.",
    },
    {
      id: 5998,
      nom_EN: 'Night Vision',
      nom_FR: 'Vision nocturne',
      resume_EN: 'Your mutagenic form sees in the dark.',
      resume_FR: 'Votre forme mutagénique voit dans le noir.',
    },
    told('txtComp', {
      id: 8507,
      nom_EN: 'Disguise',
      nom_FR: 'Déguisement',
      resume_EN: 'With a Will save (DC 20, +1 each minute), you look like your normal self in mutagenic form.',
      resume_FR:
        'Avec un jet de Volonté (DD 20, +1 par minute), vous gardez votre apparence normale sous forme mutagénique.',
    }),
    told('txtJS', {
      id: 8508,
      nom_EN: 'Dual Mind',
      nom_FR: 'Double esprit',
      niv_min_typ: 10,
      ...gives({ JS_Vol_aut: 2 }),
      resume_EN:
        'You gain +2 on Will saves, and repeat a failed one against an enchantment a round later, changing form if it succeeds.',
      resume_FR:
        "Vous gagnez +2 en Volonté et refaites un round plus tard un jet raté contre un enchantement, en changeant de forme s'il réussit.",
    }),
  ]),
  ...powers({ type: 'mutagene evolue', typ_ExtSurMag: 'Sur', toujours_actif: true, ...granting('5983,') }, [
    {
      id: 5985,
      nom_EN: 'Restoring Change',
      nom_FR: 'Changement réparateur',
      resume_EN: 'Changing form heals you.',
      resume_FR: 'Changer de forme vous soigne.',
    },
    {
      id: 5990,
      nom_EN: 'Grand Mutagen',
      nom_FR: 'Grand mutagène',
      resume_EN: 'Your mutagen strengthens all physical abilities.',
      resume_FR: 'Votre mutagène renforce toutes les caractéristiques physiques.',
      niv_min_typ: 16,
      ...feral,
    },
    {
      id: 5991,
      nom_EN: 'Growth Mutagen',
      nom_FR: 'Mutagène de croissance',
      resume_EN: 'Your mutagenic form is one size larger.',
      resume_FR: 'Votre forme mutagénique fait une taille de plus.',
      niv_min_typ: 16,
      conditions: 'sort:1165,|2827,|2943,//',
      cond_EN: 'Extract of enlarge person, giant form I or polymorph',
      cond_FR: "Extrait d'agrandissement, de forme de géant I ou de métamorphose",
    },
    {
      id: 5992,
      nom_EN: 'Draconic Mutagen',
      nom_FR: 'Mutagène draconique',
      resume_EN: 'Your mutagenic form has traits of a dragon.',
      resume_FR: 'Votre forme mutagénique tient du dragon.',
      niv_min_typ: 16,
      conditions: `${feral.conditions}sort:2832,//`,
      cond_EN: 'Feral Mutagen, extract of form of the dragon I',
      cond_FR: 'Mutagène sauvage, extrait de forme draconique I',
    },
    {
      id: 5993,
      nom_EN: 'Furious Mutagen',
      nom_FR: 'Mutagène furieux',
      resume_EN: 'Your mutagenic form bites and claws harder.',
      resume_FR: 'Votre forme mutagénique mord et griffe plus fort.',
      niv_min_typ: 11,
      ...feral,
    },
    {
      id: 5994,
      nom_EN: 'Feral Mutagen',
      nom_FR: 'Mutagène sauvage',
      resume_EN: 'Your mutagenic form has claws and a bite.',
      resume_FR: 'Votre forme mutagénique a des griffes et une morsure.',
    },
    {
      id: 5995,
      nom_EN: 'Mutagen, Greater',
      nom_FR: 'Mutagène supérieur',
      resume_EN: 'Your mutagen strengthens two physical abilities.',
      resume_FR: 'Votre mutagène renforce deux caractéristiques physiques.',
      niv_min_typ: 12,
      ...feral,
    },
    {
      id: 5997,
      nom_EN: 'Extended Mutagen',
      nom_FR: 'Prolongation du mutagène',
      resume_EN: 'Your mutagen lasts twice as long.',
      resume_FR: 'Votre mutagène dure deux fois plus longtemps.',
    },
  ]),
];
