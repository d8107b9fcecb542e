/*
 * Builds the list of feats for making magic items, in English and French. Two small helpers turn a
 * caster level into the machine-readable condition and its two texts, and each row spreads one of
 * them in. The rows then go through `feats`, which is handed `don_sup_mag` once beside the list
 * rather than in every row.
 */
import type { PouvoirRow } from '../../../model/pouvoir';
import { feats } from './feat-rows';

/**
 * One number feeds all three fields, so the condition and the texts shown for it cannot drift
 * apart. `caster(3)` gives `nls:3//`, "Caster level 3" and "NLS 3".
 */
function caster(level: number) {
  return { conditions: `nls:${level}//`, cond_EN: `Caster level ${level}`, cond_FR: `NLS ${level}` };
}

/**
 * Puts a second way to qualify after the caster level, joined by `||`: `casterOrCraftsman(5)`
 * gives `nls:5//||pou:1401,//`. The part before `||` keeps its own closing `//`, and the comma
 * after 1401 belongs to the way lists of powers are written. A change to the alternative has to be
 * made in the condition and in both texts.
 */
function casterOrCraftsman(level: number) {
  const { conditions, cond_EN, cond_FR } = caster(level);
  return {
    conditions: `${conditions}||pou:1401,//`,
    cond_EN: `${cond_EN} or Master Craftsman`,
    cond_FR: `${cond_FR} ou Maître artisan`,
  };
}

/** Feats for making magic items. */
export const itemCreationFeats: readonly PouvoirRow[] = feats({ don_sup_mag: true }, [
  {
    id: 20,
    nom_EN: 'Scribe Scroll',
    nom_FR: 'Écriture de parchemins',
    ...caster(1),
    resume_EN: 'You can write the spells you know on scrolls.',
    resume_FR: 'Vous pouvez écrire sur parchemin les sorts que vous connaissez.',
  },
  {
    id: 8142,
    nom_EN: 'Brew Potion',
    nom_FR: 'Préparation de potions',
    ...caster(3),
    resume_EN: 'You can brew potions of the spells you know, up to 3rd level.',
    resume_FR: "Vous pouvez préparer des potions des sorts que vous connaissez, jusqu'au niveau 3.",
  },
  {
    id: 8700,
    nom_EN: 'Craft Magic Arms and Armor',
    nom_FR: "Création d'armes et armures magiques",
    ...casterOrCraftsman(5),
    resume_EN: 'You can make and mend magic weapons, armor and shields.',
    resume_FR: 'Vous pouvez créer et réparer des armes, des armures et des boucliers magiques.',
  },
  {
    id: 8701,
    nom_EN: 'Craft Rod',
    nom_FR: 'Création de sceptres magiques',
    ...caster(9),
    resume_EN: 'You can make magic rods.',
    resume_FR: 'Vous pouvez créer des sceptres magiques.',
  },
  {
    id: 8702,
    nom_EN: 'Craft Staff',
    nom_FR: 'Création de bâtons magiques',
    ...caster(11),
    resume_EN: 'You can make magic staves.',
    resume_FR: 'Vous pouvez créer des bâtons magiques.',
  },
  {
    id: 8703,
    nom_EN: 'Craft Wand',
    nom_FR: 'Création de baguettes magiques',
    ...caster(5),
    resume_EN: 'You can make wands of the spells you know, up to 4th level.',
    resume_FR: "Vous pouvez créer des baguettes des sorts que vous connaissez, jusqu'au niveau 4.",
  },
  {
    id: 8704,
    nom_EN: 'Craft Wondrous Item',
    nom_FR: "Création d'objets merveilleux",
    ...casterOrCraftsman(3),
    resume_EN: 'You can make and mend wondrous items.',
    resume_FR: 'Vous pouvez créer et réparer des objets merveilleux.',
  },
  {
    id: 8705,
    nom_EN: 'Forge Ring',
    nom_FR: "Création d'anneaux magiques",
    ...caster(7),
    resume_EN: 'You can make and mend magic rings.',
    resume_FR: 'Vous pouvez créer et réparer des anneaux magiques.',
  },
]);
