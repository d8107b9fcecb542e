import { convLongueur } from '../../text/units';

/** The area of an effect: "30-ft cone". A cloud's size is its height, width and length, "10x20x20". */
export function genAreaTxt(kind: 'cone' | 'line' | 'cloud', size: number | string, language: string): string {
  const isFrench = language === 'francais';
  const lengths = String(size)
    .split('x')
    .map((feet) => convLongueur(Number(feet), language));
  if (kind === 'cloud') {
    const [height, width, length] = lengths;
    return isFrench
      ? `nuage de ${height} m (h) x ${width} m (l) x ${length} m (L)`
      : `${height}-ft (h) x ${width}-ft (w) x ${length}-ft (l) cloud`;
  }
  if (!isFrench) return `${lengths[0]}-ft ${kind}`;
  return `${kind === 'cone' ? 'c&ocirc;ne' : 'ligne'} de ${lengths[0]} m`;
}
