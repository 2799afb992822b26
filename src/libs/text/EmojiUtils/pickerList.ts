import {CONST} from '@/CONST';
import type {EmojiUsage} from '@/types';
import {categoryFrequentlyUsed, findEmojiByCode, findEmojiByName} from './data';
import {type EmojiSpacer, type FrequentlyUsedEmoji, isHeaderEntry, type PickerEntry} from './types';

const SPACER: EmojiSpacer = {spacer: true};

/** The most used first. Uses in all skin tones count together, and what is no emoji any more is left out. */
export function processFrequentlyUsedEmojis(stored: readonly EmojiUsage[] | null | undefined): FrequentlyUsedEmoji[] {
    const byCode = new Map<string, FrequentlyUsedEmoji>();
    for (const {code, name = '', count, lastUpdatedAt} of stored ?? []) {
        const emoji = code ? findEmojiByCode(code) : findEmojiByName(name);
        if (emoji) {
            const earlier = byCode.get(emoji.code);
            byCode.set(emoji.code, {...emoji, count: count + (earlier?.count ?? 0), lastUpdatedAt: Math.max(lastUpdatedAt, earlier?.lastUpdatedAt ?? 0)});
        }
    }
    return [...byCode.values()].sort((first, second) => second.count - first.count || second.lastUpdatedAt - first.lastUpdatedAt);
}

/** Gives each header a row of its own. */
export function addSpacesToEmojiCategories(entries: readonly PickerEntry[]): PickerEntry[] {
    const cells: PickerEntry[] = [];
    const endRow = () => {
        while (cells.length % CONST.EMOJI_NUM_PER_ROW !== 0) {
            cells.push(SPACER);
        }
    };
    for (const entry of entries) {
        if (isHeaderEntry(entry)) {
            endRow();
            cells.push(entry);
            endRow();
        } else {
            cells.push(entry);
        }
    }
    return cells;
}

export function mergeEmojisWithFrequentlyUsedEmojis(emojis: readonly PickerEntry[], frequentlyUsed: readonly FrequentlyUsedEmoji[]): PickerEntry[] {
    return addSpacesToEmojiCategories(frequentlyUsed.length > 0 ? [categoryFrequentlyUsed, ...frequentlyUsed, ...emojis] : emojis);
}
