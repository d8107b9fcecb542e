/*
 * Lists powers of particular creatures by passing short entries to features, grouped by the nature
 * code given as its first argument. The results are spread into one flat array, and monster goes
 * along with every call so that the groups share the same type. Entries add attack, defence or
 * daily where these apply, and the ones that need a number from the player, such as Feed, set
 * variable_a_entrer. Ids do not follow the order of the list, so a new entry's id has to be
 * checked against the whole of it. Several, such as 2425 and 2469, also stand in ofAnimals with
 * summaries and effects, so renaming or renumbering one concerns both lists.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { attack, daily, defence, features, namesake } from '../features';

/**
 * Passed as the third argument of each features call below, whereas the calls in ofAnimals leave
 * that argument out. A new group added here needs it too, to be given the same type as its
 * neighbours. The value matches the type written on the rows of abilityDamage, so the two should
 * change together. The const assertion keeps the literal 'pouvoir de monstre' as the property's
 * type; without it TypeScript would widen it to string.
 */
const monster = { type: 'pouvoir de monstre' } as const;

/** What single kinds of creatures can do. Forms, companions and summoned creatures bring some of it to players. */
export const bestiaryPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      { id: 2425, nom_EN: 'Docile' },
      { id: 2433, nom_EN: 'Vermin Empathy', nom_FR: 'Empathie avec la vermine' },
      { id: 2434, ...namesake('Hatred', 'Haine', 'mite', 'mite'), ...attack },
      { id: 2435, nom_EN: 'Ink Cloud', nom_FR: "Nuage d'encre", ...defence },
      { id: 2437, nom_EN: 'Strong Webs', nom_FR: 'Toiles solides', ...attack },
      { id: 2439, nom_EN: 'Earth Glide', nom_FR: 'Nage dans la terre' },
      { id: 2460, nom_EN: 'Tongue', nom_FR: 'Langue', ...attack },
      { id: 2462, nom_EN: 'Stampede', nom_FR: 'Débandade', ...attack },
      { id: 2468, nom_EN: 'Death Roll', nom_FR: 'Vrille mortelle', ...attack },
      { id: 2470, nom_EN: 'Sprint' },
      { id: 2500, nom_EN: 'Sudden Strike', nom_FR: 'Frappe soudaine', ...attack },
      { id: 2517, nom_EN: 'Powerful Bite', nom_FR: 'Morsure puissante', ...attack },
      { id: 3600, nom_EN: 'Attach', nom_FR: 'Fixation', ...attack },
      { id: 4234, nom_EN: 'Gore of the Goat of Travail', nom_FR: 'Corne de la chèvre des titans' },
      { id: 4548, nom_EN: 'Madness', nom_FR: 'Folie' },
      { id: 4613, nom_EN: 'Trap Master', nom_FR: 'Maître des pièges' },
      { id: 4828, nom_EN: 'Cold', nom_FR: 'Froid', ...attack },
      { id: 7247, nom_EN: 'Powerful Leaper', nom_FR: 'Sauteur puissant' },
      { id: 4780, nom_EN: 'Far Grab', nom_FR: 'Étreinte étendue', ...attack },
      { id: 4877, nom_EN: 'Boundless Grab', nom_FR: 'Étreinte sans limite', ...attack },
    ],
    monster,
  ),
  ...features(
    'Ext',
    [{ id: 2469, ...namesake('Rage', 'Rage', 'animal', 'animal'), ...attack, ...daily, activation_utile: true }],
    monster,
  ),
  ...features(
    'Sur',
    [
      { id: 4233, nom_EN: 'Smoke', nom_FR: 'Fumée', ...attack },
      { id: 4513, nom_EN: 'Feed', nom_FR: 'Festin', activation_utile: true, variable_a_entrer: 'var' },
      {
        id: 4541,
        nom_EN: 'Consume Life',
        nom_FR: 'Absorption de vie',
        activation_utile: true,
        variable_a_entrer: 'var',
      },
      { id: 4837, nom_EN: 'Heartstone', nom_FR: 'Pierre de cœur' },
      { id: 5839, nom_EN: 'Unearthly Grace', nom_FR: 'Grâce surnaturelle', ...defence },
      { id: 7219, nom_EN: 'Detect Thoughts', nom_FR: 'Détection des pensées' },
    ],
    monster,
  ),
  ...features('Mag', [{ id: 4870, nom_EN: 'True Seeing', nom_FR: 'Vision lucide' }], monster),
  ...features('Nat', [{ id: 2532, nom_EN: 'Augment Summoning', nom_FR: 'Convocations supérieures' }], monster),
];
