/** Sheets of a few characters, to be looked at: `npx vite --port 5341`, then /tests/sheet/preview.html?paladin, ?druide, ?paladin#skills or #wolf */
import '../../src/platform/ui/theme.css';
import '../../src/view/sheet.css';
import type { Perso } from '../../src/model/perso';
import { HtmlPanel, htmlPanel, screen, toolbar } from '../../src/platform/ui';
import { getBase64Monster } from '../../src/rules/sheet/creature-pictures';
import { afficheView, scaledPage } from '../../src/rules/sheet/page';
import { sheetSections } from '../../src/rules/sheet/sections';
import { htmlViewSkills } from '../../src/rules/sheet/skills-table';
import { character } from '../rules/character';
import { creature } from '../rules/creature';

/**
 * Wraps a letter in the glyphex font at three quarters of the text size, so that it can stand
 * inside the attack lines below.
 */
const glyph = (letter: string) => `<span style="font-family:glyphex;font-size:0.75em">${letter}</span>`;

/**
 * Functions, not finished characters: only the sheet that is asked for gets built.
 */
const sheets: Record<string, () => Perso> = {
  barbarian: () =>
    character('half-orc barbarian 1, Str 18, Dex 14, Con 15, Int 8, Wis 12, Cha 10', {
      owns: [1317],
      with: {
        age: 19,
        poids: 210,
        pv_classes: 12,
        escalade_DM: 1,
        perception_DM: 1,
        att1_txt: `<b>Melee</b> Greatsword ${glyph('9')} +5 (2d6+6/19-20)`,
      },
    }),

  // Also the sheet shown when the address names no key of this record.
  paladin: () =>
    character('human paladin 8, Str 18, Dex 12, Con 14, Int 10, Wis 13, Cha 16', {
      owns: [1317, 1318, 1486, 1513, 1489, 24],
      on: [2351, 2618, 1277, 1295],
      worn: { armure: 1632, arme1: 58 },
      with: {
        age: 24,
        poids: 190,
        peau: 'dark',
        yeux: 'green',
        cheveux: 'black, braided',
        dieu: 1,
        px: 61000,
        px_prog: 2,
        PH_opt: true,
        PH: 2,
        pv_classes: 52,
        deg_let: 31,
        diplomatie_DM: 8,
        connaissances_religion_DM: 3,
        connaissances_noblesse_DM: 3,
        perception_DM: 5,
        langues: '1,2,',
        sac_a_dos: '2038_5_-1/_-1/,2051_3_-1/_-1/,1_145_-1/_-1/,',
        ceinture: '4298_2_-1/_-1/,58_1_-1/_-1/,',
        att1_txt: `<b>Melee</b> Longsword +1 +14/+9 (1d8+5/19-20) ${glyph('l')}`,
        att2_txt: `<b>Melee</b> Lance ${glyph('9')} +12/+7 (1d8+6/x3)`,
        att3_txt: '<b>Distance</b> Composite Longbow +9/+4 (1d8+4/x3) 110 ft',
      },
    }),

  druide: () =>
    character('half-elf druid 12, Str 12, Dex 14, Con 14, Int 12, Wis 20, Cha 10', {
      owns: [1486, 1372],
      on: [866, 2351],
      with: {
        langue: 'francais',
        sexe: 'M',
        age: 61,
        taille_m: '1.82',
        poids: 160,
        yeux: 'gris',
        cheveux: 'blancs',
        px: 230000,
        px_prog: 2,
        pv_classes: 66,
        deg_non_let: 6,
        perception_DM: 12,
        survie_DM: 12,
        connaissances_nature_DM: 9,
        connaissances_geographie_DM: 9,
        dressage_DM: 6,
        premiers_secours_DM: 6,
        deg_let: 8,
        Deshonneur_opt: true,
        att1_txt: '<b>Corps &agrave; corps</b> Cimeterre +1 +12/+7 (1d6+2/18-20)',
      },
    }),
};

/** A companion's page, from figures made up for it. */
function wolfPage(): string {
  // The wolf fills the slot `compagnon_animal` of an owner built from no particulars. Its name
  // comes from the owner's allies, the kind of creature from the bestiary entry, and the figures
  // from the record.
  const wolf = creature({
    slot: 'compagnon_animal',
    of: creature({}),
    allies: { compagnon_animal_nom: 'Fang' },
    bestiary: {
      type_txt: 'N Medium animal',
      langues: '',
      avatar: getBase64Monster('animal', '', { sous_types: '' }),
    } as object,
    record: {
      pv_max: 34,
      DV: '4d8+12',
      VD: 50,
      JS_Vig: 7,
      JS_Ref: 6,
      JS_Vol: 2,
      BBA: 3,
      BMO: 5,
      DMD: 17,
      DMD_txt: ' (21 vs. trip)',
    },
  });
  // Written once `creature` has returned, so these two texts stand over whatever it may have put
  // there.
  Object.assign(wolf.record, {
    CA: '<b>AC</b> 17, touch 12, flat-footed 15</br>(Dex +2, natural +5)',
    txt_sens: 'low-light vision, scent',
  });
  // The order of `sheetSections` is the order on the page; the pieces are joined with nothing
  // between them.
  return sheetSections.map(({ build }) => build(wolf)).join('');
}

/**
 * Cuts off the question mark: `?druide` gives `druide`. Without a query the name is empty and
 * matches no sheet.
 */
const name = location.search.slice(1);
/**
 * Built once per page load; `show` draws this same character again each time.
 */
const perso = (sheets[name] ?? sheets.paladin)();
/**
 * Keyed by the hash with its `#`. As functions they run only when `show` picks them, and then on
 * each drawing.
 */
const pages: Record<string, () => string> = { '#skills': () => htmlViewSkills(perso), '#wolf': wolfPage };

/**
 * The title is the character's name up to its first comma. The panel starts without content;
 * `show` finds it by its `itemId` and fills it, so the two must agree on `viewResume`.
 */
const sheet = screen('sheet', () => [
  toolbar({ title: perso.nom.replace(/,.*/, '') }),
  htmlPanel({ itemId: 'viewResume', page: 'sheet', fill: true }),
]);

/**
 * Reads the window size and the hash afresh on each call, so a resize also takes up a hash changed
 * since the last drawing.
 */
function show() {
  // The shorter side decides what is small: 800 by 400 is, 1024 by 768 is not, and turning the
  // device changes nothing.
  const display = {
    width: innerWidth,
    isSmall: Math.min(innerWidth, innerHeight) <= 600,
    textStep: 10,
    alliesShare: 0,
  };
  // A hash without an entry in `pages` falls back to the character's main view.
  const page = pages[location.hash]?.() ?? afficheView(perso, '', true);
  sheet.live.get('viewResume', HtmlPanel).html = scaledPage(perso, '', page, display);
}

// The sheet is created and shown before the first `show`, which looks the panel up in
// `sheet.live`.
sheet.create();
sheet.live.show();
show();
addEventListener('resize', show);
