import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { descriptorName } from '../../rules/spells/spell-groups';
import { shownName } from '../../rules/texts/names';
import { type Language, languageSuffix } from '../../text/language';
import './power-row.css';

/** For a list of powers to take: a family opens instead. */
export const addsPowers = () => ({
  discloseIcon: 'add',
  discloseName: t('Add'),
  opens: (power: Pouvoir) => power.base_de_deroulement,
});

/** A power in a list: its kind or school as a picture, its name with what is to be noted about it, its descriptors. */
export function powerRow(language: Language): (power: Pouvoir, note?: string) => string {
  return (power, note = '') => {
    const name = power[`nom_${languageSuffix(language)}`].replaceAll('/', '/<wbr>') + note;
    const descriptors = [...power.sort_icon2.matchAll(/src=(\S*(reg_\w+)\.png)/g)]
      .map(([, file, flag]) => `<img src="${file}" alt="${descriptorName(flag, language)}">`)
      .join('');
    return `<span class="power"><img src="${power.sort_icon}" alt=""><span>${name}</span>${descriptors}</span>`;
  };
}

export const aboutSpell = (spell: Pouvoir, language: Language): string =>
  `<b>${shownName(spell, language)}. </b>${spell[`resume_${languageSuffix(language)}`]}`;
