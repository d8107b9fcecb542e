import type { PouvoirRow } from '../../model/pouvoir';
import { afflictions } from '../afflictions';

/** Characters store these ids: each is a fixed number and the id of the affliction. */
const sufferedId = (affliction: number) => 9800 + affliction;
export const carriedPoisonId = (affliction: number) => 10800 + affliction;

export const poisonsForSale = afflictions.filter(({ prix }) => prix);

const summaries = {
  poison: ['You are poisoned.', 'Vous êtes empoisonné.'],
  maladie: ['You have caught a disease.', 'Vous avez contracté une maladie.'],
  malediction: ['You are under a curse.', "Vous êtes sous le coup d'une malédiction."],
} as const;

/** What stands for an affliction in play: one power for who suffers from it, and one for who carries a dose. */
export const afflictionPowers: readonly PouvoirRow[] = [
  ...afflictions.map(({ id, nom_EN = '', nom_FR, type = 'poison', ExtSurMag = 'Ext' }) => ({
    id: sufferedId(id),
    nom_EN,
    nom_FR,
    type: 'affliction',
    typ_ExtSurMag: ExtSurMag,
    affliction: id,
    activation_utile: true,
    effet_nefaste: true,
    resume_EN: summaries[type][0],
    resume_FR: summaries[type][1],
  })),
  ...poisonsForSale.map(({ id, nom_EN, nom_FR }) => ({
    id: carriedPoisonId(id),
    nom_EN: `${nom_EN} [dose]`,
    nom_FR: `${nom_FR} [dose]`,
    type: 'objet',
    affliction: id,
    toujours_actif: true,
  })),
];
