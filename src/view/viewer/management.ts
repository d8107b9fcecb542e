/*
 * Builds the screen with a strip of sections at the top and the first section, that of the values,
 * already open below it. The spinners start from the fields of the character and report a change
 * only by their events; nothing is written back to the character here. The stack for the other
 * sections starts hidden and empty.
 */
import { t } from '../../app/screen-texts';
import type { Perso } from '../../model/perso';
import { abilities } from '../../model/tables/abilities';
import {
  button,
  columns,
  type EventName,
  fieldset,
  screen,
  segmented,
  spinner,
  stack,
  toolbar,
} from '../../platform/ui';
import './management.css';

/** The sections of the screen. */
export const sections = { values: 1, identity: 2, languages: 3, powers: 4, spells: 5, versions: 6 } as const;

/**
 * The texts are keys for t. They are translated when the screen is built and not here, since this
 * table is made only once, when the module is loaded.
 */
const sectionButtons = [
  { value: sections.values, itemId: 'gestPer_segVal', text: 'Values' },
  { value: sections.identity, itemId: 'gestPer_segID', text: 'Identification' },
  { value: sections.languages, itemId: 'gestPer_segLang', text: 'Languages' },
  { value: sections.powers, itemId: 'gestPer_segAbi', text: 'Abilities' },
  { value: sections.spells, itemId: 'gestPer_segSpells', text: 'Spells' },
  { value: sections.versions, itemId: 'gestPer_segSaves', text: 'Saves' },
];

/** The item ids of the scores, in the order of the abilities. */
export const scoreIds = ['force', 'dext', 'constit', 'intelligence', 'sagesse', 'charisme'].map(
  (name) => `gestPer_${name}`,
);

/** What a player changes about a character outside the wizards. */
export const gestperso = screen('gestperso', (character: Perso, mostHeroPoints: number) => {
  // The place in abilities picks the item id, so scoreIds must keep the same order, or a spinner
  // would show one score under the id of another. No score goes below 1.
  const scores = abilities.map(({ name, field }, place) =>
    spinner({ itemId: scoreIds[place], label: t(name), min: 1, value: character[field], change: 'spinCarac' }),
  );
  // No counter goes below 0. A max that is left out stays undefined; only the Hero Points pass
  // one, the mostHeroPoints of the caller.
  const counter = (itemId: string, label: string, value: number, change: EventName, max?: number) =>
    spinner({ itemId, label: t(label), min: 0, max, value, change });
  const { pv_mod, prestige_mod, PH, Deshonneur, Infamie } = character;
  return [
    toolbar({ title: t('Character Management') }, [
      button({ icon: 'back', look: 'back', name: t('Character'), tap: 'back' }),
    ]),
    segmented({
      itemId: 'gestPer_option',
      strip: true,
      value: sections.values,
      press: 'pressOpt',
      buttons: sectionButtons.map((section) => ({ ...section, text: t(section.text) })),
    }),
    stack({ itemId: 'gestPer_form0', fill: true }, [
      fieldset({ title: t('Abilities ') }, [columns([stack(scores.slice(0, 3)), stack(scores.slice(3))])]),
      fieldset({ title: t('Values') }, [
        counter('gestPer_PV', 'Hit Points Modifier', pv_mod, 'spinPV'),
        counter('gestPer_prestige', 'Leadership Modifier', prestige_mod, 'spinPrestige'),
        counter('gestPer_HP', 'Hero Points', PH, 'spinHP', mostHeroPoints),
        counter('gestPer_disrepute', 'Disrepute', Deshonneur, 'spinDisrepute'),
        counter('gestPer_infamy', 'Infamy', Infamie, 'spinInfamy'),
      ]),
    ]),
    stack({ itemId: 'gestPer_section', fill: true, hidden: true }, []),
  ];
});
