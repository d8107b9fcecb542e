import { element } from './element';
import type { EventName } from './event-name';
import { Field, type FieldOptions, sameValue, type Value } from './field';
import { type AnyOffer, type Offer, type Option, optionsOf } from './options';
import { pickFromList } from './picker';
import { uiTexts } from './texts';

export interface SelectOptions<O = AnyOffer> extends FieldOptions {
  options?: O;
  value?: Value;
  /** Shown while nothing is chosen. Without it, a select that offers nothing says so. */
  placeholder?: string;
  /** Its texts are long: it opens the list with a search field however few they are. */
  wide?: boolean;
  /** The choices that narrow its list. The search field names the last one in sight. */
  within?: readonly Select[];
  change?: EventName;
}

/** Above this, a list with a search field is quicker than the browser's own. */
const nativeLimit = 100;

export class Select extends Field {
  private offer: AnyOffer = [];
  private seenVersion = -1;
  private list: readonly Option[] = [];
  private place = -1;
  private readonly native: HTMLSelectElement;
  /** The browser's own select cuts a long text. It lies unseen over this, which wraps. */
  private readonly face: HTMLElement;
  private readonly opener: HTMLButtonElement;
  private readonly settings: SelectOptions;

  constructor(settings: SelectOptions) {
    const native = element('select');
    const face = element('span', 'input face', { 'aria-hidden': 'true' });
    const opener = element('button', 'input opener', {
      type: 'button',
      role: 'combobox',
      'aria-haspopup': 'dialog',
      'aria-expanded': 'false',
    });
    super(settings, 'choice', native, element('fieldset', 'select', {}, native, face, opener));
    this.native = native;
    this.face = face;
    this.opener = opener;
    this.settings = settings;
    this.element.dataset.bound = '';
    this.setOptions(settings.options ?? []);
    if (settings.value !== undefined) this.choose(this.placeOf(settings.value));
    native.addEventListener('change', () => this.change(native.selectedIndex));
    opener.addEventListener('click', () => this.openList());
    opener.addEventListener('keydown', (event) => {
      const { key, altKey, ctrlKey, metaKey } = event;
      const isLetter = key.length === 1 && key !== ' ' && !altKey && !ctrlKey && !metaKey;
      if (!isLetter && key !== 'ArrowDown') return;
      event.preventDefault();
      void this.openList(isLetter ? key : '');
    });
  }

  /** Offers other options, silently: a value that is still offered stays, else the first is taken. */
  setOptions<T>(offer: Offer<T>): void {
    this.offer = offer;
    this.refill();
  }

  get options(): readonly Option[] {
    this.follow();
    return this.list;
  }

  /** Undefined while nothing is chosen. */
  get value(): Value {
    this.follow();
    return this.list[this.place]?.value;
  }
  set value(value: Value) {
    this.follow();
    this.change(this.placeOf(value));
  }

  /** The text of the chosen option. */
  get text(): string {
    this.follow();
    return this.list[this.place]?.text ?? '';
  }

  override follow(): void {
    if (typeof this.offer === 'object' && 'rows' in this.offer && this.offer.rows.version !== this.seenVersion) {
      this.refill();
    }
  }

  private refill(): void {
    const kept = this.list[this.place]?.value;
    this.list = optionsOf(this.offer);
    if (typeof this.offer === 'object' && 'rows' in this.offer) this.seenVersion = this.offer.rows.version;
    const isLong = this.settings.wide === true || this.list.length > nativeLimit;
    this.native.hidden = isLong;
    this.face.hidden = isLong;
    this.opener.hidden = !isLong;
    this.giveNameTo(isLong ? this.opener : this.native);
    this.native.replaceChildren(...(isLong ? [] : this.list.map(({ text }) => element('option', '', {}, text))));
    const place = this.placeOf(kept);
    this.choose(place < 0 && this.list.length > 0 ? 0 : place);
  }

  private placeOf(value: Value): number {
    return value === undefined ? -1 : this.list.findIndex((option) => sameValue(option.value, value));
  }

  private choose(place: number): void {
    this.place = place;
    this.native.selectedIndex = place;
    const text =
      this.list[place]?.text ?? this.settings.placeholder ?? (this.list.length > 0 ? '' : uiTexts.nothingFound);
    for (const shown of [this.face, this.opener]) shown.textContent = shown.hidden ? '' : text;
  }

  private change(place: number): void {
    const old = this.list[this.place]?.value;
    this.choose(place);
    const value = this.list[place]?.value;
    if (value !== old) this.raise(this.settings.change, value, old, this);
  }

  private async openList(typed = ''): Promise<void> {
    const { list } = this;
    this.opener.ariaExpanded = 'true';
    const name = this.settings.within?.findLast(({ hidden }) => !hidden)?.text ?? this.name;
    const place = await pickFromList(name, list, this.place, { typed, isSearch: typed !== '' });
    this.opener.ariaExpanded = 'false';
    if (place !== undefined && list === this.list) this.change(place);
  }
}

export const select = <T>(options: SelectOptions<Offer<T>>): Select => new Select(options);
