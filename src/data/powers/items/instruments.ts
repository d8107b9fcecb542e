import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { daily, powers } from '../features';
import { limited, magic } from './item-rows';

/** What pipes, horns, harps, drums and chimes do. */
export const instrumentPowers: readonly PouvoirRow[] = [
  ...magic([
    {
      id: 1791,
      nom_EN: 'Pipes of the Sewers',
      nom_FR: "Flûte d'Hamelin",
      ...gives({
        txtComb: [
          'Pipes of the Sewers - 1d3 rat swarms come; a DC 10 Perform check controls them',
          "Flûte d'Hamelin - 1d3 nuées de rats accourent ; un test de Représentation DD 10 les contrôle",
        ],
      }),
    },
    { id: 1802, nom_EN: 'Pipes of Sounding', nom_FR: 'Flûte à bruitages', ...gives({ pou_mag: '2///v_1100,' }) },
    { id: 1808, nom_EN: 'Horn of Fog', nom_FR: 'Corne de brume', ...gives({ pou_mag: '3///v_1074,' }) },
    {
      id: 1818,
      nom_EN: 'Chime of Opening',
      nom_FR: "Carillon d'ouverture",
      ...gives({ pou_mag: '11///v_2591,' }),
    },
    {
      id: 1969,
      nom_EN: 'Pipes of Haunting',
      nom_FR: 'Flûte de hantise',
      utilisations_quotidiennes: true,
      ...gives({
        txtComb: [
          'Pipes of Haunting - 2/day, all within 30 ft: Will DC 13 or frightened for 4 rounds',
          'Flûte de hantise - 2/j, tous à 9 m : Volonté DD 13 ou effrayés pendant 4 rounds',
        ],
      }),
    },
    {
      id: 1973,
      nom_EN: 'Horn of Goodness/evil',
      nom_FR: 'Cor du Bien/du Mal',
      ...gives({}, 'pou_mag', 'txtComb'),
    },
    { id: 1978, nom_EN: 'Harp of Charming', nom_FR: 'Harpe de suggestion', ...gives({ pou_mag: '5///v_2488d14,' }) },
    { id: 2019, nom_EN: 'Lyre of Building', nom_FR: 'Lyre de bâtisseur', ...granting('4397,4398,') },
    {
      id: 2032,
      nom_EN: 'Chime of Interruption',
      nom_FR: "Carillon d'interruption",
      ...gives({
        txtComb: [
          'Chime of Interruption - for 3 minutes, spells within 30 ft need a concentration check of DC 15 + spell level',
          "Carillon d'interruption - pendant 3 minutes, les sorts à 9 m exigent un test de concentration DD 15 + niveau du sort",
        ],
      }),
    },
    {
      id: 2039,
      nom_EN: 'Horn of Blasting',
      nom_FR: 'Cor de dévastation',
      ...limited({
        txtComb: [
          'Horn of Blasting - 1/day, a 40-ft cone deals 5d6 sonic damage and deafens (Fortitude DC 16)',
          'Cor de dévastation - 1/j, un cône de 12 m inflige 5d6 points de dégâts de son et assourdit (Vigueur DD 16)',
        ],
      }),
    },
    {
      id: 2040,
      nom_EN: 'Horn of Blasting, Greater',
      nomV_EN: 'Greater Horn of Blasting',
      nom_FR: 'Cor de dévastation supérieur',
      ...limited({
        txtComb: [
          'Greater Horn of Blasting - 1/day, a 40-ft cone deals 10d6 sonic damage, stuns and deafens (Fortitude DC 19)',
          'Cor de dévastation supérieur - 1/j, un cône de 12 m inflige 10d6 points de dégâts de son, étourdit et assourdit (Vigueur DD 19)',
        ],
      }),
    },
    { id: 2088, nom_EN: 'Drums of Panic', nom_FR: 'Timbales de panique', ...gives({ pou_mag: '7///1j_2489d16,' }) },
    told('txtComb', {
      id: 9050,
      nom_EN: 'Horn of Valhalla',
      nom_FR: 'Cor du Valhalla',
      resume_EN: 'Once a week, it summons barbarians who fight for you for 1 hour.',
      resume_FR: 'Une fois par semaine, il convoque des barbares qui combattent pour vous pendant 1 heure.',
    }),
    { id: 7100, nom_EN: 'Horn of the Huntmaster', nom_FR: 'Corne du grand veneur', ...daily },
    { id: 7107, nom_EN: 'Doomharp', nom_FR: 'Harpe du destin' },
    told('txtComb', {
      id: 7162,
      nom_EN: 'Horn of Antagonism',
      nom_FR: "Corne d'antagonisme",
      resume_EN: '1/day, a ranger dazes one kind of favored enemy within 90 ft for 1d4 rounds (Will DC 13).',
      resume_FR: "1/j, un rôdeur hébète un type d'ennemi juré à 27 m pendant 1d4 rounds (Volonté DD 13).",
      ...limited({}),
    }),
  ]),
  ...powers({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', toujours_actif: true }, [
    told('txtComp', {
      id: 4397,
      nom_EN: 'Lyre of Building [Protection]',
      nom_FR: 'Lyre de bâtisseur [Protection]',
      resume_EN: 'For 30 minutes, nothing damages buildings within 300 ft.',
      resume_FR: "Pendant 30 minutes, rien n'endommage les constructions à 90 m.",
      ...daily,
    }),
    told('txtComp', {
      id: 4398,
      nom_EN: 'Lyre of Building [Construction]',
      nom_FR: 'Lyre de bâtisseur [Construction]',
      resume_EN: '30 minutes of play do the work of 100 builders in 3 days.',
      resume_FR: '30 minutes de musique font le travail de 100 ouvriers en 3 jours.',
      ...daily,
      typ_util_quot: 's',
    }),
  ]),
];
