/** The screen for which everything is drawn and laid out: a long phone. Others show more of it, or less. */
export const DESIGN = { width: 750, height: 1624 } as const;
