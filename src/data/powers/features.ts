import type { PouvoirRow } from '../../model/pouvoir';
import { withQualifierFirst } from './qualifiers';

type Nature = PouvoirRow['typ_ExtSurMag'];
type Shared = Partial<PouvoirRow>;

/** The list of the sheet that a power stands in. */
export const attack = { attaque_spe: true } as const;
export const defence = { capacite_def: true } as const;
export const aura = { aura: true } as const;
export const weakness = { faiblesse: true } as const;
export const performance = { rep_bardique: true } as const;

/** A limited number of uses: a row in `rules/variables/`, in `fixed.ts` where it is the same for everyone. */
export const daily = { utilisations_quotidiennes: true } as const;
/** Three uses and the modifier of the ability that `rules/variables/abilities.ts` says. Favoured classes may offer more. */
export const manyADay = { ...daily, utilisable_3plus: true } as const;

/** An effect that players put on single attacks. */
export const onMelee = { activation_sur_arme: true, activation_sur_armeCC: true } as const;
export const onRanged = { activation_sur_arme: true, activation_sur_armeDist: true } as const;
export const onAttacks = { ...onMelee, ...onRanged } as const;

/** A way to attack that players choose with the attack, if they have the power. */
const ownMode = { option_de_combat: true, odc_tableau_des_armes: true, odc_libre: false } as const;
export const meleeMode = { ...ownMode, odc_CC: true } as const;
export const rangedMode = { ...ownMode, odc_dist: true } as const;
export const attackMode = { ...meleeMode, ...rangedMode } as const;

/** A name that several powers have: lists say whose it is, the sheet does not. */
export function namesake(nomV_EN: string, nomV_FR: string, english: string, french: string) {
  return { nomV_EN, nomV_FR, nom_EN: `${nomV_EN} [${english}]`, nom_FR: `${nomV_FR} [${french}]` };
}

/** Rows with what they share. */
export function powers(shared: Shared, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return rows.map((row) => {
    const nomV_EN = withQualifierFirst(row.nom_EN);
    return { ...shared, ...(nomV_EN && { nomV_EN }), ...row };
  });
}

const ownLists = ['attaque_spe', 'capacite_def', 'aura', 'faiblesse', 'rep_bardique'] as const;

/**
 * What a class or a creature can do: in effect as long as it is held, unless it is switched on in play. What stands in
 * no other list of the sheet is a special quality.
 */
export function features(nature: Nature, rows: readonly PouvoirRow[], shared: Shared = {}): PouvoirRow[] {
  return powers({ typ_ExtSurMag: nature, ...shared }, rows).map((row) => ({
    ...(!row.activation_utile && { toujours_actif: true }),
    ...(!ownLists.some((list) => row[list]) && { particularite: true }),
    ...row,
  }));
}

/** What a power does to those for whom it is switched on, where the power itself stands for having it. */
export function effects(nature: Nature, rows: readonly PouvoirRow[], shared: Shared = {}): PouvoirRow[] {
  return powers({ typ_ExtSurMag: nature, activation_utile: true, ...shared }, rows).map((row) => ({
    nomV_EN: row.nom_EN,
    nomV_FR: row.nom_FR,
    ...row,
    nom_EN: `${row.nom_EN} [Effect]`,
    nom_FR: `${row.nom_FR} [Effet]`,
  }));
}

/**
 * What a level offers a choice for. Mostly the power that is chosen takes its place. Where the choice is a weapon, a
 * spell or a word, the power stays and names it: with `particularite` it stands among the special qualities.
 */
export function choices(nature: Nature, rows: readonly PouvoirRow[]): PouvoirRow[] {
  return powers({ typ_ExtSurMag: nature, pouvoir_de_classe_achoix: true }, rows);
}
