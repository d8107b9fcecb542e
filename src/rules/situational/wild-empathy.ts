/** Whose attitude a druid or ranger can influence, and similar gifts. */

import { archetypeIds } from '../../model/ids/archetypes';
import type { Bilingual } from '../../text/language';
import type { Context } from '../context';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { ownNumber } from '../tables/entries';
import { inOne, ownValue, withValue } from './rows';
import { about, situational } from './table';

/**
 * Both the id of the row below and the key to its number. Vermin Empathy reads the same number, so
 * it depends on this power as well.
 */
const WILD_EMPATHY = 14;

/** French kinds follow "un": "un animal", "une vase". */
const animals: Bilingual = ['animals', ' animal'];
const waterCreatures: Bilingual = [
  'creatures that have a swim speed or the aquatic or water subtype',
  'e créature aquatique (VD de nage ou de sous-type eau ou aquatique)',
];
/**
 * Used in two sentences, as an ordinary kind and as the one that costs a penalty, so the text has
 * to fit both.
 */
const magicalBeasts: Bilingual = ['magical beasts (Int &#8804; 2)', 'e créature magique (Int &#8804; 2)'];
const oozes: Bilingual = ['oozes', 'e vase'];

/** By feat, some also by level as a nature warden. */
const furtherKinds: readonly { feat: number; warden?: number; kind: Bilingual }[] = [
  { feat: 7807, kind: ['elementals (Int &#8804; 2)', ' élémentaire (Int &#8804; 2)'] },
  { feat: 7808, kind: ['fey (Int &#8804; 2)', 'e fée (Int &#8804; 2)'] },
  { feat: 7809, kind: ['lycanthropes (Int &#8804; 2)', ' lycanthrope (Int &#8804; 2)'] },
  { feat: 7810, warden: 10, kind: ['plants (Int &#8804; 2)', 'e plante (Int &#8804; 2)'] },
  { feat: 7811, warden: 7, kind: ['vermin (Int &#8804; 2)', 'e vermine (Int &#8804; 2)'] },
];

const AQUATIC_DRUID = 15;

/** The animals of shamans, who add 4 with them. */
const totems: Readonly<Record<number, Bilingual>> = {
  35: ['bird', 'aigles'], // Eagle Shaman
  36: ['feline', 'félins'], // Lion Shaman
  37: ['canine', 'canidés'], // Wolf Shaman
  38: ['bear or a wolverine', 'ours'], // Bear Shaman
  39: ['reptile', 'reptiles'], // Serpent Shaman
};

/** "a, b or c" */
function listed(kinds: readonly string[], or: string): string {
  // No kinds give an empty string and a single one stands alone. Otherwise all but the last are
  // joined by commas and the last follows the conjunction: three kinds read "a, b or c", two read
  // "a or b".
  return kinds.length < 2 ? kinds.join() : `${kinds.slice(0, -1).join(', ')} ${or} ${kinds.at(-1)}`;
}

const FAST_EMPATHY = 7803;

function wildEmpathy(c: Context): Bilingual {
  // The base modifier. It is shown as it is, and again with 4 added when the creature has a totem.
  const bonus = ownNumber(c, WILD_EMPATHY);
  const warden = levelIn('natureWarden', c.record);
  // Accepts text as well as numbers, because the ids of the totems come from Object.keys, which
  // gives strings.
  const isA = (archetype: number | string) => findNivArch(c.record, Number(archetype)) > 0;
  // Number keys are listed in ascending order, so with more than one shaman archetype the highest
  // id wins. Without any, the search gives undefined, Number turns it into NaN, and the lookup
  // finds no totem, which leaves the part in brackets out.
  const totem = totems[Number(Object.keys(totems).findLast(isA))];
  const [animal, frenchAnimal] = isA(AQUATIC_DRUID) ? waterCreatures : animals;
  // Oozes take the place of magical beasts throughout for a cave druid, in the list of kinds as
  // well as in the sentence on the penalty.
  const beasts = isA(archetypeIds.caveDruid) ? oozes : magicalBeasts;
  // Decides where the beasts are named. Below nature warden level 4 they have a sentence of their
  // own with a -4 penalty; from level 4 on they join the ordinary kinds and that sentence goes.
  // They never stand in both.
  const isHard = warden < 4;
  // Kept apart from the full list because the last sentence, on Intimidate, depends on the feats
  // alone. Kinds gained by nature warden levels do not bring it.
  const byFeat = furtherKinds.filter(({ feat }) => c.owns(feat));
  // Goes through the whole table again, so a kind gained by feat and by level appears once, and
  // the order of the table is kept. Warden level 7 adds vermin and level 10 also plants; entries
  // without a warden level can only come from their feat. The includes test works because filter
  // hands on the same objects.
  const further = furtherKinds.filter((kind) => byFeat.includes(kind) || (kind.warden && warden >= kind.warden));
  const kinds: Bilingual[] = [[animal, frenchAnimal], ...(isHard ? [] : [beasts]), ...further.map(({ kind }) => kind)];
  const english = kinds.map(([kind]) => kind);
  // The ending of the article comes from the kind itself: "d'un" with "e vase" gives "d'une vase",
  // and with " animal" it gives "d'un animal". A new kind therefore has to begin with an "e" or a
  // space.
  const french = kinds.map(([, kind]) => `d'un${kind}`);
  // The first piece comes from about, so the text has its heading in both languages, and the
  // remaining pieces carry on the same sentence and paragraph. With a modifier of 9, a lion shaman
  // reads "+9 (+13 with a feline)". The optional sentences begin with a space, so any of them can
  // be missing without leaving a gap.
  return inOne(
    about(
      'Wild Empathy',
      `you can improve the attitude of ${listed(english, 'or')} using the same rules as Diplomacy with a modifier of +${bonus}${totem ? ` (+${bonus + 4} with a ${totem[0]})` : ''}`,
      `vous pouvez influencer l'attitude ${listed(french, 'ou')} sur le même principe que Diplomatie avec un modificateur de +${bonus}${totem ? ` (+${bonus + 4} avec les ${totem[1]})` : ''}`,
    ),
    [
      '. You must be within 30 ft of the animal and it takes ',
      ". Vous devez être à moins de 9 m de l'animal et cela prend ",
    ],
    c.owns(FAST_EMPATHY) ? ['a standard action.', 'une action simple.'] : ['one minute.', 'une minute.'],
    isHard && [
      ` You can also try to influence ${beasts[0]}, but you take a &minus;4 penalty on the check.`,
      ` Vous pouvez tenter d'influencer un${beasts[1]} mais votre test subit alors un malus de &minus;4.`,
    ],
    warden >= 1 && [
      ' When in your favored terrain, you add your favored terrain bonus to wild empathy checks. You may also choose to use wild empathy to demoralize a suitable target rather than improving its attitude, as if using Intimidate rather than Diplomacy.',
      " Quand vous vous trouvez dans un environnement de prédilection, vous ajoutez votre bonus d'environnement aux tests. Vous pouvez également utiliser l'empathie pour démoraliser une cible licite, comme si vous vous serviez de l'Intimidation au lieu de la Diplomatie.",
    ],
    byFeat.length > 0 && [
      ' You may use this ability to duplicate an Intimidate check rather than a Diplomacy check.',
      " Vous pouvez utiliser ce pouvoir pour faire un test d'Intimidation au lieu de Diplomatie.",
    ],
  );
}

// Three separate powers, each with its own text, so a creature that has several is told of each.
// Only the first varies the kinds and the time needed; the other two change in nothing but the
// modifier.
situational('txtComp', {
  14: wildEmpathy, // Wild Empathy
  // Spider Empathy
  4783: withValue(ownValue, (bonus) => [
    `Spider Empathy - you can improve the attitude of a spider using the same rules as Diplomacy with a modifier of +${bonus}. You must be within 30 ft of it, and it takes about one minute. Spider-like magical beasts with an Intelligence of 1 or 2 can be influenced at a -4 penalty.`,
    `Empathie avec les araignées - vous pouvez influencer l'attitude d'une araignée sur le même principe que Diplomatie avec un modificateur de +${bonus}. Vous devez être à moins de 9 m d'elle, et cela prend environ une minute. Les créatures magiques semblables à des araignées dotées d'une Intelligence de 1 ou 2 peuvent être influencées avec un malus de -4.`,
  ]),
  // Vermin Empathy
  6236: (c) => {
    // The modifier is the number of Wild Empathy plus the druid level, not a number of Vermin
    // Empathy itself: 7 with three druid levels gives +10. Without druid levels the number stands
    // as it is.
    const bonus = ownNumber(c, WILD_EMPATHY) + levelIn('druid', c.record);
    return [
      `Vermin Empathy - you can improve the attitude of a vermin using the same rules as Diplomacy with a modifier of +${bonus}. You must be within 30 ft of it, and it takes about one minute. Animals, and mindless undead that were once animals, can be influenced at a -4 penalty, which does not apply to those with the disease special attack.`,
      `Ami de la vermine - vous pouvez influencer l'attitude d'une vermine sur le même principe que Diplomatie avec un modificateur de +${bonus}. Vous devez être à moins de 9 m d'elle, et cela prend environ une minute. Les animaux, et les morts-vivants sans intelligence qui furent des animaux, peuvent être influencés avec un malus de -4, qui ne s'applique pas à ceux dotés de l'attaque spéciale de maladie.`,
    ];
  },
});
