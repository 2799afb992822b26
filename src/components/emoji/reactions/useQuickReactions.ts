import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useComputed} from '@/hooks/store/useComputed';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReactions} from '@/libs/records/reportActions';
import {type Emoji, getEmojiCodeWithSkinColor, hasAccountIDEmojiReacted} from '@/libs/text/EmojiUtils';
import type {OnReactionSelected} from './types';

/** Written out, so that they show before the emoji tables have come. */
export const QUICK_REACTIONS: readonly Emoji[] = [
    {name: '+1', code: '👍', types: ['👍🏿', '👍🏾', '👍🏽', '👍🏼', '👍🏻']},
    {name: 'heart', code: '❤️'},
    {name: 'joy', code: '😂'},
    {name: 'fire', code: '🔥'},
];

/** The emoji that the menus of a message offer at once, in the user's skin tone. */
export function useQuickReactions(reportActionID: string, onEmojiSelected: OnReactionSelected) {
    const [skinTone] = usePreferredEmojiSkinTone();
    const choices = useComputed(
        () =>
            QUICK_REACTIONS.map((emoji) => ({
                emoji,
                code: getEmojiCodeWithSkinColor(emoji, skinTone),
                isOwn: hasAccountIDEmojiReacted(getCurrentUserAccountID(), getReactions(reportActionID)?.[emoji.name]?.users ?? {}),
            })),
        [reportActionID, skinTone],
    );
    // The picker answers when the menu has long gone, so the reactions are read then.
    const select = (emoji: Emoji, tone = skinTone) => onEmojiSelected(emoji, getReactions(reportActionID), tone);
    return {choices, select};
}
