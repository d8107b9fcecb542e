import type { PouvoirRow } from '../../../model/pouvoir';
import { told } from '../effects';
import { attack, daily, defence, features, manyADay } from '../features';

/** What the Rune domain and its subdomains give. */
export const runePowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    told('txtComb', {
      id: 3760,
      nom_EN: 'Blast Rune',
      nom_FR: 'Rune détonante',
      ...attack,
      ...manyADay,
      domaine: 29,
      resume_EN:
        'An unseen rune in an adjacent square deals acid, cold, electricity or fire damage to whoever enters it.',
      resume_FR:
        "Une rune invisible dans une case adjacente inflige des dégâts d'acide, de froid, d'électricité ou de feu à quiconque y entre.",
    }),
    told('txtSorts', {
      id: 3761,
      nom_EN: 'Spell Rune',
      nom_FR: 'Rune de sort',
      domaine: 29,
      resume_EN: 'Your blast rune can also carry a spell that targets whoever sets it off.',
      resume_FR: 'Votre rune détonante peut aussi porter un sort qui cible celui qui la déclenche.',
    }),
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 6316,
      nom_EN: 'Warding Rune',
      nom_FR: 'Rune de protection',
      ...defence,
      ...daily,
      domaine: 244,
      resume_EN: 'A creature that your blast rune damages can no longer attack you (Will negates).',
      resume_FR: 'Une créature que votre rune détonante blesse ne peut plus vous attaquer (Volonté annule).',
    }),
    told('txtComb', {
      id: 8186,
      nom_EN: 'Rune Shift',
      nom_FR: 'Déplacement de rune',
      domaine: 243,
      resume_EN:
        'As a swift action, you move a blast rune within 30 feet to any square next to you, even an occupied one.',
      resume_FR:
        'Par une action rapide, vous déplacez une rune détonante située à 9 m ou moins vers une case adjacente à vous, même occupée.',
    }),
  ]),
];
