/*
 * Builds the character codes that the journeys load, one for each language. English names of
 * powers are turned into ids, `character` from the rules makes a character of a short description
 * and the fields given with it, and `getCodePerso` writes the code. All of it happens when the
 * module is loaded, so a name that no power has stops the import with an error.
 */
import { getCodePerso } from '../../../src/app/character-code';
import { sampleCharacters } from '../../../src/data/sample-characters';
import { Pouvoirs } from '../../../src/store/powers';
import type { Language } from '../../../src/text/language';
import { attackCode, items } from '../../rules/attacks/attack';
import { character } from '../../rules/character';

/**
 * The ids keep the order of the names, and a name given twice gives its id twice.
 */
function powers(...names: string[]): number[] {
  return names.map((name) => {
    const power = Pouvoirs.find('nom_EN', name);
    if (!power) throw new Error(`no power "${name}"`);
    return power.id;
  });
}

/**
 * Every id has a comma behind it, the last one too: ids 7 and 9 would become `7,9,`.
 */
const spells = (...names: string[]) => `${powers(...names).join(',')},`;

/** The code of a character who has something on every screen, and long names. */
function richCharacter(langue: Language): string {
  // The classes below add up to 19 levels: 5 + 4 + 1 + 1 + 8.
  const scores = 'Str 14, Dex 16, Con 14, Int 20, Wis 16, Cha 18';
  return getCodePerso(
    character(`gnome wizard 5 bard 4 druid 1 summoner 1 alchemist 8, ${scores}`, {
      owns: powers(
        'Empower Spell',
        'Heighten Spell',
        'Power Attack',
        'Combine Extracts',
        'Aspect',
        'Arcane Bond (Familiar)',
        'Nature Bond (Animal Companion)',
      ),
      on: powers('Mage Armor', 'See Invisibility', 'Shaken'),
      worn: { armure: 1632, arme1: items.flamingLongsword },
      with: {
        nom: 'Éloïse Œil-de-Loup',
        langue,
        langues: '10,18,16,',
        px: 2_600_000,
        pv_classes: 90,
        deg_let: 23,
        perception_DM: 12,
        affiche_allies: true,
        sac_a_dos: `${sampleCharacters[0].character.sac_a_dos}${items.flamingLongsword}_1_-1/_15/,`,
        att1: attackCode({ weapons: [items.flamingLongsword], hands: 2 }),
        att2: attackCode({ weapons: [items.longswordPlus1, items.shortSword] }),
        grimoire1: spells(
          'Sleep',
          'Shield',
          'Magic Missile',
          'Fireball',
          'Haste',
          'Protection from Energy',
          'Glitterdust',
        ),
        grimoire2: spells('Cure Light Wounds', 'Hideous Laughter', 'Invisibility', 'Glitterdust'),
        grimoire5: spells('Cure Light Wounds', 'Shield', 'Haste'),
      },
      allies: {
        familier: 422,
        familier_nom: 'Hoot',
        familier_aff: true,
        compagnon_animal: 386,
        allie1: 83,
        allie1_aff: true,
      },
    }),
  );
}

/** The code of a rogue with a mount to choose, whose next level raises an ability and brings a further talent. */
function risingRogue(langue: Language): string {
  const favoured = { classe_pred1: 11, bonspe_pred1: '5' };
  const fields = { nom: 'Wren', langue, px: 51_000, pv_classes: 40, intelligence_comp_dernier_niv: 6, ...favoured };
  // Five levels and two make seven, so the next one is the eighth, at which an ability score
  // rises.
  return getCodePerso(character('human rogue 5 cavalier 2, Int 6', { with: { ...fields, recSave: true } }));
}

/**
 * Calls the builder at once for both languages. The tour picks a code with its language as the
 * key.
 */
const inBothLanguages = (code: (langue: Language) => string) => ({
  english: code('english'),
  francais: code('francais'),
});

/** Journeys get them with `inject('codes')`: an import of this file would bring all rules into their worker. */
export const codes = { richCharacter: inBothLanguages(richCharacter), risingRogue: inBothLanguages(risingRogue) };
