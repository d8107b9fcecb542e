import type { Classe } from '../../model/classe';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { WithFields } from '../../model/numbered-fields';
import type { Perso } from '../../model/perso';
import type { Race } from '../../model/race';
import { Classes } from '../../store/classes';
import { Races } from '../../store/races';
import { idSet } from '../id-sets';
import { findNivCla } from '../levels/class-levels';
import { powersIn } from '../powers-in';
import { aggregateSpells } from '../spells/spells-known';
import { weaponTraining } from './weapon-training';

/** What a character and a wizard's record both have. */
type SharedField = keyof Perso & keyof NouveauPerso;

/** Computed when it is first asked for. */
function later<V>(compute: () => V): () => V {
  let value: V | undefined;
  return () => {
    value ??= compute();
    return value;
  };
}

/**
 * Who wants a power or a class: a character, with the level that a wizard is collecting for it, or before it exists that
 * level alone. One applicant serves a whole list of powers, as long as its records do not change.
 */
export class Applicant {
  /** The class being taken, and the level that it will have. */
  readonly newClass: Classe | undefined;
  readonly newClassLevel: number;
  /** The race of a character that does not exist yet. */
  readonly newRace: Race | undefined;

  /** The powers that the level brings. */
  readonly gained: string;
  /** The same with those that the player chose before. */
  readonly chosen: ReadonlySet<number>;
  /** The same with all others that the character has. */
  readonly powers: ReadonlySet<number>;
  /** A list in which a power that was taken twice stands twice. */
  readonly taken: string;

  /** The families of which there is a variant among the powers: Weapon Focus for any weapon. */
  readonly families = later(() => new Set(powersIn(this.powers).map((power) => power.deroule_sur_pouId)));
  readonly chosenPowers = later(() => powersIn(this.chosen));
  readonly spells = later(() => powersIn(aggregateSpells(this.character, this.levelUp)));

  readonly weaponTraining = later(() => weaponTraining(this));

  constructor(
    readonly character: Perso | undefined,
    readonly levelUp: NouveauPerso | undefined,
    /** Powers chosen just now, which no record has yet. */
    readonly chosenNow = '',
  ) {
    this.newClass = levelUp && Classes.getById(levelUp.classe);
    this.newClassLevel = this.newClass ? findNivCla(character, this.newClass.id) + 1 : 0;
    this.newRace = character ? undefined : Races.getById(levelUp?.race ?? 0);
    const { pouvoirs_du_perso_base = '', pouvoirs_du_perso = '' } = character ?? {};
    this.gained = levelUp
      ? levelUp.pouvoirs_de_classe_fin + levelUp.dons + levelUp.dons_sup + levelUp.traits + levelUp.traits_raciaux
      : '';
    this.chosen = idSet(pouvoirs_du_perso_base + this.gained);
    // A revelation or an arcana takes the place of its class feature, and brings it along.
    const brought = powersIn(this.gained).map((power) => power.pouvoirs_ajoutes_glob);
    this.powers = idSet(pouvoirs_du_perso_base + pouvoirs_du_perso + chosenNow + this.gained + brought.join(''));
    this.taken = pouvoirs_du_perso + chosenNow + (levelUp?.dons_sup ?? '');
  }

  /** A choice of the character; one that it has not made, of the level being taken. */
  choice(field: SharedField): unknown {
    return this.character?.[field] || this.levelUp?.[field];
  }

  /** What holds for the character, and before it exists for the level alone. */
  own(field: SharedField): unknown {
    return this.character ? this.character[field] : this.levelUp?.[field];
  }

  levelIn(classId: number): number {
    return findNivCla(this.character, classId) + (this.newClass?.id === classId ? 1 : 0);
  }

  get level(): number {
    return (this.character?.niveau ?? 0) + (this.levelUp ? 1 : 0);
  }

  /** Ranks in a skill, with those of the level; `skill` is the name that its fields begin with. */
  ranks(skill: string): number {
    const ranksOf = (record: WithFields<`${string}_DM`, number> | undefined) => Number(record?.[`${skill}_DM`]) || 0;
    return ranksOf(this.character) + ranksOf(this.levelUp);
  }
}
