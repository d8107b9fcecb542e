/** What a form brings along besides its body, by the spell that gives it. */

import { powerIds } from '../../model/ids/powers';
import type { Monstre } from '../../model/monstre';
import { Pouvoirs } from '../../store/powers';
import { entriesOf, listOf } from '../../text/id-lists';
import type { Context } from '../context';
import { creatureRecord } from '../creature-records';
import { allChangers, isSub, spellOfForm } from '../forms/shape-spells';
import { idSet } from '../id-sets';
import { levelIn } from '../levels/level-in';
import { each } from '../tables/bonuses';
import { abilityPowers, type SpecialAbility } from './ability-powers';

interface Gifts {
  /** Special attacks and qualities, where the form has them. */
  readonly abilities?: readonly SpecialAbility[];
  /** Other powers, where the form has them. */
  readonly powers?: readonly number[];
  /** Powers that stand for a trait of the form. */
  readonly traits?: readonly (readonly [has: (form: Monstre, c: Context) => boolean, power: number])[];
  readonly withWeaknesses?: true;
}

function more(gifts: Gifts, { abilities = [], powers = [], traits = [], ...rest }: Gifts): Gifts {
  return {
    ...gifts,
    ...rest,
    abilities: [...(gifts.abilities ?? []), ...abilities],
    powers: [...(gifts.powers ?? []), ...powers],
    traits: [...(gifts.traits ?? []), ...traits],
  };
}

const beast: Gifts = { abilities: ['bond', 'croc_en_jambe', 'etreinte'] };
const mightyBeast = more(beast, {
  abilities: ['constriction', 'ferocite', 'pattes_arrieres', 'pietinement', 'propulsion', 'toile', 'poison'],
});

const plant: Gifts = { abilities: ['constriction', 'etreinte', 'poison'] };
const dragon: Gifts = { abilities: ['souffle'] };

const EARTH_GLIDE = 2439;
const WATER_BREATHING = 2522;
const elemental: Gifts = {
  abilities: ['tourbillon', 'combustion'],
  traits: [
    [isSub('terre'), EARTH_GLIDE],
    [isSub('eau'), WATER_BREATHING],
  ],
};

const LUNGE_OF_MANTIS = 3268;
const holds = (form: Monstre, power: number) => idSet(form.pouvoirs_du_perso).has(power);
const lunging: Gifts = {
  powers: [LUNGE_OF_MANTIS],
  traits: [[(form) => holds(form, powerIds.lunge) && !holds(form, LUNGE_OF_MANTIS), powerIds.lunge]],
};
const bloodDrain = [2428, 3271, 3272, 4506, 7224, 7262];
const mimicry = [2389, 4840];

const undead: Gifts = {
  abilities: ['etreinte', 'bond', 'croc_en_jambe', 'immobilite', 'sensibilite_a_la_lumiere', 'aveugle_par_lumiere'],
  powers: [...bloodDrain, ...mimicry, 7265],
  withWeaknesses: true,
};
const greaterUndead = more(undead, {
  abilities: [
    ...(['terreur_aura', 'propulsion', 'pietinement', 'toile', 'pattes_arrieres', 'constriction'] as const),
    ...(['maladie', 'poison'] as const),
  ],
  powers: [4885, 4563, 4498, 8036],
});

const AMPHIBIOUS = 2194;
const IMMUNITY_TO_POISON = 8035;
const aquatic: Gifts = { traits: [[isSub('aquatique'), AMPHIBIOUS]] };
const monstrous = more(aquatic, {
  abilities: ['etreinte', 'immobilite', 'bond', 'croc_en_jambe'],
  powers: [4894, ...mimicry, 7223, 4518],
});
const moreMonstrous = more(monstrous, {
  abilities: ['constriction', 'ferocite', 'pattes_arrieres', 'pietinement', 'propulsion', 'toile', 'poison'],
  powers: [7221, 8034, 4836, 4885],
});

const assassinOf = (level: number) => (_: Monstre, c: Context) => levelIn('redMantisAssassin', c.record) >= level;
const mantis: Gifts = {
  abilities: ['etreinte'],
  powers: [2500, LUNGE_OF_MANTIS, 3269],
  traits: [
    [assassinOf(8), powerIds.bleed],
    [assassinOf(10), powerIds.energyDrain],
  ],
};

const giftsOfSpells: Readonly<Record<number, Gifts>> = {
  2543: beast, // Beast Shape II
  2544: mightyBeast, // Beast Shape III
  2545: more(mightyBeast, { abilities: ['eventration'] }), // Beast Shape IV
  ...each([2827, 2828], { abilities: ['eventration', 'reception_de_rochers', 'lancer_de_rochers'] } satisfies Gifts),
  ...each([2829, 2830], plant),
  2831: more(plant, { abilities: ['pietinement'] }), // Plant Shape III
  ...each([2832, 2833], dragon),
  2834: more(dragon, { abilities: ['presence_terrifiante'] }), // Form of the Dragon III
  ...each([2835, 2836, 2837, 1080], elemental),
  7401: lunging, // Vermin Shape
  // Vermin Shape II
  7402: more(lunging, {
    abilities: ['constriction', 'etreinte', 'pietinement', 'toile', 'attirer', 'poison'],
    powers: bloodDrain,
  }),
  7645: mantis, // Mantis Form
  7907: undead, // Undead Anatomy II to IV
  7908: greaterUndead, // Undead Anatomy III
  // Undead Anatomy IV
  7909: more(greaterUndead, {
    abilities: ['souffle', 'intangible', 'eventration'],
    powers: [4497, 7234, 4573, 7496, 2508],
  }),
  8030: aquatic, // Monstrous Physique
  8031: monstrous, // Monstrous Physique II
  8032: moreMonstrous, // Monstrous Physique III
  // Monstrous Physique IV
  8033: more(moreMonstrous, {
    abilities: ['souffle', 'eventration'],
    powers: [7496, 2508, 8036],
    traits: [[(form) => form.imm_poison, IMMUNITY_TO_POISON]],
  }),
};

function giftsOf(c: Context, power: number, form: Monstre): Gifts {
  return giftsOfSpells[allChangers.includes(power) ? spellOfForm(c, power, form) : power] ?? {};
}

/** Whether a creature in this form has the special attack or quality of the form. */
export function isGiven(c: Context, form: Monstre, ability: SpecialAbility): boolean {
  return giftsOf(c, Number(c.slotValue('sort_metamorphose')), form).abilities?.includes(ability) ?? false;
}

/** The powers that a creature has in the form of another one. */
export function addPouSortMeta(c: Context, power: number, formId: number): string {
  const form = creatureRecord(formId);
  if (power === 0 || !form) return '';
  const { abilities = [], powers = [], traits = [], withWeaknesses } = giftsOf(c, power, form);
  const held = idSet(form.pouvoirs_du_perso);
  const isWeakness = (id: string) => Pouvoirs.getById(Number(id))?.faiblesse === true;
  const given = [
    ...entriesOf(abilityPowers(form, abilities)),
    ...traits.filter(([has]) => has(form, c)).map(([, id]) => String(id)),
    ...powers.filter((id) => held.has(id)).map(String),
  ];
  const weaknesses = withWeaknesses ? entriesOf(form.pouvoirs_du_perso).filter(isWeakness) : [];
  // Who loses its mind in the form becomes that creature altogether.
  return (
    (power === powerIds.mindLostToBalefulPolymorph ? form.pouvoirs_du_perso : '') +
    listOf([...new Set([...given, ...weaknesses])])
  );
}
