/** What a player entered, by the names of the controls. */
export type Entered = Readonly<Record<string, string | number | boolean | undefined>>;
