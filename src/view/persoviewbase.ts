/*
 * Builds the screen on which a character's sheet is read at the table: the sheet panel, a hidden
 * carousel beside it and four bars docked at the right. The bars are described by constant tables,
 * which `bar` turns into toolbars when the screen is built. Texts in the tables are keys for `t`,
 * so they are translated only then. All four bars start hidden and nothing here opens them; a
 * button just raises the event named in its `tap`.
 */
import { t } from '../app/words';
import type { Perso } from '../model/perso';
import { button, type Control, carousel, htmlPanel, row, screen, toolbar } from '../platform/ui';
import { playSwitches } from './play-switches';
import './persoviewbase.css';
import './sheet.css';

interface Command {
  icon: string;
  text: string;
  tap: string;
  /** Opens and closes a further bar. */
  itemId?: string;
}

const commands: readonly Command[] = [
  { icon: 'coeurHP', text: 'Hit Points', tap: 'HPGest' },
  { icon: 'muscle', text: 'Effects', tap: 'activePouCommand' },
  { icon: 'magic', text: 'Daily uses', tap: 'pouJourButtonTap' },
  { icon: 'armure', text: 'Gear presets', tap: 'memEquipHid', itemId: 'butMemEq' },
  { icon: 'memAbi', text: 'Effect presets', tap: 'memAbiHid', itemId: 'butMemAbi' },
  { icon: 'fire', text: 'Rest', tap: 'restButtonTap' },
  { icon: 'sablier', text: 'Time', tap: 'tpsQuiPasse' },
  { icon: 'd20', text: 'Dice', tap: 'desQuiRoule', itemId: 'pvb_deAppear' },
  { icon: 'px', text: 'XP', tap: 'XpGestion' },
  { icon: 'magnifier', text: 'Text size', tap: 'changeTaiApp', itemId: 'butChTai' },
  { icon: 'envelope', text: 'Send', tap: 'sendEmail' },
  { icon: 'refresh3', text: 'Recalculate', tap: 'refreshOne' },
  { icon: 'refresh3b', text: 'Recalculate all', tap: 'refreshAll' },
];

/**
 * The event names are derived from the entries: 'd4' raises `d4Lance`, and '2' gives the icon `s2`
 * and the event `deF2Lance`. A new entry here needs a handler of the matching name.
 */
const dice: readonly Command[] = [
  ...['d4', 'd6', 'd8', 'd10', 'd12'].map((die) => ({ icon: die, text: die, tap: `${die}Lance` })),
  { icon: 'd20_3', text: 'd20', tap: 'd20Lance' },
  { icon: 'd100', text: 'd100', tap: 'd100Lance' },
  { icon: 'epee', text: 'Attack', tap: 'deAtt' },
  { icon: 'armure', text: 'AC', tap: 'changeCA' },
  ...['1', '2', '3'].map((place) => ({ icon: `s${place}`, text: 'Formula', tap: `deF${place}Lance` })),
  { icon: 'sigma', text: 'Formula', tap: 'deFOpLance' },
];

/**
 * All four raise `memTap`, so the event name does not tell which preset was tapped. The icon
 * follows the position: 'None' gets `s0`, '1' gets `s1`.
 */
const presets: readonly Command[] = ['None', '1', '2', '3'].map((text, place) => ({
  icon: `s${place}`,
  text,
  tap: 'memTap',
}));

const sizes: readonly Command[] = [
  { icon: 'minus2', text: 'Smaller', tap: 'chgtTai' },
  { icon: 'add1', text: 'Larger', tap: 'chgtTai' },
];

function bar(itemId: string, content: readonly Command[], before: Control[] = []): Control {
  // Only a command with an `itemId` gets a pressed state, which starts as off: 'Dice' gets
  // `false`, 'Rest' gets `undefined`.
  const buttons = content.map(({ text, ...command }) =>
    button({ ...command, text: t(text), pressed: command.itemId ? false : undefined }),
  );
  return toolbar({ itemId, dock: 'right', hidden: true }, [...before, ...buttons]);
}

/** The sheet with the pages of the allies beside it, and the commands that a player needs at the table. */
export const persoviewbase = screen('persoviewbase', (character: Perso) => {
  const [combat, allies, information] = playSwitches(character);
  return [
    row({ itemId: 'pages', fill: true }, [
      htmlPanel({ itemId: 'viewResume', page: 'sheet', fill: true }),
      carousel({ itemId: 'viewMonstre', hidden: true }),
    ]),
    bar('rtb_des', dice),
    bar('rtb_2', presets),
    bar('rtb_3', sizes),
    bar('rtb_viewer', commands, [information, allies, combat]),
  ];
});
