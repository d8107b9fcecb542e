import type { PouvoirRow } from '../../../../model/pouvoir';
import { asking } from '../../effects';
import { daily, effects, features, namesake } from '../../features';
import { mystery } from './revelation-rows';

/** Revelations of the mystery of life. */
export const lifeRevelations: readonly PouvoirRow[] = [
  ...mystery(115, [
    {
      id: 5172,
      nom_EN: 'Channel',
      nom_FR: 'Canalisation',
      ...daily,
      resume_EN: 'You channel positive energy like a cleric.',
      resume_FR: "Vous canalisez l'énergie positive comme un prêtre.",
    },
    {
      id: 5173,
      nom_EN: 'Energy Body',
      nom_FR: "Corps d'énergie",
      ...daily,
      resume_EN: 'You turn into pure energy that heals and harms.',
      resume_FR: 'Vous devenez une énergie pure qui soigne et blesse.',
    },
    {
      id: 5175,
      ...namesake('Combat Healer', 'Guérisseur de combat', 'oracle', 'oracle'),
      ...daily,
      niv_min_typ: 7,
      resume_EN: 'You can cast a cure spell as a swift action.',
      resume_FR: 'Vous lancez un sort de soins par une action rapide.',
    },
    {
      id: 5176,
      nom_EN: 'Life Link',
      nom_FR: 'Lien vital',
      resume_EN: 'You take over the wounds of your allies.',
      resume_FR: 'Vous prenez sur vous les blessures de vos alliés.',
    },
    {
      id: 5179,
      nom_EN: 'Delay Affliction',
      nom_FR: "Retarder l'affliction",
      ...daily,
      resume_EN: 'You hold back a disease or poison for hours.',
      resume_FR: 'Vous retardez une maladie ou un poison de plusieurs heures.',
    },
    {
      id: 5180,
      nom_EN: 'Enhanced Cures',
      nom_FR: 'Soins améliorés',
      resume_EN: 'Your level alone limits what your cure spells heal.',
      resume_FR: 'Seul votre niveau limite ce que soignent vos sorts de soins.',
    },
    {
      id: 5181,
      nom_EN: 'Spirit Boost',
      nom_FR: "Regain d'esprit",
      resume_EN: 'Excess healing becomes temporary hit points.',
      resume_FR: 'Les soins en excès deviennent des points de vie temporaires.',
    },
  ]),
  ...features('Ext', [
    { id: 5182, nom_EN: 'Final Revelation [Life]', nom_FR: 'Révélation finale [Vie]', domaine: 115 },
  ]),
  ...effects('Sur', [{ id: 5184, nom_EN: 'Energy Body', nom_FR: "Corps d'énergie", domaine: 115, ...asking('tout') }], {
    type: 'revelation',
  }),
];
