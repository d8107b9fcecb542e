/*
 * Runs the management screen of a character, which shows one section at a time. The values section
 * is part of the screen itself, while the others are built when they are chosen and put into one
 * box. The module remembers which section is open, and both changing section and leaving first ask
 * whether unsaved entries may be dropped. Spinners write straight to the character through change,
 * with the category that goes with the field.
 */
import { powerIds } from '../../model/ids/powers';
import type { Perso } from '../../model/perso';
import { abilities } from '../../model/tables/abilities';
import { Box, type Control, type Handlers, type Screen } from '../../platform/ui';
import { isPouIn } from '../../text/id-lists';
import { tabs } from '../../view/viewer';
import { gestperso, scoreIds, sections } from '../../view/viewer/management';
import { agreesToDrop } from '../leaving';
import { knownSpellsOf } from '../spells/known';
import { showViewer } from '../viewer';
import { change, studied } from './character';
import { identityOf } from './identity';
import { languagesOf } from './languages';
import { powersOf } from './powers';
import { versionsOf } from './versions';

export const managementRoutes: Handlers = {
  back: onCancelViewGestPer,
  pressOpt: onPressOptGestPerso,
  spinCarac: onSpinCarac,
  spinPV: (_, pv_mod: number) => change({ pv_mod }, 'base,'),
  spinPrestige: (_, prestige_mod: number) => change({ prestige_mod }, 'tout,'),
  spinHP: (_, PH: number) => change({ PH }, 'pouAct,'),
  spinDisrepute: (_, Deshonneur: number) => change({ Deshonneur }, 'pouAct,'),
  spinInfamy: (_, Infamie: number) => change({ Infamie }, 'pouAct,'),
};

/**
 * With the herosFortune power the limit is 5, without it 3.
 */
const mostHeroPoints = (character: Perso) => (isPouIn(character.pouvoirs_du_perso, powerIds.herosFortune) ? 5 : 3);

export function openManagement(character: Perso): Screen {
  // The variable outlives the screen, so it is reset to the section that a newly created screen
  // starts with.
  opened = sections.values;
  return gestperso.create(character, mostHeroPoints(character));
}

/** Builds the sections that the screen does not hold by itself. */
const contents: Readonly<Record<number, (character: Perso) => Control>> = {
  [sections.identity]: identityOf,
  [sections.languages]: languagesOf,
  [sections.powers]: powersOf,
  [sections.spells]: knownSpellsOf,
  [sections.versions]: versionsOf,
};

/** The section that is open. */
let opened: number = sections.values;

async function onPressOptGestPerso(screen: Screen, section: number): Promise<void> {
  if (!(await agreesToDrop(screen))) {
    // The selector has already moved when the player declines, so it is set back to the section
    // still open.
    screen.fill({ gestPer_option: opened });
    return;
  }
  opened = section;
  const build = contents[section];
  const box = screen.get('gestPer_section', Box);
  // The values section has no builder: the box is then emptied and hidden, and gestPer_form0 is
  // shown in its place.
  box.replace(...(build ? [build(studied())] : []));
  box.hidden = !build;
  screen.get('gestPer_form0').hidden = build !== undefined;
}

function onSpinCarac(screen: Screen): void {
  // Sends the scores of all abilities, not just the one spun. Fields and controls are paired by
  // position, so abilities and scoreIds must keep the same order.
  const scores = abilities.map(({ field }, place) => [field, screen.number(scoreIds[place])]);
  change(Object.fromEntries(scores), 'tout,');
}

export async function onCancelViewGestPer(screen: Screen): Promise<void> {
  if (!(await agreesToDrop(screen))) return;
  gestperso.destroy();
  showViewer(tabs.more);
}
