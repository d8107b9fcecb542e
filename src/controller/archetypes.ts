import { getLa } from '../app/studied';
import { type Handlers, type Screen, Select } from '../platform/ui';
import { archetypesBeside, archetypesOf } from '../rules/creation/classes';
import { choicesOf } from '../rules/texts/choices';
import { Archetypes } from '../store/archetypes';

interface Chosen {
  arch1: number;
  arch2: number;
}

/** The fields for up to two archetypes of a new class: `crea5_arch1`, `crea5_arch1check` and so on. */
export function archetypeFields(prefix: 'crea5' | 'lev2') {
  const field = (place: number) => `${prefix}_arch${place}`;
  const check = (place: number) => `${prefix}_arch${place}check`;

  /** The second archetype must go together with the first. */
  function offerSecond(screen: Screen): void {
    const first = Archetypes.getById(screen.number(field(1)));
    const others = first ? archetypesBeside(first) : [];
    screen.get(field(2), Select).setOptions(choicesOf(others, getLa()));
    screen.get('archetype2').hidden = others.length === 0;
    if (others.length === 0) screen.fill({ [check(2)]: false });
  }

  /** Whoever looks for an archetype wants it: it is checked, too. */
  const routes: Handlers = {
    changeArch(screen) {
      screen.fill({ [check(1)]: true });
      offerSecond(screen);
    },
    changeArch2: (screen) => screen.fill({ [check(2)]: true }),
  };

  return {
    routes,

    offer(screen: Screen, classId: number): void {
      const archetypes = archetypesOf(classId);
      screen.get(`${prefix}_archForm`).hidden = archetypes.length === 0;
      screen.get(field(1), Select).setOptions(choicesOf(archetypes, getLa()));
      screen.fill({ [check(1)]: false, [check(2)]: false });
      offerSecond(screen);
    },

    /** Checks those that were chosen before. */
    restore(screen: Screen, { arch1, arch2 }: Chosen): void {
      if (arch1 > 0) screen.fill({ [field(1)]: arch1, [check(1)]: true });
      offerSecond(screen);
      if (arch2 > 0) screen.fill({ [field(2)]: arch2, [check(2)]: true });
    },

    chosen(screen: Screen): Chosen {
      const at = (place: number) => (screen.checked(check(place)) ? screen.number(field(place)) : 0);
      return { arch1: at(1), arch2: at(2) };
    },
  };
}
