/*
 * Maps a theme to a flat set of named styles for message rows: whispers, errors, cards, thread
 * links, reactions and the context menus. Entries for a state, such as the Own and Hovered ones,
 * hold just what changes and must be applied after their base entry. Several left margins are sums
 * that follow the avatar's width, so text under a message lines up with the text beside the
 * avatar.
 */
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import type {NamedStyles} from './types';

const font = FontUtils.fontFamily.platform;

/** What stands around a message in its row, and the row's menus. */
export const messageRows = (theme: ThemeColors) => {
    // The radius is half the height, 14 of 28, which makes the ends full half circles; change the
    // two together. `as const` keeps 'center' and 'row' as literals, since a plain object would
    // widen them to string and fail the check against NamedStyles.
    const chip = {alignItems: 'center', borderRadius: 14, borderWidth: 1, flexDirection: 'row', gap: 4, height: 28, paddingHorizontal: 8} as const;

    // The indent of chatItemError repeats the whisper header's columns: 20 of padding, the avatar,
    // then a gap of 12, hence avatar + 32. For an avatar of 40 that is 72.
    // chatItemReactionsDraftRight adds 12 alone, without the 20 of padding. A reaction that is
    // both Own and Hovered, with Hovered applied last, keeps the active background and takes the
    // icon colour for its border. The mini menu is absolute, so it takes no room in the row and
    // its zIndex lifts it over its siblings. In contextMenuQuote marginTop takes away the top part
    // of `margin`.
    return {
        chatItemWhisper: {backgroundColor: theme.highlightBG},
        chatItemWhisperHeader: {alignItems: 'center', flexDirection: 'row', gap: 12, paddingHorizontal: 20, paddingTop: 8},
        chatItemWhisperIcon: {alignItems: 'flex-end', width: StyleVariables.avatarSizeNormal},
        chatItemReactionsDraftRight: {marginLeft: StyleVariables.avatarSizeNormal + 12},
        chatItemFadedTimestamp: {color: theme.text},
        chatItemError: {marginBottom: 8, marginLeft: StyleVariables.avatarSizeNormal + 32, marginRight: 20, marginTop: 0},
        chatItemOneLineCard: {
            alignItems: 'center',
            borderColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusNormal,
            borderWidth: 1,
            flexDirection: 'row',
            gap: 12,
            marginTop: 4,
            maxWidth: 420,
            padding: 12,
        },
        chatItemThread: {alignItems: 'center', alignSelf: 'flex-start', borderRadius: 6, flexDirection: 'row', gap: 8, marginTop: 8, maxWidth: '100%'},
        chatItemThreadReplies: {...font.LEDGERRA_NEUE_BOLD, color: theme.link, flexShrink: 0, fontSize: StyleVariables.fontSizeLabel},
        chatItemThreadRepliesHovered: {textDecorationLine: 'underline'},
        threadDivider: {alignItems: 'center', flexDirection: 'row', gap: 8, paddingHorizontal: 20, paddingVertical: 6},
        threadDividerLine: {backgroundColor: theme.border, flexGrow: 1, height: 1},

        emojiReactionBubble: {...chip, backgroundColor: theme.highlightBG, borderColor: theme.border},
        emojiReactionBubbleOwn: {backgroundColor: theme.reactionActiveBackground, borderColor: theme.success},
        emojiReactionBubbleHovered: {borderColor: theme.icon},
        emojiReactionCode: {fontSize: 15, lineHeight: 20, minWidth: 18, textAlign: 'center', userSelect: 'none'},
        emojiReactionCount: {...font.LEDGERRA_NEUE_BOLD, color: theme.textSupporting, fontSize: StyleVariables.fontSizeLabel, userSelect: 'none'},
        quickReactions: {flexDirection: 'row', gap: 8, justifyContent: 'space-between', paddingBottom: 8, paddingHorizontal: 8, paddingTop: 4},
        quickReaction: {alignItems: 'center', backgroundColor: theme.buttonDefaultBG, borderRadius: 22, height: 44, justifyContent: 'center', width: 44},
        quickReactionCode: {fontSize: 20, lineHeight: 28, userSelect: 'none'},

        miniContextMenu: {
            alignItems: 'center',
            backgroundColor: theme.appBG,
            borderColor: theme.border,
            borderRadius: 16,
            borderWidth: 1,
            boxShadow: `0px 1px 4px ${theme.shadow}`,
            flexDirection: 'row',
            height: 32,
            paddingHorizontal: 2,
            position: 'absolute',
            right: 16,
            top: 2,
            userSelect: 'none',
            zIndex: 2,
        },
        contextMenu: {width: 300},
        contextMenuQuote: {backgroundColor: theme.highlightBG, borderRadius: StyleVariables.componentBorderRadiusNormal, margin: 8, marginTop: 0, padding: 12},
    } as const satisfies NamedStyles;
};
