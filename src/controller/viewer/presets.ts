import { emptyEquipmentSet } from '../../model/tables/equipment-slots';
import { Button, masked, type Screen } from '../../platform/ui';
import { changeAllEquip } from '../../rules/items/equipment-presets';
import { chgtPouActives } from '../../rules/powers/saved-powers';
import { persoviewer } from '../../view/viewer';
import { studied } from './character';
import { recalcView } from './summary';

type Preset = 0 | 1 | 2 | 3;

/** Puts on what was saved, or switches on the powers that were: whichever the bar was opened for. 0 is nothing. */
export async function onMemTap(_: Screen, { icon }: Button): Promise<void> {
  const character = studied();
  const preset = Number(icon.slice(1)) as Preset;
  const isEquipment = persoviewer.live.get('butMemEq', Button).pressed;
  await masked(() => {
    if (isEquipment) changeAllEquip(character, preset ? character[`equip_mem${preset}`] : emptyEquipmentSet);
    else chgtPouActives(character, character.pouvoirs_actives, preset ? character[`abi_mem${preset}`] : '');
    recalcView(character);
  });
}
