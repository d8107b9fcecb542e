/*
 * Lists the Hellknight's powers by name and tags alone, without summaries or text lines. Five
 * groups are spread into one list; choices are kept apart from plain features, which is why Sur
 * and Ext both occur twice. Shared tags such as daily, attack and defence are combined freely on
 * one row.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { attack, aura, choices, daily, defence, features, meleeMode, namesake, onAttacks } from '../../features';

/**
 * The three Discipline choices bear the same name, so namesake receives the level (3, 6 or 9) to
 * tell them apart, where other rows pass the class. Rows 7603 and 7615 have no nom_FR; their names
 * are spelled alike in both languages. When tags are combined, as in 7599, a later spread wins
 * over an earlier one on a shared field.
 */
export const hellknightPowers: readonly PouvoirRow[] = [
  ...features('Sur', [
    { id: 7599, nom_EN: 'Smite Chaos', nom_FR: 'Châtiment du Chaos', ...defence, ...daily, ...meleeMode },
    { id: 7608, nom_EN: 'Censor', nom_FR: 'Censure', ...attack, ...daily },
    { id: 7610, nom_EN: 'Onslaught', nom_FR: 'Assaut', ...daily },
    { id: 7612, nom_EN: 'Shackle', nom_FR: 'Entrave', ...attack, ...daily },
    { id: 7615, nom_EN: 'Vigilance', ...daily },
    { id: 7616, nom_EN: 'Wrack', nom_FR: 'Supplice', ...attack, ...daily },
    { id: 7620, nom_EN: 'Infernal Armor', nom_FR: 'Armure infernale', ...defence },
    { id: 7621, nom_EN: "Hell's Knight", nom_FR: "Chevalier de l'Enfer", ...defence, ...onAttacks },
  ]),
  ...features('Mag', [
    { id: 7598, nom_EN: 'Detect Chaos', nom_FR: 'Détection du Chaos' },
    { id: 7601, ...namesake('Discern Lies', 'Détection du mensonge', 'hellknight', 'chevalier infernal'), ...daily },
    { id: 7607, nom_EN: 'Brand', nom_FR: 'Marque', ...daily },
    { id: 7613, nom_EN: 'Summon Devil', nom_FR: 'Convocation de diable', ...daily },
    { id: 7614, nom_EN: 'Tracker', nom_FR: 'Pisteur', ...daily },
  ]),
  ...choices('Ext', [
    { id: 7600, ...namesake('Order', 'Ordre', 'hellknight', 'chevalier infernal') },
    { id: 7604, ...namesake('Discipline', 'Discipline', 'level 3', 'niveau 3') },
    { id: 7605, ...namesake('Discipline', 'Discipline', 'level 6', 'niveau 6') },
    { id: 7606, ...namesake('Discipline', 'Discipline', 'level 9', 'niveau 9') },
    { id: 7618, ...namesake('Force of Will', 'Force de volonté', 'hellknight', 'chevalier infernal') },
  ]),
  ...features('Ext', [
    { id: 7597, nom_EN: 'Aura of Law', nom_FR: 'Aura de loi', ...aura },
    { id: 7602, nom_EN: 'Hellknight Armor', nom_FR: 'Armure de Chevalier Infernal' },
    { id: 7603, nom_EN: 'Disciplines' },
    { id: 7609, nom_EN: 'Fearsomeness', nom_FR: 'Aspect effroyable', ...daily },
    { id: 7619, nom_EN: 'Lawbringer', nom_FR: 'Porteur de la loi', ...attack },
  ]),
  ...choices('Sur', [{ id: 7611, nom_EN: 'Pentamic Faith', nom_FR: 'Foi pentamique' }]),
];
