/** The domains, bloodlines, mysteries, schools and patrons that several files name, in alphabetical order. */
export const domainIds = {
  airDomain: 64,
  animalDomain: 12,
  aquaticBloodline: 67,
  arcaneBloodline: 95,
  artificeDomain: 1,
  battleMystery: 106,
  bonesMystery: 110,
  borealBloodline: 68,
  deepEarthBloodline: 96,
  earthDomain: 31,
  fireDomain: 13,
  firstDraconicBloodline: 75,
  flameMystery: 108,
  heavensMystery: 107,
  loreMystery: 112,
  natureMystery: 109,
  orderOfTheSword: 125,
  plantDomain: 14,
  purityDomain: 235,
  rageDomain: 190,
  serpentineBloodline: 100,
  shadowBloodline: 93,
  stoneMystery: 111,
  universalistSchool: 47,
  waterDomain: 11,
  waterPatron: 154,
  wavesMystery: 113,
  weatherDomain: 6,
  windMystery: 114,
} as const;

/** The run of bloodlines that have a Robe of Arcane Heritage, in the order of the robes. */
export const FIRST_BLOODLINE = 65;
export const LAST_BLOODLINE = 103;
