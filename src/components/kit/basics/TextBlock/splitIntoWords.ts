/** The words of a text, each with the blanks behind it. */
export const splitIntoWords = (text: string): string[] => text.match(/\S+\s*/g) ?? [];
