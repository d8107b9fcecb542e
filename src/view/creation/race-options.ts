import { t } from '../../app/screen-texts';
import { fieldset, radio, screen, select, stack } from '../../platform/ui';
import { raceQuestions } from '../../rules/creation/race-questions';
import { creationStep } from '../parts/wizard-bars';

/** What some racial traits ask for. The step that opens it shows the fields that the character needs. */
export const crea15 = screen('crea15', () =>
  creationStep({ step: 15, title: t('Race Options') }, [
    fieldset(
      {},
      raceQuestions.map(({ itemId, label, field }) =>
        field === 'parents_adopt'
          ? stack({ itemId: 'crea15_adoptParentsPan', hidden: true }, adoption(itemId, label))
          : select({ itemId, label: t(label), hidden: true }),
      ),
    ),
  ]),
);

/** Who brought the character up, and what they taught. */
function adoption(itemId: string, label: string) {
  const teaches = (value: number, feat: string, itemId?: string) =>
    radio({ itemId, group: 'adoptParentsChoix', value, label: t(feat), checked: value === 1, check: 'changeAdoptPar' });
  return [
    select({ itemId, label: t(label), change: 'changeAdoptPar' }),
    stack({ itemId: 'crea15_adoptParentsChoix', hidden: true }, [
      teaches(1, 'Skill Focus', 'crea15_adoptParentsChoixRad'),
      teaches(2, 'Weapon Focus'),
    ]),
    select({ itemId: 'crea15_donAdoptParents', label: t('Feat'), hidden: true }),
  ];
}
