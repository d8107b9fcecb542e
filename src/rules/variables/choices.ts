import { Pouvoirs } from '../../store/powers';
import { Armes } from '../../store/weapons';
import { entriesOf, listOf, sortString } from '../../text/id-lists';
import type { Context } from '../context';
import { contextOf } from '../contexts';
import { creatureRecord } from '../creature-records';
import { wornItem } from '../items/worn-gear';
import { calCAbou } from '../stats/armour';
import { variables } from '../tables/variables';
import { ending, idToName } from '../texts/names';
import { manoeuvres } from '../texts/rules-words';
import { said } from './words';

/** Powers that show what the player chose or entered for them. */

const growthPoints = 4541;

/** One of the two spells of a rogue's minor and major magic, "1044/1077". */
const magicTalent = (place: 0 | 1) => (c: Context) => {
  const spell = Pouvoirs.getById(Number((c.record.talRoubMagie ?? '').split('/')[place]));
  return spell?.[`nom_${ending(c.master.langue)}`].toLowerCase() ?? 0;
};

variables({
  4000: magicTalent(0), // Minor Magic
  4001: magicTalent(1), // Major Magic
  4540: (c) => Math.max(1, Number(c.variable(growthPoints)) || 0), // Death-Stealing Gaze
  5048: (c) => said(c, manoeuvres[c.option('maitrise_des_manoeuvres')] ?? ''), // Maneuver Mastery
  // Weapon Mastery
  5049: (c) => Armes.getById(c.option('maitrise_des_armes') || 1)?.[`nom_${ending(c.master.langue)}`] ?? '',
  // Speak with Animals
  5088: (c) => {
    const creatures = entriesOf(c.optionText('communication_animaux')).map((id) => creatureRecord(Number(id)));
    const names = creatures.map((creature) => creature?.[`nom_${ending(c.master.langue)}`]);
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
  // Spell Blending
  7683: (c) => {
    const spells = entriesOf(c.optionText('melangeDesSorts')).filter(
      (id) => Pouvoirs.getById(Number(id))?.type === 'sort',
    );
    return spells.length > 0 ? sortString(idToName(listOf(spells), Pouvoirs, c.master.langue)) : 0;
  },
});
