import type { NouveauPerso } from '../../src/model/nouveau-perso';
import type { Pouvoir } from '../../src/model/pouvoir';
import type { Race } from '../../src/model/race';
import { standardTraits } from '../../src/rules/creation/racial-traits';
import { aboutPower } from '../../src/rules/leveling/class-options/about';
import type { OptionChoice, Question } from '../../src/rules/leveling/class-options/option';
import type { NewLevel } from '../../src/rules/leveling/new-level';
import { Pouvoirs } from '../../src/store/powers';
import { Player } from '../rules/leveling/career';

/** What one character sets out to be. */
export interface Plan {
  archetype?: number;
  /** A domain, bloodline, school, mystery, order or patron, with the field that keeps it. */
  path?: readonly [field: keyof NouveauPerso, id: number];
  learnsSpells?: boolean;
  /** It takes all of these, however many they are. */
  feats?: readonly Pouvoir[];
  traits?: readonly Pouvoir[];
  racialTraits?: readonly Pouvoir[];
}

/** The step lets a player take one too early, when its figures mean nothing. */
function isDemandingFeat({ value }: OptionChoice): boolean {
  const power = Pouvoirs.getById(Number(value));
  return power?.type === 'don' && power.conditions !== '';
}

/** A player who goes through the wizards by a plan, and else takes what it has not tried yet. */
export class Explorer extends Player {
  plan: Plan = {};
  private readonly tried = new Set<string>();

  /** Good at everything, so that no figure is low for that reason. */
  protected override score(): number {
    return 16;
  }

  protected override specialise(record: NouveauPerso): void {
    record.alignement = this.pick(['LG', 'CE']);
    record.arch1 = this.plan.archetype ?? 0;
  }

  protected override racialTraits(race: Race): readonly Pouvoir[] {
    return this.plan.racialTraits ?? standardTraits(race).chosen;
  }

  protected override traits(): readonly Pouvoir[] {
    return this.plan.traits ?? [];
  }

  protected override answer({ itemId, about }: Question, offered: readonly OptionChoice[]): OptionChoice {
    const fair = about === aboutPower ? offered.filter((choice) => !isDemandingFeat(choice)) : [];
    const choices = fair.length > 0 ? fair : offered;
    const planned = choices.find(({ value }) => value === this.plan.path?.[1]);
    const untried = choices.filter(({ value }) => !this.tried.has(`${itemId} ${value}`));
    const choice = planned ?? this.pick(untried.length > 0 ? untried : choices);
    this.tried.add(`${itemId} ${choice.value}`);
    return choice;
  }

  protected override train(level: NewLevel): void {
    const { path, learnsSpells, feats = [] } = this.plan;
    // Not every deity grants the domain, and a subdomain is offered only behind its domain.
    if (path && level.record.creation) Object.assign(level.record, { [path[0]]: path[1] });
    for (const feat of feats) this.takeFeat(level, feat);
    if (learnsSpells) this.chooseSpells(level);
  }
}
