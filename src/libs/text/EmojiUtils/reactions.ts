import type {EmojiReaction} from '@/types';
import {findEmojiByName} from './data';
import {getEmojiCodeWithSkinColor} from './skinTones';
import type {Emoji} from './types';

/** A reaction that was taken back may leave an empty entry. */
type ReactionUsers = Readonly<Record<string, {skinTones?: Readonly<Record<string, string | null>>} | null | undefined>>;

export type EmojiReactionDetails = {
    /** Absent for a name that this version of the app doesn't know. */
    emoji: Emoji | undefined;
    emojiCodes: string[];
    reactionCount: number;
    hasUserReacted: boolean;
    userAccountIDs: number[];
    /** Orders the reactions of a message. It ends with the name, so that no two are equal. */
    oldestTimestamp: string;
};

/** Each time that somebody reacted in a tone, the earliest first. */
function listUses(users: ReactionUsers) {
    return Object.entries(users)
        .flatMap(([accountID, user]) =>
            Object.entries(user?.skinTones ?? {}).flatMap(([tone, time]) => (time ? [{accountID: Number(accountID), tone: Number(tone), time}] : [])),
        )
        .sort((first, second) => Number(first.time > second.time) - Number(first.time < second.time));
}

export function hasAccountIDEmojiReacted(accountID: number, users: ReactionUsers, skinTone?: number): boolean {
    const tones = users[accountID]?.skinTones ?? {};
    return skinTone === undefined ? Object.values(tones).some(Boolean) : !!tones[skinTone];
}

/** The emoji in each tone that was used. */
export function getUniqueEmojiCodes(emoji: Emoji, users: ReactionUsers): string[] {
    return [...new Set(listUses(users).map(({tone}) => getEmojiCodeWithSkinColor(emoji, tone)))];
}

export function getEmojiReactionDetails(emojiName: string, {users, createdAt}: EmojiReaction, currentAccountID: number): EmojiReactionDetails {
    const emoji = findEmojiByName(emojiName);
    const uses = listUses(users);
    return {
        emoji,
        emojiCodes: emoji ? getUniqueEmojiCodes(emoji, users) : [],
        reactionCount: uses.length,
        hasUserReacted: hasAccountIDEmojiReacted(currentAccountID, users),
        userAccountIDs: [...new Set(uses.map(({accountID}) => accountID))],
        oldestTimestamp: `${uses[0]?.time ?? createdAt}${emojiName}`,
    };
}
