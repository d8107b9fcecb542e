/** Domains of druids, clerics, inquisitors and others, and the energy that a cleric channels. */

import type { Domaine } from '../../../model/domaine';
import { archetypeIds } from '../../../model/ids/archetypes';
import { domainIds } from '../../../model/ids/domains';
import { powerIds } from '../../../model/ids/powers';
import { Domaines } from '../../../store/domains';
import { Dieux } from '../../../store/origins';
import { enleveNum, entriesOf, isPouIn, listOf } from '../../../text/id-lists';
import type { Language } from '../../../text/language';
import { idSet } from '../../id-sets';
import { choicesOf } from '../../texts/choices';
import { toldApart } from '../../texts/domain-names';
import type { NewLevel } from '../new-level';
import { aboutDomain } from './about';
import { remove, replace } from './features';
import { textsWithValues } from './offers';
import { ask, type ClassOption, type Offer, type OptionChoice } from './option';

const about = aboutDomain;

const domainChoices = (domains: readonly Domaine[], language: Language) => choicesOf(toldApart(domains), language);

/**
 * Repeated ids collapse into one and ids without a domain in the store drop out, so callers can
 * join lists without checking them first.
 */
const domainsIn = (list: string): Domaine[] =>
  [...idSet(list)].map((id) => Domaines.getById(id)).filter((domain) => domain !== undefined);

/** Domains, followed by the sub-domains of each. */
function genSsDom(domains: string): string {
  // The texts are joined with nothing between them, so each list has to end with its own
  // separator. The given domains stay in front of their sub-domains.
  return (
    domains +
    domainsIn(domains)
      .map(({ sous_domaines }) => sous_domaines)
      .join('')
  );
}

const ofKind = (kind: Domaine['domaine']) => Domaines.where(({ domaine }) => domaine === kind);

/** All domains, schools, orders or mysteries. */
export const allOf =
  (kind: Domaine['domaine']): Offer =>
  ({ language }) =>
    domainChoices(ofKind(kind), language);

// Druids

const UNWANTED = 164;
/**
 * Used for a druid with none of the archetypes in the table below.
 */
const commonDomains: readonly number[] = [
  domainIds.weatherDomain,
  domainIds.waterDomain,
  domainIds.animalDomain,
  domainIds.fireDomain,
  domainIds.plantDomain,
  domainIds.earthDomain,
  domainIds.airDomain,
];

/** The domains of druids by their archetypes; the first archetype that the character has counts. */
const domainsOfArchetypes: readonly (readonly [archetype: number, domains: readonly number[]])[] = [
  [28, [11, 12, 13, 14, 31, 26]],
  [33, [5, 6, 7, 8, 25, 27, 28, 29]],
  [34, [24, 26, 9]],
  [35, [64, 12, 25, 6]],
  [36, [12, 17, 25, 30]],
  [37, [12, 7, 20, 32]],
  [38, [12, 16, 27, 31]],
  [39, [12, 5, 10, 11]],
];

/**
 * Looks at the two archetypes in the record of the new level, not at those of the saved character.
 */
const hasArchetype = ({ record }: NewLevel, archetype: number) => [record.arch1, record.arch2].includes(archetype);

function druidDomains(level: NewLevel): OptionChoice[] {
  const ofArchetype = domainsOfArchetypes.find(([archetype]) => hasArchetype(level, archetype));
  // Sub-domains are added first and the unwanted one is taken out afterwards, so it is gone even
  // when it came in as a sub-domain of another.
  const domains = genSsDom(listOf(ofArchetype?.[1] ?? commonDomains));
  return domainChoices(domainsIn(enleveNum(UNWANTED, domains)), level.language);
}

const NATURE_BOND = 11;
const BOND_WITH_COMPANION = 3241;
const BOND_WITH_FAMILIAR = 6235;

export const natureBond: ClassOption = {
  features: [NATURE_BOND],
  questions: [
    ask(
      'lev3_druideOpt',
      'Nature Bond',
      (level, answers) => {
        // Only the label changes for a blight druid. The value stays 'AniComp', so the later steps
        // have to check the archetype again to tell a familiar from a companion.
        const companion = hasArchetype(level, archetypeIds.blightDruid) ? 'Familiar' : 'Animal Companion';
        const [ofCompanion, ofDomain] = textsWithValues({ [companion]: 'AniComp', Domain: 'Domaine' })(level, answers);
        // The domain is offered only when there is one to pick; otherwise the companion or
        // familiar is the sole choice.
        return druidDomains(level).length > 0
          ? [ofCompanion, { ...ofDomain, itemId: 'lev3_druideDomOpt' }]
          : [ofCompanion];
      },
      {
        look: 'radio',
        panel: 'lev3_druideOptB',
        event: 'checkDruid',
        // Has to be one of the values offered above. An urban druid starts on the domain, the
        // others on the companion.
        start: (level) => (hasArchetype(level, archetypeIds.urbanDruid) ? 'Domaine' : 'AniComp'),
      },
    ),
    ask('lev3_spiDruidOpt', 'Domain Name', (level, [bond]) => (bond === 'Domaine' ? druidDomains(level) : []), {
      about,
    }),
  ],
  // Each path replaces the feature with a more exact power. Anything but 'Domaine', an unanswered
  // bond included, ends in a familiar or a companion, and only the companion sets `druide_comp`.
  take(level, [bond, domain]) {
    if (bond === 'Domaine') {
      replace(level, NATURE_BOND, powerIds.natureBondWithDomain);
      level.record.domaine_dru = Number(domain);
    } else if (hasArchetype(level, archetypeIds.blightDruid)) {
      replace(level, NATURE_BOND, BOND_WITH_FAMILIAR);
    } else {
      replace(level, NATURE_BOND, BOND_WITH_COMPANION);
      level.record.druide_comp = true;
    }
  },
};

// Clerics

const deityOf = ({ character, record }: NewLevel) => Dieux.getById((character ?? record).dieu);
/**
 * The saved character comes first; the record serves when there is none yet, as `deityOf` does for
 * the deity.
 */
const alignmentOf = ({ character, record }: NewLevel) => (character ?? record).alignement;

/**
 * Only the last letter counts: 'N', 'LN' and 'CN' are neutral here, while 'NG' is good.
 */
const isNeutral = (alignment: string) => alignment.endsWith('N');
const isGood = (alignment: string) => alignment.endsWith('G');

/**
 * The ids of the powers that take the place of the general feature. The keys are also the answer
 * values and the text stored in `canalisation`, so the three must agree.
 */
const channelled = { positive: 31, negative: 32 };

/** Neutral clerics of neutral deities choose; the others channel as their alignments tell. */
export const channelEnergy: ClassOption = {
  features: [powerIds.channelEnergy],
  questions: [
    ask(
      'lev3_cana',
      'Channel Energy',
      (level, answers) => {
        // A cleric without a known deity is treated as if the deity were neutral, which leaves the
        // cleric's own alignment to decide.
        const alignments = [alignmentOf(level), deityOf(level)?.AL ?? 'N'];
        const [positive, negative] = textsWithValues({ Positive: 'positive', Negative: 'negative' })(level, answers);
        // Both have to be neutral for a choice, such as an LN cleric of an N deity.
        if (alignments.every(isNeutral)) return [positive, negative];
        // One good side is enough for positive energy: LN with an LG deity gives positive, LN with
        // an LE deity gives negative.
        return [alignments.some(isGood) ? positive : negative];
      },
      { skipsSingle: true },
    ),
  ],
  take(level, [energy]) {
    const kind = energy as keyof typeof channelled;
    replace(level, powerIds.channelEnergy, channelled[kind]);
    level.record.canalisation = kind;
  },
};

/** The domains of the character's deity; all of them for a character without one. */
function domainsOfDeity(level: NewLevel): Domaine[] {
  // Sub-domains of the deity are offered next to its domains. Without a deity only records of the
  // kind 'domaine' are listed.
  const deity = deityOf(level);
  return deity ? domainsIn(deity.domaines + deity.sous_domaines) : ofKind('domaine');
}

/**
 * A second domain must not be the first one, or a part of it: a subdomain stands for one of its domains. Where it has
 * two and the deity offers both, it can stand for the other one.
 */
function goesWith(first: Domaine, offered: readonly Domaine[]): (second: Domaine) => boolean {
  const isOffered = (id: number) => offered.some((domain) => domain.id === id);
  // The first domain and those marked as equal to it are ruled out alike.
  const same = idSet(`${first.id},${first.domaine_egal}`);
  const parents = entriesOf(first.domaine_lie).map(Number);
  // Say a subdomain has the parents 5 and 9. If both are offered, it stands for neither in
  // particular and this is undefined. If only 9 is offered, it stands for 9; if neither is, for 5,
  // the first in its list.
  const standsFor =
    parents.every(isOffered) && parents.length > 1 ? undefined : (parents.find(isOffered) ?? parents[0]);
  return (second) => {
    if (same.has(second.id)) return false;
    // After a base domain, one of its own subdomains is refused unless it has another parent on
    // offer. With 4 chosen first, a subdomain of 4 and 21 passes only if 21 is offered.
    if (first.domaine_de_base) {
      const otherParents = entriesOf(second.domaine_lie)
        .map(Number)
        .filter((id) => !same.has(id));
      return !isPouIn(first.sous_domaines, second.id) || otherParents.some(isOffered);
    }
    // After a subdomain, both the domain it stands for and the other subdomains of that domain are
    // refused. An undefined `standsFor` blocks nothing more.
    return standsFor === undefined || (second.id !== standsFor && !isPouIn(second.domaine_lie, standsFor));
  };
}

const DOMAINS = 30;

export const twoDomains: ClassOption = {
  features: [DOMAINS],
  questions: [
    ask('lev3_dom1', ['Domain', '#1'], (level) => domainChoices(domainsOfDeity(level), level.language), {
      event: 'changeDomaine',
      about,
    }),
    ask(
      'lev3_dom2',
      ['Domain', '#2'],
      (level, [chosen]) => {
        const offered = domainsOfDeity(level);
        // Looked up among the current offers, so a first answer that is missing or no longer
        // offered leaves the second list empty.
        const first = offered.find(({ id }) => id === chosen);
        return first ? domainChoices(offered.filter(goesWith(first, offered)), level.language) : [];
      },
      { about },
    ),
  ],
  // The feature is removed and nothing takes its place: the two domains live in their own fields,
  // with 0 for a missing one.
  take(level, [first = 0, second = 0]) {
    remove(level, DOMAINS);
    Object.assign(level.record, { domaine_pre1: first, domaine_pre2: second });
  },
};

// Others

const domainsOfHellknights = [1, 17, 8, 21, 22, 25, 27, 29, 16];

/**
 * The list is fixed and widened by sub-domains, whatever the deity or alignment.
 */
export const domainOfOrder: ClassOption = {
  features: [7611],
  questions: [
    ask(
      'lev3_dom1',
      'Domain',
      ({ language }) => domainChoices(domainsIn(genSsDom(listOf(domainsOfHellknights))), language),
      {
        about,
      },
    ),
  ],
  // Only the field is set; the feature that asked for the domain stays in the record.
  take: ({ record }, [domain]) => {
    record.domaine_cheInf = Number(domain);
  },
};

export const domainOfDeity: ClassOption = {
  features: [6618],
  questions: [ask('lev3_dom1', 'Domain', (level) => domainChoices(domainsOfDeity(level), level.language), { about })],
  take: ({ record }, [domain]) => {
    record.domaine_pal = Number(domain);
  },
};

/** Domains against an alignment: chaos, law, evil and good. */
const opposed: readonly (readonly [domain: number, isAgainst: (alignment: string) => boolean])[] = [
  [4, (alignment) => alignment.startsWith('L')],
  [21, (alignment) => alignment.startsWith('C')],
  [23, isGood],
  [2, (alignment) => alignment.endsWith('E')],
];

function domainsOfInquisitor(level: NewLevel): OptionChoice[] {
  // An LE inquisitor loses 4 for the L and 2 for the E; a plain N one loses nothing.
  const against = opposed.filter(([, isAgainst]) => isAgainst(alignmentOf(level))).map(([domain]) => domain);
  // Sub-domains come from the deity's domains here, not from its own `sous_domaines` list as in
  // `domainsOfDeity`.
  const domains = domainsIn(genSsDom(deityOf(level)?.domaines ?? ''));
  return domainChoices(
    domains.filter(({ id }) => !against.includes(id)),
    level.language,
  );
}

/** Where the powers of an inquisitor come from. */
const sources: Readonly<Record<string, { title: string; offer: Offer }>> = {
  inquisition: { title: 'Inquisition', offer: allOf('inquisition') },
  domaine: { title: 'Domain linked to deity', offer: domainsOfInquisitor },
  aut_domaine: { title: 'Other Domain', offer: allOf('domaine') },
};

/**
 * The source is searched among all answers given so far, not at a fixed place, so the follow-up
 * questions must come after the choice and the keys of `sources` must not equal another answer's
 * value.
 */
const domainFrom =
  (source: string): Offer =>
  (level, answers) =>
    answers.includes(source) ? sources[source].offer(level, answers) : [];

const JUDGMENT = 50;

export const inquisition: ClassOption = {
  features: [JUDGMENT],
  questions: [
    ask('lev3_bonInqSac', 'Judgment Bonus Type', (level, answers) =>
      isNeutral(alignmentOf(level)) ? textsWithValues({ Sacred: 1, Profane: 2 })(level, answers) : [],
    ),
    ask(
      'lev3_inqOptB',
      'Choice',
      (level, answers) => {
        // A source with nothing to offer is not shown, such as the deity's domains when alignment
        // rules them all out.
        const open = Object.entries(sources).filter(([, { offer }]) => offer(level, answers).length > 0);
        // The titles become the keys and the sources the values, so two sources with the same
        // title would merge into one.
        return textsWithValues(Object.fromEntries(open.map(([source, { title }]) => [title, source])))(level, answers);
      },
      { look: 'radio', panel: 'lev3_inqOpt', event: 'checkInq' },
    ),
    ask('lev3_inq', 'Inquisition', domainFrom('inquisition'), { about }),
    ask('lev3_inqDom', 'Domain', domainFrom('domaine'), { about }),
    ask('lev3_inqDomAut', 'Domain', domainFrom('aut_domaine'), { about }),
  ],
  // The gap skips the chosen source. At most one of the three lists behind it is offered, so the
  // first defined answer is the pick.
  take(level, [bonus, , ...domains]) {
    remove(level, JUDGMENT);
    const domain = domains.find((chosen) => chosen !== undefined);
    // `domaine_inq` falls back to 0, while the bonus type is written only for those who were
    // asked, the neutral ones.
    Object.assign(level.record, { domaine_inq: domain ?? 0, ...(bonus !== undefined && { inq_bon: bonus }) });
  },
};
