/*
 * Builds one flat list of rows, each with a numeric id and an English and a French name, for
 * cursed items and artifacts. The row literals go through one of two wrappers, `magic` or
 * `onDemand`, and the arrays these return are spread one after the other into the exported list.
 * Some rows also spread in fields from `asking` or `daily`, while others pass only their id and
 * names to the wrapper. All of this runs once, when the module loads, so the imported helpers must
 * be initialised by then.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { asking } from '../effects';
import { daily } from '../features';
import { magic, onDemand } from './item-rows';

/**
 * Ids rise within each group but not over the whole list: 7193 and 7196 come after 7484, so find a
 * row by its id, not by its position. The ten orbs, 2158 to 2167, spread `daily` before
 * `asking('tout')`; if both set the same key, the later spread wins, so keep that order. Both rows
 * given to `onDemand` set `activation_utile`, and each names its own `variable_a_entrer`,
 * `CompCon2` or `alig4`.
 */
export const cursedAndArtifactPowers: readonly PouvoirRow[] = [
  ...magic([
    { id: 2127, nom_EN: 'Stone of Weight', nom_FR: 'Pierre de charge', ...asking('tout') },
    { id: 2133, nom_EN: 'Helm of Opposite Alignment', nom_FR: "Heaume d'alignement opposé", ...asking('tout') },
    { id: 2135, nom_EN: 'Robe of Powerlessness', nom_FR: "Robe d'impuissance" },
    { id: 2149, nom_EN: 'Book of Infinite Spells', nom_FR: 'Livre des sorts infinis', ...asking('tout') },
    { id: 2154, nom_EN: 'The Shadowstaff', nom_FR: "Bâton d'ombre" },
    { id: 2157, nom_EN: 'Axe of the Dwarvish Lords', nom_FR: 'Hache des seigneurs nains' },
    { id: 2158, nom_EN: 'Orb of Dragonkind [White]', nom_FR: 'Orbe des dragons [Blanc]', ...daily, ...asking('tout') },
    { id: 2159, nom_EN: 'Orb of Dragonkind [Blue]', nom_FR: 'Orbe des dragons [Bleu]', ...daily, ...asking('tout') },
    { id: 2160, nom_EN: 'Orb of Dragonkind [Brass]', nom_FR: 'Orbe des dragons [Airain]', ...daily, ...asking('tout') },
    {
      id: 2161,
      nom_EN: 'Orb of Dragonkind [Silver]',
      nom_FR: 'Orbe des dragons [Argent]',
      ...daily,
      ...asking('tout'),
    },
    { id: 2162, nom_EN: 'Orb of Dragonkind [Gold]', nom_FR: 'Orbe des dragons [Or]', ...daily, ...asking('tout') },
    {
      id: 2163,
      nom_EN: 'Orb of Dragonkind [Bronze]',
      nom_FR: 'Orbe des dragons [Bronze]',
      ...daily,
      ...asking('tout'),
    },
    {
      id: 2164,
      nom_EN: 'Orb of Dragonkind [Copper]',
      nom_FR: 'Orbe des dragons [Cuivre]',
      ...daily,
      ...asking('tout'),
    },
    { id: 2165, nom_EN: 'Orb of Dragonkind [Black]', nom_FR: 'Orbe des dragons [Noir]', ...daily, ...asking('tout') },
    { id: 2166, nom_EN: 'Orb of Dragonkind [Red]', nom_FR: 'Orbe des dragons [Rouge]', ...daily, ...asking('tout') },
    { id: 2167, nom_EN: 'Orb of Dragonkind [Green]', nom_FR: 'Orbe des dragons [Vert]', ...daily, ...asking('tout') },
    { id: 7194, nom_EN: 'Perfect Golden Lute', nom_FR: "Luth d'or parfait", ...asking('tout') },
    { id: 7198, nom_EN: 'The Shield of the Sun', nom_FR: 'Le Bouclier du soleil', ...asking('tout') },
    { id: 7199, nom_EN: 'Fork of the Forgotten One', nom_FR: "Fourche de l'Oublié" },
    { id: 7200, nom_EN: 'Cloud Castle of the Storm King', nom_FR: 'Château des nuages du roi des tempêtes' },
    { id: 7201, nom_EN: 'The Moaning Diamond', nom_FR: 'Le Diamant gémissant' },
    { id: 7482, nom_EN: 'Shield of Aroden', nom_FR: "Bouclier d'Aroden", ...asking('tout') },
    { id: 7484, nom_EN: 'Blackaxe', nom_FR: 'Hache noire' },
  ]),
  ...onDemand([
    {
      id: 7193,
      nom_EN: 'Spindle of Perfect Knowledge',
      nom_FR: 'Fuseau de savoir parfait',
      activation_utile: true,
      variable_a_entrer: 'CompCon2',
      ...asking('tout'),
    },
    {
      id: 7196,
      nom_EN: 'Emblem of the Four Alignments',
      nom_FR: 'Emblème des quatre alignements',
      activation_utile: true,
      variable_a_entrer: 'alig4',
    },
  ]),
];
