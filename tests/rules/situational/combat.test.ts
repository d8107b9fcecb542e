/*
 * Checks the sentences that powers add to the combat section for creatures made from class levels,
 * owned powers, entered values and raw record fields. The rows go through cases, which asks for
 * the text in both languages; an empty string means that the power has nothing to tell. A row
 * without a French text leaves the French unchecked. The last test calls ruledText itself because
 * it needs a power of its own making.
 */
import { expect, it } from 'vitest';
import { Pouvoir } from '../../../src/model/pouvoir';
import { ruledText } from '../../../src/rules/situational/table';
import type { Language } from '../../../src/text/language';
import { creature } from '../creature';
import { cases } from './told';

/**
 * These four are class ids, used as keys of levels and, for the ranger, as classe_pred1. elf below
 * is a race id, and the two numberings overlap, so they cannot stand in for each other.
 */
const ranger = 10;
const monk = 7;
const summoner = 14;
const oracle = 16;
const elf = 3;

/**
 * Records uses of the pool under power 3617 for a level 4 monk. The two rows stand on both sides
 * of the limit: with 1 point spent Ki Stand is still told, with 2 spent it is gone.
 */
const kiSpent = (times: number) => ({ levels: { [monk]: 4 }, record: { utilQuotPou: `3617_1_${times}/,` } });
const kiStand = 'Ki Stand - you can stand up as a swift action that provokes AO (no AO spending 1 ki point).';

// Rows that share an id differ in one fact, which is what decides the text. Power 1480 goes from a
// move action to a free one once 5456 is owned, and 5245 loses "lawful and evil" when LE becomes
// N. Negative levels add up over two sources, 2 entered and 1 in the record, for -3.
cases('attacks and actions', 'txtComb', [
  ['small crossbows are reloaded freely', 1478, {}, 'Hand Crossbow - reload with a free action'],
  ['heavy ones are not', 1480, {}, 'Heavy Crossbow - reload with a move action'],
  [
    'unless their bearer masters them',
    1480,
    { owns: [5456] },
    'Heavy Crossbow - reload with a free action ; you do not provoke AO when reloading.',
    "Arbal&egrave;te lourde - se recharge en une action libre ; vous ne provoquez pas d'AO lors d'un rechargement",
  ],
  [
    'a Constitution modifier of 0 is left out',
    1230,
    { levels: { 1: 8 }, record: { constitution_temp: 10 } },
    'When raging - 1/d: you can heal 2d8 points of damage (standard action)',
  ],
  ['tongues without a language', 1192, { levels: { [oracle]: 5 } }, ''],
  [
    'at level 15 an oracle of tongues speaks all of them',
    1192,
    { levels: { [oracle]: 15 }, record: { mal_ora_tongues_la1: 2 } },
    'Tongues - during a fight, you can only speak Abyssal. You can speak and understand any spoken language',
    "Multilingue - en combat, vous ne pouvez parler que l'Abyssal. Vous comprenez et parlez toutes les langues",
  ],
  [
    "an eidolon's attacks count as it is",
    5245,
    { levels: { [summoner]: 10 }, owns: [48], record: { alignement: 'LE' } },
    'Magic Attacks - you treat all of your natural attacks as if they were magic, lawful and evil',
    'Attaques magiques - toutes vos attaques naturelles sont consid&eacute;r&eacute;es magiques, loyales et mal&eacute;fiques',
  ],
  [
    'or as nothing',
    5245,
    { levels: { [summoner]: 10 }, owns: [48], record: { alignement: 'N' } },
    'Magic Attacks - you treat all of your natural attacks as if they were magic',
  ],
  ['an unknown race is no heritage', 5450, {}, ''],
  [
    'negative levels: the entered ones and others',
    1304,
    { entered: { 1304: 2 }, record: { niveaux_negatifs_sup: 1 } },
    'Ability checks - -3',
    'Tests de caract&eacute;ristiques - -3',
  ],
  ['a banner helps charges', 4998, { entered: { 4998: 10 } }, 'Charge - +2 (morale)'],
  ['so does a greater one', 5006, { entered: { 5006: 15 } }, 'Charge - +3 (morale)'],
  ['ki helps who has some left', 7886, kiSpent(1), kiStand],
  ['but not without', 7886, kiSpent(2), ''],
  [
    'each language has its own order of ki powers',
    3617,
    { levels: { [monk]: 3 }, owns: [6556, 6570, 7840] },
    'Ki pool use - ki arrows (1), increased shuriken or improvised weapon range by 20 ft (1), gliding steps (1)',
    "Utilisation de la r&eacute;serve de ki - augmentation de la port&eacute;e d'un shuriken ou d'une arme improvis&eacute;e de 6 m (1), fl&egrave;ches ki (1), glissade (1)",
  ],
  [
    'elven rangers know their weapons, up to +4',
    5326,
    { levels: { [ranger]: 20 }, record: { race: elf, classe_pred1: ranger, bonspe_pred1: '42_3,67_20,' } },
    'Critical confirmation - +1 with a longsword, +4 with a longbow. This bonus does not stack with Critical Focus.',
  ],
]);

it('winds push attackers farther with the caster level that is entered', () => {
  // Made by hand because toldAbout would take the stored power, or else make one whose variable is
  // 'var', while this test needs 'nls'.
  const cloakOfWinds = new Pouvoir({ id: 5740, numId: 5740, variable_a_entrer: 'nls' });
  const c = creature({ entered: { 5740: 3 } });
  const told = (langue: Language) => {
    c.master.langue = langue;
    return ruledText(c, 'txtComb', cloakOfWinds);
  };
  // The entered 3 gives 15 feet, which French tells as 4.5 m, at 1.5 m for 5 feet.
  expect(told('english')).toContain('pushes it 15 feet away from you.');
  expect(told('francais')).toContain('repoussent &agrave; 4,5 m de vous.');
});
