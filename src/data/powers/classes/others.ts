import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { choices, daily, defence, effects, features, namesake } from '../features';

/** Features of classes and archetypes that have little else of their own. */
export const otherClassPowers: readonly PouvoirRow[] = [
  // Classes of ordinary people
  ...choices('Nat', [
    { id: 4373, nom_EN: 'Class Skills [Expert]', nom_FR: 'Compétences de classe [Expert]' },
    {
      id: 4374,
      ...namesake('Simple Weapon Proficiency', "Maniement d'une arme courante", 'commoner', 'homme du peuple'),
    },
  ]),
  ...features('Ext', [
    { id: 5299, nom_EN: 'Spell Sage', nom_FR: 'Sage des sorts' },
    { id: 7378, nom_EN: 'Steady Charge', nom_FR: 'Charge maîtrisée', ...defence },
    {
      id: 8143,
      nom_EN: 'Poison Use',
      nom_FR: 'Utilisation du poison',
      ...gives({
        txtComb: [
          'Poison Use - you never poison yourself by accident when you apply poison to a weapon',
          'Utilisation du poison - vous ne vous empoisonnez jamais par accident en enduisant une arme de poison',
        ],
      }),
    },
  ]),
  ...features('Mag', [
    { id: 7390, nom_EN: 'False Face', nom_FR: 'Faux visage', ...daily },
    { id: 7391, nom_EN: 'Many Veils', nom_FR: 'Voiles multiples', ...daily },
  ]),
  ...effects('Mag', [{ id: 4656, nom_EN: 'Bolster', nom_FR: 'Renforcement', variable_a_entrer: 'var' }]),
  ...effects('Ext', [{ id: 7377, nom_EN: 'Defensive Parry', nom_FR: 'Parade défensive' }]),
  ...effects('Ext', [{ id: 5967, nom_EN: 'Keep Your Guard', nom_FR: 'En garde', variable_a_entrer: 'var' }], {
    type: 'activeDon',
  }),
  ...effects('Nat', [{ id: 7875, nom_EN: 'Ember Strike', nom_FR: 'Frappe de braise' }], { type: 'activeDon' }),
];
