/** Milliseconds after which a test gives up. They only end a test that hangs: the busiest machine stays far below. */
export const patience = { step: 60_000, test: 600_000 };
