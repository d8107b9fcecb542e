/*
 * Makes the rows for feats that apply to one chosen spell-like ability. Each call to `family`
 * takes a head row, a caster level and a spell list, and turns the spells into variants that carry
 * their own condition. Both results are spread into one exported list, so the ids of the two
 * families must not overlap.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { feats, withVariants } from './feat-rows';

/**
 * The id goes only into the condition, and the two names only into the parentheses.
 */
type Spell = readonly [id: number, english: string, french: string];

/** The spells follow their family by id. The rules find each by its English name in the parentheses. */
function family(head: PouvoirRow, level: number, spells: readonly Spell[]): PouvoirRow[] {
  // Ids come from the position in the list: after head 8710, Chain Lightning gets 8711 with
  // `pouMag:1079_6//`, and Scorching Ray 8716. Inserting or reordering spells therefore renumbers
  // the rows behind them. With the next head at 8730, the first family has room for 19 spells.
  const variants = spells.map(([spell, english, french], place) => ({
    id: head.id + 1 + place,
    conditions: `pouMag:${spell}_${level}//`,
    nom_EN: `${head.nom_EN} (${english})`,
    nom_FR: `${head.nom_FR} (${french})`,
  }));
  // The wording takes the same `level` as the conditions, so the text and the tested number cannot
  // drift apart.
  return feats(
    { cond_EN: `The spell-like ability, caster level ${level}`, cond_FR: `Le pouvoir magique, NLS ${level}` },
    withVariants(head, variants),
  );
}

/** Metamagic for one spell-like ability. */
export const spellLikeAbilityFeats: readonly PouvoirRow[] = [
  ...family(
    {
      id: 8710,
      nom_EN: 'Empower Spell-Like Ability',
      nom_FR: 'Extension de pouvoir magique',
      resume_EN: 'Three times per day, one spell-like ability rolls half as much again.',
      resume_FR: "Trois fois par jour, ce qu'un pouvoir magique détermine aux dés augmente de moitié.",
      excused: { idleFeat: 'It works only on spell-like abilities.' },
    },
    6,
    [
      [1079, 'Chain Lightning', 'Éclair multiple'],
      [2662, 'Cone of Cold', 'Cône de froid'],
      [2881, 'Fireball', 'Boule de feu'],
      [2671, 'Flame Strike', 'Colonne de feu'],
      [2548, 'Lightning Bolt', 'Éclair'],
      [2609, 'Scorching Ray', 'Rayon ardent'],
    ],
  ),
  ...family(
    {
      id: 8730,
      nom_EN: 'Quicken Spell-Like Ability',
      nom_FR: 'Pouvoir magique rapide',
      resume_EN: 'Three times per day, one spell-like ability takes only a swift action.',
      resume_FR: "Trois fois par jour, un pouvoir magique ne prend qu'une action rapide.",
      excused: { idleFeat: 'It works only on spell-like abilities.' },
    },
    10,
    [
      [2574, 'Charm Monster', 'Charme-monstre'],
      [2384, 'Darkness', 'Ténèbres'],
      [2526, 'Dispel Magic', 'Dissipation de la magie'],
      [2881, 'Fireball', 'Boule de feu'],
      [2608, 'Invisibility', 'Invisibilité'],
      [2609, 'Scorching Ray', 'Rayon ardent'],
      [2488, 'Suggestion', 'Suggestion'],
      [1197, 'Telekinesis', 'Télékinésie'],
    ],
  ),
];
