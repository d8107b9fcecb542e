/*
 * Covers strings that hold named values as `__key:value__key:value__`. Only what differs from a
 * key's default is stored, so the three functions depend on each other: setting a default removes
 * the entry, and reading an absent key returns the default. The kind passed along helps to decide
 * both the default and the type of what is read.
 */
import { describe, expect, it, vi } from 'vitest';
import { type BazarKind, changeValBazChp, getDefValBaz, getValBazChp } from '../../src/text/bazar';
import type { Scalar } from '../../src/text/numbers';

describe('bazar strings', () => {
  // A key must match whole: setting `b` leaves `ab` alone. Removing the last entry leaves an empty
  // string, not bare underscores. The type of the value matters too: false and 0 remove an entry,
  // while the texts 'false' and '0' are stored in these cases.
  it.each<[string, string, Scalar, BazarKind | '', string]>([
    ['', 'loveLost', 3, '', '__loveLost:3__'],
    ['__loveLost:3__', 'arcanes', 'feu', 'str', '__loveLost:3__arcanes:feu__'],
    ['__loveLost:3__arcanes:feu__', 'loveLost', 5, '', '__loveLost:5__arcanes:feu__'],
    ['__loveLost:5__arcanes:feu__', 'loveLost', 0, '', '__arcanes:feu__'],
    ['__arcanes:feu__', 'arcanes', '', 'str', ''],
    ['', 'geant', true, 'sstyp', '__geant:true__'],
    ['', 'geant', false, 'sstyp', ''],
    ['', 'geant', 'false', 'sstyp', '__geant:false__'],
    ['', 'x', 0, 'str', ''],
    ['', 'x', '0', 'str', '__x:0__'],
    ['__objets_equipes_tete_base:40__', 'objets_equipes_tete_base', '12', 'obj', ''],
    ['__ab:1__b:2__', 'b', 0, '', '__ab:1__'],
    ['__a:1__b:2__', 'a', 7, '', '__a:7__b:2__'],
  ])('%j with %s set to %j (%s) is %j', (text, key, value, kind, expected) =>
    expect(changeValBazChp(text, key, value, kind)).toBe(expected),
  );

  // What comes back may be a number or a text: 3 is read as a number, 'true' stays text. A word
  // where the kind wants a number gives NaN. The default of `bonus_x` is a text, though a stored
  // value is read as a number.
  it.each<[string, string, BazarKind | '', unknown]>([
    ['__loveLost:3__arcanes:feu__', 'loveLost', '', 3],
    ['__loveLost:3__arcanes:feu__', 'arcanes', 'str', 'feu'],
    ['__ab:1__b:2__', 'b', '', 2],
    ['__geant:true__', 'geant', 'sstyp', 'true'],
    ['__bonus_x:101000__', 'bonus_x', 'arch', 101000],
    ['__RD_magie:cinq__', 'RD_magie', 'red', Number.NaN],
    ['', 'bonus_x', 'arch', '111000'],
  ])('%j: %s (%s) is %j', (text, key, kind, value) => expect(getValBazChp(text, key, kind)).toBe(value));

  // Key and kind work together: under `arch`, `archetype1` defaults to false and `couleur1` to
  // 'rouge'.
  it.each<[string, BazarKind | undefined, unknown]>([
    ['lookWork', undefined, 0],
    ['txtX', undefined, ''],
    ['pou_mag_int', undefined, ''],
    ['exp_armes', undefined, ''],
    ['RD_ou_et', undefined, 'ou'],
    ['imm_sommeil', undefined, false],
    ['vul_feu', undefined, false],
    ['objets_equipes_cou_base', 'obj', 12],
    ['archetype1', 'arch', false],
    ['couleur1', 'arch', 'rouge'],
    ['pou_arme_tueuse1', 'pou_arm', ''],
    ['pou_arme_lancer', 'pou_arm', 0],
    ['pou_arme_resistance_feu', 'pou_armu', 0],
    ['pou_armure_forme_animale', 'pou_armu', false],
  ])('%s (%s) defaults to %j', (key, kind, initial) => expect(getDefValBaz(key, kind)).toBe(initial));

  it('reads the default and says so when there is no text at all', () => {
    // Keeps the expected message out of the test output while still recording it.
    const log = vi.spyOn(console, 'log').mockImplementation(() => {});
    expect(getValBazChp(undefined as never, 'loveLost')).toBe(0);
    expect(log).toHaveBeenCalledWith('champs : loveLost');
    log.mockRestore();
  });
});
