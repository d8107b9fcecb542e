/*
 * Builds the screen on which skill points are spent: a list of skills to add to, a second one in a
 * stack that starts hidden, and a summary to remove from. The first list reads a view of
 * Competences_temp1 ordered by the nomCS field of the language; the other two start without rows.
 * All three draw their rows with skillRow, and the caller decides through Shown what is a class
 * skill and what may lose a rank.
 */
import { t } from '../../app/screen-texts';
import type { Competence } from '../../model/competence';
import { noRows } from '../../platform/store';
import { button, description, htmlPanel, list, screen, stack, toolbar } from '../../platform/ui';
import { Competences_temp1 } from '../../store/skills';
import { levelStep } from '../parts/wizard-bars';
import './skills.css';
import { type Language, languageSuffix } from '../../text/language';
import { panes } from '../parts/panes';

interface Shown {
  isClassSkill: (skill: Competence) => boolean;
  /**
   * Asked by the summary list alone, for its remove button.
   */
  canLoseRank: (skill: Competence) => boolean;
  language: Language;
}

/** The ranks that the skill has, with those of this level. */
function skillRow({ isClassSkill, language }: Shown): (skill: Competence) => string {
  return (skill) => {
    // A family comes first, so isClassSkill isn't asked about one. The result is both a CSS class
    // and part of the icon's file name: classe loads Comp_classe.png, so a new kind needs its own
    // picture.
    const kind = skill.famille ? 'famille' : isClassSkill(skill) ? 'classe' : 'pasClasse';
    // Only the picture of a class skill has a text to be read out; for the other kinds alt is
    // empty.
    const star = kind === 'classe' ? t('Class Skill') : '';
    // A total of 0 shows no number at all.
    const ranks = skill.rk_tot > 0 ? `<b>${skill.rk_tot}</b>` : '';
    const name = skill[`nomLev_${languageSuffix(language)}`];
    return `<span class="skill ${kind}"><img src="resources/icons/Comp_${kind}.png" alt="${star}">${name} ${ranks}</span>`;
  };
}

/** The skill points of a level. */
export const leveling5 = screen('leveling5', (shown: Shown) => {
  const skills = { row: skillRow(shown), empty: t('No Data found.') };
  // Spread into the two lists that add, but not into the summary, which sets its own minus button.
  const adds = { discloseIcon: 'add', discloseName: t('Add'), opens: (skill: Competence) => skill.famille };
  return levelStep(
    {
      title: t('Skills'),
      next: 'valLev5',
      back: 'Lev5Back',
      tools: [button({ icon: 'reset', name: t('Reset'), tap: 'razComp' })],
      left: [
        button({ itemId: 'Lev5_pl1', text: '+1', tap: 'pl1Tap' }),
        button({ itemId: 'Lev5_nbPC', text: `${t('SP')}  ` }),
      ],
    },
    [
      panes([
        {
          title: t('Skills'),
          content: [
            list<Competence>({
              ...skills,
              ...adds,
              itemId: 'Lev5_compLis1',
              rows: Competences_temp1.view({ orderBy: [`nomCS_${languageSuffix(shown.language)}`] }),
              select: 'selectComp',
              disclose: 'compDisclose',
            }),
            stack({ itemId: 'Lev5_compLisCont2', hidden: true }, [
              button({ itemId: 'Lev5_famille', icon: 'back', look: 'back', tap: 'closeFamily' }),
              list<Competence>({
                ...skills,
                ...adds,
                itemId: 'Lev5_compLis2',
                rows: noRows,
                select: 'selectComp2',
                disclose: 'compDisclose2',
              }),
            ]),
          ],
        },
        {
          title: t('Summary'),
          content: [
            list<Competence>({
              ...skills,
              itemId: 'Lev5_compLis3',
              rows: noRows,
              // A skill with 3 ranks in all stands under the translated Rk. followed by 3.
              group: (skill) => `${t('Rk.')} ${skill.rk_tot}`,
              select: 'selectCompLev',
              disclose: 'compLevDisclose',
              discloses: shown.canLoseRank,
              discloseIcon: 'minus',
              discloseName: t('Remove'),
            }),
            htmlPanel({ itemId: 'Lev5_resumeAllPC', page: 'power-description' }),
          ],
        },
      ]),
      toolbar({ dock: 'bottom' }, [description({ itemId: 'Lev5_resumePC', page: 'power-description' })]),
    ],
  );
});
