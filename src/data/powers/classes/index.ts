import type { PouvoirRow } from '../../../model/pouvoir';
import { alchemistPowers } from './alchemist';
import { antipaladinPowers } from './antipaladin';
import { barbarianPowers } from './barbarian';
import { bardPowers } from './bard';
import { cavalierPowers } from './cavalier';
import { clericPowers } from './cleric';
import { oracleCurses } from './curses';
import { dragonBlood } from './dragon-blood';
import { druidPowers } from './druid';
import { fighterPowers } from './fighter';
import { furtherRagePowers } from './further-rage-powers';
import { gunslingerPowers } from './gunslinger';
import { inquisitorPowers } from './inquisitor';
import { magusPowers } from './magus';
import { masterpieces } from './masterpieces';
import { mercies } from './mercies';
import { monkPowers } from './monk';
import { oraclePowers } from './oracle';
import { otherClassPowers } from './others';
import { paladinPowers } from './paladin';
import { paladinArchetypes } from './paladin-archetypes';
import { advancedPrestigePowers } from './prestige-advanced';
import { corePrestigePowers } from './prestige-core';
import { innerSeaPrestigePowers } from './prestige-inner-sea';
import { rageEffects } from './rage-effects';
import { rageTotems } from './rage-totems';
import { rangerPowers } from './ranger';
import { battleToBonesRevelations } from './revelations-battle-to-bones';
import { stoneToLifeRevelations } from './revelations-stone-to-life';
import { roguePowers } from './rogue';
import { summonerPowers } from './summoner';
import { trainingPowers } from './training';
import { witchPowers } from './witch';
import { wizardPowers } from './wizard';

/** What classes and their archetypes give. */
export const classPowers: readonly PouvoirRow[] = [
  ...alchemistPowers,
  ...antipaladinPowers,
  ...barbarianPowers,
  ...bardPowers,
  ...cavalierPowers,
  ...clericPowers,
  ...oracleCurses,
  ...dragonBlood,
  ...druidPowers,
  ...fighterPowers,
  ...gunslingerPowers,
  ...inquisitorPowers,
  ...magusPowers,
  ...masterpieces,
  ...mercies,
  ...monkPowers,
  ...furtherRagePowers,
  ...oraclePowers,
  ...otherClassPowers,
  ...paladinArchetypes,
  ...paladinPowers,
  ...advancedPrestigePowers,
  ...corePrestigePowers,
  ...innerSeaPrestigePowers,
  ...rageEffects,
  ...rageTotems,
  ...rangerPowers,
  ...battleToBonesRevelations,
  ...stoneToLifeRevelations,
  ...roguePowers,
  ...summonerPowers,
  ...trainingPowers,
  ...witchPowers,
  ...wizardPowers,
];
