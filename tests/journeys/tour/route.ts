/** The way through all screens and sections, on a phone that is held upright. */

import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inject } from 'vitest';
import type { Language } from '../../../src/text/language';
import { icon, item, type Visitor } from './visitor';

/**
 * Handed to `lookThrough` so that it seeks the strip called `pane` on this screen only.
 */
const card = '[data-screen=sortsgest1]';
const back = '.toolbar.top .back';
const next = '.toolbar.bottom .forward';
/**
 * Places count from 1 here and in `section`, but the index in `rowOf` counts from 0.
 */
const tab = (place: number) => `.tab-bar .button:nth-child(${place})`;
/**
 * Two selectors, to be spread into `tap`: the fifth tab first, then the entry in the list that it
 * shows.
 */
const menu = (entry: number) => [tab(5), `${item('ListeDesMenus')} [data-id="${entry}"]`];
const answer = (id: string) => `dialog button[value=${id}]`;
const rowOf = (list: string, index = 0) => `${item(list)} [data-index="${index}"]`;
const section = (strip: string, place: number) => `${item(strip)} .segments > .button:nth-child(${place})`;

/**
 * Read when the module is loaded, by a path relative to the working directory: the run has to
 * start at the root of the project.
 */
const views = readdirSync('src/view', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .map((file) => readFileSync(join('src/view', file), 'utf8'));

/** A new screen fails the journey until the tour comes to it. */
export const allScreens = views.flatMap((view) => [...view.matchAll(/\bscreen\(\s*'(\w+)'/g)].map(([, name]) => name));

export async function tour(visitor: Visitor, language: Language): Promise<void> {
  const { richCharacter, risingRogue } = inject('codes');
  // This box comes before all else: as long as it is open, `Visitor` reaches nothing outside a
  // box.
  await visitor.tap(answer(language === 'english' ? 'yes' : 'no'));
  await outside(visitor);
  await open(visitor, richCharacter[language], 'Éloïse');
  // Each part starts from where the one before it ended, so one that is added or moved must leave
  // a screen from which the next can go on.
  for (const part of [spells, table, tabs, management, companions, masterpieces, pages]) await part(visitor);
  await visitor.tap(back);
  await creation(visitor);
  await open(visitor, risingRogue[language], 'Wren');
  // `mount` comes first because its form is already open, and `versions` comes last because it
  // needs the version that the new level leaves behind.
  for (const part of [mount, newLevel, versions]) await part(visitor);
}

async function open(visitor: Visitor, code: string, name: string): Promise<void> {
  await visitor.tap(icon('download'));
  await visitor.type('dialog input', code);
  // The second tap waits until the character is in the list. A part of the label is enough:
  // "Éloïse" finds the longer name too.
  await visitor.tap(answer('ok'), `.disclose[aria-label*="${name}"]`);
}

async function outside(visitor: Visitor): Promise<void> {
  await visitor.tap(icon('download'));
  await visitor.look('prompt');
  // Nothing is loaded here: the prompt is only looked at, and `open` fills it in later.
  await visitor.tap(answer('cancel'));
  await visitor.look('home');
  await visitor.tap(icon('setting_dragon'));
  await visitor.look('options');
  // The second to fourth buttons lead to what is recorded as "about 1" to "about 3".
  for (const place of [2, 3, 4]) {
    await visitor.tap(`.toolbar.bottom > :nth-child(${place})`);
    await visitor.look(`about ${place - 1}`);
    await visitor.tap(back);
  }
  await visitor.tap(back);
}

async function spells(visitor: Visitor): Promise<void> {
  const offered = 'sortsGest1_sorts_dispo1';
  // Two rows are taken, so that the later screens of spells have something to show.
  await visitor.tap(...menu(1), `${rowOf(offered)} .disclose`, `${rowOf(offered, 1)} .disclose`);
  await visitor.lookThrough('spells', 'pane', card);
  await visitor.tap(item('sortsGest1_metaBut'), item('sortsGest1_meta2But'));
  await visitor.look('metamagic');
  await visitor.tap(item('sortsGest1_grim'));
  await visitor.lookThrough('spellbook', 'pane', card);
  // One tap leads on from the first screen of spells to the third, the next from there to the
  // fifth.
  await visitor.tap(item('sortsGest1_next'), item('sortsGest3_next'));
  await visitor.tap(item('sortsGest5_combExt'), `${rowOf('sortsGest5_sorts_dispo1')} .disclose`);
  await visitor.look('extracts');
  // It names its screen, since a tap throws if its selector fits several things within reach.
  await visitor.tap('[data-screen=sortsgest5] .toolbar.top .back');
}

async function table(visitor: Visitor): Promise<void> {
  const command = (name: string) => `${item('rtb_viewer')} ${icon(name)}`;
  const commands = async () => {
    // The bar may or may not be out after the step before. Asking first lets this be called ahead
    // of any command.
    if (!(await visitor.sees(item('rtb_viewer')))) await visitor.tap(item('viewListBut'));
  };
  await visitor.tap(tab(1));
  await visitor.look('sheet');
  await commands();
  for (const bar of ['text_size', 'armure', 'd20']) {
    await visitor.tap(command(bar));
    await visitor.look(`commands ${bar}`);
  }
  await visitor.tap(`${item('rtb_des')} ${icon('epee')}`);
  await visitor.look('attack roll');
  // Three taps: the last button of the box for the roll, the command with the swords, and the way
  // out of the box that this opens.
  await visitor.tap('dialog button[value]:last-child', command('swords'), answer('cancel'));
  await visitor.look('initiative');
  await visitor.tap(item('combttb_valid'));
  await visitor.look('combat');
  // The key is the icon to tap, the value the name under which the place is recorded.
  for (const [name, place] of Object.entries({
    coeurHP: 'hit points',
    muscle: 'effects',
    px: 'experience',
    magic: 'uses',
  })) {
    // Each round has been to another screen and back, so the bar is asked for anew.
    await commands();
    await visitor.tap(command(name));
    await visitor.lookThrough(place, 'utilpougest_type');
    await visitor.tap(back);
  }
  await commands();
  await visitor.tap(command('swords'), answer('no'));
}

async function tabs(visitor: Visitor): Promise<void> {
  // The further options are unfolded first, so that `lookThrough` meets these sections at their
  // longest.
  await visitor.tap(tab(2), section('att_optionSegBut', 2), `${item('att_nbEffetsArme1')} .more`);
  await visitor.tap(section('att_optionSegBut', 3), `${item('att_optNb')} .more`);
  // With a strip other than `pane`, each section is searched for panes of its own: the second pane
  // of the third section is "attacks 3 2".
  await visitor.lookThrough('attacks', 'att_optionSegBut');
  // The tab brings up a question, which has to be answered before the field for a name can be
  // reached.
  await visitor.tap(tab(3), answer('yes'), `${item('inv_addObjNom')} .opener`);
  await visitor.look('picker');
  await visitor.tap('dialog .block:first-child .item:first-child');
  await visitor.lookThrough('inventory', 'inv_option');
  // Has to run before the next tab is tapped: it works on the lists of the inventory, and
  // `lookThrough` has just gone back to the first section.
  await drawers(visitor);
  await visitor.tap(tab(4));
  await visitor.lookThrough('allies', 'allies_option');
  await visitor.tap(tab(5));
  await visitor.look('menu');
}

/** Of all things a wand has the most lines. */
const wand = 3970;

async function drawers(visitor: Visitor): Promise<void> {
  const ways = {
    'new thing': item('inv_addItem'),
    wand: `${item('inv_listItems')} [data-id="${wand}"]`,
    store: `${item('inv_listStores')} .item:last-child`,
  };
  for (const [place, way] of Object.entries(ways)) {
    // The second tap unfolds what the drawer keeps folded. It needs exactly one such handle within
    // reach.
    await visitor.tap(way, '.fold > .handle');
    await visitor.look(`drawer of a ${place}`);
    await visitor.tap('.drawer > header > .button');
  }
}

async function management(visitor: Visitor): Promise<void> {
  await visitor.tap(...menu(12));
  await visitor.lookThrough('management', 'gestPer_option');
  // The select that the loop uses belongs to this section, while `lookThrough` ended on the first.
  await visitor.tap(item('gestPer_segAbi'));
  // Each pattern has to fit the option in English and in French. Its source also goes into the
  // name of the place.
  for (const kind of [/Class|classe/, /^Traits$/, /[Rr]acia/, /Templates|Arch/]) {
    await visitor.choose('gestPer_typeAbi', kind);
    await visitor.look(`management ${kind.source}`);
  }
  await visitor.tap(back);
}

async function companions(visitor: Visitor): Promise<void> {
  for (const [place, entry] of Object.entries({ companion: 8, familiar: 9, eidolon: 14 })) {
    await visitor.tap(...menu(entry));
    await visitor.lookThrough(place, 'compAni_segButt');
    await visitor.tap(back);
  }
}

async function masterpieces(visitor: Visitor): Promise<void> {
  // The first row of the list for adding gives the screen a masterpiece to show.
  await visitor.tap(...menu(16), rowOf('chefdoeuvre_add'));
  await visitor.look('masterpieces');
  await visitor.tap(next);
  await visitor.lookThrough('price of a masterpiece');
  await visitor.tap(back);
}

async function pages(visitor: Visitor): Promise<void> {
  // Only the values matter to the app: they are the ids of the menu's entries. The keys name the
  // places in what is reported.
  const entries = { skills: 2, shortcuts: 4, formulae: 6, 'own options': 11, 'item saves': 13 };
  for (const [place, entry] of Object.entries(entries)) {
    await visitor.tap(...menu(entry));
    await visitor.lookThrough(place);
    await visitor.tap(back);
  }
  await visitor.tap(...menu(5), icon('add1'));
  await visitor.type(`${item('geNote_titre')} input`, 'The mill by the old road');
  await visitor.type(`${item('geNote_texte')} textarea`, 'The miller owes us forty gold pieces and an explanation.');
  await visitor.look('new note');
  await visitor.tap(item('geNote_valBut'));
  await visitor.look('note');
  // Two steps back: from the note to the list of notes, and from there to where the menu was
  // opened.
  await visitor.tap(back);
  await visitor.look('notes');
  await visitor.tap(back);
}

/** Looks at a step of a wizard, and goes on. */
async function step(visitor: Visitor, place: string): Promise<void> {
  // `lookThrough` returns to the first section before the wizard goes on. A step without sections
  // gets a single look.
  await visitor.lookThrough(place);
  await visitor.tap(next);
}

/** Takes rows of a list from its top, as long as a counter shows something. */
async function takeAll(visitor: Visitor, list: string, counter: string): Promise<void> {
  // The index moves on with each row, so taken rows must keep their place. With 3 left, rows 0, 1
  // and 2 are taken, and the empty badge ends the loop. If the list runs out first, the tap
  // throws.
  for (let index = 0; await visitor.sees(`${item(counter)} .badge:not(:empty)`); index++) {
    await visitor.tap(`${rowOf(list, index)} .disclose`);
    // Some rows open a page of their own over the list, and the next row is out of reach until it
    // is closed.
    if (await visitor.sees('.stack > .back')) await visitor.tap('.stack > .back');
  }
}

const [magicalLineage, linguistics, combatTrick] = [4271, 14, 3996];

async function creation(visitor: Visitor): Promise<void> {
  await visitor.tap(icon('add1'), rowOf('traits_raciaux'));
  await step(visitor, 'race');
  await step(visitor, 'race options');
  // The other method is chosen only to be looked at; the tap on `crea2_method` goes back before
  // the step is finished.
  await visitor.tap(`${item('crea2_poolRadio')} input`);
  await visitor.look('dice pool');
  await visitor.tap(`${item('crea2_method')} input`);
  await step(visitor, 'ability scores');
  await step(visitor, 'identity');
  // Fits both "Magic" and "Magie".
  await visitor.choose('crea4_typTrait', /^Magi/);
  await visitor.tap(`${item('crea4_traits_dispo')} [data-id="${magicalLineage}"] .disclose`);
  await step(visitor, 'traits');
  await step(visitor, 'trait options');
  await visitor.choose('crea5_classe', /Wizard|Magicien/);
  await step(visitor, 'first class');
  // The dot stands for the second letter, which is "e" in English and "é" in French.
  await visitor.choose('lev3_ecole', /^N.cromanc/);
  await step(visitor, 'class options');
  await step(visitor, 'favoured class');
  await visitor.tap(`${rowOf('lev45_sorts_dispo')} .disclose`, rowOf('lev45_sorts_dispo'));
  await visitor.lookThrough('new spells');
  // The looks come before this, while there are still spells to choose.
  await takeAll(visitor, 'lev45_sorts_dispo', 'lev45_left');
  await visitor.tap(next);
  await takeAll(visitor, 'Lev5_compLis1', 'Lev5_nbPC');
  await step(visitor, 'new skills');
  await visitor.tap(rowOf('Lev6_donLis1'));
  await visitor.lookThrough('new feats');
  await visitor.tap(back);
  await visitor.look('leaving a wizard');
  // The wizard is left unfinished, so no new character is kept, and `open` can go on from the home
  // screen.
  await visitor.tap(answer('yes'));
}

/** Its form opens by itself, as long as no creature is chosen. */
async function mount(visitor: Visitor): Promise<void> {
  await visitor.lookThrough('mount', 'compAni_segButt');
  await visitor.tap('.toolbar.top .action');
}

async function newLevel(visitor: Visitor): Promise<void> {
  await visitor.tap(...menu(7));
  await step(visitor, 'ability');
  await step(visitor, 'class');
  await step(visitor, 'talent');
  await visitor.tap(`${item('Lev4_OptMisc')} input`, `${item('Lev4_donLis1')} [data-id="${combatTrick}"]`);
  await visitor.tap(rowOf('Lev4_donLis2'));
  // The third list is not there in every case, so it is asked for first.
  if (await visitor.sees(item('Lev4_donLis3'))) await visitor.tap(rowOf('Lev4_donLis3'));
  await step(visitor, 'further talent');
  // Unlike `takeAll`, this taps the same row until no point is left: ranks in Linguistics bring
  // languages, and without them the next step would have none to offer.
  while (await visitor.sees(`${item('Lev5_nbPC')} .badge:not(:empty)`)) {
    await visitor.tap(`${item('Lev5_compLis1')} [data-id="${linguistics}"] .disclose`);
  }
  await visitor.tap(next);
  await visitor.look('new languages');
  // Adds languages until the counter is empty. The selector wants the icon's exact name, so `add1`
  // does not fit it.
  while (await visitor.sees(`${item('lev55_nbLangues')} .badge:not(:empty)`)) await visitor.tap(icon('add'));
  await visitor.tap(next);
}

/** The character as it was before the new level. */
async function versions(visitor: Visitor): Promise<void> {
  // The first row is the version to open.
  await visitor.tap(...menu(12), item('gestPer_segSaves'), rowOf('gestPer_liPersos'));
  await visitor.look('saved version');
}
