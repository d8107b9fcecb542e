import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Applicant } from './applicant';
import { classChecks } from './class-checks';
import type { Checks, Test } from './forms';
import { identityChecks } from './identity-checks';
import { isLoremaster } from './loremaster';
import { powerChecks } from './power-checks';
import { spellChecks } from './spell-checks';
import { statisticChecks } from './statistic-checks';

export { Applicant };

/**
 * Prerequisites of powers and classes, such as "pou:1308,250,//BBA:6//": items with a code and what it asks for, each
 * closed by "//", which must all hold. "||" stands between whole conditions of which one will do, "|" between
 * alternatives of one item.
 */
const LOREMASTER = 'gardien_du_savoir';

const checks: Checks = { ...powerChecks, ...classChecks, ...spellChecks, ...statisticChecks, ...identityChecks };

const parsed = new Map<string, Test>();

function testOf(conditions: string): Test {
  let test = parsed.get(conditions);
  if (!test) {
    const ways = conditions.split('||').map(parseItems);
    test = (who, power) => ways.some((way) => way.every((item) => item(who, power)));
    parsed.set(conditions, test);
  }
  return test;
}

function parseItems(text: string): Test[] {
  const items = text.split('//');
  // What is not closed is no item, but for the name of a whole set.
  if (items.at(-1) !== LOREMASTER) items.pop();
  return beforeEmpty(items).map(parseItem);
}

function parseItem(item: string): Test {
  if (item === LOREMASTER) return isLoremaster;
  const colon = item.indexOf(':');
  const row = checks[item.slice(0, colon)];
  const tests = row ? beforeEmpty(item.slice(colon + 1).split('|')).map(row) : [];
  return (who, power) => tests.some((test) => test(who, power));
}

/** An empty item or alternative ends what is read. */
function beforeEmpty(texts: readonly string[]): readonly string[] {
  const empty = texts.indexOf('');
  return empty < 0 ? texts : texts.slice(0, empty);
}

/** Whether an applicant meets the conditions; `power` is the one that it wants. For lists: `new Applicant(...)` once. */
export function meets(who: Applicant, conditions: string, power?: Pouvoir): boolean {
  return conditions === '' || testOf(conditions)(who, power);
}

/** The same for a single question. */
export function isRempCond(
  conditions: string,
  character: Perso | undefined,
  levelUp: NouveauPerso | undefined,
  chosenNow = '',
  power?: Pouvoir,
): boolean {
  return meets(new Applicant(character, levelUp, chosenNow), conditions, power);
}
