import {CONST} from '@/CONST';

/** What programs wrote before all of them knew every letter: in the west, in central Europe, in Japan, in China and on a Mac. */
export const OLD_ENCODINGS = ['windows-1252', 'windows-1250', 'shift_jis', 'gb18030', 'macintosh'] as const;

export type OldEncoding = (typeof OLD_ENCODINGS)[number];

const {JA, PL, ZH_HANS} = CONST.LOCALES;
const BY_LANGUAGE: Readonly<Record<string, OldEncoding>> = {[JA]: 'shift_jis', [ZH_HANS]: 'gb18030', [PL]: 'windows-1250'};

/** The one that older programs of a language write. */
export const guessOldEncoding = (locale: string): OldEncoding => BY_LANGUAGE[locale] ?? 'windows-1252';
