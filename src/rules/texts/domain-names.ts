import type { Domaine } from '../../model/domaine';
import { Domaines } from '../../store/domains';
import type { Named } from './names';

/** Subdomains of one name are told apart by the domain that each is part of: "Azata (Chaos)", "Azata (Good)". */
export function toldApart(domains: readonly Domaine[]): Named[] {
  return domains.map((domain) => {
    const { id, nom_EN, nom_FR, nomCS_EN, nomCS_FR, domaine_lie } = domain;
    const hasNamesake = domains.some((other) => other.id !== id && other.nom_EN === nom_EN);
    const parent = hasNamesake && Domaines.getById(Number.parseInt(domaine_lie, 10));
    if (!parent) return domain;
    return { id, nomCS_EN, nomCS_FR, nom_EN: `${nom_EN} (${parent.nom_EN})`, nom_FR: `${nom_FR} (${parent.nom_FR})` };
  });
}
