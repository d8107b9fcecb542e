/** The six abilities. `key` ends the names that go with them: `bon_For`, `crea2_spiFor`; wizards keep a bonus by its code. */
export const abilities = [
  { field: 'force', code: 'force', key: 'For', name: 'Strength', short: 'Str' },
  { field: 'dexterite', code: 'dext', key: 'Dex', name: 'Dexterity', short: 'Dex' },
  { field: 'constitution', code: 'constit', key: 'Con', name: 'Constitution', short: 'Con' },
  { field: 'intelligence', code: 'intel', key: 'Int', name: 'Intelligence', short: 'Int' },
  { field: 'sagesse', code: 'sagesse', key: 'Sag', name: 'Wisdom', short: 'Wis' },
  { field: 'charisme', code: 'charisme', key: 'Cha', name: 'Charisma', short: 'Cha' },
] as const;

export const physicalAbilities = ['force', 'dexterite', 'constitution'] as const;
export const mentalAbilities = ['intelligence', 'sagesse', 'charisme'] as const;
export const abilityNames = [...physicalAbilities, ...mentalAbilities] as const;

export type Ability = (typeof abilityNames)[number];
