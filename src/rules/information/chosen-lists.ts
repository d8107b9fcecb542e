/** Powers that list what the player chose for them. */

import { domainIds } from '../../model/ids/domains';
import { powerIds } from '../../model/ids/powers';
import { TypeDeMonstres } from '../../store/creature-types';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, isPouIn, listOf, sortString } from '../../text/id-lists';
import { intPar } from '../../text/parameters';
import { half } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { isRempCond } from '../prerequisites';
import { each } from '../tables/bonuses';
import { information } from '../tables/information';
import type { PowerTextContext } from '../tables/power-text-context';
import { idToNameEvo } from '../texts/evolution-names';
import { idToName } from '../texts/names';
import { type Choice, nameIn, ofCharacter, option } from './choices';
import { brackets, type Part, uses } from './parts';

const powers =
  (choice: Choice): Part =>
  (t) =>
    idToName(String(choice(t)), Pouvoirs, t.language);

const sorted =
  (part: Part): Part =>
  (t) =>
    sortString(part(t));

const isSpell = (id: string) => Pouvoirs.getById(Number(id))?.type === 'sort';

/** The spells of a list, by name; '' without any. */
const spells =
  (choice: Choice): Part =>
  (t) => {
    const chosen = entriesOf(String(choice(t))).filter(isSpell);
    return chosen.length > 0 ? sortString(idToName(listOf(chosen), Pouvoirs, t.language)) : '';
  };

/** Lists that keep more than the id: "5044_2/5050_1/" */
const firstOfEntries =
  (key: string): Choice =>
  (t) => {
    const entries = t.c.optionText(key).split('/').slice(0, -1);
    return listOf(entries.map((entry) => entry.split('_')[0]));
  };

/** Spells that stand behind the class that casts them: "4_1136,6_1143," */
const castBy =
  (key: string): Choice =>
  (t) =>
    listOf(entriesOf(t.c.optionText(key)).map((entry) => entry.split('_').at(-1) ?? ''));

/** Revelations that items open to oracles of battle: some to every one, others to those who could choose them. */
const revelationItems: readonly (readonly [revelation: number, item: number, toEveryone?: true])[] = [
  [5044, 6908, true],
  [5044, 6957],
  [5047, 6958],
  [5050, 6959],
];

function revelations({ c, language }: PowerTextContext): string {
  let list = c.optionText('revelations');
  if (c.record.mystere_ora === domainIds.battleMystery) {
    for (const [revelation, item, toEveryone] of revelationItems) {
      const power = Pouvoirs.getById(revelation);
      if (!power || !c.has(item) || isPouIn(list, revelation)) continue;
      if (toEveryone || isRempCond(power.conditions, c.character, undefined, '', power)) list += `${revelation},`;
    }
  }
  return idToName(list, Pouvoirs, language);
}

/** The feats that a cavalier shares, and for how long. */
function tactics(t: PowerTextContext): string {
  const { record } = t.c;
  const herald = t.c.owns(powerIds.voiceOfAuthority) ? levelIn('battleHerald', record) : 0;
  const rounds = 3 + half(levelIn('cavalier', record) + herald);
  return `${sorted(powers(option('tacticien')))(t)} ; ${rounds} rd`;
}

information(
  each([46, 4957, 4958], brackets(tactics, uses())), // Tactician
  {
    // Class features
    5552: brackets(revelations), // Extra Revelation
    6016: brackets(sorted(powers(firstOfEntries('mystere_prophete_enrage')))), // Rage Prophet Mystery
    6145: brackets(sorted(powers(firstOfEntries('investigation_magique')))), // Arcane Investigation
    6161: brackets(sorted(powers(firstOfEntries('repertoire_etendu')))), // Expanded Repertoire
    7667: brackets(spells((t) => listOf(t.c.optionText('accesSortsSup').split('_')))), // Greater Spell Access

    // Feats
    5438: brackets(powers(option('decouvertes'))), // Extra Discovery
    5442: brackets(powers(castBy('con_magiques_min'))), // Minor Spell Expertise
    5443: brackets(powers(castBy('con_magiques_maj'))), // Major Spell Expertise
    5491: brackets(powers(option('malefices'))), // Extra Hex
    5511: brackets(powers(option('pouvoirs_de_rage'))), // Extra Rage Power
    5577: brackets(powers(option('sort_de_pred'))), // Preferred Spell
    5592: brackets(powers(option('talents'))), // Extra Rogue Talent
    7700: brackets(powers(option('revelationsAbondantes'))), // Abundant Revelations
    7704: brackets(powers(option('arcanes'))), // Extra Arcana
    7778: brackets(spells(option('conOfficieuses'))), // Unsanctioned Knowledge
    7794: brackets(spells(option('speMag'))), // Spell Specialization
    7842: brackets(powers(ofCharacter('etrangeHeritage_2'))), // Eldritch Heritage, Improved
    7848: brackets((t) => idToNameEvo(String(ofCharacter('familierEvolue')(t)), t.language)), // Evolved Familiar
    7859: brackets((t) => idToName(String(ofCharacter('jugementPartial')(t)), TypeDeMonstres, t.language)), // Favored Judgment
    7867: brackets(powers(option('metaSpon'))), // Spontaneous Metafocus
    8104: brackets((t) => intPar(nameIn(TypeDeMonstres, ofCharacter('guideRevere')(t), t))), // Revered Guidance
  },
);
