import {Scrivora} from '@/common/Scrivora';

/** The words of a piece of HTML, with its line breaks. */
export const toPlainText = (html: string): string => new Scrivora().htmlToText(html).trim();
