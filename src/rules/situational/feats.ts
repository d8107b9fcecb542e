/** Feats. */

import { firearms, rapidReloadWith } from '../../data/firearms';
import { powerIds } from '../../model/ids/powers';
import { sizes } from '../../model/ids/sizes';
import { Races } from '../../store/races';
import type { Bilingual } from '../../text/language';
import { hasShield, inLightArmour, type ShieldKind, shieldKind } from '../bonuses/worn';
import type { Context } from '../context';
import { saveDC } from '../levels/by-level';
import { findNivArch } from '../levels/class-levels';
import { levelIn } from '../levels/level-in';
import { ranksIn } from '../skills/ranks';
import { ownNumber } from '../tables/entries';
import { inOne, ownValue, when, withValue } from './rows';
import { about, nothing, type SituationalRule, situational, together } from './table';

/**
 * Builds the reminder texts of feats for armour class, combat, skills and spells. Each rule reads
 * the character through the context and returns an English and French pair, or nothing when the
 * feat has no effect at present. Many texts change when another feat is owned too, so the
 * constants here name ids that are looked up from a different feat's rule. Shields, crossbows and
 * firearms have builders that make one rule per kind, and inOne appends the parts that hold only
 * under a further condition.
 */
const ENHANCED_MOBILITY = 4088;

/** The feats for one kind of shield, and four ids later the greater ones. */
const shieldSpecialization =
  (kind: ShieldKind): SituationalRule =>
  (c, _, id) => {
    // The feat counts only while the matching kind of shield is worn, and this check covers the
    // greater feat as well.
    if (shieldKind(c) !== kind) return nothing;
    // Relies on the spacing of the ids: 5585 looks for 5589, and 5588 for 5592. A rule registered
    // under an id without such a partner would test an unrelated one.
    const isGreater = c.owns(id + 4);
    return inOne(
      about('Critical confirmation', `+${isGreater ? 4 : 2}`),
      isGreater && [
        ' ; 1/d: you may negate a critical hit, and damage is instead rolled normally.',
        ' ; 1/j : vous pouvez annuler un coup critique (les dégâts sont donc déterminés normalement).',
      ],
    );
  };

situational('txtCA', {
  // Mobility
  1373: (c) => {
    // 8 is the whole bonus, not an addition to 4. It takes the second feat, no shield and light
    // armour together; if one of them fails, the bonus is 4.
    const bonus = c.owns(ENHANCED_MOBILITY) && !hasShield(c) && inLightArmour(c) ? 8 : 4;
    return about(
      'AO',
      `+${bonus} (dodge) against AO caused when you move out of or within a threatened area`,
      `+${bonus} (esquive) contre les AO déclenchées par un déplacement`,
    );
  },
  5585: shieldSpecialization('buckler'), // Shield Specialization (Buckler)
  5586: shieldSpecialization('light'), // Shield Specialization (Light Shield)
  5587: shieldSpecialization('heavy'), // Shield Specialization (Heavy Shield)
  5588: shieldSpecialization('tower'), // Shield Specialization (Tower Shield)
});

/** What hits better when thrown; alchemists also do more damage with it. */
function throwAnything(c: Context): Bilingual {
  // Kept without a heading because it is used in two ways: under "Improvised weapon" for those
  // with the mastery, or else under the name of the feat.
  const splash: Bilingual = [
    '+1 (circumstance) on attack rolls made with thrown splash weapons',
    "+1 (circonstance) aux jets d'attaque avec une arme à aspersion",
  ];
  // A negative modifier counts as 0, so a modifier of -1 never shows as lost damage. The result is
  // used only if the alchemists' version is owned.
  const damage = Math.max(0, c.modifier('intelligence'));
  return inOne(
    c.owns(powerIds.improvisedWeaponMastery)
      ? about('Improvised weapon', ...splash)
      : together(
          about('Improvised weapon', 'no penalty for using a ranged weapon', 'aucun malus avec une arme de jet'),
          [`Throw Anything - ${splash[0]}`, `Lancer improvisé - ${splash[1]}`],
        ),
    c.owns(powerIds.throwAnythingOfAlchemists) && [
      ` ; +${damage} (circumstance) to damage done with thrown splash weapons`,
      ` ; +${damage} (circonstance) aux dégâts avec une arme à aspersion`,
    ],
  );
}

/** Small crossbows are reloaded freely, others with a move action. */
const rapidReload =
  (english: string, french: string, isSmall = false): SituationalRule =>
  (c) => {
    // The mastery does two things: it makes the reload free for the larger crossbows, and it adds
    // the clause on AO for all of them. A light crossbow is free to reload anyway and gains only
    // the clause.
    const isMaster = c.owns(powerIds.crossbowMastery);
    const [action, frenchAction] = isSmall || isMaster ? ['free', 'libre'] : ['move', 'de mouvement'];
    return inOne(
      [`${english} - reload with a ${action} action`, `${french} - se recharge en une action ${frenchAction}`],
      isMaster && [' ; you do not provoke AO when reloading.', " ; vous ne provoquez pas d'AO lors d'un rechargement"],
    );
  };

/** With a cartridge, it is quicker by one step more. */
const rapidReloadOfFirearms = Object.fromEntries(
  firearms.map(({ id, nb_mains, nom_EN, nom_FR }) => {
    // One-handed firearms go from move to free with a cartridge, all others from standard to move.
    // The French pair below repeats the same test and has to change along with this one.
    const [action, quicker] = nb_mains === 1 ? ['move', 'free'] : ['standard', 'move'];
    const [frenchAction, frenchQuicker] = nb_mains === 1 ? ['de mouvement', 'libre'] : ['simple', 'de mouvement'];
    const text: Bilingual = [
      `${nom_EN} - reload with a ${action} action, or a ${quicker} action with an alchemical cartridge`,
      `${nom_FR} - se recharge en une action ${frenchAction}, ou ${frenchQuicker} avec une cartouche alchimique`,
    ];
    // The key is the id of the feat for this firearm, so the object can be spread into the table
    // below. The text depends on nothing in the character and is built once at load.
    return [rapidReloadWith(id), () => text];
  }),
);

const STAFF_MAGUS = 108;

// Deflect Arrows drops its note on the free hand from duelist level 9 on. Hover adds the cloud of
// debris only for sizes strictly above medium, so a medium creature sees just the first sentence.
situational('txtComb', {
  // Acrobatic Steps
  1306: () =>
    about(
      'Difficult terrain',
      'you cross 20 feet as if it was normal terrain each round',
      "vous franchissez 6 m par round comme s'il s'agissait d'un terrain normal",
    ),
  // Combat Reflexes
  1326: withValue(ownValue, (attacks) =>
    about(
      'AO',
      `you can make ${attacks} additional AO per round, you can make AO when flat-footed`,
      `vous pouvez effectuer ${attacks} AO supplémentaires par round, vous pouvez effectuer des AO même si pris au dépourvu`,
    ),
  ),
  // Selective Channeling
  1330: withValue(ownValue, (targets) =>
    about(
      'Channel Energy',
      `you can choose up to ${targets} targets not affected`,
      `vous pouvez choisir jusqu'à ${targets} créatures non affectées`,
    ),
  ),
  1398: throwAnything, // Throw Anything
  1478: rapidReload('Hand Crossbow', 'Arbalète de poing', true), // Rapid Reload [Hand Crossbow]
  1479: rapidReload('Light Crossbow', 'Arbalète légère', true), // Rapid Reload [Light Crossbow]
  1480: rapidReload('Heavy Crossbow', 'Arbalète lourde'), // Rapid Reload [Heavy Crossbow]
  5902: rapidReload('Light Repeating Crossbow', 'Arbalète légère à répétition'), // Rapid Reload [Light Repeating Crossbow]
  5903: rapidReload('Heavy Repeating Crossbow', 'Arbalète lourde à répétition'), // Rapid Reload [Heavy Repeating Crossbow]
  5904: rapidReload('Double Crossbow', 'Arbalète double'), // Rapid Reload [Double Crossbow]
  ...rapidReloadOfFirearms,
  // Deflect Arrows
  1495: (c) =>
    inOne(
      [
        'Deflect Arrows - you can intercept one ranged attack supposed to hit you per round',
        'Parade de projectiles - vous pouvez dévier un projectile censé vous blesser par round',
      ],
      levelIn('duelist', c.record) < 9 && [' (you should have one hand free)', ' (vous devez avoir une main libre)'],
    ),
  // Hover
  2334: (c) =>
    inOne(
      [
        'Hover - you can hover without needing to make a Fly skill check',
        'Vol stationnaire - vous pouvez faire un vol stationnaire sans faire de test de Vol',
      ],
      c.record.typ_taille_temp > sizes.medium && [
        ' ; if you hover within 20 feet of the ground in an area with lots of loose debris, the draft from your wings creates a hemispherical cloud with a radius of 60 feet (snuff non magical open flames, concealment at 15-20 ft and total concealment further)',
        ". Un vol stationnaire à 6 m ou moins d'un sol jonché de débris crée un nuage hémisphérique de 18 m (les flammes non protégées et non magiques sont éteintes, camouflage à 4,5-6 m et camouflage total au-delà)",
      ],
    ),
  // Racial Heritage
  5450: (c) => {
    const race = Races.getById(c.option('heritage_racial'));
    // Without a race chosen for the feat, or with an id that is not found, there is no name to
    // show and the text is left out.
    if (!race) return nothing;
    return [
      `Racial Heritage - you count as both human and ${race.nom_EN} for any effects related to race.`,
      `Héritage racial - pour tous les effets liés à la race, vous fonctionnez à la fois comme humain et ${race.nom_FR}`,
    ];
  },
  // Tripping Staff
  7845: when(
    (c) => findNivArch(c.record, STAFF_MAGUS) > 0,
    [
      'Tripping Staff - you can use spellstrike on any trip combat maneuver you make with the staff.',
      'Croc-en-jambe au bâton - vous pouvez utiliser coup magique lors de toute manœuvre de croc-en-jambe avec un bâton',
    ],
  ),
});

const TRICK_RIDING = 5393;
/**
 * Mounted Shield takes its bonus from the entry of this other feat, not from its own id 5404.
 */
const SHIELD_OF_MOUNT = 5403;

situational('txtComp', {
  // Mounted Combat
  1345: (c) => {
    // Trick Riding changes only the number of uses per round in the text, from 1 to 2.
    const times = c.owns(TRICK_RIDING) ? 2 : 1;
    return about(
      'Ride',
      `you can negate a hit on your mount if you succeed a check greater than the opponent's attack roll (${times}/rd)`,
      `vous pouvez tenter d'annuler un coup porté à votre monture sur un test supérieur au jet d'attaque adverse (${times}/rd)`,
    );
  },
  // Mounted Shield
  5404: withValue(
    (c) => ownNumber(c, SHIELD_OF_MOUNT),
    (bonus) =>
      about(
        'Ride',
        `+${bonus} when making a Ride check to negate a hit against your mount using the Mounted Combat feat.`,
        `+${bonus} pour annuler une attaque portée contre votre monture (grâce au don Combat monté).`,
      ),
  ),
  // Voice of the Sibyl
  7895: (c) => {
    // Counts ranks and not the total bonus in the skill: 9 ranks give +1, and 10 give +3.
    const bonus = ranksIn(c, 'bluff') >= 10 ? 3 : 1;
    return [`Bluff - +${bonus} on checks using voice.`, `Bluff - +${bonus} aux tests utilisant la voix.`];
  },
});

const BLINDING_LIGHT = 8102;

situational('txtSorts', {
  // Inner Light
  8101: (c) => {
    // The difficulty follows the level of the whole character and not that of one class, as does
    // the duration in rounds below. It appears only if the feat BLINDING_LIGHT is owned too.
    const dc = saveDC('charisme')(c.level, c);
    return inOne(
      [
        `Inner Light - whenever an enemy successfully counters or dispels your daylight spell-like ability, you and any allies within a 20-foot radius gain darkvision 60 feet for ${c.level} rounds.`,
        `Lumière intérieure - chaque fois qu'un ennemi contre ou dissipe votre pouvoir magique de lumière du jour, vous et vos alliés dans un rayon de 6 m bénéficiez de la vision dans le noir (18 m) pendant ${c.level} rounds.`,
      ],
      c.owns(BLINDING_LIGHT) && [
        ` Moreover, this enemy must succeed at a DC ${dc} Fortitude saving throw or become blinded for 1 round as its mind is overwhelmed with celestial light. This is a supernatural mind-affecting effect.`,
        ` De plus, cet ennemi doit réussir un jet de Vigueur DD ${dc} ou être aveuglé pendant 1 round. Cet aveuglement est un effet mental.`,
      ],
    );
  },
});
