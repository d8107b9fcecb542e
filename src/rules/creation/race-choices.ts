/*
 * Maps racial traits to the choice each asks of the player: the form item, its label, what it
 * offers and the character field that takes the answer. The offers are functions, so the stores
 * are searched when a form is filled, not when this table is built. Six of the traits grant a
 * power and write to the same field, `dons_sup`; the other two have fields of their own.
 */
import type { Pouvoir } from '../../model/pouvoir';
import { Pouvoirs } from '../../store/powers';
import { intPar } from '../../text/parameters';
import { offerAdoptiveParents } from './adoptive-parents';
import { type Choice, offerPowers, spellsUpTo } from './choices';

/**
 * Fixes the test first and takes the language later, so one test serves each language and
 * `Pouvoirs` is searched anew at each call.
 */
const formsThat = (belongs: (power: Pouvoir) => boolean) => (language: string) =>
  offerPowers(Pouvoirs.where(belongs), language, intPar);

/** Offers the forms of a power, which carry its French name: "Talent [Acrobaties]". */
const formsNamed = (name: string) => formsThat(({ nomCS_FR }) => nomCS_FR.toLowerCase().startsWith(`${name} [`));

/**
 * A power qualifies when its `deroule_sur_pouId` is 361 or 362. Its own id plays no part in the
 * match.
 */
const MARTIAL_WEAPON = 361;
const EXOTIC_WEAPON = 362;

/** What racial traits ask for. Powers that the character gains go to `dons_sup`. */
export const raceChoices: readonly Choice<'dons_sup' | 'infernalBastard' | 'parents_adopt'>[] = [
  {
    trait: 74,
    itemId: 'crea15_adaptabilite',
    label: 'Adaptability',
    offers: formsNamed('talent'),
    field: 'dons_sup',
  },
  {
    trait: 78,
    itemId: 'crea15_ancestralWeapon',
    label: 'Ancestral Weapon',
    offers: formsThat(({ deroule_sur_pouId }) => [MARTIAL_WEAPON, EXOTIC_WEAPON].includes(deroule_sur_pouId)),
    field: 'dons_sup',
  },
  {
    trait: 112,
    itemId: 'crea15_obsessive',
    label: 'Obsessive',
    offers: formsNamed('obsession'),
    field: 'dons_sup',
  },
  {
    trait: 117,
    itemId: 'crea15_academician',
    label: 'Academician',
    offers: formsNamed('erudit'),
    field: 'dons_sup',
  },
  {
    trait: 135,
    itemId: 'crea15_sensPratique',
    label: 'Practicality',
    offers: formsNamed('sens pratique'),
    field: 'dons_sup',
  },
  {
    trait: 137,
    itemId: 'crea15_heartFields',
    label: 'Heart of the Fields',
    offers: formsNamed('au coeur des champs'),
    field: 'dons_sup',
  },
  {
    trait: 6789,
    itemId: 'crea15_infernalBastard',
    label: 'Infernal Bastard',
    offers: spellsUpTo(0),
    field: 'infernalBastard',
  },
  {
    trait: 4427,
    itemId: 'crea15_adoptParents',
    label: 'Adoptive Parentage',
    offers: offerAdoptiveParents,
    field: 'parents_adopt',
  },
];
