import { findStudiedAlliesPer } from '../../app/studied';
import { t } from '../../app/words';
import { creatureSlots } from '../../model/tables/creature-slots';
import { confirmBox, Fieldset, masked, type Routes, type Screen, type Spinner } from '../../platform/ui';
import type { Context } from '../../rules/context';
import { genOptAllies } from '../../rules/creatures/targets';
import { bringUpToDate } from '../../rules/play/hit-points';
import { renew } from '../../rules/play/rest';
import { chargesOf, type Use, usesOfItems, usesOfPowers } from '../../rules/play/uses';
import { changeRecalcPerso } from '../../rules/recalculation/requests';
import { contextNamed, ownerOf } from '../../rules/recalculation/slots';
import { AlliesPers, Persos, sync } from '../../store/persisted';
import { persoviewer } from '../../view/persoviewer';
import { itemUses, sections, useLine, utilpougest } from '../../view/utilpougest';
import { studied } from '../viewer/character';
import { backToSheet, targetOf } from './sheet';

export const useRoutes: Routes[string] = {
  backPouView: onBackUtil,
  changeTarget: onPressTypeUtil,
  pressType: onPressTypeUtil,
  changeTypeObject: showUses,
  changePouNb: onChangePouNb,
  restButtonTap: onRestUtil,
};
