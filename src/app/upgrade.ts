import { version as currentVersion } from '../../package.json';
import type { Perso } from '../model/perso';
import { Persos, PersosSave } from '../store/persisted';
import { changeValBazChp, getValBazChp } from '../text/bazar';
import { effacerItemListe, isPouIn, listOf } from '../text/id-lists';
import { changeTiretCode, getValTiretCode } from '../text/numbered-codes';

export { currentVersion };

/** Whether a version, as "1.0.10", is older than another one. */
export function isUpdate(version: string, than: string): boolean {
  const [a, b] = [version, than].map((text) => text.split('.', 3).map((part) => Number.parseInt(part, 10)));
  const place = a.findIndex((part, i) => part !== b[i]);
  return place >= 0 && a[place] < b[place];
}

/** Brings the characters of an older version up to date. It may run again on characters that it has changed. */
export function updateAppLaunch(storedVersion: string): void {
  const characters = [...Persos.records, ...PersosSave.records];
  if (isUpdate(storedVersion, '1.0.5')) characters.forEach(moveFavouredTerrains);
  if (isUpdate(storedVersion, '1.1.9')) characters.forEach(moveMoonDomain);
}

const REVELATION = 277;
const MOON = 279;

/** The Moon domain had the id of an inquisition. Only inquisitors have those. */
export function moveMoonDomain(character: Perso): void {
  for (const field of ['domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_pal'] as const) {
    if (character[field] !== REVELATION) continue;
    character[field] = MOON;
    character.recalc_perso = 'tout,';
  }
}

const terrainCount = 11;
const FIRST_TERRAIN = 3941;
const noTerrain = Array(44).fill(0).join('_');
const retiredPowers = '402,404,320,322,507,509,612,614,717,719,822,824,3521,3523,';

/**
 * Favoured terrains were four runs of powers, one run for each time that a terrain was chosen. How often it was is
 * now an option of the character, and only the first run is left.
 */
function moveFavouredTerrains(character: Perso): void {
  const before = character.pouvoirs_du_perso_base;
  let times = getValBazChp(character.option_baz, 'envPred', 'str') || noTerrain;
  const laterRuns: number[] = [];
  for (let run = 1; run <= 4; run++) {
    for (let terrain = 1; terrain <= terrainCount; terrain++) {
      const power = FIRST_TERRAIN + terrain - 1 + terrainCount * (run - 1);
      if (!isPouIn(before, power)) continue;
      times = changeTiretCode(times, terrain, Math.max(run, getValTiretCode(times, terrain)));
      if (run > 1) laterRuns.push(power);
    }
  }
  const after = effacerItemListe(retiredPowers + listOf(laterRuns), before);
  if (after === before && times === noTerrain) return;
  character.pouvoirs_du_perso_base = after;
  if (times !== noTerrain) character.option_baz = changeValBazChp(character.option_baz, 'envPred', times, 'str');
  character.recalc_perso = 'tout,';
}
