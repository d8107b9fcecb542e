/*
 * Assembles the full list of gnome racial trait rows once, when the module loads, under race
 * number 4. Hand-written rows pass through `standardTraits` and `alternateTraits`, and an
 * alternate points back by id to the standard traits it costs. Two of the gnome traits ask the
 * player to pick a skill, so one extra row per eligible skill is generated for them from the
 * shared skill lists. Those generated ids are a fixed start plus a position in the list, which
 * makes the order of the shared lists part of this data.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { always, gives } from '../effects';
import { namesake } from '../features';
import { craftChoices, professionChoices, type SkillChoice, skillChoices } from '../skill-choices';
import { alternateTraits, forOneSkill, standardTraits, type Trait } from './trait-rows';

/**
 * Identity handed to `forOneSkill` for the rows that tie this trait to one Knowledge skill. Race
 * and both names repeat those of alternate trait 117 below, so a rename there has to be made here
 * as well, or the per-skill rows will carry a different name from their trait.
 */
const academician: Trait = { race: 4, nom_EN: 'Academician', nom_FR: 'Érudit' };
/**
 * The test is on the skill key, not on a displayed name, so rewording a label leaves the selection
 * alone while renaming a key can drop a skill. `filter` keeps the source order, and that order
 * sets the ids: the first match becomes 890, the second 891. Professions start at 900, so ten
 * matches (890 to 899) are the most that fit before ids collide.
 */
const knowledge = skillChoices.filter(({ skill }) => skill.startsWith('connaissances_'));

/** What a gnome can be obsessed with. The wizard finds these by the name of the trait. */
function obsessions(firstId: number, choices: readonly SkillChoice[]): PouvoirRow[] {
  // The id is the position added to `firstId`: with 867, the third choice gets 867 + 2 = 869.
  // Inserting or reordering a choice therefore renumbers the ones after it, while appending leaves
  // existing ids alone. Crafts have room for 23 rows, 867 to 889, before the Knowledge block. Type
  // and race are written out because these rows bypass `standardTraits` and `alternateTraits`. The
  // text before the bracket must stay equal to the names of trait 112, since the lookup goes by
  // name. An empty list yields no rows.
  return choices.map(({ skill, nom_EN, nom_FR }, place) => ({
    id: firstId + place,
    nom_EN: `Obsessive [${nom_EN}]`,
    nom_FR: `Obsession [${nom_FR}]`,
    type: 'trait racial',
    race_du_trait_racial2: 4,
    ...always({ [`${skill}_rac`]: 2 }),
  }));
}

/**
 * The values in `trait_remplace1` and `trait_remplace2` are ids from the standard block, so
 * renumbering a standard trait means updating its alternates. Gift of Tongues, for instance, costs
 * both 109 and 110 for +1 on two skills. Traits 112 and 117 hold no bonus themselves; their +2
 * sits on the generated per-skill rows. Bonuses that depend on circumstances are written as text
 * pairs, English first, then French, and Eternal Hope packs three entries into one string with '
 * ## ' between them. Gnome Magic passes an empty effect map and names `pou_mag` without a value.
 */
export const gnomeTraits: readonly PouvoirRow[] = [
  ...standardTraits(4, [
    {
      id: 109,
      nom_EN: 'Defensive Training',
      nom_FR: 'Entraînement défensif',
      capacite_def: true,
      resume_EN: '+4 dodge bonus to AC against giants.',
      resume_FR: "Bonus d'esquive de +4 à la CA contre les géants.",
      ...always({ txtCA: ['Giants - +4 (dodge)', 'Géants - +4 (esquive)'] }),
    },
    {
      id: 110,
      nom_EN: 'Hatred',
      nom_FR: 'Haine',
      attaque_spe: true,
      resume_EN: '+1 on attack rolls against reptilian humanoids and goblinoids.',
      resume_FR: "+1 aux jets d'attaque contre les humanoïdes reptiliens et les gobelinoïdes.",
      ...always({
        txtComb: [
          'Hatred - +1 (racial) on attack rolls against reptilian humanoids and goblinoids',
          "Haine - +1 (racial) aux jets d'attaque contre les humanoïdes reptiliens et les gobelinoïdes",
        ],
      }),
    },
    {
      id: 111,
      nom_EN: 'Gnome Magic',
      nom_FR: 'Magie gnome',
      resume_EN:
        'Your illusions are harder to resist by 1. With Charisma 11 or more, you can use dancing lights, ghost sound, prestidigitation and speak with animals once per day each.',
      resume_FR:
        'Le DD de vos illusions augmente de 1. Avec un Charisme de 11 ou plus, vous utilisez une fois par jour chacun lumières dansantes, son imaginaire, prestidigitation et communication avec les animaux.',
      ...always({}, 'pou_mag'),
    },
    {
      id: 112,
      nom_EN: 'Obsessive',
      nom_FR: 'Obsession',
      toujours_actif: false,
      resume_EN: '+2 on checks with one Craft or Profession skill of your choice.',
      resume_FR: "+2 aux tests d'une compétence d'Artisanat ou de Profession de votre choix.",
    },
    {
      id: 113,
      nom_EN: 'Illusion Resistance',
      nom_FR: 'Résistance aux illusions',
      resume_EN: '+2 on saves against illusions.',
      resume_FR: '+2 aux jets de sauvegarde contre les illusions.',
      ...always({ txtJS: ['Illusions - +2 (racial)', 'Illusions - +2 (racial)'] }),
    },
    {
      id: 114,
      nom_EN: 'Keen Senses',
      nom_FR: 'Sens aiguisés',
      resume_EN: '+2 on Perception checks.',
      resume_FR: '+2 aux tests de Perception.',
      ...always({ perception_rac: 2 }),
    },
    {
      id: 115,
      nom_EN: 'Weapon Familiarity (Gnomes)',
      nom_FR: 'Armes familières (gnomes)',
      toujours_actif: false,
      resume_EN: 'Gnome weapons are martial weapons for you.',
      resume_FR: 'Les armes gnomes sont pour vous des armes de guerre.',
    },
    {
      id: 2822,
      ...namesake('Low-Light Vision', 'Vision nocturne', 'gnome', 'gnome'),
      typ_ExtSurMag: 'Ext',
      ...gives({ vis_noc: 1 }),
      resume_EN: 'You see twice as far in dim light.',
      resume_FR: 'Vous voyez deux fois plus loin dans une faible lumière.',
    },
  ]),
  ...alternateTraits(4, [
    {
      id: 116,
      nom_EN: 'Gift of Tongues',
      nom_FR: 'Don des langues',
      trait_remplace1: 109,
      trait_remplace2: 110,
      resume_EN: '+1 on Bluff and Diplomacy checks; each rank in Linguistics teaches you one more language.',
      resume_FR:
        '+1 aux tests de Bluff et de Diplomatie ; chaque rang en Linguistique vous apprend une langue de plus.',
      ...always({ bluff_rac: 1, diplomatie_rac: 1 }),
    },
    {
      id: 117,
      nom_EN: 'Academician',
      nom_FR: 'Érudit',
      trait_remplace1: 112,
      resume_EN: '+2 on checks with one Knowledge skill of your choice.',
      resume_FR: "+2 aux tests d'une compétence de Connaissances de votre choix.",
    },
    {
      id: 118,
      nom_EN: 'Eternal Hope',
      nom_FR: 'Espoir éternel',
      trait_remplace1: 109,
      trait_remplace2: 110,
      utilisations_quotidiennes: true,
      resume_EN: '+2 on saves against fear and despair; once per day, you can reroll a natural 1.',
      resume_FR:
        'Bonus de +2 aux jets de sauvegarde contre la terreur et le désespoir ; une fois par jour, vous relancez un 1 naturel.',
      ...always({
        txtJS: [
          'Fear effects - +2 (racial) ## Despair effects - +2 (racial) ## Eternal Hope - 1/d: reroll a natural 1 on a d20',
          'Effets de terreur - +2 (racial) ## Effets de désespoir - +2 (racial) ## Espoir éternel - 1/j : relancez un 1 naturel obtenu sur un d20',
        ],
      }),
    },
    {
      id: 119,
      nom_EN: 'Warden of Nature',
      nom_FR: 'Gardien de la nature',
      trait_remplace1: 109,
      trait_remplace2: 110,
      ...gives({
        txtCA: ['Aberrations, oozes and vermin - +2 (dodge)', 'Aberrations, vases et vermine - +2 (esquive)'],
        txtComb: [
          'Warden of Nature - +1 (racial) on attack rolls against aberrations, oozes and vermin',
          "Gardien de la nature - +1 (racial) aux jets d'attaque contre les aberrations, les vases et la vermine",
        ],
      }),
      resume_EN: '+2 to AC and +1 on attack rolls against aberrations, oozes and vermin.',
      resume_FR: "+2 à la CA et +1 aux jets d'attaque contre les aberrations, les vases et la vermine.",
    },
    {
      id: 120,
      nom_EN: 'Magical Linguist',
      nom_FR: 'Linguiste magique',
      trait_remplace1: 111,
      trait_remplace2: 113,
      ...gives({
        txtJS: [
          'Language-dependent spells, glyphs, symbols and other magical writings - +2 (racial)',
          'Sorts dépendant du langage, glyphes, symboles et autres écrits magiques - +2 (racial)',
        ],
        txtSorts: ['Language-dependent spell - save DC +1', 'Sorts dépendant du langage - DD +1'],
      }),
      resume_EN:
        'Your language-dependent spells are harder to resist by 1, you resist those of others at +2, and with Charisma 11 or more you have four spell-like abilities.',
      resume_FR:
        'Le DD de vos sorts dépendant du langage augmente de 1, vous résistez à +2 à ceux des autres et, avec un Charisme de 11 ou plus, vous avez quatre pouvoirs magiques.',
    },
    {
      id: 121,
      nom_EN: 'Master Tinker',
      nom_FR: 'Maître bricoleur',
      trait_remplace1: 109,
      trait_remplace2: 110,
      ...gives({
        sabotage_rac: 1,
        connaissances_ingenierie_rac: 1,
        txtComb: [
          'Master Tinker - proficient with any weapon you made yourself',
          'Maître bricoleur - vous savez manier toute arme fabriquée de vos mains',
        ],
      }),
      resume_EN: '+1 on Disable Device and Knowledge (engineering) checks; proficient with any weapon you made.',
      resume_FR:
        '+1 aux tests de Sabotage et de Connaissances (ingénierie) ; formé au maniement de toute arme que vous fabriquez.',
    },
    {
      id: 122,
      nom_EN: 'Pyromaniac',
      nom_FR: 'Pyromane',
      trait_remplace1: 111,
      trait_remplace2: 113,
      resume_EN:
        'You use fire magic as if one level higher, and with Charisma 11 or more you have four spell-like abilities.',
      resume_FR:
        'Vous utilisez la magie du feu comme avec un niveau de plus et, avec un Charisme de 11 ou plus, vous avez quatre pouvoirs magiques.',
    },
  ]),
  ...obsessions(867, craftChoices),
  ...knowledge.map((choice, place) =>
    forOneSkill(academician, { ...choice, id: 890 + place }, always({ [`${choice.skill}_rac`]: 2 })),
  ),
  ...obsessions(900, professionChoices),
];
