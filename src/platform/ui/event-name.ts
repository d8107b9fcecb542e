/** The app declares the names of its events here, in groups of its choice: see src/view/events.ts. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be filled from another file
export interface Events {}

/** What a control can raise and a routing table can handle. */
export type EventName = Events[keyof Events];
