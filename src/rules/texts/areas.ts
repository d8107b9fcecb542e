import { bilingual, type Language } from '../../text/language';
import { wordingIn } from '../wording';

/** The area of an effect: "30-ft cone". A cloud's size is its height, width and length, "10x20x20". */
export function genAreaTxt(kind: 'cone' | 'line' | 'cloud', size: number | string, language: Language): string {
  const lengths = String(size)
    .split('x')
    .map((feet) => wordingIn(language).length(Number(feet)));
  if (kind === 'cloud') {
    const [height, width, length] = lengths;
    const english = `${height}-ft (h) x ${width}-ft (w) x ${length}-ft (l) cloud`;
    const french = `nuage de ${height} m (h) x ${width} m (l) x ${length} m (L)`;
    return bilingual([english, french], language);
  }
  const french = kind === 'cone' ? 'c&ocirc;ne' : 'ligne';
  return bilingual([`${lengths[0]}-ft ${kind}`, `${french} de ${lengths[0]} m`], language);
}
