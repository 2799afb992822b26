import {type Extras, Scrivora} from '@/common/Scrivora';

/** The words of a piece of HTML, with its line breaks. Without their names, people and rooms that are mentioned by ID read as hidden. */
export const toPlainText = (html: string, names?: Pick<Extras, 'accountIDToName' | 'reportIDToName'>): string => new Scrivora().htmlToText(html, names).trim();
