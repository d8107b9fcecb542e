/** Rogues, their talents and archetypes. */

import { levelIn } from '../levels/level-in';
import { ownNumber } from '../tables/entries';
import { level } from '../tables/growth';
import { byClass, ownValue, withValue } from './rows';
import { about, situational, together } from './table';

/**
 * These three are not rows of their own here. The rules below ask whether the creature has them,
 * since each changes the text of another power: the vest that of Resiliency, the other two those
 * of Powerful Sneak and Lasting Poison.
 */
const VEST_OF_THE_COCKROACH = 7160;
const DEADLY_SNEAK = 6687;
const SWIFT_POISON = 6669;

// The bonus is the value that belongs to the power itself, so this row needs no formula of its
// own.
situational('txtJS', {
  6699: withValue(ownValue, (bonus) => about('Fear effects', `+${bonus} (morale)`)), // Daring
});

situational('txtCA', {
  // Resiliency: the vest gives it, or doubles a rogue's own
  4005: (c, _, id) => {
    // Doubling needs both the choice of this power and the vest. A level 6 rogue who chose it has
    // 6 points, and 12 with the vest. The number follows the rogue levels, not the level of the
    // whole creature.
    const points = levelIn('rogue', c.record) * (c.chose(id) && c.has(VEST_OF_THE_COCKROACH) ? 2 : 1);
    return [
      `Resiliency - you can gain ${points} temporary hit points when you are brought to below 0 hit points (1/d, immediate action)`,
      `Résilience - vous pouvez bénéficier de ${points} points de vie temporaires lorsque vous avez moins de 0 pv (1/j, action immédiate)`,
    ];
  },
});

// Rows that take their number from the power use `ownValue`, while Dispelling Attack feeds the
// levels in rogue to the growth, so levels in other classes do not raise its caster level. Inside
// that row, the parameter `level` hides the imported growth of the same name.
situational('txtComb', {
  // Bleeding Attack
  3995: withValue(ownValue, (damage) => [
    `Sneak Attacks - *bleeding attack* ${damage} bleeding (can be stopped by a DC 15 Heal check)`,
    `Attaques sournoises - *attaque sanglante* ${damage} de saignement (Premiers secours DD15 pour stopper l'hémorragie)`,
  ]),
  // Powerful Sneak
  4003: (c) => {
    // This one answer decides both which dice are raised and what they count as, so the two parts
    // of the sentence must keep using it together. Dice showing 1, 2 and 5 count as 2, 2 and 5
    // with Powerful Sneak alone, 9 in all, and as 3, 3 and 5 with the deadly form, 11 in all.
    const isDeadly = c.owns(DEADLY_SNEAK);
    const counted = isDeadly ? 3 : 2;
    return about(
      'Sneak attacks',
      `*powerful sneak* when you take a full attack action you can elect to take a -2 penalty on all attack rolls until the start of your next turn, if an attack during this time is a sneak attack you treat all 1s ${isDeadly ? 'and 2s ' : ''}on the sneak attack damage dice as ${counted}s`,
      `*attaque sournoise puissante* lors d'une attaque à outrance vous pouvez subir -2 aux jets d'attaque pendant 1 rd pour considérer tous les 1 ${isDeadly ? 'et les 2 ' : ''}affichés par les dés de dégâts d'attaque sournoise comme des ${counted}`,
    );
  },
  // Dispelling Attack
  4015: withValue(byClass('rogue')(level), (level) => [
    `Sneak Attacks - *dispelling attack* targeted dispel magic CL ${level} targeting the lowest-level spell effect active on the target`,
    `Attaques sournoises - *attaque dissipante* dissipation ciblée NLS ${level} visant l&rsquo;effet magique de plus bas niveau dont il bénéficie pour l&rsquo;instant`,
  ]),
  // Lasting Poison
  6679: (c) => {
    // The English and the French word for the action are chosen as a pair, so that the two texts
    // cannot name different actions.
    const [action, frenchAction] = c.owns(SWIFT_POISON) ? ['swift', 'rapide'] : ['full-round', 'complexe'];
    return [
      `Lasting Poison - poison that you apply to a weapon lasts for two successful attacks instead of one. It has a reduced effect, and saves against it gain a +2 circumstance bonus. Applying poison in this way requires a ${action} action.`,
      `Poison persistant - le poison que vous appliquez à une arme agit lors de deux attaques réussies au lieu d'une. Son effet est réduit, et les jets de sauvegarde contre lui reçoivent un bonus de circonstance de +2. Il faut une action ${frenchAction} pour appliquer le poison de cette manière.`,
    ];
  },
  // Deadly Range
  6713: (c, _, id) => {
    // A number is needed here, not the number or text that `ownValue` may give, because the French
    // text calculates with it: ten feet count as 3 metres, rounded to a whole metre. So 10 feet
    // become 3 m and 20 feet become 6 m.
    const feet = ownNumber(c, id);
    return [
      `Deadly Range - +${feet} ft to the range at which you can apply your sneak attack damage.`,
      `Portée mortelle - +${Math.round((feet / 10) * 3)} m à la portée maximale à laquelle vous pouvez appliquer vos dégâts d'attaque sournoise.`,
    ];
  },
});

// Where one power affects several things, `together` joins texts with different headings:
// Trapfinding tells of Perception and Disable Device, Master Poisoner of a Craft bonus and of a
// use of its own. The value of the power is not always a bonus: for Skill Mastery it is the number
// of skills to choose.
situational('txtComp', {
  // Trapfinding
  36: withValue(ownValue, (bonus) =>
    together(
      about('Perception', `+${bonus} to locate traps`, `+${bonus} pour repérer les pièges`),
      about('Disable Device', 'you can disarm magic traps', 'vous pouvez désarmer les pièges magiques'),
    ),
  ),
  // Skill Mastery
  4021: withValue(ownValue, (skills) => [
    `Skill Mastery - you can take 10 even in stress situations with ${skills} skills of your choice`,
    `Maîtrise des compétences - vous pouvez faire 10 en situation de stress avec ${skills} compétences de votre choix`,
  ]),
  // Master Poisoner
  6706: withValue(ownValue, (bonus) =>
    together(
      about('Craft (alchemy)', `+${bonus} when working with poison.`, `+${bonus} aux tests concernant les poisons.`),
      [
        "Master Poisoner - with 1 hour of work in an alchemist's laboratory and a Craft (alchemy) check against the DC of a poison, you can change how it is given: by injury, contact, ingestion or inhalation. If the check fails, the poison is destroyed.",
        "Maître empoisonneur - avec 1 heure de travail dans un laboratoire d'alchimiste et un test d'Artisanat (alchimie) contre le DD d'un poison, vous pouvez changer la façon dont il agit : par blessure, contact, ingestion ou inhalation. Si le test échoue, le poison est détruit.",
      ],
    ),
  ),
  // Skilled Liar
  6708: withValue(ownValue, (bonus) => [
    `Bluff - +${bonus} to attempt to deceive someone. This bonus does not apply to feint attempts or attempts to pass secret messages.`,
    `Bluff - +${bonus} pour tenter de tromper un individu. Ce bonus ne s'applique pas aux tests visant à feinter en combat ou à transmettre un message secret.`,
  ]),
});
