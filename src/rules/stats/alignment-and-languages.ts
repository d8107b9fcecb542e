/*
 * Works out the alignment in effect for everyone and, for characters, the languages spoken and the
 * place of origin. The alignment starts from the record and passes through a fixed order of
 * replacements, where a later one overrides an earlier one. The language text is built in two
 * steps: the sorted names first, then whatever active powers add.
 */
import { powerIds } from '../../model/ids/powers';
import { Perso } from '../../model/perso';
import { Langues, Regions } from '../../store/origins';
import { safeText } from '../../text/entities';
import { effaceDoublons, listOf, sortString } from '../../text/id-lists';
import { languageSuffix } from '../../text/language';
import { getValTiretCode } from '../../text/numbered-codes';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { forEveryone } from '../everyone';
import { joined } from '../tables/stacking';
import { idToName } from '../texts/names';

const HELM_OF_OPPOSITE_ALIGNMENT = 2133;

/** Skeleton, Zombie */
const walkingDead = [powerIds.skeleton, powerIds.zombie];

const opposites: Readonly<Record<string, string>> = { L: 'C', C: 'L', G: 'E', E: 'G' };

/** The true neutral have no opposite: they become chaotic evil. */
function opposite(alignment: string): string {
  // The first letter is the order and the last the morals, so a lone "N" counts as both. "LG"
  // becomes "CE", while "LN" becomes "CN" because a single N has no entry and stays.
  const [order, morals] = [alignment[0], alignment.at(-1) ?? ''];
  return order === 'N' && morals === 'N' ? 'CE' : (opposites[order] ?? order) + (opposites[morals] ?? morals);
}

function currentAlignment(c: Context): string {
  let alignment = c.record.alignement;
  if (c.has(powerIds.mutagen) && c.owns(powerIds.mutagenicForm)) {
    alignment = String(getValTiretCode(c.optionText('forme_mutee'), 1, false) || alignment);
  }
  const isMindless =
    Number(c.slotValue('sort_metamorphose')) === powerIds.mindLostToBalefulPolymorph && !c.has(powerIds.antimagicField);
  // The alignment of the creature turned into replaces even a mutated one; if that creature is not
  // found, the alignment so far stays.
  if (isMindless) alignment = creatureRecord(Number(c.slotValue('creature_metamorphosee')))?.alignement ?? alignment;
  // Returns before the helm is looked at, so a skeleton or zombie stays "NE" even with it on.
  if (walkingDead.some((template) => c.has(template))) return 'NE';
  return c.has(HELM_OF_OPPOSITE_ALIGNMENT) ? opposite(alignment) : alignment;
}

/** Learned, granted by powers, and forced on an oracle by its curse. */
function spokenLanguages(c: Context<Perso>): string {
  const { langues, langues_sup, mal_ora_tongues_la1, mal_ora_tongues_la2, langue } = c.record;
  // 0 stands for no language chosen and must not get into the id list.
  const tongues = listOf([mal_ora_tongues_la1, mal_ora_tongues_la2].filter((language) => language !== 0));
  const known = idToName(effaceDoublons(langues + joined(c.active, 'langue_sup') + tongues), Langues, langue);
  return sortString(langues_sup ? `${known}, ${safeText(langues_sup)}` : known);
}

forEveryone({ alignement_temp: currentAlignment });

Perso.rules<Context<Perso>>({
  langues_parlees_stxt: spokenLanguages,
  // Reads the field set by the rule above, so the added languages follow the sorted ones instead
  // of being sorted among them.
  langues_parlees: ({ record }) =>
    record.ajout_langues ? `${record.langues_parlees_stxt} ; ${record.ajout_langues}` : record.langues_parlees_stxt,
});

Perso.alwaysRules({
  origine: (record) =>
    record.origine_sup || (Regions.getById(record.origine_b || 1)?.[`nom_${languageSuffix(record.langue)}`] ?? ''),
});
