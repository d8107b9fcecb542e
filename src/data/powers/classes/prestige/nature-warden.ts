/*
 * Lists what the warden gains together with what the companion or summoned animal receives from
 * it. The rows come in five groups: warden features by nature ('Ext', 'Mag', 'Sur'), then two
 * groups of effects that share the type 'activeDon'. Several powers therefore exist twice, once
 * addressed to the warden and once describing the animal, under the same names but with different
 * ids. Everything is spread into a single flat array, so the grouping survives only in the fields
 * of the rows, and the ids are not in ascending order.
 */
import type { PouvoirRow } from '../../../../model/pouvoir';
import { told } from '../../effects';
import { attack, defence, effects, features } from '../../features';

/**
 * Three names occur twice: Companion Bond (5924 and 5938), Silverclaw (5929 and 5940) and Ironpaw
 * (5934 and 5941). The id, not the name, tells the warden's row from the animal's, so a renaming
 * or a change of rule has to reach both. The terrain figures are held in the texts alone and build
 * on each other: a favored terrain bonus of +4 gives +2 to AC through Mystic Harmony (5926), and
 * in lands under Guarded Lands (5935) it becomes +6, which gives +3.
 */
export const natureWardenPowers: readonly PouvoirRow[] = [
  ...features('Ext', [
    told('txtComp', {
      id: 5924,
      nom_EN: 'Companion Bond',
      nom_FR: 'Lien avec le compagnon',
      resume_EN: 'Your companion grows with this class, shares your favored terrains and is linked to you by empathy.',
      resume_FR:
        'Votre compagnon progresse avec cette classe, partage vos environnements de prédilection et vous est lié par empathie.',
    }),
    told('txtComp', {
      id: 5925,
      nom_EN: 'Natural Empathy',
      nom_FR: 'Empathie naturelle',
      resume_EN: 'In a favored terrain, you add its bonus to wild empathy.',
      resume_FR: "Dans un environnement de prédilection, vous ajoutez son bonus à l'empathie sauvage.",
    }),
    told('txtComb', {
      id: 5927,
      nom_EN: 'Wild Stride',
      nom_FR: 'Foulée sauvage',
      resume_EN: 'In a favored terrain, natural obstacles neither slow nor harm you or your companion.',
      resume_FR:
        'Dans un environnement de prédilection, les obstacles naturels ne vous ralentissent ni ne vous blessent, pas plus que votre compagnon.',
    }),
    { id: 5930, nom_EN: 'Survivalist', nom_FR: 'Survivaliste' },
  ]),
  ...features('Mag', [
    { id: 5928, nom_EN: 'Animal Speech', nom_FR: 'Langage animal' },
    { id: 5931, nom_EN: 'Woodforging', nom_FR: 'Forge du bois' },
    { id: 5933, nom_EN: 'Plant Speech', nom_FR: 'Langage végétal' },
  ]),
  ...features('Sur', [
    told('txtCA', {
      id: 5926,
      nom_EN: 'Mystic Harmony',
      nom_FR: 'Harmonie mystique',
      ...defence,
      resume_EN: 'In a favored terrain, you add half its bonus (insight) to AC.',
      resume_FR: 'Dans un environnement de prédilection, vous ajoutez la moitié de son bonus (intuition) à la CA.',
    }),
    told('txtComb', {
      id: 5929,
      nom_EN: 'Silverclaw',
      nom_FR: "Griffe d'argent",
      ...attack,
      resume_EN:
        'Your companion and the animals that you summon have DR/silver, and their natural weapons count as silver.',
      resume_FR:
        "Votre compagnon et les animaux que vous convoquez ont une RD/argent, et leurs armes naturelles comptent comme de l'argent.",
    }),
    told('txtSorts', {
      id: 5932,
      nom_EN: 'Companion Walk',
      nom_FR: 'Marche du compagnon',
      resume_EN: 'Your spells that carry you through plants or planes take your companion along for free.',
      resume_FR: 'Vos sorts qui vous transportent par les plantes ou les plans emmènent votre compagnon sans coût.',
    }),
    told('txtComb', {
      id: 5934,
      nom_EN: 'Ironpaw',
      nom_FR: 'Patte de fer',
      ...attack,
      resume_EN: 'Your companion and the animals that you summon can have cold iron in place of silver.',
      resume_FR: "Votre compagnon et les animaux que vous convoquez peuvent avoir le fer froid à la place de l'argent.",
    }),
    told('txtComb', {
      id: 5935,
      nom_EN: 'Guarded Lands',
      nom_FR: 'Terres protégées',
      ...defence,
      resume_EN:
        'In lands that you guard, your favored terrain bonus rises by 2, and one kind of creature is your favored enemy.',
      resume_FR:
        "Sur les terres que vous gardez, votre bonus d'environnement de prédilection augmente de 2, et un type de créatures est votre ennemi juré.",
    }),
    { id: 5936, nom_EN: 'Companion Soul', nom_FR: 'Âme du compagnon' },
    { id: 5942, nom_EN: 'Companion Soul [Summoned Creature]', nom_FR: 'Âme du compagnon [Créature convoquée]' },
  ]),
  ...effects(
    'Ext',
    [
      told('txtComb', {
        id: 5938,
        nom_EN: 'Companion Bond',
        nom_FR: 'Lien avec le compagnon',
        resume_EN: 'The companion shares the favored terrains of its warden.',
        resume_FR: 'Le compagnon partage les environnements de prédilection de son gardien.',
      }),
    ],
    { type: 'activeDon' },
  ),
  ...effects(
    'Sur',
    [
      {
        id: 5940,
        nom_EN: 'Silverclaw',
        nom_FR: "Griffe d'argent",
        resume_EN: 'The animal has DR/silver.',
        resume_FR: "L'animal a une RD/argent.",
      },
      {
        id: 5941,
        nom_EN: 'Ironpaw',
        nom_FR: 'Patte de fer',
        resume_EN: 'The animal has DR/cold iron.',
        resume_FR: "L'animal a une RD/fer froid.",
      },
    ],
    { type: 'activeDon' },
  ),
];
