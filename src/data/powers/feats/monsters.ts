/*
 * Builds the feats for creatures with unusual bodies or attacks, from two calls of `feats` whose
 * results are spread into one list. The first call takes separate rows; those whose effect is a
 * sentence for the player go through `told` first, with the name of the text field it belongs to,
 * such as `txtComb` or `txtMan`. The second takes the many forms of Ability Focus, which
 * `withVariants` ties to one base row and which share their texts. Long lists of alternative
 * powers are turned into a condition by `anyPower`, so the natural armor list is worked out once,
 * before the row that uses it.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { anyPower, feats, withVariants } from './feat-rows';

/** What gives a character natural armor. */
const withNaturalArmour = anyPower([
  ...[3304, 3305, 3306, 3307, 4076, 4482, 6337, 6383], // of bloodlines and the dragon disciple
  ...[2825, 6243, 6244, 6629, 6645], // of druids and rangers
  ...[1249, 6060, 40, 5981, 6572, 5234], // Natural Toughness, Beast Totem, mutagens, Iron Monk, Aspect
  ...[39, 2343, 2344, 2394, 7261], // templates
]);

/**
 * Texts that all forms of Ability Focus have in common, handed to `feats` as the shared fields.
 * They speak of "the special attack" without naming it, since they must fit every form; the attack
 * itself appears in the name and in `conditions` of each variant. Paralysis, for example, brings
 * only id 2212, its two names and `pou:2210,//`, and takes the rest from here. Wording that suits
 * just one attack therefore doesn't belong in this object. The increase of 2 is stated in both
 * summaries, so the two must be changed together.
 */
const harderToResist = {
  cond_EN: 'The special attack',
  cond_FR: "L'attaque spéciale",
  resume_EN: 'The attack is harder to resist by 2.',
  resume_FR: "Le DD de l'attaque augmente de 2.",
};

/**
 * The base row that the variants below hang on, passed to `withVariants` together with them. It
 * has no condition of its own, because what must be met depends on the attack chosen. The variants
 * spell their full names out, so renaming the base leaves "Ability Focus (Poison)" and the others
 * as they are. Most variants ask for a single power, but some attacks come from several sources:
 * Disease accepts a spell or a power, joined by `||`, while Curse and Poison list their powers
 * through `anyPower`. A new source for an attack goes into the condition of its variant.
 */
const abilityFocus = { id: 8290, nom_EN: 'Ability Focus', nom_FR: 'Attaque spéciale renforcée' };

/** Feats for creatures with unusual bodies or attacks. */
export const monsterFeats: readonly PouvoirRow[] = [
  ...feats({}, [
    {
      id: 2294,
      nom_EN: 'Improved Natural Armor',
      nom_FR: 'Armure naturelle supérieure',
      conditions: `carac:con13//${withNaturalArmour}`,
      cond_EN: 'Natural armor, Constitution 13',
      cond_FR: 'Armure naturelle, Constitution 13',
      don_animaux: true,
      se_cumule: true,
      resume_EN: 'Your natural armor rises by 1; can be taken more than once.',
      resume_FR: 'Votre armure naturelle augmente de 1 ; peut être pris plusieurs fois.',
    },
    told('txtComb', {
      id: 2295,
      nom_EN: 'Flyby Attack',
      nom_FR: 'Attaque en vol',
      conditions: 'vd:vol//',
      cond_EN: 'Fly speed',
      cond_FR: 'Vitesse de vol',
      resume_EN: 'While you fly, you can take a standard action at any point of your move.',
      resume_FR: 'En vol, vous pouvez faire une action simple à tout moment de votre déplacement.',
      toujours_actif: true,
    }),
    told('txtComb', {
      id: 2296,
      nom_EN: 'Snatch',
      nom_FR: 'Capture',
      conditions: 'tai:7+//',
      cond_EN: 'Size Huge',
      cond_FR: 'Taille TG',
      resume_EN: 'Your claws and bite grab; a foe three sizes smaller can be squeezed or flung.',
      resume_FR:
        'Vos griffes et votre gueule étreignent ; un ennemi de trois tailles de moins peut être broyé ou projeté.',
      toujours_actif: true,
    }),
    told('txtMan', {
      id: 9547,
      nom_EN: 'Awesome Blow',
      nom_FR: 'Coup fabuleux',
      conditions: 'carac:for25//pou:1317,//pou:1320,//tai:6+//',
      cond_EN: 'Str 25, Power Attack, Improved Bull Rush, size Large',
      cond_FR: 'For 25, Attaque en puissance, Science de la bousculade, taille G',
      resume_EN: 'A combat maneuver sends a smaller foe flying 10 ft and leaves it prone.',
      resume_FR: 'Une manœuvre projette un adversaire plus petit à 3 m et le laisse à terre.',
      toujours_actif: true,
      don_de_combat: true,
    }),
    {
      id: 2297,
      nom_EN: 'Multiweapon Fighting',
      nom_FR: 'Combat à plusieurs armes',
      conditions: 'carac:dex13//nbmains:3//',
      cond_EN: 'Dexterity 13, three or more hands',
      cond_FR: 'Dextérité 13, trois mains ou plus',
      resume_EN: 'You fight better with a weapon in each hand.',
      resume_FR: 'Vous combattez mieux avec une arme dans chaque main.',
      don_de_combat: true,
    },
    told('txtComb', {
      id: 2333,
      nom_EN: 'Wingover',
      nom_FR: "Virage sur l'aile",
      conditions: 'vd:vol//',
      cond_EN: 'Fly speed',
      cond_FR: 'Vitesse de vol',
      resume_EN: 'Once a round, you turn by up to 180 degrees in flight without a check or loss of speed.',
      resume_FR: "Une fois par round, vous virez en vol jusqu'à 180 degrés sans test ni perte de vitesse.",
      toujours_actif: true,
    }),
    {
      id: 2334,
      nom_EN: 'Hover',
      nom_FR: 'Vol stationnaire',
      conditions: 'vd:vol//',
      cond_EN: 'Fly speed',
      cond_FR: 'Vitesse de vol',
      toujours_actif: true,
      resume_EN: 'You can hover in place.',
      resume_FR: 'Vous pouvez voler sur place.',
    },
  ]),
  ...feats(
    harderToResist,
    withVariants(abilityFocus, [
      {
        id: 2212,
        nom_EN: 'Ability Focus (Paralysis)',
        nom_FR: 'Attaque spéciale renforcée (Paralysie)',
        conditions: 'pou:2210,//',
      },
      {
        id: 2213,
        nom_EN: 'Ability Focus (Energy Drain)',
        nom_FR: "Attaque spéciale renforcée (Absorption d'énergie)",
        conditions: 'pou:2169,//',
      },
      {
        id: 2214,
        nom_EN: 'Ability Focus (Burn)',
        nom_FR: 'Attaque spéciale renforcée (Combustion)',
        conditions: 'pou:2200,//',
      },
      {
        id: 2215,
        nom_EN: 'Ability Focus (Distraction)',
        nom_FR: 'Attaque spéciale renforcée (Distraction)',
        conditions: 'pou:2203,//',
      },
      {
        id: 2216,
        nom_EN: 'Ability Focus (Disease)',
        nom_FR: 'Attaque spéciale renforcée (Maladie)',
        conditions: 'sort:8041,//||pou:7275,//', // Plague Carrier, or a plague zombie
      },
      {
        id: 2217,
        nom_EN: 'Ability Focus (Curse)',
        nom_FR: 'Attaque spéciale renforcée (Malédiction)',
        conditions: anyPower([4813, 4819]), // Stone Curse, Cursed Wound
      },
      {
        id: 2218,
        nom_EN: 'Ability Focus (Poison)',
        nom_FR: 'Attaque spéciale renforcée (Poison)',
        conditions: anyPower([6381, 5285, 2825]), // Serpent's Fang, an eidolon's poison, Wild Shape
      },
      {
        id: 2222,
        nom_EN: 'Ability Focus (Trample)',
        nom_FR: 'Attaque spéciale renforcée (Piétinement)',
        conditions: 'pou:2221,//',
      },
      {
        id: 2223,
        nom_EN: 'Ability Focus (Frightful Presence)',
        nom_FR: 'Attaque spéciale renforcée (Présence terrifiante)',
        conditions: 'pou:2224,//',
      },
      {
        id: 2226,
        nom_EN: 'Ability Focus (Stench)',
        nom_FR: 'Attaque spéciale renforcée (Puanteur)',
        conditions: 'pou:2225,//',
      },
      {
        id: 2231,
        nom_EN: 'Ability Focus (Breath Weapon)',
        nom_FR: 'Attaque spéciale renforcée (Souffle)',
        conditions: 'pou:2230,//',
      },
      {
        id: 2236,
        nom_EN: 'Ability Focus (Fear)',
        nom_FR: 'Attaque spéciale renforcée (Terreur)',
        conditions: 'pou:2232,//',
      },
      {
        id: 2237,
        nom_EN: 'Ability Focus (Fear Aura)',
        nom_FR: 'Attaque spéciale renforcée (Aura de terreur)',
        conditions: 'pou:2233,//',
      },
      {
        id: 2238,
        nom_EN: 'Ability Focus (Fear Cone)',
        nom_FR: 'Attaque spéciale renforcée (Cône de terreur)',
        conditions: 'pou:2234,//',
      },
      {
        id: 2239,
        nom_EN: 'Ability Focus (Fear Ray)',
        nom_FR: 'Attaque spéciale renforcée (Rayon de terreur)',
        conditions: 'pou:2235,//',
      },
      {
        id: 2241,
        nom_EN: 'Ability Focus (Web)',
        nom_FR: 'Attaque spéciale renforcée (Toile)',
        conditions: 'pou:2240,//',
      },
      {
        id: 2243,
        nom_EN: 'Ability Focus (Whirlwind)',
        nom_FR: 'Attaque spéciale renforcée (Tourbillon)',
        conditions: 'pou:2242,//',
      },
      {
        id: 4431,
        nom_EN: 'Ability Focus (Terrifying Croak)',
        nom_FR: 'Attaque spéciale renforcée (Coassement terrifiant)',
        conditions: 'pou:4429,//',
      },
      {
        id: 4896,
        nom_EN: 'Ability Focus (Charming Gaze)',
        nom_FR: 'Attaque spéciale renforcée (Regard charmant)',
        conditions: 'pou:4897,//',
      },
    ]),
  ),
];
