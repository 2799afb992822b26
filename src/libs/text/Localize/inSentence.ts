import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';

/** A label as it stands within a sentence. German nouns keep their capitals there, and abbreviations everywhere. */
export function writeInSentence(label: string): string {
    return IntlStore.getCurrentLocale() === CONST.LOCALES.DE
        ? label
        : label.replace(/\S+/g, (word) => (word.length > 1 && word === word.toUpperCase() ? word : word.toLowerCase()));
}

/** "You: Thank you!" French has a blank before the colon too. */
export const joinByColon = (label: string, text: string): string => `${label}${IntlStore.getCurrentLocale() === CONST.LOCALES.FR ? '\u00A0' : ''}: ${text}`;
