import type { PouvoirRow } from '../../../../model/pouvoir';
import { gives, told } from '../../effects';
import { attack, aura, daily, defence, features, namesake } from '../../features';

/** What undead and constructs can do. */
export const ofUndeadAndConstructs: readonly PouvoirRow[] = [
  ...features('Ext', [
    told('txtComb', {
      id: 4819,
      nom_EN: 'Cursed Wound',
      nom_FR: 'Blessure maudite',
      ...attack,
      resume_EN:
        'The wounds that you deal do not heal by themselves, and spells mend them only with a DC 26 caster level check.',
      resume_FR:
        "Les blessures que vous infligez ne guérissent pas seules, et les sorts ne les soignent qu'avec un test de NLS DD 26.",
    }),
    told('txtComb', {
      id: 4825,
      nom_EN: 'Powerful Blows',
      nom_FR: 'Coups puissants',
      ...attack,
      resume_EN: 'Your slams add half as much again of your Strength bonus and threaten on 19-20.',
      resume_FR: 'Vos coups ajoutent une fois et demie votre bonus de Force et ont une zone de critique de 19-20.',
    }),
    told('txtComb', {
      id: 4828,
      nom_EN: 'Cold',
      nom_FR: 'Froid',
      ...attack,
      resume_EN: 'Your touch, and any natural attack against you, deals 1d6 cold damage.',
      resume_FR: 'Votre contact, comme toute attaque naturelle contre vous, inflige 1d6 points de dégâts de froid.',
    }),
    told('txtComb', {
      id: 4829,
      nom_EN: 'Icy Destruction',
      nom_FR: 'Destruction glaciale',
      ...attack,
      resume_EN: 'When you are destroyed you burst: 3d6 slashing and 2d6 cold damage within 10 ft (Reflex half).',
      resume_FR:
        'Détruit, vous éclatez : 3d6 points de dégâts tranchants et 2d6 de froid à 3 m à la ronde (Réflexes 1/2).',
    }),
    told('txtComb', {
      id: 9540,
      nom_EN: 'Opportune',
      nom_FR: 'Opportuniste',
      resume_EN: 'You make attacks of opportunity as if your reach were 5 ft.',
      resume_FR: "Vous portez vos attaques d'opportunité comme si vous aviez une allonge d'une case.",
    }),
  ]),
  ...features('Sur', [
    told('txtComb', {
      id: 10929,
      nom_EN: 'Telepathic Link',
      nom_FR: 'Lien télépathique',
      resume_EN:
        'You cannot speak, but your maker knows all that you know, and sees and hears with you, up to 1,500 ft.',
      resume_FR:
        "Vous ne parlez pas, mais votre créateur sait tout ce que vous savez, et voit et entend avec vous, jusqu'à 450 m.",
    }),
    told('txtComb', {
      id: 4497,
      nom_EN: 'Lifesense',
      nom_FR: 'Perception de la vie',
      resume_EN: 'You notice and locate living creatures within 60 ft, as with blindsight.',
      resume_FR: 'Vous repérez les vivants à 18 m ou moins, comme par vision aveugle.',
      particularite: false,
      ...gives({ ajout_sens: true }),
    }),
    told('txtComb', {
      id: 4498,
      nom_EN: 'Unnatural Aura',
      nom_FR: 'Aura surnaturelle',
      ...aura,
      resume_EN: 'Animals will not come near you, and panic when they are made to.',
      resume_FR: 'Les animaux refusent de vous approcher, et paniquent si on les y force.',
    }),
    told('txtComb', {
      id: 4550,
      nom_EN: 'Devour Soul',
      nom_FR: "Dévorer l'âme",
      ...attack,
      resume_EN: 'A touch deals 12d6+18 damage (Fortitude reduces it to 3d6+18) and traps the soul of whom it slays.',
      resume_FR:
        "Un contact inflige 12d6+18 points de dégâts (3d6+18 avec un jet de Vigueur) et piège l'âme de celui qu'il tue.",
    }),
    told('txtComb', {
      id: 4818,
      nom_EN: 'Haste',
      nom_FR: 'Rapidité',
      ...attack,
      ...daily,
      resume_EN: 'After a round of combat you can haste yourself for 3 rounds, as a free action.',
      resume_FR: 'Après un round de combat, vous pouvez agir sous rapidité pendant 3 rounds, par une action libre.',
    }),
    told('txtComb', {
      id: 4821,
      nom_EN: 'Splintering',
      nom_FR: 'Éclats de bois',
      ...attack,
      resume_EN: 'Every 1d4+1 rounds, as a free action, splinters deal 6d6 damage within 20 ft (Reflex half).',
      resume_FR:
        'Tous les 1d4+1 rounds, par une action libre, des éclats infligent 6d6 points de dégâts à 6 m à la ronde (Réflexes 1/2).',
    }),
    told('txtComb', {
      id: 4831,
      ...namesake('Slow', 'Lenteur', 'stone golem', 'golem de pierre'),
      ...attack,
      resume_EN: 'Every 2 rounds, as a free action, you slow those within 10 ft for 7 rounds (Will negates).',
      resume_FR:
        'Tous les 2 rounds, par une action libre, vous ralentissez pendant 7 rounds ceux qui sont à 3 m ou moins (Volonté annule).',
    }),
    told('txtComb', {
      id: 4892,
      nom_EN: 'Despair',
      nom_FR: 'Désespoir',
      ...aura,
      resume_EN: 'Whoever sees you is paralyzed with fear for 1d4 rounds (Will negates).',
      resume_FR: 'Qui vous voit est paralysé de terreur pendant 1d4 rounds (Volonté annule).',
    }),
    told('txtComb', {
      id: 9537,
      ...namesake('Create Spawn', 'Création de rejetons', 'shadow', 'ombre'),
      ...attack,
      resume_EN: 'A humanoid that your touch kills rises 1d4 rd later as a shadow that obeys you.',
      resume_FR: 'Un humanoïde tué par votre contact se relève 1d4 rd plus tard en ombre qui vous obéit.',
    }),
    told('txtComb', {
      id: 9538,
      ...namesake('Death Throes', 'Agonie explosive', 'pickled punk', 'fœtus en bocal'),
      ...attack,
      resume_EN: 'When you are destroyed, adjacent creatures save (Reflex) or are nauseated for 1 rd.',
      resume_FR: 'À votre destruction, les créatures adjacentes sont nauséeuses pendant 1 rd (Réflexes annule).',
    }),
    told('txtComb', {
      id: 9539,
      nom_EN: 'Irritant',
      nom_FR: 'Irritant',
      ...attack,
      resume_EN:
        'A creature that you bite or that touches you itches for a day: -2 Dexterity and Charisma (Fortitude negates).',
      resume_FR:
        'Qui est mordu par vous ou vous touche se gratte pendant un jour : -2 en Dextérité et en Charisme (Vigueur annule).',
    }),
    told('txtComb', {
      id: 9541,
      nom_EN: 'Sobs',
      nom_FR: 'Sanglots',
      ...aura,
      resume_EN:
        'Living creatures within 10 ft gain nothing from bardic performances and take -1 on attack, damage and Will saves.',
      resume_FR:
        "À 3 m ou moins, les vivants ne profitent d'aucune représentation bardique et subissent -1 à l'attaque, aux dégâts et en Volonté.",
    }),
    told('txtComb', {
      id: 9542,
      nom_EN: 'Steal Breath',
      nom_FR: 'Vol du souffle',
      ...attack,
      resume_EN:
        'A creature that you bite saves (Will) or is fatigued for 1 hour; the fatigued become exhausted, the exhausted fall asleep.',
      resume_FR:
        "La cible mordue est fatiguée pendant 1 heure (Volonté annule) ; fatiguée, elle est épuisée ; épuisée, elle s'endort.",
    }),
    told('txtComb', {
      id: 9543,
      nom_EN: 'Steal Voice',
      nom_FR: 'Vol de la voix',
      ...attack,
      resume_EN: 'A creature that you touch saves (Will) or cannot speak for 1 hour, and you can use its voice.',
      resume_FR:
        'La cible touchée ne peut plus parler pendant 1 heure (Volonté annule), et vous pouvez prendre sa voix.',
    }),
    told('txtCA', {
      id: 9544,
      nom_EN: 'Spell Deflection',
      nom_FR: 'Déviation des sorts',
      ...defence,
      resume_EN:
        'A spell that works on souls, such as banishment or holy word, strikes the soul that you hold instead of you.',
      resume_FR:
        "Un sort qui agit sur les âmes, comme bannissement ou parole sacrée, frappe l'âme que vous retenez à votre place.",
    }),
    told('txtComb', {
      id: 9545,
      nom_EN: 'Starvation',
      nom_FR: 'Famine',
      ...aura,
      resume_EN: 'Each round, creatures within 60 ft save (Fortitude) or are fatigued and take 2d6 nonlethal damage.',
      resume_FR:
        'Chaque round, les créatures à 18 m ou moins sont fatiguées et subissent 2d6 dégâts non létaux (Vigueur annule).',
    }),
    told('txtComb', {
      id: 9546,
      nom_EN: 'Corpse Consumption',
      nom_FR: 'Dévoreur de cadavres',
      ...attack,
      resume_EN: 'A creature that dies inside you heals you by its Constitution score.',
      resume_FR: 'Une créature qui meurt en vous vous rend autant de points de vie que sa valeur de Constitution.',
    }),
  ]),
];
