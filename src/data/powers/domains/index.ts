import type { PouvoirRow } from '../../../model/pouvoir';
import { airPowers } from './air';
import { animalPowers } from './animal';
import { artificePowers } from './artifice';
import { chaosPowers } from './chaos';
import { charmPowers } from './charm';
import { communityPowers } from './community';
import { darknessPowers } from './darkness';
import { deathPowers } from './death';
import { destructionPowers } from './destruction';
import { earthPowers } from './earth';
import { evilPowers } from './evil';
import { firePowers } from './fire';
import { gloryPowers } from './glory';
import { goodPowers } from './good';
import { healingPowers } from './healing';
import { inquisitionPowers } from './inquisitions';
import { knowledgePowers } from './knowledge';
import { lawPowers } from './law';
import { liberationPowers } from './liberation';
import { luckPowers } from './luck';
import { madnessPowers } from './madness';
import { magicPowers } from './magic';
import { nobilityPowers } from './nobility';
import { plantPowers } from './plant';
import { protectionPowers } from './protection';
import { reposePowers } from './repose';
import { runePowers } from './rune';
import { scalykindPowers } from './scalykind';
import { sharedDomainPowers } from './shared';
import { strengthPowers } from './strength';
import { sunPowers } from './sun';
import { travelPowers } from './travel';
import { trickeryPowers } from './trickery';
import { voidPowers } from './void';
import { warPowers } from './war';
import { waterPowers } from './water';
import { weatherPowers } from './weather';

/** What domains grant, one file a domain with its subdomains. */
export const domains: readonly PouvoirRow[] = [
  ...airPowers,
  ...animalPowers,
  ...artificePowers,
  ...chaosPowers,
  ...charmPowers,
  ...communityPowers,
  ...darknessPowers,
  ...deathPowers,
  ...destructionPowers,
  ...earthPowers,
  ...evilPowers,
  ...firePowers,
  ...gloryPowers,
  ...goodPowers,
  ...healingPowers,
  ...inquisitionPowers,
  ...knowledgePowers,
  ...lawPowers,
  ...liberationPowers,
  ...luckPowers,
  ...madnessPowers,
  ...magicPowers,
  ...nobilityPowers,
  ...plantPowers,
  ...protectionPowers,
  ...reposePowers,
  ...runePowers,
  ...scalykindPowers,
  ...sharedDomainPowers,
  ...strengthPowers,
  ...sunPowers,
  ...travelPowers,
  ...trickeryPowers,
  ...voidPowers,
  ...warPowers,
  ...waterPowers,
  ...weatherPowers,
];
