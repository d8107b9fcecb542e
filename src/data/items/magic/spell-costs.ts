/**
 * Dear components of spells in gold pieces: they make potions, scrolls and wands dearer. What depends on how a spell is
 * used, such as the gems for the undead of one casting, is paid by whoever casts it.
 */
export const spellCosts: Readonly<Record<number, number>> = {
  1210: 1000, // Raise Animal Companion
  2373: 1000, // Hallow
  2383: 10000, // Resurrection
  2385: 25, // Desecrate
  2391: 1000, // Unhallow
  2537: 50, // Continual Flame
  2570: 250, // True Seeing
  2621: 25, // Consecrate
  2635: 100, // Restoration
  2636: 5000, // Greater Restoration
  2652: 5000, // Raise Dead
  2686: 25000, // Wish
  2854: 10, // Magic Mouth
  2857: 50, // Phantom Trap
  2884: 50, // Illusory Script
  2886: 500, // Sepia Snake Sigil
  2897: 250, // Stoneskin
  2898: 25, // Fire Trap
  2928: 1000, // Symbol of Sleep
  2933: 250, // False Vision
  2951: 1000, // Symbol of Pain
  2959: 250, // Legend Lore
  2962: 5000, // Symbol of Persuasion
  2970: 50, // Wall of Iron
  2971: 500, // Undeath to Death
  2972: 500, // Circle of Death
  2975: 1000, // Symbol of Fear
  2981: 300, // Transformation
  2983: 25, // Arcane Lock
  2984: 50, // Nondetection
  2985: 25, // Programmed Image
  2989: 250, // Vision
  2993: 5000, // Symbol of Stunning
  2995: 500, // Forcecage
  2999: 5, // Project Image
  3001: 1000, // Instant Summons
  3007: 5000, // Symbol of Weakness
  3010: 1500, // Limited Wish
  3014: 500, // Protection from Spells
  3019: 1500, // Sympathy
  3023: 5000, // Symbol of Insanity
  3036: 1000, // Clone
  3038: 10000, // Symbol of Death
  3039: 5000, // Temporal Stasis
  3053: 1000, // Teleportation Circle
  3055: 1500, // Refuge
  3059: 1000, // Astral Projection
  3065: 25, // Bless Water
  3070: 25, // Curse Water
  3075: 25, // Augury
  3090: 200, // Glyph of Warding
  3097: 25, // Divination
  3103: 500, // Commune
  3116: 400, // Greater Glyph of Warding
  3117: 1500, // Forbiddance
  3136: 25000, // True Resurrection
  3181: 1000, // Reincarnate
  3185: 2000, // Awaken
};
