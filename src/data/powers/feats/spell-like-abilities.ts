import type { PouvoirRow } from '../../../model/pouvoir';
import type { Bilingual } from '../../../text/language';
import { anyPower, feats } from './feat-rows';

/** The powers that give a character a spell as a spell-like ability. */
const givers: Readonly<Record<string, readonly number[]>> = {
  'Charm Monster': [5870], // Terrain Dominance [Jungle]
  Darkness: [2344, 4756, 6794], // of half-fiends, drow and tieflings
  'Dispel Magic': [4759], // of drow nobles
  Invisibility: [4769], // of duergar
  Suggestion: [4759],
};

/** The spells follow their family by id. The rules find each by its English name in the parentheses. */
function family(head: PouvoirRow, level: number, spells: readonly Bilingual[]): PouvoirRow[] {
  const conditions = `niv:${level}//`;
  return feats({ conditions }, [
    {
      ...head,
      base_de_deroulement: true,
      cond_EN: `The spell-like ability, caster level ${level}`,
      cond_FR: `Le pouvoir magique, NLS ${level}`,
    },
    ...spells.map(([english, french], place) => ({
      id: head.id + 1 + place,
      deroule_sur_pouId: head.id,
      conditions: conditions + (givers[english] ? anyPower(givers[english]) : ''),
      nom_EN: `${head.nom_EN} (${english})`,
      nom_FR: `${head.nom_FR} (${french})`,
    })),
  ]);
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
    },
    6,
    [
      ['Chain Lightning', 'Éclair multiple'],
      ['Cone of Cold', 'Cône de froid'],
      ['Fireball', 'Boule de feu'],
      ['Flame Strike', 'Colonne de feu'],
      ['Lightning Bolt', 'Éclair'],
      ['Scorching Ray', 'Rayon ardent'],
    ],
  ),
  ...family(
    {
      id: 8730,
      nom_EN: 'Quicken Spell-Like Ability',
      nom_FR: 'Pouvoir magique rapide',
      resume_EN: 'Three times per day, one spell-like ability takes only a swift action.',
      resume_FR: "Trois fois par jour, un pouvoir magique ne prend qu'une action rapide.",
    },
    10,
    [
      ['Charm Monster', 'Charme-monstre'],
      ['Darkness', 'Ténèbres'],
      ['Dispel Magic', 'Dissipation de la magie'],
      ['Fireball', 'Boule de feu'],
      ['Invisibility', 'Invisibilité'],
      ['Scorching Ray', 'Rayon ardent'],
      ['Suggestion', 'Suggestion'],
      ['Telekinesis', 'Télékinésie'],
    ],
  ),
];
