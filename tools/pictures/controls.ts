/*
 * Builds the path data of the controls, which tools/pictures.ts rounds and writes into
 * src/platform/glyphs.ts. A sign is either put together from strokes, by joining the path data of
 * lines, rings, arcs, boxes and dots into one string, or taken whole from the collection through
 * drawing, which throws for a name it cannot use. Shapes that several signs share are constants,
 * so a change to one of them alters each sign built on it.
 */
import { drawing } from './collection.js';
import { dice, numbered } from './numbers.js';
import { dot, pen } from './strokes.js';

/**
 * The coordinates of the strokes fit a square of 24 with its middle at 12, 12, and y grows
 * downwards.
 */
const { line, outline, arc, ring, box } = pen(2);
/**
 * For the detailed signs beside the sorting arrow: A, flocon and graduate use it, while the arrow
 * itself and the bars of categories keep the pen above.
 */
const fine = pen(1.7);

/**
 * Lid, handle and a body that narrows from 12 at the top to 10.4 at the bottom. The two ribs are
 * not part of it; delete and trash add them.
 */
const bin =
  line([4, 6.5], [20, 6.5]) +
  line([9, 6.5], [9, 3.5], [15, 3.5], [15, 6.5]) +
  line([6, 6.5], [6.8, 20.5], [17.2, 20.5], [18, 6.5]);
/**
 * The sheet behind is an open line that stops at 15.5, 5 and at 5, 15.5, short of the sheet in
 * front, which starts at 8.5. A full box would show through it.
 */
const copies = box(8.5, 8.5, 12, 12) + line([5, 15.5], [3.5, 15.5], [3.5, 3.5], [15.5, 3.5], [15.5, 5]);
/**
 * The handle starts about 7.07 from the middle of the glass, just beyond the radius of 6.5, so the
 * glass stays free for the signs of zoom-in and zoom-out, which are centred on 10.5, 10.5.
 */
const lens = ring(10.5, 10.5, 6.5) + line([15.5, 15.5], [20.5, 20.5]);
const cross = line([6, 6], [18, 18]) + line([18, 6], [6, 18]);
const plus = line([12, 5], [12, 19]) + line([5, 12], [19, 12]);
/**
 * The same as the level stroke of plus, so the two signs match when they stand side by side.
 */
const minus = line([5, 12], [19, 12]);
const check = line([4.5, 12.5], [9.5, 17.5], [19.5, 6.5]);
/**
 * The dot sits above the stem; warning has them the other way round.
 */
const info = ring(12, 12, 9) + line([12, 11.5], [12, 16.5]) + dot(12, 7.8);
/**
 * The short line lies parallel to the blunt end, and both its ends are on the long edges: 13.5 + 7
 * is 20.5, as is 5 + 15.5, and 17 + 10.5 is 27.5, as is 19.5 + 8. Move an edge and this line has
 * to follow.
 */
const pencil = outline([4, 20], [5, 15.5], [16, 4.5], [19.5, 8], [8.5, 19]) + line([13.5, 7], [17, 10.5]);
/**
 * The second half is the first turned by 180 degrees: the arc from 200 to 335 becomes 20 to 155,
 * and a point x, y becomes 24 - x, 24 - y, so 20, 9 turns into 4, 15. Change both halves together.
 * The middle stays empty for the dot of refresh3b.
 */
const turning =
  arc(12, 12, 8, 200, 335) +
  line([20, 4], [20, 9], [15, 9]) +
  arc(12, 12, 8, 20, 155) +
  line([4, 20], [4, 15], [9, 15]);
/**
 * Keeps to the left, up to 8.2, because the sign that tells the order stands to its right, from 11
 * on.
 */
const sorting = line([5, 4], [5, 20]) + line([1.8, 16.5], [5, 20], [8.2, 16.5]);
/**
 * One row for each height given: a dot and a line beside it.
 */
const bullets = (...ys: number[]) => ys.map((y) => dot(4.5, y) + line([9, y], [20, y])).join('');

/** Icon name of a button, tab or menu to its drawing. */
export const controls: Record<string, string> = {
  // moving about
  back: line([15, 5], [8, 12], [15, 19]),
  forward: line([9, 5], [16, 12], [9, 19]),
  up: line([12, 20], [12, 4]) + line([5.5, 10.5], [12, 4], [18.5, 10.5]),
  down: line([5, 9], [12, 16], [19, 9]),
  arrow_left: line([20, 12], [4, 12]) + line([10.5, 5.5], [4, 12], [10.5, 18.5]),
  arrow_right: line([4, 12], [20, 12]) + line([13.5, 5.5], [20, 12], [13.5, 18.5]),
  arrow_updown:
    line([7.5, 20], [7.5, 4]) +
    line([3.5, 8], [7.5, 4], [11.5, 8]) +
    line([16.5, 4], [16.5, 20]) +
    line([12.5, 16], [16.5, 20], [20.5, 16]),
  home:
    line([3.5, 11], [12, 3.5], [20.5, 11]) +
    line([5.5, 9.5], [5.5, 20.5], [18.5, 20.5], [18.5, 9.5]) +
    line([9.5, 20.5], [9.5, 14], [14.5, 14], [14.5, 20.5]),
  menu: line([4, 6], [20, 6]) + line([4, 12], [20, 12]) + line([4, 18], [20, 18]),
  more: dot(5, 12, 2) + dot(12, 12, 2) + dot(19, 12, 2),
  list: bullets(6, 12, 18),
  pages: box(3, 4, 8, 16) + box(13, 4, 8, 16) + line([5.8, 8.5], [8.2, 8.5]) + line([15.8, 8.5], [18.2, 8.5]),

  // adding, taking away, confirming
  add: plus,
  add1: plus,
  plus,
  minus,
  minus2: minus,
  check,
  check2: check,
  close: cross,
  delete: bin + line([10, 10.5], [10, 16.5]) + line([14, 10.5], [14, 16.5]),
  trash: bin + line([10, 10.5], [10, 16.5]) + line([14, 10.5], [14, 16.5]),
  delete1: ring(12, 12, 9) + line([8.8, 8.8], [15.2, 15.2]) + line([15.2, 8.8], [8.8, 15.2]),
  delete_black2:
    line([4, 6], [20, 6]) +
    line([4, 12], [11, 12]) +
    line([4, 18], [11, 18]) +
    line([14.5, 12.5], [20, 18]) +
    line([20, 12.5], [14.5, 18]),

  // common services
  search: lens,
  'zoom-in': lens + line([10.5, 7.8], [10.5, 13.2]) + line([7.8, 10.5], [13.2, 10.5]),
  'zoom-out': lens + line([7.8, 10.5], [13.2, 10.5]),
  edit: pencil,
  compose: pencil,
  copy: copies,
  docs1: copies,
  envelope: box(3, 5, 18, 14) + line([3.8, 6.5], [12, 13], [20.2, 6.5]),
  share:
    ring(6, 12, 2.5) +
    ring(17.5, 5.5, 2.5) +
    ring(17.5, 18.5, 2.5) +
    line([8.2, 10.8], [15.3, 6.8]) +
    line([8.2, 13.2], [15.3, 17.2]),
  download:
    line([12, 3.5], [12, 15]) + line([7, 10], [12, 15], [17, 10]) + line([4, 16.5], [4, 20.5], [20, 20.5], [20, 16.5]),
  refresh: turning,
  refresh3: turning,
  refresh3b: turning + dot(12, 12, 2.5),
  info,
  info_plain: info,
  warning: outline([12, 3.5], [21.5, 20], [2.5, 20]) + line([12, 10], [12, 14]) + dot(12, 17),
  illustrations: box(3, 4, 18, 16) + dot(8, 9, 1.7) + line([3.5, 18], [9.5, 12.5], [13, 16], [16, 13], [20.5, 17.5]),
  reset: arc(13, 13, 7, -90, 150) + line([13, 6], [4.5, 6]) + line([8, 2.5], [4.5, 6], [8, 9.5]),
  link:
    line([13, 4], [20, 4], [20, 11]) + line([20, 4], [11, 13]) + line([8.5, 6], [4, 6], [4, 20], [18, 20], [18, 15.5]),
  text_size:
    line([2, 20], [5, 11.5], [8, 20]) +
    line([3.2, 17.5], [6.8, 17.5]) +
    line([11, 20], [16.5, 4], [22, 20]) +
    line([13, 15], [20, 15]),
  setting_dragon: drawing('cog'),

  // the character
  mec: drawing('character'),
  epee: drawing('broadsword'),
  swords: drawing('crossed-swords'),
  bag: drawing('knapsack'),
  dragon: drawing('flat-paw-print'),
  armure: drawing('breastplate'),
  shield: drawing('edged-shield'),
  coeurHP: drawing('hearts'),
  muscle: drawing('biceps'),
  magic: drawing('fairy-wand'),
  memAbi: drawing('brain'),
  fire: drawing('campfire'),
  sablier: drawing('hourglass'),
  px: drawing('laurels-trophy'),
  lab: drawing('round-bottom-flask'),
  chapeau: drawing('pointy-hat'),
  bookmarks: drawing('bookmarklet'),

  // the order that a tap gives a list: by letter, by energy, by school, by category
  A:
    sorting +
    fine.line([13, 10], [16.5, 2.5], [20, 10]) +
    fine.line([14.3, 7.7], [18.7, 7.7]) +
    fine.line([13.3, 14], [19.7, 14], [13.3, 21.5], [19.7, 21.5]),
  flocon: sorting + fine.line([17, 6], [17, 18]) + fine.line([11.8, 9], [22.2, 15]) + fine.line([11.8, 15], [22.2, 9]),
  graduate:
    sorting +
    fine.outline([11, 10], [17, 7], [23, 10], [17, 13]) +
    fine.line([13.5, 12], [13.5, 16], [17, 17.5], [20.5, 16], [20.5, 12]),
  categories: sorting + line([12.5, 6], [22, 6]) + line([12.5, 12], [19, 12]) + line([12.5, 18], [16, 18]),

  // dice and preset places
  des: drawing('rolling-dices'),
  ...dice,
  d20_3: dice.d20,
  sigma: line([18, 7], [18, 4], [6, 4], [12.5, 12], [6, 20], [18, 20], [18, 17]),
  s0: numbered(0),
  s1: numbered(1),
  s2: numbered(2),
  s3: numbered(3),
};
