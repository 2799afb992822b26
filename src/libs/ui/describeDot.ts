import type {PlainTranslationKey} from '@/languages';

/** What a dot says to those who don't see its colour. A green one asks for something. */
export const describeDot = (isRed: boolean): PlainTranslationKey => (isRed ? 'sidebarScreen.row.hasError' : 'sidebarScreen.row.requiresAttention');
