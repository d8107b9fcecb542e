/*
 * Gathers in one array, in English and French, what magic rods do, with helpers that wrap whole
 * groups of rows or fill in the effect of a single one. A rod with one simple effect is a single
 * row. A rod with several separate powers is split: its own row passes their ids to granting, and
 * the powers themselves stand in the last group. Weapon forms and a temporary bonus have groups of
 * their own as well. Only the ids written in its string tie a granting row to the rows it grants,
 * so an id has to change in both places at once.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { gives, granting, told } from '../effects';
import { daily, powers } from '../features';
import { limited, magic, onDemand, onWeapon } from './item-rows';

/**
 * Four groups are spread into one flat array, so a helper's shared settings reach only the rows
 * passed to it. Row 1706 grants 4389 to 4393, and row 1725 grants 4394 and 4395 while giving
 * charisme_alt 4 itself; those seven rows share the base object passed to powers. In 4393 and
 * 4395, typ_util_quot comes after ...daily because the later property wins in an object literal;
 * affecte in 1706 and 1736 follows its spread under the same rule. Row 1734 tells of the +4 in
 * words and 1735 holds it as CA_par and JS_res, so a change concerns both.
 */
export const rodPowers: readonly PouvoirRow[] = [
  ...magic([
    {
      id: 1698,
      nom_EN: 'Rod of Absorption',
      nom_FR: "Sceptre d'absorption",
      ...gives({
        txtComb: [
          'Rod of Absorption - absorbs spells aimed at you and stores their levels for your own',
          "Sceptre d'absorption - absorbe les sorts qui vous visent et garde leurs niveaux pour les vôtres",
        ],
      }),
    },
    told('txtComb', {
      id: 1699,
      nom_EN: 'Rod of Negation',
      nom_FR: "Sceptre d'annulation",
      resume_EN: 'A ranged touch attack dispels the magic of an item, as greater dispel magic does (CL 15).',
      resume_FR:
        "Une attaque de contact à distance dissipe la magie d'un objet, comme une dissipation suprême (NLS 15).",
    }),
    {
      id: 1700,
      nom_EN: 'Rod of Flame Extinguishing',
      nom_FR: "Sceptre d'extinction des feux",
      ...limited({
        txtComb: [
          'Rod of Flame Extinguishing - 1 charge puts out a large fire, 2 charges a magical one',
          "Sceptre d'extinction des feux - 1 charge éteint un grand feu, 2 charges un feu magique",
        ],
      }),
    },
    {
      id: 1701,
      nom_EN: 'Rod of Enemy Detection',
      nom_FR: 'Sceptre de détection des ennemis',
      ...limited({
        txtComb: [
          'Rod of Enemy Detection - 3/day, points out hostile creatures within 60 ft for 10 minutes',
          'Sceptre de détection des ennemis - 3/j, désigne les créatures hostiles à 18 m pendant 10 minutes',
        ],
      }),
    },
    {
      id: 1702,
      nom_EN: 'Rod of Metal and Mineral Detection',
      nom_FR: 'Sceptre de détection des métaux et des minéraux',
      ...gives({
        txtComp: [
          'Rod of Metal and Mineral Detection - points to the largest mass of a metal within 30 ft',
          "Sceptre de détection des métaux et des minéraux - indique la plus grande masse d'un métal à 9 m",
        ],
      }),
    },
    {
      id: 1703,
      nom_EN: 'Rod of Withering',
      nom_FR: 'Sceptre de flétrissement',
      ...gives({
        txtComb: [
          'Rod of Withering - a hit deals 1d4 Strength and 1d4 Constitution damage (Fortitude DC 17)',
          'Sceptre de flétrissement - un coup inflige 1d4 points de Force et 1d4 de Constitution (Vigueur DD 17)',
        ],
      }),
    },
    {
      id: 1704,
      nom_EN: 'Rod of Alertness',
      nom_FR: 'Sceptre de vigilance',
      ...limited({
        initiative_int: 1,
        pou_mag: '11///v_2352,2353,2354,2355,1039,2658,1095,2551,',
        txtComb: [
          'Rod of Alertness - 1/day, planted in the ground, it guards and helps allies within 120 ft',
          'Sceptre de vigilance - 1/j, planté dans le sol, il garde et aide les alliés à 36 m',
        ],
      }),
    },
    {
      id: 1705,
      nom_EN: 'Rod of the Viper',
      nom_FR: 'Sceptre de la vipère',
      ...limited({
        txtComb: [
          'Rod of the Viper - 1/day, its head becomes a venomous snake for 10 minutes',
          'Sceptre de la vipère - 1/j, sa tête devient un serpent venimeux pendant 10 minutes',
        ],
      }),
    },
    {
      id: 1706,
      excused: { noUses: 'Each of the five powers that it brings has its own.' },
      nom_EN: 'Rod of Thunder and Lightning',
      nom_FR: "Sceptre de l'orage",
      utilisations_quotidiennes: true,
      ...granting('4389,4390,4391,4392,4393,'),
      affecte: 'base,',
    },
    {
      id: 1725,
      nom_EN: 'Rod of Splendor',
      nom_FR: 'Sceptre de prestance',
      ...granting('4394,4395,', gives({ charisme_alt: 4 })),
    },
    {
      id: 1726,
      nom_EN: 'Rod of Security',
      nom_FR: 'Sceptre de sécurité',
      ...limited(
        {
          txtComb: [
            'Rod of Security - takes up to 200 creatures to a safe paradise; 200 days, shared by them',
            "Sceptre de sécurité - emmène jusqu'à 200 créatures dans un paradis sûr ; 200 jours, partagés entre elles",
          ],
        },
        's',
      ),
    },
    {
      id: 1727,
      nom_EN: 'Rod of Lordly Might',
      nom_FR: 'Sceptre des seigneurs de la guerre',
      ...gives({ pou_mag: '19///v_2590d14,2489d16,4396d17,' }),
    },
    {
      id: 1733,
      nom_EN: 'Rod of Rulership',
      nom_FR: 'Sceptre de suzeraineté',
      ...limited({
        txtComb: [
          'Rod of Rulership - 300 HD of creatures within 120 ft obey you; 500 minutes in all',
          'Sceptre de suzeraineté - 300 DV de créatures à 36 m vous obéissent ; 500 minutes en tout',
        ],
      }),
    },
    {
      id: 1734,
      nom_EN: 'Rod of Flailing',
      nom_FR: 'Sceptre du grand fléau',
      ...limited({
        txtComb: [
          'Rod of Flailing - 1/day, +4 to AC and saves for 10 minutes, as a free action',
          'Sceptre du grand fléau - 1/j, +4 à la CA et aux JS pendant 10 minutes, par une action libre',
        ],
      }),
    },
    {
      id: 1736,
      nom_EN: 'Rod of the Python',
      nom_FR: 'Sceptre du python',
      ...gives({
        txtComb: [
          'Rod of the Python - thrown to the ground, it becomes a giant snake that obeys you',
          'Sceptre du python - jeté au sol, il devient un serpent géant qui vous obéit',
        ],
      }),
      affecte: 'base,txtComb_FR,txtComb_EN,',
    },
    {
      id: 1737,
      nom_EN: 'Rod, Immovable',
      nomV_EN: 'Immovable Rod',
      nom_FR: 'Sceptre inamovible',
      ...gives({
        txtMan: [
          'Immovable Rod - stays where it is up to 8,000 pounds; Strength DC 30 to move it 10 ft',
          "Sceptre inamovible - reste en place jusqu'à 4 tonnes ; Force DD 30 pour le déplacer de 3 m",
        ],
      }),
    },
    {
      id: 1738,
      nom_EN: 'Rod of Wonder',
      nom_FR: 'Sceptre merveilleux',
      ...gives({
        txtComb: [
          'Rod of Wonder - a random effect at each use',
          'Sceptre merveilleux - un effet au hasard à chaque utilisation',
        ],
      }),
    },
    told('txtComb', {
      id: 9008,
      nom_EN: 'Rod of Cancellation',
      nom_FR: "Sceptre d'oblitération",
      resume_EN: 'Its touch drains an item of all magic (Will DC 23), once.',
      resume_FR: 'Son contact vide un objet de toute magie (Volonté DD 23), une seule fois.',
    }),
  ]),
  ...onWeapon('CC', [
    {
      id: 1728,
      nom_EN: 'Button 1 [+1 Flaming Longsword]',
      nom_FR: 'Bouton 1 [Épée longue de feu +1]',
      resume_EN: 'The rod becomes a +1 flaming longsword.',
      resume_FR: 'Le sceptre devient une épée longue de feu +1.',
    },
    {
      id: 1729,
      nom_EN: 'Button 2 [+4 Battleaxe]',
      nom_FR: "Bouton 2 [Hache d'armes +4]",
      resume_EN: 'The rod becomes a +4 battleaxe.',
      resume_FR: "Le sceptre devient une hache d'armes +4.",
    },
    {
      id: 1730,
      nom_EN: 'Button 3 [+3 Shortspear]',
      nom_FR: 'Bouton 3 [Épieu +3]',
      resume_EN: 'The rod becomes a +3 shortspear.',
      resume_FR: 'Le sceptre devient un épieu +3.',
    },
    {
      id: 1731,
      nom_EN: 'Button 3 [+3 Longspear]',
      nom_FR: 'Bouton 3 [Pique +3]',
      resume_EN: 'The rod becomes a +3 longspear.',
      resume_FR: 'Le sceptre devient une pique +3.',
    },
    {
      id: 1732,
      nom_EN: 'Button 3 [+3 Lance]',
      nom_FR: "Bouton 3 [Lance d'arçon +3]",
      resume_EN: 'The rod becomes a +3 lance.',
      resume_FR: "Le sceptre devient une lance d'arçon +3.",
    },
  ]),
  ...onDemand([
    {
      id: 1735,
      nom_EN: 'Rod of Flailing (protection)',
      nom_FR: 'Sceptre du grand fléau (protection)',
      resume_EN: '+4 (deflection) to AC and +4 (resistance) on saves, for 10 minutes.',
      resume_FR: '+4 (parade) à la CA et +4 (résistance) aux JS, pendant 10 minutes.',
      ...gives({ CA_par: 4, JS_res: 4 }),
    },
  ]),
  ...powers({ type: "pouvoir d'objet", typ_ExtSurMag: 'Mag', toujours_actif: true }, [
    told('txtComb', {
      id: 4389,
      nom_EN: 'Rod of Thunder and Lightning [Thunder]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Tonnerre]',
      resume_EN: 'It strikes as a +3 light mace and stuns (Fortitude DC 16).',
      resume_FR: 'Il frappe comme une masse légère +3 et étourdit (Vigueur DD 16).',
      ...daily,
    }),
    told('txtComb', {
      id: 4390,
      nom_EN: 'Rod of Thunder and Lightning [Lightning]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Foudre]',
      resume_EN: 'A hit deals +2d6 electricity damage.',
      resume_FR: "Un coup inflige +2d6 points de dégâts d'électricité.",
      ...daily,
    }),
    told('txtComb', {
      id: 4391,
      nom_EN: 'Rod of Thunder and Lightning [Thunderclap]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Coup de tonnerre]',
      resume_EN: 'As shout: 2d6 sonic damage, deaf for 2d6 rounds (Fortitude DC 16).',
      resume_FR: 'Comme cri : 2d6 points de dégâts de son, assourdi pendant 2d6 rounds (Vigueur DD 16).',
      ...daily,
    }),
    told('txtComb', {
      id: 4392,
      nom_EN: 'Rod of Thunder and Lightning [Lightning Stroke]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Coup de foudre]',
      resume_EN: 'A 200-ft bolt deals 9d6 electricity damage (Reflex DC 16).',
      resume_FR: "Un éclair de 60 m inflige 9d6 points de dégâts d'électricité (Réflexes DD 16).",
      ...daily,
    }),
    told('txtComb', {
      id: 4393,
      nom_EN: 'Rod of Thunder and Lightning [Thunder and Lightning]',
      nom_FR: 'Sceptre de tonnerre et de foudre [Tonnerre et foudre]',
      resume_EN: 'Thunderclap and lightning stroke at once, with 1s and 2s counted as 3s.',
      resume_FR: 'Coup de tonnerre et coup de foudre à la fois, les 1 et les 2 comptant pour 3.',
      ...daily,
      typ_util_quot: 's',
    }),
    told('txtComp', {
      id: 4394,
      nom_EN: 'Rod of Splendor [Clothing]',
      nom_FR: 'Sceptre de prestance [Vêtements]',
      resume_EN: 'It dresses you in finery for 12 hours.',
      resume_FR: 'Il vous pare de riches atours pendant 12 heures.',
      ...daily,
    }),
    told('txtComp', {
      id: 4395,
      nom_EN: 'Rod of Splendor [Palatial Tent]',
      nom_FR: 'Sceptre de prestance [Tente palatiale]',
      resume_EN: 'A pavilion that lodges and feeds 100 people for a day.',
      resume_FR: 'Un pavillon qui loge et nourrit 100 personnes pendant un jour.',
      ...daily,
      typ_util_quot: 's',
    }),
  ]),
];
