/**
 * A spreadsheet takes a cell that begins with one of these for a formula, also in their wide forms, and behind blanks and signs that nobody sees.
 */
const FORMULA_START = /^([\s\p{C}\p{Default_Ignorable_Code_Point}]*[=+\-@＝＋－＠]|[\t\r])/u;

/** In front of such a cell, so that it is taken for the text that it is. Where a text has the mark already, it gets another one. */
const TEXT_MARK = "'";
const getText = (cell: string) => cell.replace(/^'+/, '');

export const addTextMark = (cell: string): string => (FORMULA_START.test(getText(cell)) ? TEXT_MARK + cell : cell);

/** A cell of a file that was downloaded here, as it was before. */
export const removeTextMark = (cell: string): string => (cell.startsWith(TEXT_MARK) && FORMULA_START.test(getText(cell)) ? cell.slice(TEXT_MARK.length) : cell);

/** The zeros of a code are kept so: ="0070". Not every spreadsheet program works that out when it opens a text, and then it saves what it has read. */
export const unquoteFormula = (cell: string): string => cell.replace(/^="([^"]*)"$/, '$1');
