/** Attack rolls and damage, base attack, and insight into who acts first. */

import { powerIds } from '../../model/ids/powers';
import { contextOf } from '../character-context';
import { halfAtLeast1 } from '../levels/by-level';
import { bloodlineLevel, ownDomainLevel } from '../levels/level-in';
import { bonus } from '../tables/bonuses';
import { amount, ifChosen, ownNumber } from '../tables/entries';
import { ifEntered, type NumberRule, toAll } from './shared-rows';

const FURY_OF_THE_ABYSS = 6264;

bonus('BBA', {
  2981: (c) => c.level - c.record.BBA_base, // Transformation
});

bonus('initiative_int', {
  6363: (c, _, id) => Math.floor((bloodlineLevel(c, id) + 1) / 4), // Combat Precognition
});

/** One for each three levels, up to three. */
const aThird: NumberRule = (_, given) => Math.max(1, Math.min(3, Math.floor(amount(given) / 3)));

toAll(['attaque_cha', 'degats_cha'], { 2619: aThird }); // Divine Favor
toAll(['attaque_mor', 'degats_mor'], { 5644: aThird }); // Wrath

toAll(['attaque_alt', 'degats_alt'], {
  6267: (c) => halfAtLeast1(ownDomainLevel(c, FURY_OF_THE_ABYSS)), // Fury of the Abyss [Effect]
});

bonus('attaque_int', {
  7699: (c) => c.modifier('intelligence'), // Arcane Accuracy
});

bonus('attaque_mor', {
  4994: ifChosen(1, 2), // Strategy
  5832: (_, given) => Math.min(4, amount(given)), // Righteous Vigor
  7576: ifEntered(2, 1), // Andoren Falconry [Effect]
});

bonus('attaque_aut', {
  1266: (c) => (c.owns(powerIds.improvedSavageGrapple) ? 0 : c.owns(powerIds.savageGrapple) ? -1 : -2), // Grappled
  1351: (c) => (c.owns(powerIds.steelNet) ? -2 : -4), // Fight Defensively
  1377: (c, _, id) => 0 - ownNumber(c, id), // Combat Expertise
  5801: (_, given) => Math.min(5, amount(given)), // Natural Rhythm
  7806: (c) => (c.isCharacter ? 0 : 0 - ownNumber(contextOf(c.master), powerIds.defendingEidolon)), // Defending Eidolon
});
