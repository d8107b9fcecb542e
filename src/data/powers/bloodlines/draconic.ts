/*
 * Lists the powers shared by ten draconic lignages, where most powers come in one row per energy
 * and the lignage string says which dragons get which row. Arcana, resistances and Power of Wyrms
 * are split by energy alone, and breath weapons by energy and shape. Claws and wings do not vary
 * and take the full list. The splits have to stay in step, since a lignage moved in one family but
 * not in the others would mix two energies.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/**
 * Holds all ten ids, 75 to 84, each followed by a comma, the last one included. The energy strings
 * below divide the same ten with no overlap: fire 78, 80, 83; cold 79, 84; acid 75, 77, 82;
 * electricity 76, 81.
 */
const draconic = '75,76,77,78,79,80,81,82,83,84,';

export const draconicPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    {
      id: 3299,
      nom_EN: 'Bloodline Arcana [Draconic, Fire]',
      nom_FR: 'Arcanes de lignage [Draconique, feu]',
      lignage: '78,80,83,',
    },
    {
      id: 3300,
      nom_EN: 'Bloodline Arcana [Draconic, Cold]',
      nom_FR: 'Arcanes de lignage [Draconique, froid]',
      lignage: '79,84,',
    },
    {
      id: 3301,
      nom_EN: 'Bloodline Arcana [Draconic, Acid]',
      nom_FR: 'Arcanes de lignage [Draconique, acide]',
      lignage: '75,77,82,',
    },
    {
      id: 3302,
      nom_EN: 'Bloodline Arcana [Draconic, Electricity]',
      nom_FR: 'Arcanes de lignage [Draconique, électricité]',
      lignage: '76,81,',
    },
    {
      id: 3304,
      nom_EN: 'Dragon Resistances [Fire]',
      nom_FR: 'Résistances draconiques [Feu]',
      ...defence,
      lignage: '78,80,83,',
    },
    {
      id: 3305,
      nom_EN: 'Dragon Resistances [Cold]',
      nom_FR: 'Résistances draconiques [Froid]',
      ...defence,
      lignage: '79,84,',
    },
    {
      id: 3306,
      nom_EN: 'Dragon Resistances [Acid]',
      nom_FR: 'Résistances draconiques [Acide]',
      ...defence,
      lignage: '75,77,82,',
    },
    {
      id: 3307,
      nom_EN: 'Dragon Resistances [Electricity]',
      nom_FR: 'Résistances draconiques [Électricité]',
      ...defence,
      lignage: '76,81,',
    },
  ]),
  ...features('Sur', [
    { id: 3303, nom_EN: 'Draconic Claws', nom_FR: 'Griffes draconiques', ...attack, ...manyADay, lignage: draconic },
    {
      id: 3308,
      nom_EN: 'Breath Weapon [Fire, Cone]',
      nom_FR: 'Souffle [Feu, cône]',
      ...attack,
      ...daily,
      lignage: '78,83,',
    },
    {
      id: 3309,
      nom_EN: 'Breath Weapon [Cold, Cone]',
      nom_FR: 'Souffle [Froid, cône]',
      ...attack,
      ...daily,
      lignage: '79,84,',
    },
    {
      id: 3310,
      nom_EN: 'Breath Weapon [Acid, Cone]',
      nom_FR: 'Souffle [Acide, cône]',
      ...attack,
      ...daily,
      lignage: '77,',
    },
    {
      id: 3311,
      nom_EN: 'Breath Weapon [Electricity, Line]',
      nom_FR: 'Souffle [Électricité, ligne]',
      ...attack,
      ...daily,
      lignage: '76,81,',
    },
    {
      id: 3312,
      nom_EN: 'Breath Weapon [Fire, Line]',
      nom_FR: 'Souffle [Feu, ligne]',
      ...attack,
      ...daily,
      lignage: '80,',
    },
    {
      id: 3313,
      nom_EN: 'Breath Weapon [Acid, Line]',
      nom_FR: 'Souffle [Acide, ligne]',
      ...attack,
      ...daily,
      lignage: '75,82,',
    },
    { id: 3314, nom_EN: 'Wings', nom_FR: 'Ailes', activation_utile: true, lignage: draconic },
    {
      id: 3315,
      nom_EN: 'Power of Wyrms [Fire]',
      nom_FR: 'Puissance des dracosires [Feu]',
      lignage: '78,80,83,',
      ...gives({ imm_paralysie: true, imm_sommeil: true, per_av: 60, res_feu: 99 }),
    },
    {
      id: 3316,
      nom_EN: 'Power of Wyrms [Cold]',
      nom_FR: 'Puissance des dracosires [Froid]',
      lignage: '79,84,',
      ...gives({ imm_paralysie: true, imm_sommeil: true, per_av: 60, res_froid: 99 }),
    },
    {
      id: 3317,
      nom_EN: 'Power of Wyrms [Acid]',
      nom_FR: 'Puissance des dracosires [Acide]',
      lignage: '75,77,82,',
      ...gives({ imm_paralysie: true, imm_sommeil: true, per_av: 60, res_acide: 99 }),
    },
    {
      id: 3318,
      nom_EN: 'Power of Wyrms [Electricity]',
      nom_FR: 'Puissance des dracosires [Électricité]',
      lignage: '76,81,',
      ...gives({ imm_paralysie: true, imm_sommeil: true, per_av: 60, res_elec: 99 }),
    },
  ]),
];
