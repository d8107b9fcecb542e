import type { PouvoirRow } from '../../../model/pouvoir';
import { alchemistPowers } from './alchemist';
import { antipaladinPowers } from './antipaladin';
import { barbarianPowers } from './barbarian';
import { bardPowers } from './bard';
import { cavalierPowers } from './cavalier';
import { clericPowers } from './cleric';
import { druidPowers } from './druid';
import { fighterPowers } from './fighter';
import { gunslingerPowers } from './gunslinger';
import { inquisitorPowers } from './inquisitor';
import { magusPowers } from './magus';
import { monkPowers } from './monk';
import { oraclePowers } from './oracle';
import { ordinaryPeoplePowers } from './ordinary-people';
import { paladinPowers } from './paladin';
import { prestigePowers } from './prestige';
import { rangerPowers } from './ranger';
import { roguePowers } from './rogue';
import { sharedClassPowers } from './shared';
import { sorcererPowers } from './sorcerer';
import { summonerPowers } from './summoner';
import { trainingPowers } from './training';
import { witchPowers } from './witch';
import { wizardPowers } from './wizard';

/** What classes and their archetypes give: one file or folder a class. */
export const classPowers: readonly PouvoirRow[] = [
  ...alchemistPowers,
  ...antipaladinPowers,
  ...barbarianPowers,
  ...bardPowers,
  ...cavalierPowers,
  ...clericPowers,
  ...druidPowers,
  ...fighterPowers,
  ...gunslingerPowers,
  ...inquisitorPowers,
  ...magusPowers,
  ...monkPowers,
  ...oraclePowers,
  ...ordinaryPeoplePowers,
  ...paladinPowers,
  ...prestigePowers,
  ...rangerPowers,
  ...roguePowers,
  ...sharedClassPowers,
  ...sorcererPowers,
  ...summonerPowers,
  ...trainingPowers,
  ...witchPowers,
  ...wizardPowers,
];
