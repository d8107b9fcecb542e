/** Cavaliers: their orders, each with edicts, a challenge and skills of its own, and their banner. */

import { Dieux } from '../../store/origins';
import type { Bilingual } from '../../text/language';
import { contextOf } from '../character-context';
import type { Context } from '../context';
import { halfAtLeast1 } from '../levels/by-level';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { amount } from '../tables/entries';
import { gained } from '../tables/growth';
import { highest } from '../tables/stacking';
import { namesNoDeity } from '../texts/known-names';
import { byClass, entered, ownValue, typedText, when, withBonus, withValue } from './rows';
import { about, type SituationalRule, situational, together } from './table';

/**
 * Supplies bilingual texts for cavalier powers, keyed by power id and split over four sections by
 * repeated calls to situational. The module exports nothing, so its whole effect comes from those
 * calls running when it is imported. Inside an entry, a formula first turns the character's
 * context into a value, and a text function then puts that value into an English and a French
 * sentence. Two formulas made here, one for challenges and one for skills, are shared between the
 * sections, so changing either changes the text of several orders at once. One id may stand in
 * more than one section, as the order and banner ids do.
 */
const cavalier = byClass('cavalier');

/** What a challenge adds. */
const challenge = cavalier(gained(0, 4));
/** What an order adds to a skill. */
const skilled = cavalier(halfAtLeast1);
/** What a banner adds, by the level that is entered for it. */
const banner = gained(0, 5);
/** What it adds on charges to the morale bonus that all attacks have. */
const onCharges = (c: Context, level: string) => Math.floor(amount(level) / 5) - highest(c.active, 'attaque_mor');

// Both banner entries work from a level that is entered, not from the character's cavalier levels,
// and pass it through the same formula. The greater banner repeats the fear line and joins two
// fixed +2 lines to it, so a change to the fear wording has to be made in both entries.
situational('txtJS', {
  // Order of the Star
  4967: withValue(challenge, (bonus) =>
    about(
      'Challenge',
      `+${bonus} (morale) as long as you threaten the target.`,
      `+${bonus} (moral) tant que vous menacez la cible du défi.`,
    ),
  ),
  4991: withValue(entered, (bonus) => about('Fear effects', `+${bonus} (competence)`)), // Lion's Call
  4998: withValue(entered, (level) => about('Fear effects', `+${banner(level)} (morale)`)), // Banner
  // Banner, Greater
  5006: withValue(entered, (level) =>
    together(
      about('Fear effects', `+${banner(level)} (morale)`),
      about('Charms', '+2 (morale)'),
      about('Compulsions', '+2 (morale)'),
    ),
  ),
});

// The two Order of the Paw entries tell one bonus from both sides: 4972 speaks to the rider about
// the mount, 4976 stands with the mount itself. For 4976 the context at hand is the mount's, so
// the challenge formula is given the context of c.master instead, while given and id go through
// unchanged. Without that switch the bonus would be worked out from the mount rather than from the
// cavalier.
situational('txtCA', {
  // Order of the Paw
  4972: withValue(challenge, (bonus) =>
    about(
      'Challenge',
      `+${bonus} (dodge) to your mount's AC as long as it is threatening the target of the challenge and you are riding it.`,
      `+${bonus} (esquive) à la CA de la monture tant qu'elle menace la cible du défi et que vous la montez.`,
    ),
  ),
  // Order of the Lion
  4987: withValue(challenge, (bonus) =>
    about(
      'Challenge',
      `+${bonus} (dodge) against attacks made by the target of the challenge.`,
      `+${bonus} (esquive) contre les attaques de la cible du défi.`,
    ),
  ),
  // Order of the Paw [Mount]
  4976: withValue(
    (c, given, id) => challenge(contextOf(c.master), given, id),
    (bonus) =>
      about(
        'Challenge',
        `+${bonus} (dodge) as long as the mount is threatening the target of the challenge and the cavalier is riding it.`,
        `+${bonus} (esquive) à la CA tant que la monture menace la cible du défi et que le chevalier la monte.`,
      ),
  ),
});

/** The edicts of an order, then what a challenge gives its cavaliers. */
const order = (edicts: Bilingual, english: string, french: string): SituationalRule =>
  withValue(challenge, (bonus) => together(edicts, about('Challenge', `+${bonus} ${english}`, `+${bonus} ${french}`)));

/**
 * These two ids serve twice, as keys of the combat table and in the ownership test of
 * actionToShare, so both uses must keep the same number.
 */
const GREATER_TACTICIAN = 4957;
const MASTER_TACTICIAN = 4958;

/**
 * Tests the quickest action first, as the first match wins. Owning either tactician power gives a
 * swift action whatever the battle herald level is. Without them, battle herald level 6 gives a
 * move action and level 5 still a standard one. The French words follow "par une action", which is
 * why "de mouvement" carries its own preposition.
 */
function actionToShare(c: Context): Bilingual {
  if (c.owns(GREATER_TACTICIAN) || c.owns(MASTER_TACTICIAN)) return ['swift', 'rapide'];
  return levelIn('battleHerald', c.record) >= 6 ? ['move', 'de mouvement'] : ['standard', 'simple'];
}

/**
 * Receives the pair made by actionToShare as its single value and puts one word in each language's
 * sentence, so the pair must stay in the order English, French.
 */
const tactics = ([action, frenchAction]: Bilingual): Bilingual => [
  `Tactician - as a ${action} action, you can grant this feat to all allies within 30 feet who can see and hear you.`,
  `Tacticien - par une action ${frenchAction}, vous pouvez faire bénéficier vos alliés dans un rayon de 9 mètres (6 cases) d'un don de combat en équipe à condition qu'ils vous voient et qu'ils vous entendent.`,
];

// The three tactician ids share one rule whose action depends on the whole character and not on
// the id, so a character with several of them reads the same action under each. Texts given to
// order start at the bonus type, because order itself writes the plus sign and the number. For the
// banners, a level that amounts to 12 with a highest attaque_mor of 1 gives floor(12 / 5) - 1 = 1,
// so only the surplus over the morale bonus is told.
situational('txtComb', {
  ...each([46, GREATER_TACTICIAN, MASTER_TACTICIAN], withValue(actionToShare, tactics)), // Tactician
  // Order of the Shield
  4959: order(
    [
      'Order of the Shield Edicts - protect the lives and the interests of the common folk, help them with charity and aid, and never harm who cannot defend themselves.',
      "Édits de l'ordre du bouclier - protéger la vie et les intérêts des gens du peuple, les aider par la charité et le secours, et ne jamais faire de mal à qui ne peut se défendre.",
    ],
    '(morale) on attack rolls made against the target of his challenge if the target makes an attack against a target other than you. This bonus lasts one minute.',
    "(moral) aux jets d'attaque contre la cible du Défi si elle attaque une personne autre que vous. Ce bonus dure une minute.",
  ),
  // Order of the Sword
  4963: order(
    [
      'Order of the Sword Edicts - show courage, mercy to those who wronged you and charity to the poor and the meek, live by justice and honor, and defend the honor of those you serve.',
      "Édits de l'ordre de l'épée - faire preuve de courage, de clémence envers ceux qui vous ont fait du tort et de charité envers les pauvres et les humbles, vivre selon la justice et l'honneur, et défendre l'honneur de ceux que vous servez.",
    ],
    '(morale) on attack rolls made against the target of his challenge so long as he is astride his mount.',
    "(moral) aux jets d'attaque contre la cible du Défi tant que vous vous trouvez sur votre monture.",
  ),
  // Order of the Cockatrice
  4978: order(
    [
      'Order of the Cockatrice Edicts - put your own interests first, accept payment and rewards, take at least an even share of the loot, and miss no chance to raise your standing.',
      "Édits de l'ordre du cockatrice - faire passer vos intérêts en premier, accepter paiements et récompenses, prendre au moins une part égale du butin, et ne manquer aucune occasion d'accroître votre prestige.",
    ],
    '(morale) on all melee damage rolls made against the target of your challenge as long as you are the only creature threatening the target.',
    '(moral) aux jets de dégâts au corps à corps contre la cible de votre Défi tant que vous êtes le seul à la menacer.',
  ),
  // Order of the Dragon
  4983: order(
    [
      'Order of the Dragon Edicts - the cavalier must remain loyal to his allies, work for the aims of the group, protect its members and defend their honor.',
      "Édits de l'ordre du dragon - rester loyal envers vos alliés, servir les buts du groupe, protéger ses membres et défendre leur honneur.",
    ],
    '(circumstances) on melee attack rolls of your allies against the target of the challenge whenever you are threatening the target. ',
    "(circonstances) aux jets d'attaque de vos alliés contre la cible du Défi tant que vous la menacez.",
  ),
  ...each(
    [4998, 5006],
    withBonus(onCharges, (bonus) => about('Charge', `+${bonus} (morale)`)),
  ), // Banner
});

/** As the player typed it, else by its name. */
function deityOf({ record, character }: Context): Bilingual {
  // A missing character counts as empty text. What was typed is returned for both languages, since
  // there is no translation of it, and it wins over the deity chosen in the record unless
  // namesNoDeity rejects it. If the record's id finds no deity either, a general phrase stands in,
  // so callers have words to print in every case.
  const typed = typedText(character?.dieu_sup ?? '');
  if (typed && !namesNoDeity(typed)) return [typed, typed];
  const deity = Dieux.getById(record.dieu);
  return deity ? [deity.nom_EN, deity.nom_FR] : ['your divinity', 'votre divinité.'];
}

// The order ids of the combat section come back here with their skill bonuses. The Knowledge
// entries of the Star and the Lion also depend on a value of at least 1 in the matching record
// field, while the other orders' entries have no such condition.
situational('txtComp', {
  // Order of the Shield
  4959: withValue(skilled, (bonus) =>
    about(
      'Heal',
      `+${bonus} on the checks on a creature other than yourself.`,
      `+${bonus} aux tests sur une créature autre que vous.`,
    ),
  ),
  // Order of the Sword
  4963: withValue(skilled, (bonus) => [
    `Sense Motive - +${bonus} to oppose a Bluff check.`,
    `Psychologie - +${bonus} aux tests opposés à Bluff.`,
  ]),
  // Order of the Star
  4967: when(
    ({ record }) => record.connaissances_religion_DM >= 1,
    (c, given, id) => {
      // The sentence needs the context for the deity as well as the bonus, and the text functions
      // used with withValue here take the value alone. So the formula is called directly, with the
      // same three arguments that the rule received.
      const bonus = skilled(c, given, id);
      const [deity, frenchDeity] = deityOf(c);
      return [
        `Knowledge (religion) - +${bonus} to checks related to ${deity}`,
        `Connaissances (religion) - +${bonus} aux tests relatifs à ${frenchDeity}`,
      ];
    },
  ),
  // Order of the Cockatrice
  4978: (c) => {
    // This order's bonus follows Charisma and not the cavalier level. The lower limit of 0 keeps
    // the text well formed, because the plus sign is fixed: a modifier of 3 reads "+3", and one of
    // -1 reads "+0" instead of "+-1".
    const bonus = Math.max(0, c.modifier('charisme'));
    return about(
      'Intimidate',
      `+${bonus} to the DC on another creature's attempt to demoralize you.`,
      `+${bonus} au DD quand une créature tente de vous démoraliser.`,
    );
  },
  // Order of the Dragon
  4983: withValue(skilled, (bonus) =>
    about(
      'Survival',
      `+${bonus}  to provide food and water for your allies or to protect your allies from harsh weather.`,
      `+${bonus}  pour chercher de l'eau et de la nourriture pour vos alliés ou pour les protéger des rudesses du climat.`,
    ),
  ),
  // Order of the Lion
  4987: when(
    ({ record }) => record.connaissances_noblesse_DM >= 1,
    withValue(skilled, (bonus) => [
      `Knowledge (nobility) - +${bonus} as long as the check involves your sovereign.`,
      `Connaissances (noblesse) - +${bonus} quand le test implique votre souverain.`,
    ]),
  ),
  // Expert Trainer
  4996: withValue(ownValue, (bonus) => [
    `Handle Animal - +${bonus} on an animal that serves as a mount ; with a DC raised by 5, teaching a mount a trick or training it for a purpose takes 1 day for each week that it would. You can train several mounts at once, at +2 to the DC for each after the first.`,
    `Dressage - +${bonus} sur un animal qui sert de monture ; avec un DD augmenté de 5, apprendre un tour à une monture ou la dresser dans un but précis prend 1 jour par semaine normalement nécessaire. Vous pouvez dresser plusieurs montures à la fois, avec +2 au DD pour chacune après la première.`,
  ]),
});
