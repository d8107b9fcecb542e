import { openDatabase } from '../../../src/platform/database/browser';
import * as offline from '../../../src/platform/offline';
import * as phone from '../../../src/platform/phone';
import { manyCharacters } from './many-characters';

/** A page that hands the platform's services to the journeys. */
const services = { openDatabase, manyCharacters, ...offline, ...phone };

declare global {
  var platform: typeof services;
}

globalThis.platform = services;
