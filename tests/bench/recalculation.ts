/*
 * Times a lone paladin's page, the page of a character with every kind of ally, and a prerequisite
 * check of all powers for the latter. The work runs on import and leaves its medians on globalThis
 * as `measured`.
 */
import { NouveauPerso } from '../../src/model/nouveau-perso';
import type { Perso } from '../../src/model/perso';
import { Applicant, meets } from '../../src/rules/prerequisites';
import { recalculate } from '../../src/rules/recalculation/recalculate';
import { afficheView } from '../../src/rules/sheet/page';
import { slotsInUse } from '../../src/rules/slots/slots';
import { MonstresB } from '../../src/store/creatures';
import { Pouvoirs } from '../../src/store/powers';
import { character } from '../rules/character';

/** A character of level 20 with ten allies, a familiar, a companion, a mount and an eidolon. */
const RUNS = 15;

const first = (role: 'familier' | 'compagnon_animal' | 'destrier') => MonstresB.where((beast) => beast[role])[0].id;
/**
 * Slots count from 1, so the creature at index 0 goes to allie1 and the tenth to allie10.
 */
const tenAllies = Object.fromEntries(MonstresB.records.slice(0, 10).map(({ id }, place) => [`allie${place + 1}`, id]));

const master = 'human druid 5 wizard 5 cavalier 5 summoner 5, Str 14, Dex 14, Con 14, Int 18, Wis 16, Cha 14';
const companions = {
  familier: first('familier'),
  compagnon_animal: first('compagnon_animal'),
  destrier: first('destrier'),
};

function median(work: () => void): number {
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  // The sort needs a numeric comparison, as the default one orders numbers as text. With 15 runs
  // the index is 7, the eighth smallest time, so a few slow runs hardly matter.
  return times.sort((a, b) => a - b)[Math.floor(RUNS / 2)];
}

function pageOf(perso: Perso): void {
  recalculate(perso, { everything: true });
  afficheView(perso, '');
}

const alone = character('human paladin 20, Str 20, Con 16, Cha 20', { on: [27] });
const one = median(() => pageOf(alone));
const leader = character(master, { owns: [3241, 3361], allies: { ...tenAllies, ...companions, eidolon: 4 } });
const all = median(() => pageOf(leader));
/**
 * The applicant is built inside the timed work, so its cost counts in every run.
 */
const offers = median(() => {
  const applicant = new Applicant(leader, new NouveauPerso({ classe: 4 }));
  Pouvoirs.where((power) => meets(applicant, power.conditions, power));
});
Object.assign(globalThis, { measured: { one, all, offers, allies: slotsInUse(leader).length } });
