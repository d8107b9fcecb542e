/** The speeds that creatures are born with, and how well they fly. */

import type { EidolonProfil } from '../../model/eidolon';
import { classIds } from '../../model/ids/classes';
import { evolutionIds } from '../../model/ids/evolutions';
import { flightGrades } from '../../model/ids/grades';
import { powerIds } from '../../model/ids/powers';
import { raceIds } from '../../model/ids/races';
import { Monstre } from '../../model/monstre';
import type { Context } from '../context';
import { baseCreature } from '../creature-records';
import { timesEvolved } from '../forms/eidolon';
import { optionBonus } from '../levels/favoured-class';
import { highest } from '../tables/stacking';
import { eidolonForm } from './base-creature';
import { chgtVarDragon } from './true-dragons';

const bornSpeeds = ['VD_base', 'VD_vol_base', 'VD_esc_base', 'VD_nag_base', 'VD_cre_base'] as const;

type BornSpeed = (typeof bornSpeeds)[number];

/** Some cavaliers train their mounts to run faster, 5 feet at a time. */
function training(c: Context): number {
  const chosen =
    optionBonus(c.master, classIds.cavalier, raceIds.halfElf) + optionBonus(c.master, classIds.cavalier, raceIds.gnome);
  // Only full steps of 5 count: 9 points chosen give 5 feet, 10 give 10.
  return 5 * Math.floor(chosen / 5);
}

/** The land speed of an eidolon, or of a summoner in its form: each pair of legs makes it faster. */
export function eidolonLandSpeed(c: Context, form: EidolonProfil): number {
  // A form with a speed of 20 and two evolutions of legs gives 20 + 10 * 2 = 40.
  return form.VD + 10 * timesEvolved(c, evolutionIds.legs);
}

function bornSpeed(c: Context, field: BornSpeed, given: number, creature: Monstre): number {
  const { dragon_veritable, dragon_vet_cat_age, race_FR_base, typ_taille } = creature;
  // This case always returns, so an eidolon never reaches the base creature or dragon cases. Only
  // its land speed is worked out; its other speeds, and the land speed when it has no form, stay
  // as given.
  if (c.slot.kind === 'eidolon') {
    const form = field === 'VD_base' ? eidolonForm(c) : undefined;
    return form ? eidolonLandSpeed(c, form) : given;
  }
  const base = baseCreature(c);
  // A base creature replaces the given speed entirely. Training adds to the land speed of a mount
  // and to nothing else.
  if (base) return base[field] + (c.slot.kind === 'mount' && field === 'VD_base' ? training(c) : 0);
  // Age and size change only the flying speed of a true dragon.
  return dragon_veritable && field === 'VD_vol_base'
    ? Number(chgtVarDragon(race_FR_base, dragon_vet_cat_age, typ_taille, 'VD_vol'))
    : given;
}

for (const field of bornSpeeds) {
  Monstre.rules<Context<Monstre>>({
    [field]: (c: Context, given: number, creature: Monstre) => bornSpeed(c, field, given, creature),
  });
}

Monstre.rules<Context<Monstre>>({
  // For a winged zombie the clumsy grade replaces its own, but a power in effect can still give it
  // a higher one. Without wings vol_man_base stands, zombie or not.
  vol_man: (c, _, { ailes, vol_man_base }) =>
    Math.max(ailes && c.owns(powerIds.zombie) ? flightGrades.clumsy : vol_man_base, highest(c.active, 'vol_man')),
});
