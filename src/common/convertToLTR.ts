const LEFT_TO_RIGHT_MARK = '\u200E';

/** Makes a phone write a text from left to right even where it begins with a character of the other direction. */
export const convertToLTR = (text: string): string => (text.startsWith(LEFT_TO_RIGHT_MARK) ? text : LEFT_TO_RIGHT_MARK + text);
