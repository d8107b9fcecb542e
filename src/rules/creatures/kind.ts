/** What a creature is: type, subtypes and classes, and the line that tells them. */

import { powerIds } from '../../model/ids/powers';
import { Monstre } from '../../model/monstre';
import { noClasses } from '../../model/monstre/kind';
import { changeValBazChp } from '../../text/bazar';
import { bilingual } from '../../text/language';
import { convTai, convTaiName } from '../../text/units';
import type { Context } from '../context';
import { isOfSubtype } from '../creature-fields';
import { baseCreature } from '../creature-records';
import { chgtType } from '../forms/creature-type';
import { convTypeFrtoEN } from '../texts/rules-words';
import { getBase64Monster } from './creature-pictures';
import { isWalkingDead } from './walking-dead';

/**
 * Undefined for every other kind of slot, so mounts and companions are judged by their own record
 * in the rules for type and subtypes.
 */
const familiarOf = (c: Context) => (c.slot.kind === 'familiar' ? baseCreature(c) : undefined);

// Subtypes

/** The dead belong to no people any more, and to no alignment. */
const lostInDeath = [
  ...['ange', 'archon', 'azata', 'bien', 'chaos', 'demon', 'diable', 'elfe', 'geant', 'gnome', 'gobelinoide'],
  ...['halfelin', 'humain', 'kyton', 'loi', 'mal', 'nain', 'natif', 'oni', 'orque', 'reptilien'],
];

function subtypes(c: Context, creature: Monstre): string {
  const born = (familiarOf(c) ?? creature).sous_types_base;
  const isDead = isWalkingDead(c) || c.owns(powerIds.skeletalChampion);
  // The text passes through one removal per key. Subtypes that are not in the list, such as "feu"
  // or "froid", survive death.
  const left = (isDead ? lostInDeath : []).reduce((text, key) => changeValBazChp(text, key, false, 'sstyp'), born);
  // The elemental subtype is added last and only for as long as the power is there; the born
  // subtypes are not touched.
  return c.has(powerIds.energyBody) ? changeValBazChp(left, 'elementaire', true, 'sstyp') : left;
}

// The type line

/** In the order of the line. Words that both languages share stand for themselves. */
const names: Readonly<Record<string, string>> = {
  air: 'air',
  altere: 'augmented',
  ange: 'angel',
  aquatique: 'aquatic',
  archon: 'archon',
  azata: 'azata',
  bien: 'good,',
  chaos: 'chaos',
  'charau-ka': 'charau-ka',
  demon: 'demon',
  'demon lord': 'demon lord',
  'nascent demon lord': 'nascent demon lord',
  diable: 'devil',
  eau: 'water',
  elementaire: 'elemental',
  elfe: 'elf',
  extraplanaire: 'extraplanar',
  feu: 'fire',
  froid: 'cold',
  geant: 'giant',
  gnome: 'gnome',
  gnoll: 'gnoll',
  gobelinoide: 'goblinoid',
  halfelin: 'halfling',
  humain: 'human',
  intangible: 'incorporeal',
  kyton: 'kyton',
  loi: 'law',
  mal: 'evil',
  metamorphe: 'shapechanger',
  nain: 'dwarf',
  natif: 'native',
  nuee: 'swarm',
  obscur: 'dark folk',
  oni: 'oni',
  orque: 'orc',
  reptilien: 'reptilian',
  strix: 'strix',
  tengu: 'tengu',
  terre: 'earth',
};

/** "N Small animal", "LE Medium outsider (devil, extraplanar, law, evil)" */
function typeLine(c: Context, creature: Monstre): string {
  const { alignement_temp: alignment, intangible, typ_taille_temp: size } = creature;
  // Going through the table instead of the creature's own text fixes the order and leaves out
  // subtypes that the table lacks. The intangible flag is enough to show "incorporeal", even
  // without the subtype.
  const held = Object.entries(names).filter(
    ([key]) => isOfSubtype(creature, key) || (key === 'intangible' && intangible),
  );
  // The comma in "good," belongs to the key that is looked up. It is cut off afterwards, as
  // joining would otherwise double it.
  const list = held.map(([, name]) => c.said(name).replace(/,$/, '')).join(', ');
  // An empty list adds nothing, so a creature without subtypes gets no empty brackets.
  const type = convTypeFrtoEN(creature.type, c.language) + (list && ` (${list})`);
  const english = `${alignment} ${convTaiName(size)} ${type}`;
  // The parts stand in another order than in English: type with its subtypes, then size, then
  // alignment. Both lines are built before one is picked by language.
  const french = `${type} de taille ${c.said(convTai(size))}, ${c.said(alignment)}`;
  return bilingual([english, french], c.language);
}

Monstre.rules<Context<Monstre>>({
  type: (c, _, { type_base }) => chgtType(type_base, c.record, familiarOf(c)),
  sous_types: (c, _, creature) => subtypes(c, creature),
  // Only isWalkingDead is asked here, whereas the loss of subtypes also looks for the skeletal
  // champion.
  niveaux_de_classe: (c, _, { niveaux_de_classe_base }) => (isWalkingDead(c) ? noClasses : niveaux_de_classe_base),
  type_txt: (c, _, creature) => typeLine(c, creature),
  avatar: (c, _, creature) => {
    // Unlike the type and subtypes, the picture uses the base record for any slot that has one,
    // not just for familiars. The creature itself is still passed as the last argument.
    const { avatar_base, type } = baseCreature(c) ?? creature;
    return getBase64Monster(type, avatar_base, creature);
  },
});
