import type { Monstre } from '../../model/monstre';

/** What animal companions and mounts have once they have grown, where it differs from before. */
const tramples = (dice: string) => ({ pietinement_base: true, pietinement_code_base: dice });
const charges = { charge_puissante_base: true, charge_puissante_code_base: '3698_2_2' };
const grabs = (attack: string) => ({ etreinte_base: true, etreinte_code_base: attack });
const pounces = { bond_base: true, ...grabs('3363'), pattes_arrieres_code_base: '3372' };

export const grownCompanions: Readonly<Record<number, Partial<Monstre>>> = {
  379: { maladie_base: true, maladie_code_base: '3361_9_C_0' }, // Dire Rat
  380: { poison_code_base: '3362_74_C_0' }, // Giant Spider
  383: { att_nat2_base: 3561, etreinte_code_base: '3362', poison_base: true, poison_code_base: '3561_75_C_0' }, // Giant Ant
  384: { engloutissement_base: true, engloutissement_code_base: '1d4 bludgeoning damage' }, // Frog
  385: { croc_en_jambe_code_base: '3362' }, // Hyena
  386: { croc_en_jambe_code_base: '3363' }, // Wolf
  387: { poison_base: true, poison_code_base: '3397_63_C_0' }, // Octopus
  388: { att_nat2_base: 3602, particularites_base: '2461,' }, // Electric Eel
  389: { ...tramples('2d6'), att_spe_base: '2462,' }, // Aurochs
  391: { constriction_code_base: '1d4/1', etreinte_code_base: '3616' }, // Giant Crab
  392: { etreinte_code_base: '3407', poison_base: true, poison_code_base: '3407_76_C_0' }, // Monitor Lizard
  393: { ...tramples('2d6'), att_spe_base: '2462,' }, // Bison
  394: tramples('1d4'), // Giant Beetle
  395: { poison_code_base: '3571_77_C_0' }, // Giant Wasp
  397: charges, // Rhinoceros
  398: { etreinte_code_base: '3617', poison_code_base: '3562_36_C_0' }, // Giant Scorpion
  399: { att_nat1_base: 3671, att_spe_base: '2502,' }, // Ankylosaurus
  400: { att_spe_base: '2509,', etreinte_code_base: '3408' }, // Moray Eel
  402: tramples('2d6'), // Elephant
  403: { croc_en_jambe_base: true, croc_en_jambe_code_base: '3763' }, // Stegosaurus
  404: charges, // Triceratops
  405: { ...tramples('1d8'), att_nat1_base: 3671 }, // Brachiosaurus
  406: grabs('3443/3444'), // Roc
  407: { ...grabs('3408'), particularites_base: '2517,' }, // Tyrannosaurus
  411: { particularites_base: '' }, // Horse
  413: { att_nat3_base: 3371, bond_base: true }, // Deinonychus
  414: pounces, // Lion
  415: pounces, // Tiger
  416: { croc_en_jambe_code_base: '3362', particularites_base: '2470,' }, // Cheetah
  417: { croc_en_jambe_code_base: '3362', particularites_base: '2470,' }, // Leopard
  425: { particularites_base: '' }, // Pony
  427: { ferocite_base: true }, // Boar
  428: { constriction_base: true, constriction_code_base: '1d4/1.5', etreinte_code_base: '3398/3471' }, // Snake, Constrictor
  429: { poison_code_base: '3398_79_C_0' }, // Snake, Viper
  430: { poison_code_base: '3362_80_C_0' }, // Giant Centipede
  // Crocodile
  431: {
    ...grabs('3407'),
    att_nat2_base: 4932,
    code_attaques: 'nat1/nat2',
    att_spe_base: '2468,',
    particularites_base: '2409,2470,',
  },
  432: { att_nat1_base: 3833, att_nat2_base: 4950 }, // Giant Slug
  434: { etreinte_code_base: '3372', particularites_base: '2500,3268,3269,' }, // Giant Mantis
  436: { att_spe_base: '3270,3271,' }, // Giant Leech
};
