import { enleveNum, entriesOf, listOf } from '../../text/id-lists';

/** Templates that a player gives an ally, each with its toggle in the allies form and its name. */
export const creatureTemplates = [
  { key: 'evoluee', toggle: 'allies_archEvo', label: 'advanced' },
  { key: 'geante', toggle: 'allies_archGeant', label: 'giant' },
  { key: 'celeste', toggle: 'allies_archCeleste', label: 'celestial' },
  { key: 'fielon', toggle: 'allies_archFielon', label: 'fiendish' },
  { key: 'jeune', toggle: 'allies_archJeune', label: 'young' },
  { key: 'liche', toggle: 'allies_archLiche', label: 'lich' },
  { key: 'demi-dragon', toggle: 'allies_archDemiDragon', label: 'half-dragon' },
  { key: 'demi-celeste', toggle: 'allies_archDemiCel', label: 'half-celestial' },
  { key: 'demi-fielon', toggle: 'allies_archDemiFie', label: 'half-fiendish' },
  { key: 'squelette', toggle: 'allies_archSquelette', label: 'skeleton' },
  { key: 'squelette sanglant', toggle: 'allies_archSquelSanglant', label: 'bloody skeleton' },
  { key: 'squelette brulant', toggle: 'allies_archSquelBrulant', label: 'burning skeleton' },
  { key: 'champion squelette', toggle: 'allies_archSquelChampion', label: 'skeletal champion' },
  { key: 'zombi', toggle: 'allies_archZombi', label: 'zombi' },
  { key: 'zombi rapide', toggle: 'allies_archFastZombi', label: 'fast zombi' },
  { key: 'zombi epidemique', toggle: 'allies_archPlagueZombi', label: 'plague zombi' },
  { key: 'vampire', toggle: 'allies_archVampire', label: 'vampire' },
  { key: 'serviteur fielon', toggle: 'allies_serviteurFielon', label: 'Fiendish Servant' },
] as const;

export type TemplateKey = (typeof creatureTemplates)[number]['key'];

/** The templates of a list such as ",geante,demi-dragon rouge,". */
function templatesIn(list: string): string[] {
  return entriesOf(list.slice(1));
}

const written = (templates: readonly string[]) => (templates.length === 0 ? '' : `,${listOf(templates)}`);

/** The list with a template more; a half-dragon has a colour. */
export function addTemplate(list: string, key: TemplateKey, colour = ''): string {
  return written([...templatesIn(list), key === 'demi-dragon' ? `${key} ${colour}` : key]);
}

/** The list without a template, a half-dragon of whatever colour. */
export function removeTemplate(list: string, key: TemplateKey): string {
  const entry = key === 'demi-dragon' ? templatesIn(list).find((template) => template.startsWith(`${key} `)) : key;
  return written(entriesOf(enleveNum(entry ?? key, listOf(templatesIn(list)))));
}
