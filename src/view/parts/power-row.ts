import { t } from '../../app/screen-texts';
import type { Pouvoir } from '../../model/pouvoir';
import { descriptorName } from '../../rules/spells/spell-groups';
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
    const name = power[`nom_${languageSuffix(language)}`] + note;
    const descriptors = power.sort_icon2.replace(
      /(reg_\w+)\.png/g,
      (file, flag) => `${file} alt="${descriptorName(flag, language)}"`,
    );
    return `<span class="power"><img src="${power.sort_icon}" alt="">${name}${descriptors}</span>`;
  };
}
