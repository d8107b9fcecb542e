/*
 * Describes the Stormborn bloodline, one features call for each kind of power, with the lignage on
 * each row. The three spell-like rows are all told under txtComb, and the resistances of
 * Stormchild are plain values. The arcana has neither summary nor values, just its names and the
 * attack marker.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, daily, features, manyADay } from '../features';

/**
 * Thunderbolt and Storm Lord add "[lignage]" to nom_FR and keep the bare name in nomV_FR, so a
 * change to the French name has to be made in both fields. Storm Lord's healing is described in
 * its summaries alone: forgoing the save against 30 points of electricity damage heals 10 hit
 * points.
 */
export const stormbornPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 6387,
      nom_EN: 'Thunderstaff',
      nom_FR: 'Bâton du tonnerre',
      ...manyADay,
      lignage: '99,',
      resume_EN: 'A weapon that you touch deals electricity damage.',
      resume_FR: "Une arme que vous touchez inflige des dégâts d'électricité.",
    }),
    told('txtComb', {
      id: 6389,
      nom_EN: 'Thunderbolt',
      nom_FR: 'Coup de tonnerre [lignage]',
      nomV_FR: 'Coup de tonnerre',
      ...attack,
      ...daily,
      lignage: '99,',
      resume_EN:
        'A bolt strikes a 5-foot radius, half electricity and half sonic, and deafens for 1 round (Reflex half).',
      resume_FR:
        'La foudre frappe un rayon de 1,5 m, moitié électricité et moitié son, et assourdit 1 round (Réflexes 1/2).',
    }),
    told('txtComb', {
      id: 6390,
      nom_EN: 'Ride the Lightning',
      nom_FR: 'Chevaucher la foudre',
      ...daily,
      lignage: '99,',
      resume_EN: 'You travel in a straight line as a bolt of lightning that strikes those in its way.',
      resume_FR: "Vous filez en ligne droite sous la forme d'un éclair qui frappe ceux qu'il croise.",
    }),
  ]),
  ...features('Ext', [
    {
      id: 6388,
      nom_EN: 'Stormchild',
      nom_FR: 'Fils des tempêtes',
      lignage: '99,',
      ...gives({ res_elec: 5, res_son: 5 }),
    },
  ]),
  ...features('Sur', [
    told('txtJS', {
      id: 6391,
      nom_EN: 'Storm Lord',
      nom_FR: 'Seigneur des tempêtes [lignage]',
      nomV_FR: 'Seigneur des tempêtes',
      ...daily,
      lignage: '99,',
      ...gives({ imm_etourdissement: true }),
      resume_EN:
        'You cannot be deafened. Once a day, you can forgo a save against electricity or sound and heal 1 hit point for every 3 of damage instead.',
      resume_FR:
        "Rien ne vous assourdit. Une fois par jour, vous pouvez renoncer à un jet contre l'électricité ou le son et regagner 1 point de vie pour 3 dégâts.",
    }),
  ]),
  ...features('Nat', [
    {
      id: 6386,
      nom_EN: 'Bloodline Arcana [Stormborn]',
      nom_FR: 'Arcanes de lignage [Fils des tempêtes]',
      ...attack,
      lignage: '99,',
    },
  ]),
];
