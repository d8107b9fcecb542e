/** The rules of attacks. */
import { Perso } from '../../model/perso';
import type { Context } from '../context';
import { getExpArmes } from './weapon-proficiency';

Perso.rules<Context>({ expertise: getExpArmes });
