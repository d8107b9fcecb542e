import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, daily, defence, features, namesake } from '../../features';

/** What fey and plants can do. */
export const ofFeyAndPlants: readonly PouvoirRow[] = [
  ...features('Ext', [
    told('txtComb', {
      id: 2840,
      ...namesake('Rot', 'Pourrissement', 'violet fungus', 'fongoïde violet'),
      ...attack,
      resume_EN: 'Flesh that you strike decays: 1d4 Strength and Constitution damage (Fortitude negates).',
      resume_FR:
        'La chair que vous frappez pourrit : affaiblissement de 1d4 en Force et en Constitution (Vigueur annule).',
    }),
    told('txtComb', {
      id: 4515,
      nom_EN: 'Hallucination Cloud',
      nom_FR: 'Nuage hallucinogène',
      ...attack,
      resume_EN: 'A cloud of spores gives those in it visions for 1d4 rounds (Fortitude negates).',
      resume_FR: "Un nuage de spores donne des visions pendant 1d4 rounds à ceux qui s'y trouvent (Vigueur annule).",
    }),
    told('txtComb', {
      id: 4516,
      nom_EN: 'Spores',
      nom_FR: 'Spores',
      ...attack,
      resume_EN: 'Your spores take root in the creatures that they reach (Fortitude negates).',
      resume_FR: "Vos spores s'enracinent dans les créatures qu'elles atteignent (Vigueur annule).",
    }),
    told('txtComb', {
      id: 4891,
      nom_EN: 'Pollen Spray',
      nom_FR: 'Nuage de pollen',
      ...attack,
      resume_EN: 'A ranged touch attack entrances one creature within 30 ft for 1d6 rounds (Will negates).',
      resume_FR:
        'Une attaque de contact à distance fascine une créature à 9 m ou moins pendant 1d6 rounds (Volonté annule).',
    }),
    told('txtComb', {
      id: 9528,
      nom_EN: 'Electric Fortitude',
      nom_FR: 'Vigueur électrique',
      resume_EN: 'Electricity gives you 1d4 temporary Constitution instead of damage; you lose 1 point an hour.',
      resume_FR:
        "L'électricité vous donne 1d4 points de Constitution temporaires au lieu de vous blesser ; vous en perdez 1 par heure.",
    }),
    told('txtComb', {
      id: 9530,
      nom_EN: 'Double Damage against Objects',
      nom_FR: 'Dégâts doublés contre les objets',
      resume_EN: 'When you make a full attack against an object or a building.',
      resume_FR: "Lors d'une attaque à outrance contre un objet ou un bâtiment.",
    }),
    told('txtComb', {
      id: 9531,
      nom_EN: 'Treespeech',
      nom_FR: 'Langage des arbres',
      resume_EN: 'You talk with plants, and most are friendly to you.',
      resume_FR: 'Vous parlez aux plantes, et la plupart vous sont amicales.',
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 2499,
      nom_EN: 'Pipes',
      nom_FR: 'Flûte de Pan',
      ...attack,
      resume_EN: 'Your pipes charm, frighten, lull or sway those within 60 ft (Will negates).',
      resume_FR: 'Votre flûte charme, effraie, endort ou influence ceux qui sont à 18 m ou moins (Volonté annule).',
    }),
    told('txtComb', {
      id: 2529,
      nom_EN: 'Invisibility',
      nom_FR: 'Invisibilité',
      sort_info_parant: true,
      ...attack,
      resume_EN: 'You stay invisible even when you attack, and can show yourself at will.',
      resume_FR: 'Vous restez invisible même en attaquant, et pouvez vous montrer à volonté.',
    }),
    told('txtComb', {
      id: 2530,
      nom_EN: 'Pixie Dust',
      nom_FR: 'Poussière de pixie',
      ...attack,
      ...daily,
      resume_EN:
        'A dusted arrow deals no damage but charms, wipes 5 minutes of memory or puts to sleep (Will negates).',
      resume_FR:
        "Une flèche saupoudrée n'inflige pas de dégâts mais charme, efface 5 minutes de souvenirs ou endort (Volonté annule).",
    }),
    told('txtComb', {
      id: 4864,
      ...namesake('Entangle', 'Enchevêtrement', 'assassin vine', 'liane meurtrière'),
      ...attack,
      resume_EN: 'Plants within 30 ft seize your foes, as with the entangle spell.',
      resume_FR: 'Les plantes à 9 m ou moins saisissent vos ennemis, comme avec le sort enchevêtrement.',
    }),
    told('txtComb', {
      id: 5836,
      nom_EN: 'Blinding Beauty',
      nom_FR: 'Beauté aveuglante',
      ...attack,
      resume_EN: 'Humanoids that look at you are blinded for good (Fortitude negates).',
      resume_FR: 'Les humanoïdes qui vous regardent sont aveuglés pour toujours (Vigueur annule).',
    }),
    {
      id: 5837,
      nom_EN: 'Inspiration',
      nom_FR: 'Inspiration',
      ...attack,
      activation_utile: true,
      variable_a_entrer: 'var',
      resume_EN:
        'Whoever carries your token has +4 on Will saves and on Craft and Perform checks. Enter your Charisma bonus: a bard performs for as many more rounds.',
      resume_FR:
        "Qui porte votre gage a +4 aux jets de Volonté et aux tests d'Artisanat et de Représentation. Indiquez votre bonus de Charisme : un barde joue autant de rounds de plus.",
      ...gives({
        JS_Vol_int: 4,
        txtComp: [
          'Inspiration - +4 (insight) on Craft and Perform checks',
          "Inspiration - +4 (intuition) aux tests d'Artisanat et de Représentation",
        ],
      }),
    },
    told('txtComb', {
      id: 5838,
      nom_EN: 'Stunning Glance',
      nom_FR: 'Regard étourdissant',
      ...attack,
      resume_EN: 'A look stuns a creature within 30 ft for 2d4 rounds (Fortitude negates).',
      resume_FR: 'Un regard étourdit une créature à 9 m ou moins pendant 2d4 rounds (Vigueur annule).',
    }),
    {
      id: 5839,
      nom_EN: 'Unearthly Grace',
      nom_FR: 'Grâce surnaturelle',
      ...defence,
      resume_EN: 'Your Charisma bonus adds to your saves, and to your AC as deflection.',
      resume_FR: "Votre bonus de Charisme s'ajoute à vos sauvegardes, et à votre CA en parade.",
    },
  ]),
  ...features('Mag', [
    told('txtComb', {
      id: 9529,
      nom_EN: 'Animate Trees',
      nom_FR: 'Animation des arbres',
      resume_EN: 'Up to two trees within 180 ft fight for you like treants, with one slam and a speed of 10 ft.',
      resume_FR:
        "Jusqu'à deux arbres à 54 m ou moins combattent pour vous comme des sylvaniens, avec un seul coup et une vitesse de 3 m.",
    }),
  ]),
];
