/*
 * Derives one defence feat from each favoured enemy power within a run of ids and puts them under
 * a common head, whose conditions `withVariants` gathers from the variants.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { favouredEnemyPowers } from '../classes/training';
import { feats, withVariants } from './feat-rows';

/** Rangers can guard against each kind of enemy that they have chosen, but for oozes. */
const firstEnemy = 3771;
/**
 * Defences keep the order and gaps of the enemies: 3773 becomes 5520.
 */
const firstDefence = 5518;
/**
 * The run covers 3771 to 3800, and 3801 is already outside.
 */
const kinds = 30;

const head = { id: 10921, nom_EN: 'Favored Defense', nom_FR: 'Protection contre un ennemi juré' };

const variants = favouredEnemyPowers
  .filter(({ id }) => id >= firstEnemy && id < firstEnemy + kinds)
  .map(({ id, nom_EN, nom_FR = nom_EN }) => ({
    id: id - firstEnemy + firstDefence,
    toujours_actif: true,
    nom_EN: nom_EN.replace('Favored Enemy I', head.nom_EN),
    nom_FR: nom_FR.replace('Ennemi juré I', head.nom_FR),
    conditions: `pou:${id},//`,
  }));

export const favouredDefences: readonly PouvoirRow[] = feats(
  {
    cond_EN: 'Favored enemy of that kind',
    cond_FR: 'Ennemi juré de ce type',
    resume_EN: 'Half of your bonus against the enemy also protects you from it.',
    resume_FR: "La moitié de votre bonus contre l'ennemi vous protège aussi de lui.",
  },
  withVariants(head, variants),
);
