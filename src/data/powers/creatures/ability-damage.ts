/*
 * Generates 24 monster powers by crossing two kinds of harm with six abilities and two natures,
 * instead of writing the rows out. Ids are computed from positions in the three tables, as first +
 * 2 * place + step, so the order of the entries is part of the data. Supernatural Dexterity drain,
 * for example, is 2182 + 2 * 2 + 1 = 2187. Moving an entry would silently give existing ids to
 * other powers.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { attack } from '../features';

/**
 * English name first, French second. The index of a pair is the place in the id, which is why
 * Constitution must stay ahead of Dexterity: for temporary damage they hold 2172 and 2173, then
 * 2174 and 2175. A seventh pair would start at 2170 + 12 = 2182, the first id of the drain rows,
 * and collide with them.
 */
const abilities = [
  ['Strength', 'Force'],
  ['Constitution', 'Constitution'],
  ['Dexterity', 'Dextérité'],
  ['Intelligence', 'Intelligence'],
  ['Wisdom', 'Sagesse'],
  ['Charisma', 'Charisme'],
] as const;

/**
 * Each kind fills a block of 12 consecutive ids from first: 2170 to 2181 for damage, 2182 to 2193
 * for drain, with no gap between them. In lasts the English ending comes first and the French
 * second, since the summaries read them by index.
 */
const kinds = [
  {
    first: 2170,
    english: 'Ability Damage',
    french: 'Affaiblissement temporaire',
    lasts: ['until it has rested', "jusqu'à ce qu'elle se repose"],
  },
  { first: 2182, english: 'Ability Drain', french: 'Diminution permanente', lasts: ['for good', 'pour toujours'] },
] as const;

/**
 * The first code of a pair goes into typ_ExtSurMag and the French name, the second only into the
 * English name. The index is the last step of the id, so extraordinary rows get even ids and
 * supernatural ones odd. Both natures share the same nomV names, which carry no suffix. The factor
 * 2 in the id formula matches the two entries here, and a third would make neighbouring abilities
 * overlap.
 */
const natures = [
  ['Ext', 'Ex'],
  ['Sur', 'Su'],
] as const;

/** What a creature's attack does to an ability, by extraordinary or supernatural means. */
export const abilityDamage: readonly PouvoirRow[] = kinds.flatMap(({ first, english, french, lasts }) =>
  abilities.flatMap(([ability_EN, ability_FR], place) =>
    natures.map(([nature, nature_EN], step) => ({
      id: first + 2 * place + step,
      type: 'pouvoir de monstre',
      typ_ExtSurMag: nature,
      nom_EN: `${english} [${ability_EN}] (${nature_EN})`,
      nom_FR: `${french} [${ability_FR}] (${nature})`,
      nomV_EN: `${english} [${ability_EN}]`,
      nomV_FR: `${french} [${ability_FR}]`,
      resume_EN: `Your attack lowers the victim's ${ability_EN} ${lasts[0]}.`,
      resume_FR: `Votre attaque affaiblit la victime en ${ability_FR}, ${lasts[1]}.`,
      ...attack,
    })),
  ),
);
