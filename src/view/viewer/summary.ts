import { t } from '../../app/words';
import type { Perso } from '../../model/perso';
import { button, type Control, carousel, htmlPanel, row, screen, toolbar } from '../../platform/ui';
import { powersAtHand } from '../../rules/play/offered-powers';
import { isOn } from '../../rules/play/switching';
import { labelOf } from '../../rules/texts/names';
import { playSwitches } from './play-switches';
import './summary.css';
import './sheet.css';

interface Command {
  icon: string;
  text: string;
  /** Tells those of the same text apart. */
  number?: number;
  tap: string;
  itemId?: string;
  /** Opens and closes a further bar. */
  opensBar?: true;
}

const commands: readonly Command[] = [
  { icon: 'coeurHP', text: 'Hit Points', tap: 'HPGest', itemId: 'pougest_hpbut' },
  { icon: 'muscle', text: 'Effects', tap: 'activePouCommand' },
  { icon: 'magic', text: 'Daily uses', tap: 'pouJourButtonTap' },
  { icon: 'armure', text: 'Gear presets', tap: 'memEquipHid', itemId: 'butMemEq', opensBar: true },
  { icon: 'memAbi', text: 'Effect presets', tap: 'memAbiHid', itemId: 'butMemAbi', opensBar: true },
  { icon: 'fire', text: 'Rest', tap: 'restButtonTap' },
  { icon: 'sablier', text: 'Time', tap: 'tpsQuiPasse' },
  { icon: 'd20', text: 'Dice', tap: 'desQuiRoule', itemId: 'pvb_deAppear', opensBar: true },
  { icon: 'px', text: 'XP', tap: 'XpGestion', itemId: 'viewPX' },
  { icon: 'magnifier', text: 'Text size', tap: 'changeTaiApp', itemId: 'butChTai', opensBar: true },
  { icon: 'envelope', text: 'Send', tap: 'sendEmail' },
  { icon: 'refresh3', text: 'Recalculate', tap: 'refreshOne' },
  { icon: 'refresh3b', text: 'Recalculate all', tap: 'refreshAll' },
];

const dice: readonly Command[] = [
  ...['d4', 'd6', 'd8', 'd10', 'd12'].map((die) => ({ icon: die, text: die, tap: `${die}Lance` })),
  { icon: 'd20_3', text: 'd20', tap: 'd20Lance' },
  { icon: 'd100', text: 'd100', tap: 'd100Lance' },
  { icon: 'epee', text: 'Attack', tap: 'deAtt' },
  { icon: 'armure', text: 'AC', tap: 'changeCA' },
  ...[1, 2, 3].map((number) => ({ icon: `s${number}`, text: 'Formula', number, tap: `deF${number}Lance` })),
  { icon: 'sigma', text: 'Formula', tap: 'deFOpLance' },
];

const presets: readonly Command[] = [
  { icon: 's0', text: 'None', tap: 'memTap' },
  ...[1, 2, 3].map((number) => ({ icon: `s${number}`, text: 'Preset', number, tap: 'memTap' })),
];

const sizes: readonly Command[] = [
  { icon: 'add1', text: 'Larger', tap: 'chgtTai' },
  { icon: 'minus2', text: 'Smaller', tap: 'chgtTai' },
];

function bar(itemId: string, content: readonly Command[], before: Control[] = []): Control {
  const buttons = content.map(({ text, number = '', opensBar, ...command }) =>
    button({ ...command, text: `${t(text)} ${number}`.trim(), pressed: opensBar ? false : undefined }),
  );
  return toolbar({ itemId, dock: 'right', hidden: true }, [...before, ...buttons]);
}

/** The powers that the player switches on and off most, before all other commands. */
function powerSwitches(character: Perso): Control[] {
  return powersAtHand(character).map((power) =>
    button({
      itemId: `power${power.id}`,
      icon: 'bookmarks',
      text: labelOf(power, character.langue),
      pressed: isOn(character, '', power.id),
      tap: 'switchPou',
    }),
  );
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
    bar('rtb_viewer', commands, [...powerSwitches(character), information, allies, combat]),
  ];
});
