/*
 * Gathers what a popover needs to list the people behind one emoji on one message. The stored
 * reaction is read from the records, turned into codes, a count and account IDs, and those IDs are
 * then turned into personal details.
 */
import {CONST} from '@/CONST';
import {useEmojiList} from '@/hooks/chat/useEmojiList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getPersonalDetailsByIDs} from '@/libs/model/PersonalDetailsUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReactions} from '@/libs/records/reportActions';
import {getEmojiReactionDetails, getLocalEmojiName} from '@/libs/text/EmojiUtils';
import type {PersonalDetails} from '@/types';

export type ReactionInformation = {
    /** In the reader's language. */
    emojiName: string;
    emojiCodes: string[];
    reactionCount: number;
    hasUserReacted: boolean;
    /** Each once, the first to react first. */
    users: PersonalDetails[];
    /**
     * True only for a reaction with a count above zero, so a reaction whose users are all gone is
     * not ready either.
     */
    isReady: boolean;
};

/**
 * One shared object, so callers get the same reference each time there is nothing to show. It must
 * not be mutated.
 */
const NO_REACTION: ReactionInformation = {emojiName: '', emojiCodes: [], reactionCount: 0, hasUserReacted: false, users: [], isReady: false};

/** Who reacted to a message with one emoji. */
export function useReactionListPopover(reportActionID: string, emojiName: string): ReactionInformation {
    const {emojis} = useEmojiList();
    const {preferredLocale = CONST.LOCALES.DEFAULT} = useLocalize();
    // biome-ignore lint/correctness/useExhaustiveDependencies: emoji are found once their tables have come
    return useComputed(() => {
        const reaction = getReactions(reportActionID)?.[emojiName];
        // Covers a message without reactions, an emoji nobody used and a reaction stored without
        // users.
        if (!reaction?.users) {
            return NO_REACTION;
        }
        const currentUserAccountID = getCurrentUserAccountID();
        const {emoji, emojiCodes, reactionCount, hasUserReacted, userAccountIDs} = getEmojiReactionDetails(emojiName, reaction, currentUserAccountID);
        const users = getPersonalDetailsByIDs({accountIDs: userAccountIDs, currentUserAccountID, shouldChangeUserDisplayName: true});
        // Without a matching emoji there is nothing to translate, so the name the reaction is
        // stored under is shown.
        const name = emoji ? getLocalEmojiName(emoji, preferredLocale) : emojiName;
        return {emojiName: name, emojiCodes, reactionCount, hasUserReacted, users, isReady: reactionCount > 0};
    }, [reportActionID, emojiName, emojis, preferredLocale]);
}
