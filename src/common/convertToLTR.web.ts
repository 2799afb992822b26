/** A browser is told the direction by the page. */
export const convertToLTR = (text: string): string => text;
