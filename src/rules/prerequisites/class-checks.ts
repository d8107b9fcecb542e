/*
 * Tests what an applicant has through its classes: levels in a class or archetype, powers of
 * classes, and choices such as domains. Small readers take one value from the applicant, and the
 * forms around them parse the text after a code once and do the comparing. Where there is no
 * character yet, the readers fall back on the level-up record or on an empty character.
 */
import { classIds } from '../../model/ids/classes';
import { Perso } from '../../model/perso';
import type { Pouvoir } from '../../model/pouvoir';
import { Archetypes } from '../../store/archetypes';
import { Domaines } from '../../store/domains';
import { Armes } from '../../store/weapons';
import { intPar } from '../../text/parameters';
import { idSet } from '../id-sets';
import { findNivArch, listPouClasses } from '../levels/class-levels';
import { calcNivCompAni, calcNivFamilier } from '../levels/companion-levels';
import { calcNivAttSour, calcNivGueDon } from '../levels/option-levels';
import type { Applicant } from './applicant';
import { all, atLeast, atLeastOf, type Checks, chosen, id } from './forms';

/** The character; one without levels before it exists. */
const characterOf = (who: Applicant) => who.character ?? new Perso();
const newClassId = (who: Applicant) => who.newClass?.id ?? 0;

/** A fighter's level counts for feats with one weapon, the one that the feat's name tells. */
function fighterLevel(who: Applicant, power: Pouvoir | undefined): number {
  // Without a power, or when no weapon matches the name, the level is calculated without a weapon
  // group.
  const weapon = power && Armes.find('nom_FR', intPar(power.nom_FR));
  return calcNivGueDon(characterOf(who), newClassId(who), weapon?.gpe_armesdemoine);
}

function archetypeLevel(who: Applicant, archetype: number): number {
  const level = findNivArch(who.character, archetype);
  const isChosen = who.levelUp?.arch1 === archetype || who.levelUp?.arch2 === archetype;
  // An archetype that the character has grows when its class does: level 4 becomes 5. One chosen
  // just now goes from 0 to 1, and both reasons together still add only 1.
  const isAdvanced = level > 0 && Archetypes.getById(archetype)?.classe === who.newClass?.id;
  return level + (isChosen || isAdvanced ? 1 : 0);
}

function domains(who: Applicant): readonly unknown[] {
  const ofInquisitor = Domaines.getById(Number(who.choice('domaine_inq')));
  // A record of another kind counts as 0, which neither equals a wanted domain nor meets "0", the
  // request for any.
  const inquisitorDomain = ofInquisitor?.domaine === 'domaine' ? ofInquisitor.id : 0;
  const others = (['domaine_pre1', 'domaine_pre2', 'domaine_dru', 'domaine_pal'] as const).map((field) =>
    who.choice(field),
  );
  return [...others, inquisitorDomain];
}

export const classChecks: Checks = {
  classe: atLeastOf((who, classId, power) =>
    classId === classIds.fighter ? fighterLevel(who, power) : who.levelIn(classId),
  ),
  arch: atLeastOf(archetypeLevel),
  poucla: all(id((who, power) => idSet(listPouClasses(who.character, who.levelUp, newClassId(who))).has(power))),
  lig: chosen((who) => [who.choice('lignage')]),
  mys: chosen((who) => [who.choice('mystere_ora')]),
  dom: chosen(domains),
  attSour: atLeast((who) => calcNivAttSour(characterOf(who), newClassId(who))),
  compAni: atLeast((who) => calcNivCompAni(who.character, newClassId(who), who.gained, who.levelUp)),
  fam: atLeast((who) => calcNivFamilier(who.character, newClassId(who), who.gained)),
};
