/** What creatures of the bestiary are called, as records and in pick lists. */

import { alwaysComputed, derived, named, text } from '../platform/fields';

interface Names {
  nom_EN: string;
  nom_FR: string;
  race_EN_base: string;
  race_FR_base: string;
}

/** As a text shows it: "Light Horse" for "Horse, Light". */
export const displayNameFields = named('nomV_FR nomV_EN', alwaysComputed(text()));

export const displayNameRules = {
  nomV_FR: (creature: Names, given: string) => given || creature.nom_FR,
  nomV_EN: (creature: Names, given: string) => given || creature.nom_EN,
};

/** The race of a member of one, and the kind behind a variant: "Eagle" for "Eagle, Celestial". */
export const raceNameFields = {
  ...named('race_FR_base race_EN_base', text()),
  race_FR: derived(text(), (creature: Names) => creature.race_FR_base || creature.nom_FR),
  race_EN: derived(text(), (creature: Names) => creature.race_EN_base || creature.nom_EN),
};
