import { magusArcana } from './arcana';
import { arcaneBond, bloodline, bloodOfDragons } from './bloodlines';
import { advancedClasses } from './casters';
import { combatStyle, styleFeat } from './combat-styles';
import { advancedMutagen, discovery, grandDiscovery } from './discoveries';
import * as domains from './domains';
import * as enemies from './favoured-enemies';
import * as terrains from './favoured-terrains';
import * as feats from './feats';
import type { ClassOption } from './option';
import * as oracles from './oracles';
import * as orders from './orders';
import * as plain from './plain-choices';
import { rogueTalent } from './rogue-talents';
import { arcaneSchool } from './schools';
import { secret } from './secrets';
import * as spells from './spells';
import * as talents from './talents';
import * as weapons from './weapons';

/** What a level of a class can ask the player, in the order of the form. */
export const classOptions: readonly ClassOption[] = [
  advancedClasses,
  plain.oathOfTheSword,
  domains.natureBond,
  plain.firstDiscipline,
  plain.path,
  plain.damnationOrRedemption,
  plain.discipline,
  plain.forceOfWill,
  plain.mutagenicForm,
  talents.aspectMaster,
  talents.shiftersBlessing,
  talents.mercy,
  talents.cruelty,
  secret,
  plain.orderOfHellknight,
  bloodline,
  combatStyle,
  spells.spellAccess,
  plain.preciseCompanion,
  styleFeat,
  arcaneSchool,
  weapons.weaponMastery,
  weapons.weaponMaster,
  weapons.wayOfWeaponMaster,
  weapons.wayOfBow,
  talents.trickShot,
  weapons.weaponTraining,
  enemies.favouredEnemy,
  plain.favouredCommunity,
  enemies.adaptation,
  enemies.favouredEnemyBonus,
  terrains.favouredTerrain,
  terrains.favouredTerrainBonus,
  terrains.terrainMastery,
  terrains.terrainDominance,
  talents.defensivePower,
  bloodOfDragons,
  plain.schoolPower,
  plain.divineBond,
  plain.fiendishBoon,
  plain.huntersBond,
  arcaneBond,
  domains.channelEnergy,
  domains.twoDomains,
  domains.domainOfOrder,
  domains.domainOfDeity,
  orders.orderOfCavalier,
  domains.inquisition,
  oracles.curse,
  oracles.furtherTongue,
  plain.curesOrWounds,
  oracles.mystery,
  oracles.revelation,
  oracles.furtherAnimals,
  orders.patron,
  plain.witchsFamiliar,
  talents.hex,
  orders.orderOfSamurai,
  talents.ragePower,
  talents.rangerTrap,
  magusArcana,
  talents.inspiringCommand,
  spells.mysteryOfRageProphet,
  spells.arcaneInvestigation,
  spells.expandedRepertoire,
  grandDiscovery,
  discovery,
  advancedMutagen,
  rogueTalent,
  talents.huntersTrick,
  talents.martialTraining,
  talents.gunTraining,
  plain.skillsOfExpert,
  weapons.simpleWeapon,
  plain.versatilePerformance,
  plain.extremeEndurance,
  plain.pointBlankMaster,
  plain.pitFighter,
  feats.bloodlineFeat,
  feats.metamagicFeat,
  feats.bonusFeat,
];
