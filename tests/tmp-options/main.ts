/*
 * Opens the class options step of a new level for a character described in the page's query,
 * without the rest of the app. The stores are filled first; then the level is made, its features
 * are taken and the step is opened, each building on what came before. The window gets record,
 * finish and scr, through which the step can be worked from outside.
 */
import '../../src/platform/ui/theme.css';
import { NouveauPerso } from '../../src/model/nouveau-perso';
import { Pouvoir } from '../../src/model/pouvoir';
import { routes } from '../../src/platform/ui';
import '../../src/rules/leveling';
import { classOptionRoutes, classOptionsStep } from '../../src/controller/leveling/class-options';
import { takeFeatures } from '../../src/rules/leveling/class-choice';
import { newLevel } from '../../src/rules/leveling/new-level';
import { NouveauPersoStore } from '../../src/store/new-character';
import { Persos } from '../../src/store/persisted';
import { Pouvoirs } from '../../src/store/powers';
import { Classes } from '../../src/store/classes';
import { settings } from '../../src/store/settings';
import { catalogueValues, withNames } from '../../src/store/catalogue';
import { character } from '../rules/character';

/**
 * With eager, Vite loads these modules before the code below runs, so no waiting is needed.
 */
const files = import.meta.glob(['../../src/data/powers/classes/*.ts', '../../src/data/powers/bloodlines/*.ts', '../../src/data/powers/domains/*.ts'], { eager: true }) as Record<string, Record<string, unknown>>;
// Powers that are already in the store stay as they are, and a second row with the same id is
// skipped.
for (const file of Object.values(files)) for (const rows of Object.values(file)) if (Array.isArray(rows)) for (const row of rows as any[]) if (row.nom_EN && !Pouvoirs.has(row.id)) Pouvoirs.add(new Pouvoir({ ...catalogueValues(withNames(row)), numId: row.id } as any));

const q = new URLSearchParams(location.search);
const name = q.get('c') ?? 'barbarian';
const n = Number(q.get('n') ?? 2);
const extra = q.get('gained') ?? '';
const fields = JSON.parse(q.get('with') ?? '{}');
settings().langue = (q.get('lang') ?? 'english') as any;
/**
 * The query must give the English class name in lower case; with any other, reading the id throws
 * here.
 */
const classe = Classes.records.find((c) => c.nom_EN.toLowerCase() === name)!.id;
if (n > 1) {
  // The character stands one level below the one to be gained: n = 5 makes a character of level 4.
  const who = character(`human ${name} ${n - 1}, Str 16, Dex 14, Con 14, Int 12, Wis 12, Cha 16`, { with: { langue: q.get('lang') ?? 'english', ...fields } as any });
  settings().persoUtilise = who.id;
} else { Persos.clear(); settings().persoUtilise = ''; }
// Only at creation do the given fields go into the new level; otherwise they went to the existing
// character above.
NouveauPersoStore.replace([new NouveauPerso({ creation: n === 1, classe, alignement: 'N', arch1: Number(q.get('arch') ?? 0), ...(n === 1 ? fields : {}) })]);
const level = newLevel();
takeFeatures(level);
// The text is appended as it stands, so it must be written as the record writes its powers.
level.record.pouvoirs_de_classe += extra;
(window as any).record = level.record;
// The screen is read from the window at the time of the call, because it is opened only further
// down. Fields not set on the record itself are left out.
(window as any).finish = () => { classOptionsStep.finish(newLevel(), (window as any).scr); return Object.fromEntries(NouveauPerso.fields.filter((f) => Object.hasOwn(level.record, f.name)).map((f) => [f.name, (level.record as any)[f.name]])); };
routes({ leveling3: { ...classOptionRoutes } });
console.log('needed', classOptionsStep.isNeeded(level));
const scr = classOptionsStep.open(level);
(window as any).scr = scr;
scr.show();
// Comes last, so the mark means that everything above ran through without throwing.
document.documentElement.dataset.ready = '1';
