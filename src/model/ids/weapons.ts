/** The kinds of weapon that rules name, in alphabetical order. */
export const weaponIds = {
  abyssalClaws: 207,
  club: 13,
  compositeLongbow: 68,
  compositeShortbow: 66,
  draconicClaws: 209,
  duelingSword: 298,
  flameBlade: 223,
  glaive: 53,
  heavyShield: 40,
  improvisedWeapon: 297,
  incorporealTouch: 216,
  lance: 61,
  lightHammer: 34,
  lightShield: 36,
  longsword: 42,
  mightyPebble: 270,
  quarterstaff: 17,
  sawtoothSabre: 104,
  scimitar: 39,
  shortSword: 28,
  shuriken: 100,
  sling: 24,
  slingStaff: 95,
  spear: 18,
  spikedChain: 82,
  splashWeapon: 267,
  unarmedStrike: 1,
  whip: 79,
} as const;

/** Which heads of a double weapon have a special ability. */
export const weaponHeads = { first: 1, second: 2, both: 3 } as const;
