import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, setUpdate} from '@/korund';
import {writeWithNoDuplicatesConflictAction} from '@/libs/network/API';
import type {Emoji} from '@/libs/text/EmojiUtils';
import type {EmojiUsage} from '@/types';

/** Three rows of the picker. */
const MAX_FREQUENTLY_USED = 24;

function savePreference<Value extends number | EmojiUsage[]>(key: KorundKey<Value>, value: Value): void {
    writeWithNoDuplicatesConflictAction(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name: key, value: JSON.stringify(value)},
        {optimisticData: [setUpdate(key, value)], failureData: [setUpdate(key, Korund.get(key) ?? null)]},
        (request) => request.command === WRITE_COMMANDS.SET_NAME_VALUE_PAIR && request.data?.name === key,
    );
}

export function updatePreferredSkinTone(skinTone: number): void {
    savePreference(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, skinTone);
}

/** Counts one use of an emoji. The picker does that for what is chosen in it. */
export function addFrequentlyUsedEmoji({code, name}: Emoji): void {
    const stored = Korund.get(KORUNDKEYS.FREQUENTLY_USED_EMOJIS) ?? [];
    const isSame = (usage: EmojiUsage) => (usage.code ? usage.code === code : usage.name === name);
    const count = stored.filter(isSame).reduce((sum, usage) => sum + usage.count, 1);
    // The one just used always stays, or no new emoji would ever get into a full list.
    const others = stored
        .filter((usage) => !isSame(usage))
        .sort((first, second) => second.count - first.count || second.lastUpdatedAt - first.lastUpdatedAt)
        .slice(0, MAX_FREQUENTLY_USED - 1);
    savePreference(KORUNDKEYS.FREQUENTLY_USED_EMOJIS, [{code, count, lastUpdatedAt: Date.now()}, ...others]);
}
