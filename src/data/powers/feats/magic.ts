/*
 * Gathers the feats that concern spells: those that alter a spell, those that help the caster, and
 * those that hinder enemy casters. Each group is built on its own, because `feats` takes the
 * fields its rows have in common as a first argument while `combatFeats` takes only rows. Rows
 * with a permanent effect spread the result of `always` in last, either with a number such as
 * `NLS_RM` or with a pair of lines, English first and French second. The three groups are then
 * joined into one exported list.
 */
import { always } from '../effects';
import { combatFeats, feats } from './kinds';

/** `niv_metamagie` is the number of levels that the feat adds to a spell; the level of Heighten Spell is chosen. */
const metamagic = feats({ don_metamagie: true, don_sup_mag: true }, [
  {
    id: 1083,
    nom_EN: 'Heighten Spell',
    nom_FR: "Augmentation d'intensité",
    niv_metamagie: 1,
    resume_EN: 'The spell counts as one of a higher level, with the save DC of that level.',
    resume_FR: "Le sort compte comme un sort d'un niveau supérieur, avec le DD de ce niveau.",
  },
  {
    id: 1084,
    nom_EN: 'Empower Spell',
    nom_FR: "Extension d'effet",
    niv_metamagie: 2,
    resume_EN: 'Half as much again for everything that the spell rolls.',
    resume_FR: 'Tout ce que le sort détermine aux dés augmente de moitié.',
  },
  {
    id: 1085,
    nom_EN: 'Extend Spell',
    nom_FR: 'Extension de durée',
    niv_metamagie: 1,
    resume_EN: 'The spell lasts twice as long.',
    resume_FR: 'Le sort dure deux fois plus longtemps.',
  },
  {
    id: 1086,
    nom_EN: 'Enlarge Spell',
    nom_FR: 'Extension de portée',
    niv_metamagie: 1,
    resume_EN: 'A close, medium or long range is doubled.',
    resume_FR: 'Une portée courte, moyenne ou longue est doublée.',
  },
  {
    id: 1087,
    nom_EN: 'Widen Spell',
    nom_FR: "Extension de zone d'effet",
    niv_metamagie: 3,
    resume_EN: 'A burst, emanation or spread reaches twice as far.',
    resume_FR: 'Un rayonnement, une émanation ou une étendue couvre deux fois plus loin.',
  },
  {
    id: 1088,
    nom_EN: 'Quicken Spell',
    nom_FR: 'Incantation rapide',
    niv_metamagie: 4,
    resume_EN: 'The spell takes only a swift action.',
    resume_FR: "Le sort ne demande qu'une action rapide.",
  },
  {
    id: 1089,
    nom_EN: 'Silent Spell',
    nom_FR: 'Incantation silencieuse',
    niv_metamagie: 1,
    resume_EN: 'The spell needs no spoken words.',
    resume_FR: 'Le sort se passe de composante verbale.',
  },
  {
    id: 1090,
    nom_EN: 'Still Spell',
    nom_FR: 'Incantation statique',
    niv_metamagie: 1,
    resume_EN: 'The spell needs no gestures.',
    resume_FR: 'Le sort se passe de composante gestuelle.',
  },
  {
    id: 1091,
    nom_EN: 'Maximize Spell',
    nom_FR: 'Quintessence des sorts',
    niv_metamagie: 3,
    resume_EN: 'Everything that the spell rolls has its highest value.',
    resume_FR: 'Tout ce que le sort détermine aux dés prend sa valeur maximale.',
  },
]);

/**
 * The shared fields are empty here, so a row that needs `don_sup_mag` sets it itself, as Scribe
 * Scroll and Spell Mastery do. Prerequisites point at other rows by id: Greater Spell Penetration
 * asks for `pou:1368,//`, which is Spell Penetration just above it, so an id can't change without
 * the conditions that name it. Greater Spell Penetration also holds only its own further 2 in
 * `NLS_RM`, not the total of 4. For Improved Familiar, the compatible alignment and sufficient
 * caster level stand only in the texts; its condition lists nothing but two powers, 58 and 3361.
 */
const casting = feats({}, [
  {
    id: 16,
    nom_EN: 'Eschew Materials',
    nom_FR: 'Dispense de composantes matérielles',
    resume_EN: 'You need no material component that costs 1 gp or less.',
    resume_FR: 'Vous vous passez des composantes matérielles qui coûtent 1 po ou moins.',
  },
  {
    id: 20,
    nom_EN: 'Scribe Scroll',
    nom_FR: 'Écriture de parchemins',
    don_sup_mag: true,
    conditions: 'nls:1//',
    cond_EN: 'Caster level 1',
    cond_FR: 'NLS 1',
    resume_EN: 'You can write the spells you know on scrolls.',
    resume_FR: 'Vous pouvez écrire sur parchemin les sorts que vous connaissez.',
  },
  {
    id: 1367,
    nom_EN: 'Augment Summoning',
    nom_FR: 'Convocations supérieures',
    conditions: 'pou:1046,//',
    cond_EN: 'Spell Focus (conjuration)',
    cond_FR: 'École renforcée (invocation)',
    resume_EN: 'Creatures that you summon have +4 Strength and Constitution.',
    resume_FR: 'Les créatures que vous convoquez ont +4 en Force et en Constitution.',
    ...always({
      txtSorts: [
        'Summoned creatures - +4 (enhancement) to Strength and Constitution',
        'Créatures convoquées - +4 (altération) en Force et en Constitution',
      ],
    }),
  },
  {
    id: 1368,
    nom_EN: 'Spell Penetration',
    nom_FR: 'Efficacité des sorts accrue',
    resume_EN: '+2 on caster level checks to overcome spell resistance.',
    resume_FR: '+2 aux tests de niveau de lanceur de sorts contre la résistance à la magie.',
    ...always({ NLS_RM: 2 }),
  },
  {
    id: 1369,
    nom_EN: 'Greater Spell Penetration',
    nom_FR: 'Efficacité des sorts supérieure',
    conditions: 'pou:1368,//',
    cond_EN: 'Spell Penetration',
    cond_FR: 'Efficacité des sorts accrue',
    resume_EN: 'Another +2 on caster level checks to overcome spell resistance.',
    resume_FR: 'Encore +2 aux tests de niveau de lanceur de sorts contre la résistance à la magie.',
    ...always({ NLS_RM: 2 }),
  },
  {
    id: 1385,
    nom_EN: 'Improved Familiar',
    nom_FR: 'Familier supérieur',
    conditions: 'pou:58,|3361,//',
    cond_EN: 'Ability to acquire a familiar, compatible alignment, sufficient caster level',
    cond_FR: 'Capacité à obtenir un familier, alignement compatible, NLS suffisant',
    resume_EN: 'You can choose a more powerful familiar.',
    resume_FR: 'Vous pouvez choisir un familier plus puissant.',
  },
  {
    id: 1396,
    nom_EN: 'Natural Spell',
    nom_FR: 'Incantation animale',
    conditions: 'pou:2825,//carac:sag13//',
    cond_EN: 'Wis 13, wild shape',
    cond_FR: 'Sag 13, forme animale',
    resume_EN: 'You can cast spells in wild shape.',
    resume_FR: 'Vous pouvez lancer des sorts sous forme animale.',
  },
  {
    id: 1399,
    nom_EN: 'Combat Casting',
    nom_FR: 'Magie de guerre',
    resume_EN: '+4 on concentration checks when you cast on the defensive or while grappled.',
    resume_FR: '+4 aux tests de concentration pour lancer un sort sur la défensive ou en lutte.',
    ...always({
      txtSorts: [
        'Concentration - +4 when casting on the defensive or while grappled',
        'Concentration - +4 pour lancer un sort sur la défensive ou en lutte',
      ],
    }),
  },
  {
    id: 1403,
    nom_EN: 'Spell Mastery',
    nom_FR: 'Maîtrise des sorts',
    don_sup_mag: true,
    conditions: 'classe:6_1//',
    cond_EN: 'Wizard level 1',
    cond_FR: 'Magicien de niveau 1',
    resume_EN: 'You can prepare as many spells as your Intelligence modifier without your spellbook.',
    resume_FR: "Vous préparez sans grimoire autant de sorts que votre modificateur d'Intelligence.",
  },
  {
    id: 1499,
    nom_EN: 'Improved Counterspell',
    nom_FR: 'Science du contresort',
    resume_EN: 'You can counter a spell with any spell of the same school and a higher level.',
    resume_FR: "Vous contrez un sort avec n'importe quel sort de la même école et de niveau supérieur.",
    ...always({
      txtSorts: [
        'Counterspells - any spell of the same school that is at least one level higher will do',
        "Contresorts - n'importe quel sort de la même école d'au moins un niveau de plus convient",
      ],
    }),
  },
]);

/**
 * A `classe:` term holds the number of the class, an underscore and the level: `classe:5_6//` goes
 * with "Fighter level 6" and `classe:5_10//` with fighter level 10. Spellbreaker chains two terms,
 * `pou:1470,//` and then the class, because it needs Disruptive as well as the level; 1470 is the
 * id of the row before it. Both effects act on what foes do, so they are given as `txtComb` lines
 * for the player to read and not as numbers on the character's own scores. The +4 to the DC stands
 * only in text, and a change to it must reach the summary and the effect line in both languages.
 */
const againstCasters = combatFeats([
  {
    id: 1470,
    nom_EN: 'Disruptive',
    nom_FR: 'Perturbateur',
    conditions: 'classe:5_6//',
    cond_EN: 'Fighter level 6',
    cond_FR: 'Guerrier de niveau 6',
    resume_EN: 'Casting on the defensive is harder within your reach: +4 to the DC.',
    resume_FR: 'Lancer un sort sur la défensive à votre portée est plus difficile : DD +4.',
    ...always({
      txtComb: [
        'Disruptive - +4 to the DC of casting on the defensive for foes whom you threaten',
        'Perturbateur - +4 au DD pour lancer un sort sur la défensive dans la zone que vous contrôlez',
      ],
    }),
  },
  {
    id: 1471,
    nom_EN: 'Spellbreaker',
    nom_FR: 'Briseur de sorts',
    conditions: 'pou:1470,//classe:5_10//',
    cond_EN: 'Disruptive, fighter level 10',
    cond_FR: 'Perturbateur, guerrier de niveau 10',
    resume_EN: 'Foes within your reach who fail to cast on the defensive give you an attack of opportunity.',
    resume_FR:
      "Ceux qui échouent à lancer un sort sur la défensive à votre portée vous offrent une attaque d'opportunité.",
    ...always({
      txtComb: [
        'AO - on foes whom you threaten and who fail to cast on the defensive',
        'AO - contre les adversaires sous votre menace qui ratent un sort lancé sur la défensive',
      ],
    }),
  },
]);

/**
 * Plain concatenation: metamagic first, then the casting feats, then those against casters, each
 * group in the order written above. Nothing is sorted, filtered or merged by id here, so a row
 * added to two groups would appear twice in the result. A new group has to be spread in here as
 * well, or its feats stay out of the export.
 */
export const magicFeats = [...metamagic, ...casting, ...againstCasters];
