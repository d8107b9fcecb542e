/** Powers that show what the player chose or entered for them. */

import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import { entriesOf, listOf, sortString } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { wornItem } from '../items/worn-gear';
import { calCAbou } from '../stats/armour';
import { variables } from '../tables/variables';
import { idToName } from '../texts/names';
import { manoeuvres } from '../texts/rules-words';

const GROWTH_POINTS = 4541;

/** One of the two spells of a rogue's minor and major magic, "1044/1077". */
const magicTalent = (place: 0 | 1) => (c: Context) => {
  const spell = Pouvoirs.getById(Number((c.character?.talRoubMagie ?? '').split('/')[place]));
  return spell?.[`nom_${languageSuffix(c.language)}`].toLowerCase() ?? 0;
};

variables({
  4000: magicTalent(0), // Minor Magic
  4001: magicTalent(1), // Major Magic
  4540: (c) => Math.max(1, Number(c.variable(GROWTH_POINTS)) || 0), // Death-Stealing Gaze
  5048: (c) => c.said(manoeuvres[c.option('maitrise_des_manoeuvres')] ?? ''), // Maneuver Mastery
  // Weapon Mastery
  5049: (c) => Armes.getById(c.option('maitrise_des_armes') || 1)?.[`nom_${languageSuffix(c.language)}`] ?? '',
  // Speak with Animals
  5088: (c) => {
    const creatures = entriesOf(c.optionText('communication_animaux')).map((id) => creatureRecord(Number(id)));
    const names = creatures.map((creature) => creature?.[`nom_${languageSuffix(c.language)}`]);
    return names.filter(Boolean).join(', ') || '-';
  },
  // Mounted Shield: the mount has the shield of its rider
  5403: (c) => {
    const rider = contextOf(c.master);
    const shield = wornItem(rider, 'bouclier');
    return shield ? calCAbou(rider, shield) : 0;
  },
  // Increased Damage Reduction
  5913: (c, id) => (c.timesOwned(id) > 1 ? `&times;${c.timesOwned(id)}` : ''),
  7540: (c, id) => c.timesOwned(id), // Godless Healing
  // Spell Blending
  7683: (c) => {
    const spells = entriesOf(c.optionText('melangeDesSorts')).filter(
      (id) => Pouvoirs.getById(Number(id))?.type === 'sort',
    );
    return spells.length > 0 ? sortString(idToName(listOf(spells), Pouvoirs, c.language)) : 0;
  },
});
