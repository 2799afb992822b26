import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import type {FullySupportedLocale} from '@/languages/locales';
import {getEmojiList, localeEmojis} from './data';
import {Trie} from './Trie';
import {type Emoji, isEmojiEntry} from './types';

/** The emoji that a word names, if it does, and the others that it leads to. */
export type EmojiMetaData = Partial<Emoji> & {suggestions: Emoji[]};

export const emojiTries: Partial<Record<FullySupportedLocale, Trie<EmojiMetaData>>> = {};

const BEYOND_ASCII = /[^ -~]/;

/** A word is also found by those who leave out its accents. */
function getSpellings(word: string): string[] {
    const folded = BEYOND_ASCII.test(word) ? StringUtils.normalizeAccents(word) : word;
    return folded === word ? [word] : [word, folded];
}

/** "x_y_z" gives itself, "y_z" and "z". */
const getNameParts = (name: string): string[] => name.split('_').map((_word, index, words) => words.slice(index).join('_'));

function addName(trie: Trie<EmojiMetaData>, emoji: Emoji): void {
    for (const spelling of getSpellings(emoji.name)) {
        const known = trie.search(spelling)?.metaData;
        // Without its accents a name may be that of another emoji, which keeps it.
        const isTaken = spelling !== emoji.name && known?.name === spelling;
        trie.add(spelling, isTaken ? {...known, suggestions: [...known.suggestions, emoji]} : {...emoji, suggestions: known?.suggestions ?? []});
    }
}

function addKeywordsToTrie(trie: Trie<EmojiMetaData>, keywords: readonly string[], emoji: Emoji, place: 'first' | 'last'): void {
    for (const spelling of keywords.flatMap(getSpellings)) {
        const suggestions = trie.search(spelling)?.metaData.suggestions;
        if (!suggestions) {
            trie.add(spelling, {suggestions: [emoji]});
        } else if (place === 'first') {
            suggestions.unshift(emoji);
        } else {
            suggestions.push(emoji);
        }
    }
}

function addEmojis(trie: Trie<EmojiMetaData>, locale: FullySupportedLocale): void {
    for (const entry of getEmojiList()?.filter(isEmojiEntry) ?? []) {
        const local = localeEmojis[locale]?.[entry.code];
        const emoji: Emoji = {...entry, name: local?.name ?? entry.name};
        addName(trie, emoji);
        addKeywordsToTrie(trie, [...getNameParts(emoji.name).slice(1), ...(local?.keywords ?? [])], emoji, 'last');
        if (locale !== CONST.LOCALES.DEFAULT) {
            addKeywordsToTrie(trie, localeEmojis[CONST.LOCALES.DEFAULT]?.[entry.code]?.keywords ?? [], emoji, 'last');
            addKeywordsToTrie(trie, getNameParts(entry.name), emoji, 'first');
        }
    }
}

/**
 * Makes the emoji searchable in a language, once. `importEmojiLocale` comes first. Most people search for none, so the work is done when the
 * first one is looked for.
 *
 * @param measure is handed the work and does it
 */
export function buildEmojisTrie(locale: FullySupportedLocale, measure = (work: () => void) => work()): void {
    if (!emojiTries[locale] && getEmojiList()) {
        emojiTries[locale] = new Trie((trie) => measure(() => addEmojis(trie, locale)));
    }
}
