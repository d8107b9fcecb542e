import { Button, Description, type Screen } from '../../platform/ui';
import { changeRecalcPerso } from '../../rules/slots/requests';
import type { Way } from '../../rules/spells/available-spells';
import type { Extract, Preparation } from '../../rules/spells/preparation';
import { studied } from '../viewer/character';

/** An open card: its screen, and the class whose spells it shows. */
export class Card {
  /** The first of two extracts that are to be combined. */
  extract: Extract | undefined;

  constructor(
    readonly screen: Screen,
    readonly preparation: Preparation,
  ) {}

  /** The item id of a control on this card. */
  id(name: string): string {
    return `sortsGest${this.preparation.slot}_${name}`;
  }

  button(name: string): Button {
    return this.screen.get(this.id(name), Button);
  }

  get description(): Description {
    return this.screen.get(this.id('desc'), Description);
  }

  isOn(name: string): boolean {
    const button = this.button(name);
    return !button.hidden && button.pressed;
  }

  get hasBookOpen(): boolean {
    return this.button('grim').pressed;
  }

  /** The spell level of the view shown. */
  get level(): number {
    return this.screen.number(this.id(this.hasBookOpen ? 'nivButAll2' : 'nivButAll1'));
  }

  /** How the next spell is prepared. */
  get way(): Way {
    const modes = { isCombined: this.isOn('sortsCombBut'), isFromPool: this.isOn('resConBut') };
    if (this.screen.get(this.id('metatb')).hidden) return modes;
    const isSecondShown = !this.screen.get(this.id('metaFeat2')).hidden;
    const [first, second] = [this.screen.number(this.id('meta1')), this.screen.number(this.id('meta2'))];
    const feats = [first, isSecondShown && second !== first ? second : 0];
    return { ...modes, feats, increase: this.screen.number(this.id('metaLevMod')) };
  }

  /** Saves the character. The sheet shows the change when it is opened next. */
  keep(): void {
    const character = studied();
    const request = `sorts${this.preparation.slot},`;
    changeRecalcPerso(character, '', character.recalc_perso.includes(request) ? '' : request);
  }
}

const cards = new Map<Screen, Card>();

export function cardOf(screen: Screen): Card {
  const card = cards.get(screen);
  if (!card) throw new Error(`The screen ${screen.name} is no card`);
  return card;
}

export function openCard(screen: Screen, preparation: Preparation): Card {
  const card = new Card(screen, preparation);
  cards.set(screen, card);
  return card;
}

export const openCards = (): Card[] => [...cards.values()];

export function closeCards(): void {
  cards.clear();
}
