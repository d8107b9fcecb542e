import { expect, it } from 'vitest';
import { sourcesIn } from '../../tools/sources.ts';

const controllers = sourcesIn(/^controller\//);
/** Some forms follow from rules and tables: the options of classes, what a power asks for, the six abilities. */
const forms = sourcesIn(/^(view|rules\/(leveling|creation|play)|model\/tables)\//);

const matchesIn = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => found);

/** The item ids that a controller writes out: `screen.checked('slc_PH')`, `screen.fill({ slc_PH: true })`. */
function idsLookedUp(source: string): string[] {
  const lookUps = matchesIn(
    source,
    /(?:screen|live)\s*\.(?:get|all|has|number|text|checked|set|reveal|conceal)\(((?:'\w+'(?:, )?)+)/g,
  );
  const fillings = matchesIn(source, /\.fill\(\{([^{}]*)/g);
  return [
    ...lookUps.flatMap((ids) => matchesIn(ids, /'(\w+)'/g)),
    ...fillings.flatMap((values) => matchesIn(values, /(?:^|,)\s*(\w+):/g)),
  ];
}

const source = forms.map(([, text]) => text).join('\n');
const written = new Set(matchesIn(source, /'(\w+)'/g));
/** Ids that are put together, as `lev2_classe${slot}` is: what stands around their gaps. */
const templates = matchesIn(source, /`((?:\w|\$\{[^}]*\})+)`/g).map((template) => template.split(/\$\{[^}]*\}/));

/** Whether numbers or written words in the gaps of a template give the id. */
function fits(id: string, [first, ...rest]: readonly string[]): boolean {
  if (rest.length === 0) return id === first;
  if (!id.startsWith(first)) return false;
  for (let end = first.length + 1; end <= id.length; end++) {
    const gap = id.slice(first.length, end);
    if ((written.has(gap) || /^\d+$/.test(gap)) && fits(id.slice(end), rest)) return true;
  }
  return false;
}

const isOnAScreen = (id: string) => written.has(id) || templates.some((template) => fits(id, template));

it('every item id that a controller looks for stands on a screen', () => {
  const unknown = controllers.flatMap(([file, controller]) =>
    idsLookedUp(controller)
      .filter((id) => !isOnAScreen(id))
      .map((id) => `${id} in ${file}`),
  );
  expect(unknown).toEqual([]);
});

it('a misspelt one is found', () => {
  const controller = "screen.checked('slc_PH'); screen.all('slc_HP'); screen.fill({ lev2_pv1: 1, lev2_pvl: 1 })";
  expect(idsLookedUp(controller).filter((id) => !isOnAScreen(id))).toEqual(['slc_HP', 'lev2_pvl']);
});
