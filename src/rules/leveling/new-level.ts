import { findStudiedPerso, getLa } from '../../app/studied';
import type { Classe } from '../../model/classe';
import type { NouveauPerso } from '../../model/nouveau-perso';
import type { Perso } from '../../model/perso';
import { Classes } from '../../store/classes';
import { wizardRecord } from '../../store/new-character';
import type { Language } from '../../text/language';
import { findNivCla } from '../levels/class-levels';
import { Applicant } from '../prerequisites';
import { atRest } from './at-rest';

/**
 * The level that a wizard is collecting. A new character has no record of its own yet: the wizard's record then holds
 * all of it, else only what the level adds.
 */
export class NewLevel {
  constructor(
    readonly record: NouveauPerso,
    readonly character: Perso | undefined,
  ) {}

  /** The character's level once it has this one. */
  get number(): number {
    return (this.character?.niveau ?? 0) + 1;
  }

  get classe(): Classe | undefined {
    return Classes.getById(this.record.classe);
  }

  /** The level that the class of this level will have. */
  get classLevel(): number {
    return this.levelIn(this.record.classe);
  }

  /** The level in a class once the character has this one. */
  levelIn(classId: number): number {
    return findNivCla(this.character, classId) + (classId === this.record.classe ? 1 : 0);
  }

  get race(): number {
    return (this.character ?? this.record).race;
  }

  get favouredClasses(): readonly [first: number, second: number] {
    const { classe_pred1, classe_pred2 } = this.character ?? this.record;
    return [classe_pred1, classe_pred2];
  }

  /** The powers that the level brings. */
  get gained(): string {
    const { pouvoirs_de_classe_fin, dons, dons_sup, traits, traits_raciaux } = this.record;
    return pouvoirs_de_classe_fin + dons + dons_sup + traits + traits_raciaux;
  }

  /** Every power that the character has with this level, as an id list. */
  get powers(): string {
    const { pouvoirs_du_perso_base = '', pouvoirs_du_perso = '' } = this.character ?? {};
    return pouvoirs_du_perso_base + pouvoirs_du_perso + this.gained;
  }

  /** Who asks for a power or a class at this level, with powers that were chosen just now. */
  applicant(chosenNow = ''): Applicant {
    return new Applicant(this.character && atRest(this.character), this.record, chosenNow);
  }

  get language(): Language {
    return getLa();
  }
}

/** The level of the wizard that is running. */
export function newLevel(): NewLevel {
  const record = wizardRecord();
  return new NewLevel(record, record.creation ? undefined : findStudiedPerso());
}
