import type { PouvoirRow } from '../../../../model/pouvoir';
import { arcaneArcherPowers } from './arcane-archer';
import { arcaneTricksterPowers } from './arcane-trickster';
import { assassinPowers } from './assassin';
import { battleHeraldPowers } from './battle-herald';
import { dragonDisciplePowers } from './dragon-disciple';
import { duelistPowers } from './duelist';
import { eldritchKnightPowers } from './eldritch-knight';
import { harrowerPowers } from './harrower';
import { hellknightPowers } from './hellknight';
import { holyVindicatorPowers } from './holy-vindicator';
import { horizonWalkerPowers } from './horizon-walker';
import { loremasterPowers } from './loremaster';
import { lowTemplarPowers } from './low-templar';
import { masterChymistPowers } from './master-chymist';
import { masterSpyPowers } from './master-spy';
import { mysticTheurgePowers } from './mystic-theurge';
import { natureWardenPowers } from './nature-warden';
import { pathfinderChroniclerPowers } from './pathfinder-chronicler';
import { rageProphetPowers } from './rage-prophet';
import { redMantisAssassinPowers } from './red-mantis-assassin';
import { shadowdancerPowers } from './shadowdancer';
import { stalwartDefenderPowers } from './stalwart-defender';

/** What prestige classes give, one file a class. */
export const prestigePowers: readonly PouvoirRow[] = [
  ...arcaneArcherPowers,
  ...arcaneTricksterPowers,
  ...assassinPowers,
  ...battleHeraldPowers,
  ...dragonDisciplePowers,
  ...duelistPowers,
  ...eldritchKnightPowers,
  ...harrowerPowers,
  ...hellknightPowers,
  ...holyVindicatorPowers,
  ...horizonWalkerPowers,
  ...loremasterPowers,
  ...lowTemplarPowers,
  ...masterChymistPowers,
  ...masterSpyPowers,
  ...mysticTheurgePowers,
  ...natureWardenPowers,
  ...pathfinderChroniclerPowers,
  ...rageProphetPowers,
  ...redMantisAssassinPowers,
  ...shadowdancerPowers,
  ...stalwartDefenderPowers,
];
