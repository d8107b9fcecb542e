/**
 * What is still to be recomputed stands in a list of names: categories ("obj,comp,") and fields of bonuses
 * ("txtCA_FR,") that changed. A field brings up the categories whose rows name it. A name that ends in "_" stands for
 * all that contain it, as "CA_" for "CA_esq" and "txtCA_FR".
 */

import { skills } from '../../model/tables/skills-list';
import { entriesOf } from '../../text/id-lists';
import { words } from '../../text/words';

const abilities = 'force_ dexterite_ constitution_ intelligence_ sagesse_ charisme_';
const spellLevels = 'sorts_0 sorts_1 sorts_2 sorts_3 sorts_4 sorts_5 sorts_6 sorts_7 sorts_8 sorts_9';

const rows: readonly (readonly [categories: string, names: string])[] = [
  ['poids,comp,', 'poids'],
  ['obj,', 'obj'],
  ['pouAct,', 'pouAct'],
  [
    'base,',
    `base rend_intangible pas_besoin_respirer pas_besoin_manger pas_besoin_dormir test_de_carac test_de_force
    test_de_dexterite test_de_constitution test_de_intelligence test_de_sagesse test_de_charisme BBA constit_mort PH
    PH_max initiative_ desarmement_ destruction_ DMD_ BMO_ bousculade_ croc_en_jambe_ entrainement_ lutte_
    subtilisation_ renversement_ repositionnement_ sale_coup_ CA_ JS_ VD_ attaque_ degats_ PV_temp`,
  ],
  [
    'comp,',
    `comp ${abilities} taille comp_glob_ comp_de_classe ${skills.join(' ')} VD_bon VD_aut VD_change VD_reduite
    VD_esc_ VD_nag_ VD_vol_`,
  ],
  [
    'res,',
    `res res_acide res_elec res_feu res_froid res_nrjneg res_nrjpos res_son resistance_a_la_canalisation RM
    guerison_acceleree regeneration_ vul_ imm_ RD_`,
  ],
  ['sens,', 'sens vis_noc vis_noi per_av vis_av per_vib odorat telepathie vis_ten vis_360 ajout_sens'],
  [
    'txt,',
    `txt txtJS_FR txtJS_EN txtCA_FR txtCA_EN txtComb_FR txtComb_EN txtComp_FR txtComp_EN txtRes_FR txtRes_EN
    txtMan_FR txtMan_EN txtSorts_FR txtSorts_EN`,
  ],
  [
    'sorts,sorts_tot,',
    `sorts NLS NLS_pui NLS_RM ${spellLevels} concentration concentration_profane concentration_divine echec_sorts
    attaque_ BBA ${abilities}`,
  ],
  ...[1, 2, 3, 4, 5, 6, 7].map((slot) => [`sorts,sorts${slot},`, `sorts${slot}`] as const),
  ['sorts,pou_mag,', 'pou_mag pou_mag_int'],
  ['sorts,pou_bat,', 'pou_bat'],
  ['sorts,pou_bag,', 'pou_bag'],
  ['nls,', `nls NLS NLS_pui NLS_RM ${spellLevels}`],
];

const table = rows.map(([categories, names]) => {
  const all = words(names);
  return {
    categories,
    exact: new Set(all.filter((name) => !name.endsWith('_'))),
    contained: all.filter((name) => name.endsWith('_')),
  };
});

/** The categories that a list of names asks for: "tout" for everything, '' for nothing. */
export function genTypRecalc(list: string): string {
  const names = list.split(',');
  if (names.includes('tout')) return 'tout';
  return table
    .filter(
      ({ exact, contained }) => names.some((name) => exact.has(name)) || contained.some((part) => list.includes(part)),
    )
    .map(({ categories }) => categories)
    .join('');
}

/** Fields of bonuses that bring up no category by themselves. */
const categoryOfOthers: readonly (readonly [RegExp, string])[] = [
  [/^pouvoirs_ajoutes/, 'tout'],
  [new RegExp(`^(${skills.join('|')})`), 'comp'],
  [/^solidite/, 'res'],
  [/^vis_/, 'sens'],
  [/^pou_mag_bat/, 'pou_bat'],
  [/./, 'base'],
];

/** The categories of those bonus fields that bring up none by themselves. */
export function categoriesOfOthers(fields: readonly string[]): string[] {
  return fields
    .filter((field) => genTypRecalc(`${field},`) === '')
    .map((field) => categoryOfOthers.find(([pattern]) => pattern.test(field))?.[1] ?? '');
}

/** Categories of two kinds of request together. */
export function together(first: string, second: string): string {
  return [first, second].includes('tout') ? 'tout' : first + second;
}

/** The categories of a run, as its steps ask for them. */
export class AskedCategories {
  private readonly words: ReadonlySet<string>;

  constructor(readonly categories: string) {
    this.words = new Set(entriesOf(categories));
  }

  get everything(): boolean {
    return this.categories === 'tout';
  }

  /** Whether one of these categories is asked for; what has none always is. */
  has(categories: readonly string[] | undefined): boolean {
    return !categories || this.everything || categories.some((category) => this.words.has(category));
  }

  /** Whether all these categories are asked for. */
  covers(categories: string): boolean {
    if (categories === 'tout') return this.everything;
    return this.everything || entriesOf(categories).every((category) => this.words.has(category));
  }

  /** Whether only the powers switched on and the texts they add are concerned. */
  get onlyPowersInPlay(): boolean {
    return !this.everything && [...this.words].every((category) => category === 'pouAct' || category === 'txt');
  }
}
