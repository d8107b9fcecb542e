/*
 * Puts the character's own page beside a container for turned pages, and adds four bars of
 * commands at the right. The tables of commands below only hold data; the function buttons turns
 * them into controls, and each tap leaves as an event. The main bar holds the commands and the
 * switches, while the bars for dice, presets and text size are separate. All four start hidden.
 */
import { inLetters, t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { button, type Control, carousel, type EventName, row, screen, stack, toolbar } from '../../platform/ui';
import { sheetPage } from './pages';
import { playSwitches } from './play-switches';
import './summary.css';
import './sheet.css';
import './rolls.css';

interface Command {
  icon: string;
  text: string;
  /** Tells those of the same text apart. */
  number?: number;
  /**
   * Commands may share an event, as the presets and the text sizes do; the handler then has to
   * tell from the button which one was meant.
   */
  tap: EventName;
  itemId?: string;
  repeats?: true;
  /** Opens and closes a further bar. */
  opensBar?: true;
}

/** What a fight needs every round comes first: a phone shows it without scrolling. */
const everyRound: readonly Command[] = [
  { icon: 'coeurHP', text: 'Hit Points', tap: 'HPGest', itemId: 'pougest_hpbut' },
  { icon: 'd20', text: 'Dice', tap: 'desQuiRoule', itemId: 'pvb_deAppear', opensBar: true },
  { icon: 'muscle', text: 'Effects', tap: 'activePouCommand' },
  { icon: 'magic', text: 'Daily uses', tap: 'pouJourButtonTap' },
];

const nowAndThen: readonly Command[] = [
  { icon: 'fire', text: 'Rest', tap: 'restButtonTap' },
  { icon: 'sablier', text: 'Time', tap: 'tpsQuiPasse' },
  { icon: 'armure', text: 'Gear presets', tap: 'memEquipHid', itemId: 'butMemEq', opensBar: true },
  { icon: 'memAbi', text: 'Effect presets', tap: 'memAbiHid', itemId: 'butMemAbi', opensBar: true },
  { icon: 'px', text: 'XP', tap: 'XpGestion', itemId: 'viewPX' },
  { icon: 'text_size', text: 'Text size', tap: 'changeTaiApp', itemId: 'butChTai', opensBar: true },
  { icon: 'envelope', text: 'Send', tap: 'sendEmail' },
  { icon: 'refresh3', text: 'Recalculate', tap: 'refreshOne' },
  { icon: 'refresh3b', text: 'Recalculate all', tap: 'refreshAll' },
];

/**
 * The names are built from the die or the number: "d6" gives the icon d6 and the event d6Lance,
 * and 2 gives the icon s2 and the event deF2Lance. Renaming an event means changing the pattern
 * here.
 */
const dice: readonly Command[] = [
  { icon: 'epee', text: 'Attack', tap: 'deAtt' },
  { icon: 'd20_3', text: 'd20', tap: 'd20Lance' },
  ...(['d4', 'd6', 'd8', 'd10', 'd12'] as const).map((die): Command => ({ icon: die, text: die, tap: `${die}Lance` })),
  { icon: 'd100', text: 'd100', tap: 'd100Lance' },
  { icon: 'shield', text: 'AC', tap: 'changeCA' },
  ...[1, 2, 3].map((number): Command => ({ icon: `s${number}`, text: 'Formula', number, tap: `deF${number}Lance` })),
  { icon: 'sigma', text: 'Formula', tap: 'deFOpLance' },
];

/**
 * "None" stands first with the icon s0, followed by Preset 1 to 3 with s1 to s3.
 */
const presets: readonly Command[] = [
  { icon: 's0', text: 'None', tap: 'memTap' },
  ...[1, 2, 3].map((number): Command => ({ icon: `s${number}`, text: 'Preset', number, tap: 'memTap' })),
];

const sizes: readonly Command[] = [
  { icon: 'add1', text: 'Larger', repeats: true, tap: 'chgtTai' },
  { icon: 'minus2', text: 'Smaller', repeats: true, tap: 'chgtTai' },
];

/**
 * Takes text, number and opensBar out of the command, so that the rest can go to button as it is.
 * A missing number becomes an empty string and trim removes the space: "Preset" with 2 gives
 * "Preset 2", "XP" stays "XP". A command that opens a bar starts as not pressed; the others have
 * no pressed state at all.
 */
function buttons(commands: readonly Command[]): Control[] {
  return commands.map(({ text, number = '', opensBar, ...command }) =>
    button({ ...command, text: `${t(text)} ${number}`.trim(), pressed: opensBar ? false : undefined }),
  );
}

const bar = (itemId: string, content: Control[]) => toolbar({ itemId, dock: 'right', hidden: true }, content);

/** The sheet with the pages of the allies, and the commands that a player needs at the table. */
export const persoviewbase = screen('persoviewbase', (character: Perso) => {
  // Taken by position, so the order must be that of the tuple in playSwitches. The bar below shows
  // them in another order, with the modifiers before the allies.
  const [combat, allies, modifiers] = playSwitches(character);
  return [
    row({ itemId: 'pages', fill: true }, [
      sheetPage('viewResume', inLetters(character.nom)),
      stack({ itemId: 'turnedPages' }, [
        stack({ itemId: 'pageStrip' }, []),
        carousel({ itemId: 'viewMonstre', change: 'pageTurned' }),
      ]),
    ]),
    bar('rtb_viewer', [...buttons(everyRound), combat, modifiers, allies, ...buttons(nowAndThen)]),
    bar('rtb_des', buttons(dice)),
    bar('rtb_2', buttons(presets)),
    bar('rtb_3', buttons(sizes)),
  ];
});
