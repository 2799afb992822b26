/*
 * Resets a stored skin tone that is not a number to -1, after which a further run stops at the
 * type check.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readOnce} from '@/libs/records/readOnce';

/** Stands for no choice. */
const DEFAULT_SKIN_TONE = -1;

/** The preferred skin tone was once a text. */
export async function RenameEmojiSkinTone(): Promise<void> {
    const skinTone: unknown = await readOnce(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE);
    // The number 0 ends here as well and stays stored.
    if (!skinTone) {
        Log.info('[Migrate Korund] Skipped migration RenameEmojiSkinTone because there is no value');
        return;
    }
    if (typeof skinTone === 'number') {
        Log.info('[Migrate Korund] Skipped migration RenameEmojiSkinTone because the value is correct');
        return;
    }
    Log.info('[Migrate Korund] Running RenameEmojiSkinTone migration');
    // The old text isn't translated: '3' becomes -1 too.
    await Korund.merge(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, DEFAULT_SKIN_TONE);
    Log.info('[Migrate Korund] Ran migration RenameEmojiSkinTone');
}
