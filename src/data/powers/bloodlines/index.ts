import type { PouvoirRow } from '../../../model/pouvoir';
import { aberrantPowers } from './aberrant';
import { abyssalPowers } from './abyssal';
import { accursedPowers } from './accursed';
import { aquaticPowers } from './aquatic';
import { arcanePowers } from './arcane';
import { borealPowers } from './boreal';
import { celestialPowers } from './celestial';
import { deepEarthPowers } from './deep-earth';
import { destinedPowers } from './destined';
import { draconicPowers } from './draconic';
import { dreamspunPowers } from './dreamspun';
import { elementalPowers } from './elemental';
import { feyPowers } from './fey';
import { geniePowers } from './genie';
import { infernalPowers } from './infernal';
import { maestroPowers } from './maestro';
import { orcPowers } from './orc';
import { proteanPowers } from './protean';
import { rakshasaPowers } from './rakshasa';
import { serpentinePowers } from './serpentine';
import { shadowPowers } from './shadow';
import { starsoulPowers } from './starsoul';
import { stormbornPowers } from './stormborn';
import { undeadPowers } from './undead';
import { verdantPowers } from './verdant';

/** What the bloodlines of sorcerers give, one file a bloodline. */
export const bloodlines: readonly PouvoirRow[] = [
  ...aberrantPowers,
  ...abyssalPowers,
  ...accursedPowers,
  ...aquaticPowers,
  ...arcanePowers,
  ...borealPowers,
  ...celestialPowers,
  ...deepEarthPowers,
  ...destinedPowers,
  ...draconicPowers,
  ...dreamspunPowers,
  ...elementalPowers,
  ...feyPowers,
  ...geniePowers,
  ...infernalPowers,
  ...maestroPowers,
  ...orcPowers,
  ...proteanPowers,
  ...rakshasaPowers,
  ...serpentinePowers,
  ...shadowPowers,
  ...starsoulPowers,
  ...stormbornPowers,
  ...undeadPowers,
  ...verdantPowers,
];
