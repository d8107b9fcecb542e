/** Every control on a few screens, to be looked at and to be driven by the journeys. */
import '../../src/platform/ui/theme.css';
import { Store } from '../../src/platform/store';
import * as ui from '../../src/platform/ui';

const {
  button,
  carousel,
  checkbox,
  columns,
  fieldset,
  htmlPanel,
  label,
  list,
  numberField,
  picture,
  radio,
  row,
  screen,
  searchField,
  segmented,
  select,
  slider,
  spacer,
  spinner,
  tabPanel,
  textArea,
  textField,
  toggle,
  toolbar,
} = ui;

/**
 * Merges the event names of these screens into the platform's Events interface under the key demo.
 * This is for the type checker alone and leaves nothing at run time.
 */
declare module '../../src/platform/ui/event-name' {
  interface Events {
    demo:
      | 'askDelete'
      | 'askName'
      | 'backHome'
      | 'changed'
      | 'copyPerson'
      | 'deletePerson'
      | 'disclosePower'
      | 'import'
      | 'newOne'
      | 'off'
      | 'on'
      | 'openForm'
      | 'openPerson'
      | 'openPower'
      | 'openViewer'
      | 'pressSection'
      | 'search'
      | 'selectPerson'
      | 'slid'
      | 'spinDown'
      | 'spinUp'
      | 'spun'
      | 'swiped'
      | 'toggleSide'
      | 'turned';
  }
}

interface Power {
  id: number;
  nom: string;
  type: string;
}

const schools = ['Abjuration', 'Conjuration', 'Divination', 'Enchantment', 'Evocation', 'Illusion', 'Necromancy'];
/**
 * Twelve words with 250 rows each fill the 3,000 rows below. Each begins with another letter and
 * they stand in alphabetical order, Épée between Dust and Fire, so grouping by first letter gives
 * twelve unbroken groups.
 */
const words = ['Acid', 'Bane', 'Cone', 'Dust', 'Épée', 'Fire', 'Gale', 'Ice', 'Light', 'Mist', 'Stone', 'Wall'];
/**
 * Names follow from the place and ids count from 1. Place 1000 gives words[4] and schools[1000 % 7
 * = 6], so "Épée 1001" of the type Necromancy. The journeys rely on these numbers.
 */
const powers = new Store<Power>(
  Array.from({ length: 3000 }, (_, place) => ({
    id: place + 1,
    nom: `${words[Math.floor(place / 250)]} ${place + 1}`,
    type: schools[place % 7] ?? '',
  })),
);
/**
 * One view with two users: the Power select and the powers screen both take it as their rows, and
 * the search handler calls show on this same object.
 */
const all = powers.view();
/**
 * Ids 1 to 12, so "Acid 1" to "Acid 12": a short list beside the one of 3,000.
 */
const few = powers.view({ where: (power) => power.id <= 12 });
const people = new Store([
  { id: 'a', nom: 'Lyra', classes: 'Bard 5 / Rogue 2', campaign: 'Winter Road' },
  { id: 'b', nom: 'Odran Stonehand', classes: 'Fighter 9', campaign: 'Winter Road' },
  { id: 'c', nom: 'Mirelle', classes: 'Wizard 3', campaign: 'The Long Isle' },
]);

/**
 * Tapping a button or a row raises the event named here, and the handler stands under the same
 * name in the home route below.
 */
const home = screen('home', () => [
  toolbar({ title: 'My Characters' }, [
    button({ icon: 'lab', name: 'Import', tap: 'import' }),
    spacer(),
    button({ icon: 'add1', name: 'New', tap: 'newOne' }),
  ]),
  list({
    itemId: 'people',
    rows: people.view(),
    // Gives two groups, Winter Road with Lyra and Odran Stonehand, and The Long Isle with Mirelle.
    group: (person) => person.campaign,
    row: (person) => `<strong>${person.nom}</strong><br><small>${person.classes}</small>`,
    select: 'selectPerson',
    disclose: 'openPerson',
    empty: 'No characters found.',
  }),
  toolbar({ dock: 'bottom' }, [
    button({ icon: 'docs1', name: 'Copy', tap: 'copyPerson' }),
    button({ icon: 'trash', name: 'Delete', tap: 'deletePerson' }),
    spacer(),
    button({ icon: 'setting_dragon', name: 'Options', tap: 'openForm' }),
  ]),
]);

/**
 * The event names given here are keys of the form route. The Hit Points slider, for instance,
 * raises slid, and note('slid') adds an entry that begins with 'slid' to raised. Many controls
 * share changed. The last argument of screen names an event of the screen itself, turned, which is
 * noted in the same way.
 */
const form = screen(
  'form',
  () => [
    toolbar({ title: 'Character Management', itemId: 'bar' }, [
      button({ icon: 'back', look: 'back', name: 'Back', tap: 'backHome' }),
    ]),
    segmented({
      itemId: 'section',
      strip: true,
      value: 1,
      press: 'pressSection',
      buttons: ['Values', 'Identification', 'Languages', 'Abilities', 'Equipment'].map((text, place) => ({
        text,
        value: place + 1,
      })),
    }),
    fieldset({ itemId: 'abilities', title: 'Abilities', instructions: 'Scores without racial modifiers.' }, [
      spinner({ itemId: 'force', label: 'Strength', min: 3, max: 18, value: 16, up: 'spinUp', down: 'spinDown' }),
      spinner({
        itemId: 'percent',
        label: 'Allies View (%)',
        min: 20,
        max: 100,
        value: 99,
        cycle: true,
        change: 'spun',
      }),
      spinner({ itemId: 'coefficient', label: 'Buy Coefficient', min: 0.5, max: 1.5, step: 0.1, value: 1 }),
      slider({ itemId: 'points', label: 'Hit Points', min: -14, max: 60, value: 42, change: 'slid' }),
      numberField({ itemId: 'px', label: 'Experience', value: 15000, change: 'changed' }),
    ]),
    columns([
      fieldset({ title: 'Choices' }, [
        select({
          itemId: 'language',
          label: 'Language',
          change: 'changed',
          options: '[{text: "English", value: "english"},{text: "Francais", value: "francais"},]',
        }),
        select({
          itemId: 'power',
          label: 'Power',
          change: 'changed',
          options: { rows: all, text: 'nom', value: 'id' },
        }),
        select({ itemId: 'few', label: 'Few', change: 'changed', options: { rows: few, text: 'nom', value: 'id' } }),
        toggle({ itemId: 'hero', label: 'Hero Points', change: 'changed' }),
        checkbox({ itemId: 'expert', label: 'Automatic expertise', value: true, check: 'on', uncheck: 'off' }),
        segmented({
          itemId: 'quantity',
          label: 'Step',
          value: 1,
          releasable: true,
          press: 'changed',
          buttons: [1, 10, 100, 1000].map((value) => ({ value, text: String(value), itemId: `quantity${value}` })),
        }),
      ]),
      fieldset({ title: 'Method' }, [
        radio({ itemId: 'method', group: 'method', value: 'direct', label: 'Direct', check: 'changed' }),
        radio({ itemId: 'pool', group: 'method', value: 'pool', label: 'Dice Pool', check: 'changed' }),
        radio({ group: 'method', value: 'buy', label: 'Purchase', check: 'changed', disabled: true }),
      ]),
    ]),
    fieldset({ title: 'Item' }, [
      row([
        textField({ itemId: 'name', label: 'Option Name', value: 'Greatsword, raging', change: 'changed' }),
        button({ text: 'Change', look: 'secondary' }),
      ]),
      textField({ itemId: 'price', label: 'Price (gp)', value: '2,350', disabled: true }),
      textArea({ itemId: 'notes', label: 'Notes', value: 'Found in the tower.' }),
      row([
        label({ text: 'Picture' }),
        picture({ src: new URL('../../resources/icons/star.png', import.meta.url).href, width: 40 }),
      ]),
      button({ text: 'Add', tap: 'askName' }),
    ]),
    toolbar({ dock: 'bottom' }, [
      button({ text: 'Previous', look: 'secondary', tap: 'askDelete' }),
      spacer(),
      button({ itemId: 'next', text: 'Next', look: 'forward', tap: 'openViewer' }),
    ]),
  ],
  { turned: 'turned' },
);

/**
 * Shown by itself in the journeys, and put into the Attacks tab of the viewer by changeTab. Its
 * events go to the powers route in either place, since routes are keyed by the screen's name.
 */
const powersScreen = screen('powers', () => [
  searchField({ itemId: 'wanted', change: 'search' }),
  list({
    itemId: 'powers',
    rows: all,
    // Ids 1 to 250 come under A, 251 to 500 under B, and "Épée 1001" under É with its accent.
    group: (power) => power.nom.charAt(0),
    row: (power) => `${power.nom} <small>${power.type}</small>`,
    select: 'selectPower',
    disclose: 'disclosePower',
    indexBar: true,
    empty: 'No Data found.',
  }),
]);

const page = (name: string) =>
  `<h2>${name}</h2>${Array.from({ length: 30 }, (_, line) => `<p>${line + 1} <button type="button" data-power="${line}">Fireball</button> 8d6, Reflex half</p>`).join('')}`;

/**
 * The Commands button starts unpressed and the side bar starts hidden; toggleSide keeps these two
 * opposite. Of the tabs only Summary has content from the start, and changeTab fills Attacks when
 * it is chosen.
 */
const viewer = screen('viewer', () => [
  toolbar({ title: 'Lyra' }, [
    button({ icon: 'home', look: 'back', name: 'Home', tap: 'backHome' }),
    spacer(),
    button({ itemId: 'side', icon: 'list', name: 'Commands', pressed: false, tap: 'toggleSide' }),
  ]),
  toolbar({ itemId: 'combat', title: 'Round 3', look: 'alert' }, [
    button({ icon: 'minus2', name: 'Less' }),
    label({ text: 'Init 12' }),
    button({ icon: 'add1', name: 'More' }),
    spacer(),
    button({ text: 'Delay' }),
    button({ text: 'Next' }),
  ]),
  tabPanel({
    itemId: 'tabs',
    press: 'changeTab',
    tabs: [
      {
        title: 'Summary',
        icon: 'mec',
        itemId: 'summary',
        content: [
          row({ fill: true }, [
            htmlPanel({ itemId: 'sheet', fill: true, share: 58, html: page('Lyra'), taps: { power: 'openPower' } }),
            carousel({ itemId: 'allies', share: 42, change: 'swiped' }, [
              htmlPanel({ html: page('Owl') }),
              htmlPanel({ html: page('Wolf') }),
            ]),
          ]),
        ],
      },
      { title: 'Attacks', icon: 'epee', itemId: 'attacks' },
      { title: 'Inventory', icon: 'bag', itemId: 'inventory' },
      { title: 'Allies', icon: 'dragon' },
      { title: 'More', icon: 'more', badge: 2 },
    ],
  }),
  toolbar({ dock: 'right', itemId: 'sideBar', hidden: true }, [
    button({ icon: 'd20', name: 'Dice' }),
    button({ icon: 'coeurHP', name: 'Hit points' }),
    button({ icon: 'fire', name: 'Powers', pressed: true }),
  ]),
]);

/** What was raised, in order, for the journeys to read. */
const raised: unknown[][] = [];
/**
 * Makes a handler that appends the event's name and its arguments to raised. The first argument,
 * and any other that is a ui.Control, is left out, so an event that brings only a control is noted
 * as its bare name, such as ['import'].
 */
const note =
  (event: string): ui.Handler =>
  (_, ...args) => {
    raised.push([event, ...args.filter((arg) => !(arg instanceof ui.Control))]);
  };
/**
 * Builds an object to spread into a route: noted('on', 'off') gives { on: note('on'), off:
 * note('off') }.
 */
const noted = (...events: string[]) => Object.fromEntries(events.map((event) => [event, note(event)]));

/**
 * Serves both form and viewer as well as the back gesture, so it destroys both screens without
 * asking which one is shown. Home is created only if it is not live, because home.live is used
 * right after.
 */
function backHome() {
  viewer.destroy();
  form.destroy();
  if (!home.isLive) home.create();
  home.live.show('right');
}

// The keys are the names given to screen(). The same event can thus have a handler on several
// screens, as backHome has on form and viewer.
ui.routes({
  home: {
    ...noted('selectPerson', 'openPerson', 'import', 'newOne', 'copyPerson'),
    openForm: () => form.create().show('left'),
    // The selected person is read before the question is asked, so the answer applies to the one
    // selected when Delete was tapped. The answer is noted whether or not it leads to a removal,
    // and without a selection there is an alert and no entry.
    deletePerson: async () => {
      const person = home.live.get('people', ui.List).selected;
      if (!person) return ui.alertBox('Alert', 'No character selected');
      const buttons = [
        { id: 'no', text: 'No' },
        { id: 'yes', text: 'Yes' },
      ];
      const agreed = await ui.confirmBox('Confirmation', 'Do you really want to delete this character?', buttons);
      raised.push(['answer', agreed]);
      if (agreed) people.remove(person as never);
    },
  },
  form: {
    ...noted('pressSection', 'spinUp', 'spinDown', 'spun', 'slid', 'changed', 'on', 'off', 'turned'),
    backHome,
    // The form is destroyed before the viewer opens, and Home in the viewer leads through backHome
    // to the home screen, not back to the form.
    openViewer: () => {
      form.destroy();
      viewer.create().show('left');
    },
    // The entry is pushed only once the box has been answered, so a journey has to wait for it to
    // appear in raised.
    askName: async () => raised.push(['typed', await ui.promptBox('Code', 'Please paste the code below')]),
    askDelete: async () =>
      raised.push([
        'picked',
        await ui.pickBox(
          'Weapon',
          [
            { text: 'Axe', value: 4 },
            { text: 'Bow', value: 7 },
          ],
          'Validate',
        ),
      ]),
  },
  viewer: {
    ...noted('openPower', 'swiped'),
    backHome,
    // The button's pressed state is the one that decides, and the bar follows it: the first tap
    // turns pressed from false to true and hidden from true to false.
    toggleSide: () => {
      const side = viewer.live.get('side', ui.Button);
      side.pressed = !side.pressed;
      viewer.live.get('sideBar').hidden = !side.pressed;
    },
    // Tabs count from 0, so Attacks is 1. Going from 0 to 1 creates the powers screen inside that
    // tab, and going from 1 to 2 clears it again, so it exists there only while Attacks is chosen.
    // The panel's value is set first, then the heavier work runs inside ui.masked.
    changeTab: (s, index: number, old: number) => {
      raised.push(['changeTab', index, old]);
      const panel = s.get('tabs', ui.TabPanel);
      panel.value = index;
      return ui.masked(() => {
        const [, attacks] = panel.tabs;
        if (index === 1) attacks?.replace(powersScreen.create());
        if (old === 1) attacks?.clear();
      });
    },
  },
  powers: {
    ...noted('selectPower', 'disclosePower'),
    // Matches a part of the name with case and accents as typed: "Acid 12" keeps Acid 12 and Acid
    // 120 to 129, while "acid 12" finds nothing.
    search: (_, wanted: string) => all.show({ where: (power) => power.nom.includes(wanted) }),
  },
});
// On home the answer is demo.mayLeave, which starts as false and is read anew at each call. On
// another screen it goes home and returns nothing. demo is declared further down, which works
// because this function runs only after the module has been evaluated.
ui.onBack((shown) => {
  raised.push(['back', shown.name]);
  if (shown.name === 'home') return demo.mayLeave;
  backHome();
});

home.create().show();

/**
 * Gives window.demo its type, so that the callbacks which journeys run in the page are checked;
 * they import this module for its types only.
 */
declare global {
  interface Window {
    demo: typeof demo;
  }
}
/**
 * The handles that journeys use from outside: stores and views to change, screens to open, raised
 * to read, and mayLeave to set.
 */
const demo = { mayLeave: false, ui, raised, home, form, viewer, powersScreen, powers, people, few, all };
window.demo = demo;
