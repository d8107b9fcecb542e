/** Whether there is room for things side by side. The style sheets change at the same width. */
export const isWide = (): boolean => innerWidth >= 700;
