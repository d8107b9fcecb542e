import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, aura, daily, effects, features, manyADay, namesake } from '../features';

/** What the Repose domain and its subdomains give. */
export const reposePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3756, nom_EN: 'Gentle Rest', nom_FR: 'Engourdissement', ...attack, ...manyADay, domaine: 28 },
  ]),
  ...features('Sur', [
    told('txtJS', {
      id: 3757,
      nom_EN: 'Ward Against Death',
      nom_FR: 'Protection contre la mort',
      ...aura,
      ...daily,
      domaine: 28,
      resume_EN: 'Living creatures within 30 feet are immune to death effects and energy drain.',
      resume_FR: "Les êtres vivants à 9 m ou moins sont immunisés contre les effets de mort et l'absorption d'énergie.",
    }),
    told('txtComb', {
      id: 6314,
      nom_EN: 'Touch the Spirit World',
      nom_FR: 'Contact avec le monde des esprits',
      ...manyADay,
      domaine: 238,
      resume_EN:
        'A weapon that you touch strikes incorporeal creatures as a magic one, or as a ghost touch weapon if it is magic.',
      resume_FR:
        'Une arme que vous touchez frappe les intangibles comme une arme magique, ou comme une arme spectrale si elle est magique.',
    }),
    told('txtComp', {
      id: 6315,
      ...namesake('Speak with Dead', 'Communication avec les morts', 'Ancestors', 'Ancêtres'),
      ...daily,
      domaine: 237,
      resume_EN: 'Each use lets you ask a dead creature one question.',
      resume_FR: 'Chaque utilisation vous permet de poser une question à un mort.',
    }),
  ]),
  ...effects('Sur', [
    {
      id: 3758,
      nom_EN: 'Ward Against Death',
      nom_FR: 'Protection contre la mort',
      variable_a_entrer: 'tar_cas',
      resume_EN: 'You are immune to death effects and energy drain.',
      resume_FR: "Vous êtes immunisé contre les effets de mort et l'absorption d'énergie.",
    },
  ]),
];
