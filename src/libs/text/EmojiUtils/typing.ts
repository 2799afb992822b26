import {CONST} from '@/CONST';
import {type FullySupportedLocale, isFullySupportedLocale} from '@/languages/locales';
import type {Locale} from '@/types';
import {findEmojiByCode, localeEmojis} from './data';
import {emojiTries} from './emojiTries';
import {getEmojiCodeWithSkinColor} from './skinTones';
import type {Emoji} from './types';

export type ReplacedEmojis = {text: string; emojis: Emoji[]; cursorPosition?: number};

/** The language in which somebody searches for emoji. */
export const getEmojiLocale = (locale: Locale): FullySupportedLocale => (isFullySupportedLocale(locale) ? locale : CONST.LOCALES.DEFAULT);

/** What an emoji is called in a language, such as "heart_eyes". English until that language's names have come. */
export const getLocalEmojiName = ({code, name}: Emoji, locale: Locale): string => localeEmojis[getEmojiLocale(locale)]?.[code]?.name ?? name;

/** Turns codes such as ":wave:" into their emoji. The caret belongs behind the last one and the blank after it. */
export function replaceEmojis(text: string, skinTone: number = CONST.EMOJI_DEFAULT_SKIN_TONE, locale: Locale = CONST.LOCALES.DEFAULT): ReplacedEmojis {
    const trie = emojiTries[getEmojiLocale(locale)];
    const emojis: Emoji[] = [];
    if (!trie || !text.includes(':')) {
        return {text, emojis};
    }
    let replaced = '';
    let end = 0;
    for (const {0: typed, index} of text.matchAll(CONST.REGEX.EMOJI_NAME)) {
        const name = typed.slice(1, -1);
        const local = trie.search(name)?.metaData;
        const {code, types} = (local?.code ? local : emojiTries[CONST.LOCALES.DEFAULT]?.search(name)?.metaData) ?? {};
        if (code) {
            emojis.push({name, code, types});
            replaced += text.slice(end, index) + getEmojiCodeWithSkinColor({code, types}, skinTone);
            end = index + typed.length;
        }
    }
    if (emojis.length === 0) {
        return {text, emojis};
    }
    return {text: `${replaced}${text[end] === ' ' ? '' : ' '}${text.slice(end)}`, emojis, cursorPosition: replaced.length + 1};
}

/** The emoji that stand in a text, in their order. */
export function extractEmojis(text: string): Emoji[] {
    return (text.match(CONST.REGEX.ALL_EMOJIS) ?? []).flatMap((code) => findEmojiByCode(code) ?? []);
}

export function replaceAndExtractEmojis(text: string, skinTone?: number, locale?: Locale): ReplacedEmojis {
    const replaced = replaceEmojis(text, skinTone, locale);
    return {...replaced, emojis: [...replaced.emojis, ...extractEmojis(text)]};
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getAddedEmojis(emojis: readonly Emoji[], previousEmojis: readonly Emoji[]): Emoji[] {
    const known = new Set(previousEmojis.map(({code}) => code));
    return emojis.filter(({code}) => !known.has(code));
}

/** Names that begin with what was typed, the shortest first, then those that hold it, then what only a keyword has found. */
function sortByName({name}: Emoji, prefix: string): number {
    if (name.startsWith(prefix)) {
        return -1 / name.length;
    }
    return name.includes(prefix) ? 1 : 2;
}

/** The emoji for a text that ends in the beginning of a code, such as "well done :cl". */
export function suggestEmojis(
    text: string,
    locale: Locale = CONST.LOCALES.DEFAULT,
    limit: number = CONST.AUTO_COMPLETE_SUGGESTER.MAX_AMOUNT_OF_SUGGESTIONS,
): Emoji[] {
    const prefix = CONST.REGEX.EMOJI_SUGGESTIONS.exec(text)?.[0].slice(1).toLowerCase();
    const words = prefix ? emojiTries[getEmojiLocale(locale)]?.getAllMatchingWords(prefix, limit) : undefined;
    if (!prefix || !words) {
        return [];
    }
    // By code: a name with accents is stored twice, and its emoji is to be offered once.
    const found = new Map<string, Emoji>();
    for (const {metaData} of words) {
        const {code, name, types, suggestions} = metaData;
        for (const emoji of code && name ? [{code, name, types}, ...suggestions] : suggestions) {
            if (!found.has(emoji.code)) {
                found.set(emoji.code, {...emoji});
            }
        }
    }
    return [...found.values()].sort((first, second) => sortByName(first, prefix) - sortByName(second, prefix)).slice(0, limit);
}

const DIGIT_BEFORE_EMOJI = new RegExp(`\\d(?=${CONST.REGEX.ALL_EMOJIS.source})`, 'gu');

/** Some browsers would draw the digit as a key of a telephone. */
export const insertZWNJBetweenDigitAndEmoji = (text: string): string => text.replace(DIGIT_BEFORE_EMOJI, '$&\u200C');

/** How far `insertZWNJBetweenDigitAndEmoji` moves the caret. */
export function getZWNJCursorOffset(text: string, cursorPosition: number | undefined): number {
    return [...text.matchAll(DIGIT_BEFORE_EMOJI)].filter(({index}) => index + 1 < (cursorPosition ?? 0)).length;
}
