/** Pictures that stand for a power in lists. */

interface Pictured {
  type: string;
  ecole: string;
  conditions: string;
  don_sup_mag: boolean;
  don_metamagie: boolean;
  don_equipe: boolean;
  don_de_combat: boolean;
  don_de_critique: boolean;
}

const icons = 'resources/icons/';

/**
 * The order of the tests settles feats with several flags: `don_sup_mag` wins over `don_equipe`,
 * which wins over `don_de_critique`. `don_metamagie` counts only together with `don_sup_mag`.
 */
function featIcon(feat: Pictured): string {
  if (feat.don_sup_mag) return feat.don_metamagie ? 'Don_metamagie' : 'Don_creaObj';
  if (feat.don_equipe) return feat.don_de_combat ? 'Don_equipeCombat' : 'Don_equipe';
  if (feat.don_de_critique) return 'Don_critique';
  return feat.don_de_combat ? 'Don_combat' : 'Don_base';
}

/** Perform skills that a masterpiece asks for, with its picture; the first row whose skills are all named counts. */
const masterpieceIcons: readonly (readonly [skills: readonly number[], picture: string])[] = [
  [[54, 58], 'Drame_Declamation'],
  [[54, 55], 'Drame_Farce'],
  [[54], 'Drame'],
  [[55, 58], 'Farce_Declamation'],
  [[55], 'Farce'],
  [[56], 'Danse'],
  [[57, 61], 'Claviers_Vent'],
  [[57], 'Claviers'],
  [[58, 62], 'Chant_Declamation'],
  [[58], 'Declamation'],
  [[59, 61, 60], 'Cordes_Percussions_Vent'],
  [[59, 61], 'Percussions_Vent'],
  [[59], 'Percussions'],
  [[60, 61], 'Cordes_Vent'],
  [[60], 'Cordes'],
];

export function spellIcon(power: Pictured): string {
  switch (power.type) {
    case 'sort':
      return `${icons}Ecole_${power.ecole}.png`;
    case 'don':
      return `${icons}${featIcon(power)}.png`;
    case 'tour':
    // The type itself is the file name, spaces included.
    case 'astuce du chasseur':
      return `${icons}${power.type}.png`;
    case 'chef doeuvre': {
      // Conditions with `54_` and `55_` but no `58_` fail the first row and take `Drame_Farce`.
      // Rows that ask for more skills must stand before the single-skill rows they contain, or
      // they would never be reached.
      const row = masterpieceIcons.find(([skills]) => skills.every((skill) => power.conditions.includes(`${skill}_`)));
      // Without a matching row the picture is `Chant`, which also serves skill 62 on its own.
      return `${icons}chefoeuvre_${row ? row[1] : 'Chant'}.png`;
    }
    default:
      return '';
  }
}

/**
 * Each name is both a field of the power and a picture's file name; the order here is the order of
 * output.
 */
const descriptors =
  'reg_feu reg_air reg_eau reg_terre reg_bois reg_metal reg_froid reg_acide reg_elec reg_son reg_bien reg_loi reg_chaos reg_mal'.split(
    ' ',
  );

/** The pictures of a spell's descriptors, floating at the right end of its line. */
export function descriptorIcons(power: Pictured & Record<string, unknown>): string {
  if (power.type !== 'sort') return '';
  return descriptors
    .filter((descriptor) => power[descriptor])
    .map((descriptor, place) => {
      // `place` counts after the filter, so the first picture shown gets the margin, whichever
      // descriptor it is. Later floats line up to its left.
      const style = place === 0 ? 'float:right;margin-right:3em;' : 'float:right;';
      return `<img src=${icons}${descriptor}.png style="${style}"></img>`;
    })
    .join('');
}
