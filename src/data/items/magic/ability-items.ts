import { series, wornOn } from './magic-rows';

/** Prices of +2, +4 and +6: for one ability, for two (which leaves three choices), for all three. */
const one = [4000, 16000, 36000];
const two = [10000, 40000, 90000].flatMap((price) => [price, price, price]);
const three = [16000, 64000, 144000];

/** Belts for the abilities of the body, headbands for those of the mind. */
export const abilityItems = [
  ...wornOn('taille', [
    ...series(3041, 1834, 8, 1, one), // Belt of Giant Strength
    ...series(3044, 1837, 8, 1, one), // Belt of Incredible Dexterity
    ...series(3047, 1840, 8, 1, one), // Belt of Mighty Constitution
    ...series(3113, 1993, 12, 1, two), // Belt of Physical Might
    ...series(3152, 2025, 16, 1, three), // Belt of Physical Perfection
  ]),
  ...wornOn('front', [
    ...series(3056, 1844, 8, 1, one), // Headband of Alluring Charisma
    ...series(3059, 1847, 8, 1, one), // Headband of Inspired Wisdom
    ...series(3062, 1850, 8, 1, one), // Headband of Vast Intelligence
    ...series(3122, 2002, 12, 1, two), // Headband of Mental Prowess
    ...series(3156, 2029, 16, 1, three), // Headband of Mental Superiority
  ]),
];
