import { t } from '../app/words';
import type { Perso } from '../model/perso';
import { button, type Control, carousel, htmlPanel, row, screen, toolbar } from '../platform/ui';
import { playSwitches } from './play-switches';
import './persoviewbase.css';
import './sheet.css';

interface Command {
  icon: string;
  name: string;
  tap: string;
  /** Opens and closes another bar. */
  itemId?: string;
}

const commands: readonly Command[] = [
  { icon: 'coeurHP', name: 'Hit Points', tap: 'HPGest' },
  { icon: 'muscle', name: 'Effects', tap: 'activePouCommand' },
  { icon: 'magic', name: 'Daily uses', tap: 'pouJourButtonTap' },
  { icon: 'armure', name: 'Saved equipment', tap: 'memEquipHid', itemId: 'butMemEq' },
  { icon: 'memAbi', name: 'Saved effects', tap: 'memAbiHid', itemId: 'butMemAbi' },
  { icon: 'fire', name: 'Rest', tap: 'restButtonTap' },
  { icon: 'sablier', name: 'Time passes', tap: 'tpsQuiPasse' },
  { icon: 'd20', name: 'Dice', tap: 'desQuiRoule', itemId: 'pvb_deAppear' },
  { icon: 'px', name: 'XP', tap: 'XpGestion' },
  { icon: 'magnifier', name: 'Text size', tap: 'changeTaiApp', itemId: 'butChTai' },
  { icon: 'envelope', name: 'Send the sheet', tap: 'sendEmail' },
  { icon: 'refresh3', name: 'Calculate again', tap: 'refreshOne' },
  { icon: 'refresh3b', name: 'Calculate again with the allies', tap: 'refreshAll' },
];

const dice: readonly Command[] = [
  ...['d4', 'd6', 'd8', 'd10', 'd12', 'd20', 'd100'].map((die) => ({
    icon: die === 'd20' ? 'd20_3' : die,
    name: die,
    tap: `${die}Lance`,
  })),
  { icon: 'epee', name: 'Attack roll', tap: 'deAtt' },
  { icon: 'armure', name: 'AC', tap: 'changeCA' },
  ...[1, 2, 3].map((place) => ({ icon: `s${place}`, name: `Formula ${place}`, tap: `deF${place}Lance` })),
  { icon: 'sigma', name: 'Formula', tap: 'deFOpLance' },
];

const presets: readonly Command[] = [0, 1, 2, 3].map((place) => ({ icon: `s${place}`, name: String(place), tap: 'memTap' }));

const sizes: readonly Command[] = [
  { icon: 'add1', name: 'Larger', tap: 'chgtTai' },
  { icon: 'minus2', name: 'Smaller', tap: 'chgtTai' },
];

function bar(itemId: string, content: readonly Command[], before: Control[] = []): Control {
  const buttons = content.map(({ icon, name, tap, itemId }) =>
    button({ icon, name: t(name), tap, itemId, pressed: itemId ? false : undefined }),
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
