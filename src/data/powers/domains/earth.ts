import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, effects, features, manyADay, namesake } from '../features';

/** What the Earth domain and its subdomains give. */
export const earthPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    { id: 3765, ...namesake('Acid Dart', 'Fléchette acide', 'Earth', 'Terre'), ...attack, ...manyADay, domaine: 31 },
  ]),
  ...features('Ext', [
    {
      id: 3766,
      nom_EN: 'Acid Resistance',
      nom_FR: "Résistance à l'acide",
      ...defence,
      domaine: 31,
      resume_EN: 'You resist the energy of your element, and are immune to it at level 20.',
      resume_FR: "Vous résistez à l'énergie de votre élément, et y êtes immunisé au niveau 20.",
    },
  ]),
  ...features('Sur', [
    {
      id: 6254,
      nom_EN: 'Tunnel Runner',
      nom_FR: 'Coureur des tunnels',
      ...daily,
      domaine: 163,
      resume_EN: 'You climb stone like a spider, see farther in the dark and are stealthy and quick underground.',
      resume_FR:
        'Vous grimpez sur la pierre comme une araignée, voyez plus loin dans le noir et êtes discret et vif sous terre.',
    },
    { id: 6255, nom_EN: 'Metal Fist', nom_FR: 'Poing de métal', ...attack, ...manyADay, domaine: 164 },
    told('txtCA', {
      id: 8165,
      nom_EN: 'Fossil Form',
      nom_FR: 'Forme fossile',
      ...defence,
      domaine: 192,
      ...manyADay,
      resume_EN:
        'As a swift action you turn to stone: staggered, with hardness 2 and +2 against petrification (+2 and +1 more every 4 levels).',
      resume_FR:
        'Par une action rapide, vous devenez de pierre : chancelant, avec solidité 2 et +2 contre la pétrification (+2 et +1 tous les 4 niveaux).',
    }),
  ]),
  ...effects('Sur', [
    {
      id: 6256,
      nom_EN: 'Tunnel Runner',
      nom_FR: 'Coureur des tunnels',
      resume_EN: 'You climb stone like a spider, see farther in the dark and are stealthy and quick underground.',
      resume_FR:
        'Vous grimpez sur la pierre comme une araignée, voyez plus loin dans le noir et êtes discret et vif sous terre.',
    },
  ]),
];
