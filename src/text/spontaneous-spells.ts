/**
 * The spells that an ally has cast spontaneously since its last rest, by class slot and spell level:
 * "1///_1_2,_2_0, ... _9_0,_10_2///_1_0, ..." has two spells of level 1 for the first slot.
 */

const SLOT_END = '///';

const countOf = (level: number) => new RegExp(`_${level}_(\\d+),`);

export function readSpontaneous(code: string, classSlot: number, level: number): number {
  return Number(countOf(level).exec(code.split(SLOT_END)[classSlot] ?? '')?.[1]) || 0;
}

export function writeSpontaneous(code: string, classSlot: number, level: number, count: number): string {
  const slots = code.split(SLOT_END);
  return slots[classSlot] === undefined
    ? code
    : slots.with(classSlot, slots[classSlot].replace(countOf(level), `_${level}_${count},`)).join(SLOT_END);
}
