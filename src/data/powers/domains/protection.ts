import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, told } from '../effects';
import { attack, aura, daily, defence, effects, features, manyADay, namesake } from '../features';

/** What the Protection domain and its subdomains give. */
export const protectionPowers: readonly PouvoirRow[] = [
  ...features('Mag', [
    {
      id: 3754,
      nom_EN: 'Resistant Touch',
      nom_FR: 'Toucher de résistance',
      ...defence,
      ...manyADay,
      activation_utile: true,
      variable_a_entrer: 'tar_casVar',
      domaine: 27,
      resume_EN: 'You pass your resistance bonus on saves to an ally for 1 minute. Enter the bonus.',
      resume_FR: 'Vous cédez votre bonus de résistance aux sauvegardes à un allié pendant 1 minute. Indiquez-le.',
    },
    told('txtCA', {
      id: 8181,
      nom_EN: 'Sheltering Walls',
      nom_FR: 'Murs protecteurs',
      ...defence,
      domaine: 234,
      ...manyADay,
      resume_EN: 'The creature that you touch has partial cover for 1 round, and longer at higher levels.',
      resume_FR: "La créature touchée bénéficie d'un abri partiel pendant 1 round, davantage à plus haut niveau.",
    }),
  ]),
  ...features('Sur', [
    {
      id: 3755,
      nom_EN: 'Aura of Protection',
      nom_FR: 'Aura de protection',
      ...aura,
      ...daily,
      activation_utile: true,
      variable_a_entrer: 'nls',
      domaine: 27,
      resume_EN: 'You and allies within 30 feet gain a deflection bonus and resistance to all energies.',
      resume_FR: 'Vous et les alliés à 9 m ou moins gagnez un bonus de parade et une résistance à toutes les énergies.',
    },
    told('txtCA', {
      id: 4638,
      nom_EN: 'Deflection Aura',
      nom_FR: 'Aura de parade',
      ...defence,
      ...daily,
      domaine: 122,
      resume_EN: 'You and allies within 20 feet gain +2 (deflection) to AC and CMD.',
      resume_FR: 'Vous et les alliés à 6 m ou moins gagnez +2 (parade) à la CA et au DMD.',
    }),
    told('txtJS', {
      id: 4639,
      nom_EN: 'Purifying Touch',
      nom_FR: 'Contact purificateur',
      ...daily,
      domaine: 235,
      resume_EN: 'The creature that you touch gets a new save against each effect that it suffers.',
      resume_FR: "La créature touchée refait un jet de sauvegarde contre chaque effet qu'elle subit.",
    }),
    told('txtCA', {
      id: 8182,
      nom_EN: 'Taboo',
      nom_FR: 'Tabou',
      ...attack,
      domaine: 236,
      ...manyADay,
      resume_EN: 'As an immediate action, you give a creature that hits you the penalty on saves for 1 minute.',
      resume_FR:
        'Par une action immédiate, vous imposez pendant 1 minute le malus aux sauvegardes à une créature qui vous frappe.',
    }),
  ]),
  ...features('Ext', [
    { id: 3753, ...namesake('Resistance', 'Résistance', 'Protection', 'Protection'), ...defence, domaine: 27 },
  ]),
  ...effects('Sur', [
    {
      id: 4640,
      nom_EN: 'Deflection Aura',
      nom_FR: 'Aura de parade',
      variable_a_entrer: 'tar_cas',
      ...gives({ CA_par: 2 }),
      resume_EN: 'You gain +2 (deflection) to AC and CMD.',
      resume_FR: 'Vous gagnez +2 (parade) à la CA et au DMD.',
    },
  ]),
];
