import { FIRST_BLOODLINE, LAST_BLOODLINE } from '../../../model/ids/domains';
import type { PouvoirRow } from '../../../model/pouvoir';
import { bloodlines } from '../../domains/bloodlines';
import { gives, told } from '../effects';
import { daily } from '../features';
import { grades, limited, magic, onDemand } from './item-rows';

/** A robe for each bloodline, in the order of their ids. */
export const robesOfArcaneHeritage = bloodlines
  .filter(({ id }) => id >= FIRST_BLOODLINE && id <= LAST_BLOODLINE)
  .map(({ id, nom_EN, nom_FR }) =>
    told('txtSorts', {
      id: 7120 + id - FIRST_BLOODLINE,
      nom_EN: `Robe of Arcane Heritage [${nom_EN}]`,
      nom_FR: `Robe de l'héritage magique [${nom_FR}]`,
      resume_EN: 'You count four levels more for the powers of this bloodline.',
      resume_FR: 'Vous comptez quatre niveaux de plus pour les pouvoirs de ce lignage.',
    }),
  );

/** What items for the shoulders, the chest, the body and the waist do. */
export const clothesPowers: readonly PouvoirRow[] = [
  ...onDemand([
    {
      id: 1977,
      nom_EN: 'Cloak of the Manta Ray (in salt water)',
      nom_FR: 'Cape de la raie manta (en eau salée)',
      resume_EN: '+3 natural armor and a swim speed of 60 ft; you breathe water and look like a manta ray.',
      resume_FR:
        "+3 d'armure naturelle et une vitesse de nage de 18 m ; vous respirez sous l'eau et ressemblez à une raie manta.",
      pouvoirs_ajoutes_actifs: '2522,',
      ...gives({
        CA_nat: 3,
        VD_nag_change: 60,
        txtCA: [
          'Cloak of the Manta Ray - creatures take you for a manta ray',
          'Cape de la raie manta - on vous prend pour une raie manta',
        ],
      }),
    },
  ]),
  ...magic([
    ...grades(
      [
        [1774, 1],
        [1775, 2],
        [1776, 3],
        [1777, 4],
        [1778, 5],
      ],
      (JS_res) => ({
        nom_EN: `Cloak of Resistance +${JS_res}`,
        nom_FR: `Cape de résistance +${JS_res}`,
        ...gives({ JS_res }),
      }),
    ),
    {
      id: 1809,
      nom_EN: 'Robe of Bones',
      nom_FR: 'Robe des ossements',
      ...gives({
        txtComb: [
          'Robe of Bones - each patch taken off becomes an undead that obeys you',
          'Robe des ossements - chaque pièce détachée devient un mort-vivant qui vous obéit',
        ],
      }),
    },
    {
      id: 1813,
      nom_EN: 'Cloak of Elvenkind',
      nom_FR: 'Cape elfique',
      ...gives({ discretion_apt: 5 }),
    },
    {
      id: 1823,
      nom_EN: "Vestment, Druid's",
      nomV_EN: "Druid's Vestment",
      nom_FR: 'Chasuble de druide',
      pouvoirs_ajoutes_actifs: '4232,',
      ...gives({
        txtComb: [
          "Druid's Vestment - one more wild shape a day",
          'Chasuble de druide - une forme animale de plus par jour',
        ],
      }),
    },
    {
      id: 1960,
      nom_EN: 'Vest of Escape',
      nom_FR: "Gilet d'évasion",
      ...gives({ sabotage_apt: 4, evasion_apt: 6 }),
    },
    {
      id: 1970,
      nom_EN: 'Robe of Useful Items',
      nom_FR: 'Robe de camelot',
      ...gives({
        txtComp: [
          'Robe of Useful Items - each patch taken off becomes what it shows',
          "Robe de camelot - chaque pièce détachée devient l'objet qu'elle représente",
        ],
      }),
    },
    {
      id: 1976,
      nom_EN: 'Cloak of the Manta Ray',
      nom_FR: 'Cape de la raie manta',
      ...gives({
        txtComb: [
          'Underwater - in salt water you swim, breathe and look like a manta ray',
          "Sous l'eau - en eau salée, vous nagez, respirez et paraissez comme une raie manta",
        ],
      }),
    },
    { id: 1986, nom_EN: 'Robe of Blending', nom_FR: 'Robe de mimétisme', ...gives({ pou_mag: '10///1j_2577,' }) },
    {
      id: 2011,
      nom_EN: 'Cape of the Mountebank',
      nom_FR: 'Cape de prestidigitateur',
      ...gives({ pou_mag: '9///1j_2914,' }),
    },
    {
      id: 2020,
      nom_EN: "Robe, Monk's",
      nomV_EN: "Monk's Robe",
      nom_FR: 'Robe de moine',
      ...gives({}, 'CA_aut'),
    },
    {
      id: 2021,
      nom_EN: 'Cloak of Arachnida',
      nom_FR: "Cape de l'araignée",
      ...gives({
        pou_mag: '6///c_2844,///1j_2859,',
        txtJS: [
          'Poison - +2 (luck) on Fortitude saves against spiders',
          'Poison - +2 (chance) aux JS de Vigueur contre les araignées',
        ],
      }),
    },
    {
      id: 2022,
      nom_EN: 'Belt of Dwarvenkind',
      nom_FR: 'Ceinture des nains',
      ...gives({ vis_noi: 60, langue_sup: '16,' }, 'constitution_alt', 'txtJS', 'txtComp'),
    },
    {
      id: 2045,
      nom_EN: 'Cloak of Displacement, Minor',
      nomV_EN: 'Minor Cloak of Displacement',
      nom_FR: 'Cape de déplacement inférieure',
      ...gives({ txtCA: ['Displacement - 20% miss chance', "Déplacement - 20% d'échec"] }),
    },
    {
      id: 2046,
      nom_EN: 'Cloak of Displacement, Major',
      nom_FR: 'Cape de déplacement supérieure',
      ...daily,
      ...gives({
        txtCA: ['Displacement - 50% miss chance, 15 rounds a day', "Déplacement - 50% d'échec, 15 rounds par jour"],
      }),
    },
    told('txtComp', {
      id: 2051,
      nom_EN: 'Cloak of the Bat',
      nom_FR: 'Cape de la chauve-souris',
      resume_EN: 'You can hang from a ceiling; its spells work in darkness only.',
      resume_FR: "Vous pouvez vous suspendre au plafond ; ses sorts n'agissent que dans l'obscurité.",
      ...gives({ pou_mag: '7///v_2599,2544,', discretion_apt: 5 }),
    }),
    told('txtComb', {
      id: 2056,
      nom_EN: 'Robe of Scintillating Colors',
      nom_FR: 'Robe prismatique',
      resume_EN:
        '10 rounds a day, all who look at you within 30 ft: Will DC 16 or dazed for 1d4+1 rounds; 10% more concealment each round, up to 50%.',
      resume_FR:
        "10 rounds par jour, qui vous regarde à 9 m : Volonté DD 16 ou hébété pendant 1d4+1 rounds ; 10% de camouflage de plus par round, jusqu'à 50%.",
      ...limited({}),
    }),
    {
      id: 2100,
      nom_EN: 'Wings of Flying',
      nom_FR: 'Ailes de vol',
      ...gives({ VD_vol_change: 60, vol_man: 3, vol: 5 }),
    },
    told('txtComb', {
      id: 2101,
      nom_EN: 'Cloak of Etherealness',
      nom_FR: 'Cape éthérée',
      resume_EN: '10 minutes a day, you are ethereal.',
      resume_FR: '10 minutes par jour, vous êtes éthéré.',
      ...limited({}),
    }),
    told('txtComb', {
      id: 2104,
      nom_EN: 'Robe of Stars',
      nom_FR: 'Robe étoilée',
      resume_EN: '6 stars a month can be thrown as +5 shuriken; it takes you to the Astral Plane at will.',
      resume_FR:
        '6 étoiles par mois se lancent comme des shuriken +5 ; elle vous emmène à volonté dans le plan Astral.',
      ...limited({ JS_cha: 1 }, 'o'),
    }),
    { id: 2109, nom_EN: 'Robe of the Archmagi [White]', nom_FR: "Robe d'archimage [Blanche]" },
    { id: 2110, nom_EN: 'Robe of the Archmagi [Gray]', nom_FR: "Robe d'archimage [Grise]" },
    { id: 2111, nom_EN: 'Robe of the Archmagi [Black]', nom_FR: "Robe d'archimage [Noire]" },
    { id: 2112, nom_EN: 'Mantle of Faith', nom_FR: 'Chasuble de la foi', ...gives({ RD_mal: 5 }) },
    {
      id: 2115,
      nom_EN: 'Mantle of Spell Resistance',
      nom_FR: 'Chasuble de résistance à la magie',
      ...gives({ RM: 21 }),
    },
    told('txtComp', {
      id: 2118,
      nom_EN: 'Robe of Eyes',
      nom_FR: 'Robe de vision totale',
      resume_EN:
        'You see all around, invisible and ethereal things within 120 ft too; you cannot avert your eyes from a gaze.',
      resume_FR:
        "Vous voyez tout autour de vous, même l'invisible et l'éthéré à 36 m ; vous ne pouvez pas détourner les yeux d'un regard.",
      ...gives({ vis_noi: 120, perception_apt: 10, imm_prise_en_tenaille: true }),
    }),
    { id: 4232, nom_EN: "Druid's Vestment", nom_FR: 'Tenue du druide' },
    { id: 7040, nom_EN: 'Muleback Cords', nom_FR: 'Cordes du mulet' },
    told('txtComp', {
      id: 7041,
      nom_EN: 'All Tools Vest',
      nom_FR: 'Veste à outils',
      resume_EN: '1/day, its pockets give the tools of any one Craft.',
      resume_FR: "1/j, ses poches fournissent les outils d'un Artisanat au choix.",
      ...limited({}),
    }),
    { id: 7098, nom_EN: 'Sash of the War Champion', nom_FR: 'Écharpe du champion' },
    ...robesOfArcaneHeritage,
    { id: 7160, nom_EN: 'Vest of the Cockroach', nom_FR: 'Veste du cafard' },
  ]),
];
