import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {buildEmojisTrie, getEmojiLocale, importEmojiLocale} from '@/libs/text/EmojiUtils';
import type {Locale} from '@/types';
import {Timing} from './telemetry';

/** Loads the emoji and makes them searchable in a language. Says whether that has worked: in a browser they come over the network. */
export async function prepareEmojis(locale: Locale): Promise<boolean> {
    const emojiLocale = getEmojiLocale(locale);
    try {
        await importEmojiLocale(emojiLocale);
    } catch (error) {
        Log.hmmm('[Emoji] The tables could not be loaded', {locale: emojiLocale, error});
        return false;
    }
    buildEmojisTrie(emojiLocale, (work) => {
        Timing.start(CONST.TIMING.TRIE_INITIALIZATION);
        work();
        Timing.end(CONST.TIMING.TRIE_INITIALIZATION);
    });
    return true;
}
