import type { PouvoirRow } from '../../../model/pouvoir';
import { gives } from '../effects';
import { attack, aura, daily, defence, features, namesake } from '../features';

const monster = { type: 'pouvoir de monstre' } as const;

/** Scores that skill points follow too. */
const lasting = { bonus_carac_permanent: true } as const;

/** What eidolons have from the start, and what their evolutions add. */
export const eidolonPowers: readonly PouvoirRow[] = [
  ...features(
    'Ext',
    [
      { id: 5243, nom_EN: 'Link', nom_FR: 'Lien' },
      { id: 5244, nom_EN: 'Share Spells', nom_FR: 'Partage des sorts' },
      { id: 5246, nom_EN: 'Reach', nom_FR: 'Allonge', ...attack },
      { id: 5247, nom_EN: 'Improved Natural Armor', nom_FR: 'Armure naturelle améliorée', ...defence },
      { id: 5248, ...namesake('Pull', 'Attirer', 'evolution', 'évolution'), ...attack },
      {
        id: 5249,
        nom_EN: 'Small',
        nom_FR: 'Petite taille',
        ...gives({ force_aut: -4, constitution_aut: -2, dexterite_aut: 2, ...lasting }),
      },
      { id: 5250, nom_EN: 'Improved Damage', nom_FR: 'Dégâts améliorés', ...attack },
      { id: 5251, nom_EN: 'Skilled', nom_FR: 'Compétent' },
      { id: 5252, nom_EN: 'Slam', nom_FR: 'Coup', ...attack },
      { id: 5253, nom_EN: 'Tail Slap', nom_FR: 'Coup de queue', ...attack },
      { id: 5254, nom_EN: 'Sting', nom_FR: 'Dard', ...attack },
      { id: 5255, nom_EN: 'Wing Buffet', nom_FR: "Coup d'ailes", ...attack },
      { id: 5256, nom_EN: 'Claws', nom_FR: 'Griffes', ...attack },
      { id: 5257, nom_EN: 'Bite', nom_FR: 'Morsure', ...attack },
      { id: 5258, nom_EN: 'Pincers', nom_FR: 'Pinces', ...attack },
      { id: 5259, nom_EN: 'Tentacle', nom_FR: 'Tentacule', ...attack },
      { id: 5260, nom_EN: 'Gore', nom_FR: 'Corne', ...attack },
      { id: 5261, nom_EN: 'Climb', nom_FR: 'Escalade' },
      { id: 5262, nom_EN: 'Flight', nom_FR: 'Vol' },
      { id: 5263, nom_EN: 'Flight [Wings]', nom_FR: 'Vol [Ailes]' },
      { id: 5265, nom_EN: 'Swim', nom_FR: 'Nage' },
      { id: 5268, ...namesake('Push', 'Repousser', 'evolution', 'évolution'), ...attack },
      { id: 5269, nom_EN: 'Resistance', nom_FR: 'Résistance', ...defence },
      { id: 5275, nom_EN: 'Ability Increase', nom_FR: 'Augmentation de caractéristique', ...gives(lasting) },
      { id: 5276, ...namesake('Constrict', 'Constriction', 'evolution', 'évolution'), ...attack },
      { id: 5277, ...namesake('Grab', 'Étreinte', 'evolution', 'évolution'), ...attack },
      { id: 5278, ...namesake('Trip', 'Croc-en-jambe', 'evolution', 'évolution'), ...attack },
      { id: 5279, nom_EN: 'Weapon Training', nom_FR: 'Entraînement aux armes' },
      { id: 5280, ...namesake('Rend', 'Éventration', 'evolution', 'évolution'), ...attack },
      { id: 5282, ...namesake('Rake', 'Pattes arrière', 'evolution', 'évolution'), ...attack },
      { id: 5284, ...namesake('Trample', 'Piétinement', 'evolution', 'évolution'), ...attack },
      { id: 5285, nom_EN: 'Poison', ...attack },
      { id: 5286, nom_EN: 'Burrow', nom_FR: 'Creusement' },
      { id: 5287, ...namesake('Swallow Whole', 'Engloutissement', 'evolution', 'évolution'), ...attack },
      { id: 5289, ...namesake('Frightful Presence', 'Présence terrifiante', 'evolution', 'évolution'), ...aura },
      { id: 5291, nom_EN: 'Large', nom_FR: 'Grande taille' },
      {
        id: 5292,
        nom_EN: 'Large [Size Large]',
        nom_FR: 'Grande taille [Taille G]',
        ...gives({ force_aut: 8, constitution_aut: 4, dexterite_aut: -2, taille: 1, ...lasting }),
      },
      {
        id: 5293,
        nom_EN: 'Large [Size Huge]',
        nom_FR: 'Grande taille [Taille TG]',
        ...gives({ force_aut: 16, constitution_aut: 8, dexterite_aut: -4, taille: 2, ...lasting }),
      },
      { id: 5295, nom_EN: 'Spell Resistance', nom_FR: 'Résistance à la magie', ...defence },
      { id: 5298, nom_EN: 'Limbs [Legs]', nom_FR: 'Membres [Jambes]' },
    ],
    monster,
  ),
  ...features(
    'Sur',
    [
      { id: 5245, nom_EN: 'Magic Attacks', nom_FR: 'Attaques magiques', ...attack },
      { id: 5264, nom_EN: 'Flight [Magic]', nom_FR: 'Vol [Magie]' },
      { id: 5270, nom_EN: 'Energy Attacks [Fire]', nom_FR: 'Attaques énergétiques [Feu]', ...attack },
      { id: 5271, nom_EN: 'Energy Attacks [Electricity]', nom_FR: 'Attaques énergétiques [Électricité]', ...attack },
      { id: 5272, nom_EN: 'Energy Attacks [Cold]', nom_FR: 'Attaques énergétiques [Froid]', ...attack },
      { id: 5273, nom_EN: 'Energy Attacks [Acid]', nom_FR: 'Attaques énergétiques [Acide]', ...attack },
      { id: 5274, nom_EN: 'Energy Attacks', nom_FR: 'Attaques énergétiques', ...attack },
      { id: 5281, nom_EN: 'Immunity', nom_FR: 'Immunité', ...defence },
      { id: 5290, nom_EN: 'Damage Reduction', nom_FR: 'Réduction des dégâts', ...defence },
      { id: 5294, nom_EN: 'Fast Healing', nom_FR: 'Guérison accélérée', ...defence },
      { id: 5296, ...namesake('Breath Weapon', 'Souffle', 'evolution', 'évolution'), ...attack, ...daily },
    ],
    monster,
  ),
];
