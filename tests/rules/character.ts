import { AlliesPer } from '../../src/model/allies-per';
import { Perso } from '../../src/model/perso';
import type { EquipmentSlot } from '../../src/model/tables/equipment-slots';
import '../../src/rules';
import { listPouClasses } from '../../src/rules/levels/class-levels';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { Classes } from '../../src/store/classes';
import { AlliesPers, Persos } from '../../src/store/persisted';
import { Races } from '../../src/store/races';
import { settings } from '../../src/store/settings';

/** What the line about a character does not say. */
export interface More {
  /** Powers switched on in play; with what the player entered: `on: [1277, [3210, 13]]`. */
  on?: readonly (number | readonly [power: number, entered: string | number])[];
  /** Powers chosen besides the standard racial traits and the class features. */
  owns?: readonly number[];
  /** Items by slot: `worn: { armure: 58 }`. */
  worn?: Partial<Record<EquipmentSlot, number>>;
  /** Any other fields. */
  with?: Partial<Perso>;
  allies?: Partial<AlliesPer>;
}

const abilities = {
  Str: 'force',
  Dex: 'dexterite',
  Con: 'constitution',
  Int: 'intelligence',
  Wis: 'sagesse',
  Cha: 'charisme',
} as const;

function named<T extends { nom_EN: string }>(records: readonly T[], text: string): T | undefined {
  const lower = text.toLowerCase();
  const found = records.filter(
    ({ nom_EN }) => lower === nom_EN.toLowerCase() || lower.startsWith(`${nom_EN.toLowerCase()} `),
  );
  return found.sort((a, b) => b.nom_EN.length - a.nom_EN.length)[0];
}

/** "human barbarian 1, Str 16, Dex 14" or "half-elf druid 5 sorcerer 2": race, classes with levels, final scores. */
function read(who: string): Partial<Perso> {
  const [origin, ...scores] = who.split(/,\s*/);
  const race = named(Races.records, origin);
  if (!race) throw new Error(`no race in "${who}"`);
  const fields: Record<string, number> = { race: race.id };
  const classes = [...origin.slice(race.nom_EN.length).matchAll(/\s*(.+?) (\d+)/g)];
  classes.forEach(([, name, level], place) => {
    const classe = named(Classes.records, name);
    if (!classe) throw new Error(`no class "${name}"`);
    fields[`classe${place + 1}`] = classe.id;
    fields[`classe${place + 1}_niv`] = Number(level);
  });
  for (const score of scores) {
    const [ability, value] = score.split(' ') as [keyof typeof abilities, string];
    if (!(ability in abilities)) throw new Error(`no ability "${ability}"`);
    fields[abilities[ability]] = Number(value);
  }
  return fields as Partial<Perso>;
}

let lastId = 0;

/** A whole character, computed, in use and alone in the app: `character('human barbarian 1, Str 16', { on: [1277] })`. */
export function character(who: string, more: More = {}): Perso {
  const saveId = ++lastId;
  const perso = new Perso({ nom: who, saveId, ...read(who), ...more.with });
  const traits = Races.getById(perso.race)?.traits_de_base ?? '';
  const owned = (more.owns ?? []).map((power) => `${power},`).join('');
  perso.pouvoirs_du_perso_base = traits + listPouClasses(perso, undefined, 0) + owned + perso.pouvoirs_du_perso_base;
  perso.pouvoirs_actives = (more.on ?? [])
    .map((power) => (typeof power === 'number' ? `${power}_-1_-1_-1,` : `${power[0]}_${power[1]}_-1_-1,`))
    .join('');
  for (const [slot, item] of Object.entries(more.worn ?? {})) {
    Object.assign(perso, { [`objets_equipes_${slot}_base`]: item });
  }
  Persos.replace([perso]);
  AlliesPers.replace([new AlliesPer({ saveId, ...more.allies })]);
  settings().persoUtilise = perso.id;
  recalculate(perso, { everything: true });
  return perso;
}
