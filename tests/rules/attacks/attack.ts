import { type DefinedAttack, type DefinedWeapon, genCodeAtt } from '../../../src/rules/attacks/defined-attack';
import { type AttackCode, attackTypes, writeAttack } from '../../../src/text/attack-code';
import { character, type More } from '../character';
import { textOf } from '../sheet/text';

export const items = {
  unarmedStrike: 17,
  dagger: 21,
  quarterstaff: 33,
  lightCrossbow: 37,
  sling: 40,
  shortSword: 44,
  longsword: 58,
  greatsword: 70,
  lance: 77,
  longbow: 83,
  smallShortSword: 358,
  smallLongsword: 372,
  longswordPlus1: 996,
  compositeLongbowPlus1: 1519,
  flamingLongsword: 2908,
  bite: 3362,
  claws: 3371,
  hooves: 3479,
} as const;

interface Chosen extends Partial<Omit<DefinedAttack, 'weapons'>> {
  /** By item, or with ammunition and powers. */
  weapons?: readonly (number | Partial<DefinedWeapon>)[];
}

/** "01011001...": an attack as a player puts it together. */
export function attackCode({ weapons = [], natural = [], ...chosen }: Chosen): string {
  const usual = weapons.length > 1 ? attackTypes.twoWeapons : attackTypes.oneWeapon;
  return writeAttack(
    genCodeAtt({
      type: weapons.length > 0 ? usual : attackTypes.natural,
      hands: 1,
      modes: [],
      natural,
      weapons: weapons.map((weapon) => ({
        ...{ item: 0, ammunition: 0, trained: false, powers: [] },
        ...(typeof weapon === 'number' ? { item: weapon } : weapon),
      })),
      ...chosen,
    }),
  );
}

/** The attack in use of a character, as the sheet shows it without its marks. */
export function attackLine(who: string, attack: Chosen, more: More = {}): string {
  const perso = character(who, { ...more, with: { att1: attackCode(attack), ...more.with } });
  return textOf(perso.att1_txt.replaceAll(/<span style="font-family:glyphex[^>]*>.<\/span>/g, ''));
}

/** The code without combat modes and powers, where there are none. */
export function shortCode(attack: AttackCode): string {
  return writeAttack(attack)
    .replaceAll('0'.repeat(80), '')
    .replace(new RegExp(`^(.{8})${'0'.repeat(35)}`), '$1 ');
}
