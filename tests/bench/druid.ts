/*
 * Builds a level 9 druid with spells, active powers and a wolf companion, and returns her as a
 * character code. Power names become ids through the store, partly while the module loads and
 * partly on each call.
 */
import { getCodePerso } from '../../src/app/character-code';
import { sampleCharacters } from '../../src/data/sample-characters';
import { Pouvoirs } from '../../src/store/powers';
import { ajoutSort } from '../../src/text/prepared-spells';
import { character } from '../rules/character';

const WOLF = 386;

/**
 * Ids come back in the order of the names. An unknown name throws at once, so a renamed power
 * cannot silently thin out the character.
 */
function powers(...names: string[]): number[] {
  return names.map((name) => {
    const power = Pouvoirs.find('nom_EN', name);
    if (!power) throw new Error(`no power "${name}"`);
    return power.id;
  });
}

/**
 * The index is the spell level, from 0 for Light to 5 for Stoneskin, so the order of the rows
 * matters.
 */
const spellsByLevel = [
  powers('Detect Magic', 'Guidance', 'Light', 'Stabilize'),
  powers('Cure Light Wounds', 'Entangle', 'Faerie Fire', 'Longstrider', 'Magic Fang'),
  powers('Barkskin', 'Heat Metal', 'Flaming Sphere', 'Resist Energy', 'Spider Climb'),
  powers('Call Lightning', 'Cure Moderate Wounds', 'Protection from Energy', 'Sleet Storm'),
  powers('Dispel Magic', 'Flame Strike', 'Freedom of Movement'),
  powers('Stoneskin', 'Wall of Thorns'),
];

/** The code of a caster in the middle of her career, with her spells prepared and her wolf's page shown. */
export function druidCode(nom: string): string {
  const { att1, att2, sac_a_dos } = sampleCharacters[0].character as Record<string, string>;
  // Each call to ajoutSort gets the list built so far and returns a longer one; Flame Strike, in
  // row 4, is added with level 4.
  const sorts_cla1 = spellsByLevel.reduce(
    (list, spells, level) => spells.reduce((longer, spell) => ajoutSort(longer, spell, 0, 0, level), list),
    '',
  );
  return getCodePerso(
    character('half-elf druid 9, Str 12, Dex 14, Con 14, Wis 20', {
      owns: powers('Nature Bond (Animal Companion)', 'Natural Spell', 'Combat Casting', 'Dodge', 'Toughness'),
      on: powers('Barkskin', 'Longstrider'),
      with: {
        nom,
        campagne: 'Wildwood',
        px: 75_000,
        pv_classes: 48,
        affiche_allies: true,
        att1,
        att2,
        sac_a_dos,
        sorts_cla1,
      },
      allies: { compagnon_animal: WOLF, compagnon_animal_aff: true },
    }),
  );
}
