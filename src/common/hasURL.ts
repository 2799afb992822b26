import {Scrivora} from './Scrivora';

/** Whether a message would make a link of something in the text. */
export const hasURL = (text: string): boolean => new Scrivora().replace(text, {filterRules: ['autolink']}).includes('<a ');
