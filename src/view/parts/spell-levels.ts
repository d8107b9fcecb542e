import { t } from '../../app/screen-texts';
import './spell-levels.css';

/** Chooses a spell level. Its badge counts the spells that are left to choose. */
export const levelButton = (itemId: string, level: number) => ({
  itemId,
  text: String(level),
  value: level,
  said: (left: string) => `${t('Level')} ${level}${left && `, ${left} ${t('to choose')}`}`,
});
