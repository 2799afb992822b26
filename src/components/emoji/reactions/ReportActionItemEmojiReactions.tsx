/*
 * Draws a message's reactions as chips with a count, followed by a button for adding another.
 * listChips turns the stored reactions into sorted chips, and each bubble works out its own
 * tooltip and label. A press on a chip toggles the user's reaction through toggleReaction, a
 * secondary press opens the shared list of people from ReactionListContext, and the add button
 * sends the picker's choice to toggleReaction too. The emoji tables may come later than the
 * reactions, so chips have to work without them.
 */
import {use, useRef} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback, PressableWithSecondaryInteraction} from '@/components/kit/wrappers/Pressable';
import {ReactionListContext} from '@/hooks/chat/ReactionListContext';
import {useEmojiList} from '@/hooks/chat/useEmojiList';
import {usePreferredEmojiSkinTone} from '@/hooks/chat/usePreferredEmojiSkinTone';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getPersonalDetailsByIDs} from '@/libs/model/PersonalDetailsUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {type EmojiReactionDetails, getEmojiReactionDetails} from '@/libs/text/EmojiUtils';
import type {PendingAction, ReportAction, ReportActionReactions} from '@/types';
import {BELOW_BUTTON, openReactionPicker} from './openReactionPicker';
import type {ToggleReaction} from './types';
import {QUICK_REACTIONS} from './useQuickReactions';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const ICONS = ['Emoji'] as const;
const NAMES_IN_TOOLTIP = 10;

/**
 * The name is the key under which the reaction is stored. It identifies the chip in the list and
 * stands in for an emoji that can't be found.
 */
type Chip = EmojiReactionDetails & {name: string; pendingAction?: PendingAction | null};

/** In the order in which they were first made. One that everybody has taken back has no chip. */
function listChips(reactions: ReportActionReactions): Chip[] {
    // Entries without users are dropped first, because getEmojiReactionDetails needs the reaction
    // itself; the count it returns then removes those that nobody holds any more. An emoji that
    // was not found is looked up among the quick reactions, which keeps those chips pressable. The
    // sort puts the smallest oldestTimestamp first.
    return Object.entries(reactions)
        .flatMap(([name, reaction]) =>
            reaction?.users ? [{...getEmojiReactionDetails(name, reaction, getCurrentUserAccountID()), name, pendingAction: reaction.pendingAction}] : [],
        )
        .filter(({reactionCount}) => reactionCount > 0)
        .map((chip) => ({...chip, emoji: chip.emoji ?? QUICK_REACTIONS.find(({name}) => name === chip.name)}))
        .sort((first, second) => (first.oldestTimestamp < second.oldestTimestamp ? -1 : 1));
}

/**
 * Makes the text for the tooltip. The IDs are cut before the lookup, so a reaction by hundreds of
 * people still costs ten at most.
 */
function listNames(accountIDs: readonly number[]): string {
    const people = getPersonalDetailsByIDs({
        accountIDs: accountIDs.slice(0, NAMES_IN_TOOLTIP),
        currentUserAccountID: getCurrentUserAccountID(),
        shouldChangeUserDisplayName: true,
    });
    // The full number of IDs decides on the ellipsis, not the number of names: 13 people give up
    // to ten names and then ", …", while exactly 10 give no ellipsis.
    return people.map(({displayName, login}) => displayName || login).join(', ') + (accountIDs.length > NAMES_IN_TOOLTIP ? ', …' : '');
}

/**
 * While isWaitingForEmojis is true, an emoji not found yet leaves the code empty. Otherwise a chip
 * would show a text such as ":tada:" for a moment and then swap it for the picture.
 */
type EmojiReactionBubbleProps = {chip: Chip; reportActionID: string; isWaitingForEmojis: boolean; onPress: () => void};

function EmojiReactionBubble({chip, reportActionID, isWaitingForEmojis, onPress}: EmojiReactionBubbleProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The context holds a ref, so its current handle is read at the moment of the press. If there
    // is none, the secondary press does nothing.
    const reactionList = use(ReactionListContext);
    const button = useRef<PressableInstance>(null);
    const {name, emojiCodes, reactionCount, hasUserReacted, userAccountIDs} = chip;
    const names = useComputed(() => listNames(userAccountIDs), [userAccountIDs]);
    // A newer version of the app may know emoji that this one doesn't.
    const code = emojiCodes.join('') || chip.emoji?.code || (isWaitingForEmojis ? '' : `:${name}:`);

    // The chip's own element is the anchor for the list of people. The name and the message's ID
    // go along because one list serves all the messages.
    return (
        <Tooltip text={translate('chatRows.reactions.reactedWith', names, name)}>
            <PressableWithSecondaryInteraction
                ref={button}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={`${code} ${translate('chatRows.reactions.count', {count: reactionCount})}`}
                accessibilityState={{selected: hasUserReacted}}
                style={[styles.emojiReactionBubble, hasUserReacted && styles.emojiReactionBubbleOwn]}
                hoverStyle={styles.emojiReactionBubbleHovered}
                onPress={onPress}
                onSecondaryInteraction={(event) => reactionList.current?.showReactionList(event, button.current, name, reportActionID)}
            >
                <Text style={styles.emojiReactionCode}>{code}</Text>
                <Text style={[styles.emojiReactionCount, hasUserReacted && {color: theme.reactionActiveText}]}>{reactionCount}</Text>
            </PressableWithSecondaryInteraction>
        </Tooltip>
    );
}

/**
 * With shouldBlockReactions the add button is gone and a press on a chip does nothing, but the
 * chips stay and their list of people can still be opened.
 */
type ReportActionItemEmojiReactionsProps = {
    reportAction: ReportAction;
    emojiReactions: ReportActionReactions;
    shouldBlockReactions?: boolean;
    toggleReaction: ToggleReaction;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
};

/** The chips under a message. */
export function ReportActionItemEmojiReactions({
    reportAction: {reportActionID},
    emojiReactions,
    shouldBlockReactions = false,
    toggleReaction,
    setIsEmojiPickerActive,
}: ReportActionItemEmojiReactionsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    // Besides telling the bubbles whether to wait, emojis is a dependency of the chips: its
    // arrival has to rebuild them, although the reactions are unchanged. After a failure the
    // waiting ends, and the names appear.
    const {emojis, hasFailed} = useEmojiList();
    const [skinTone] = usePreferredEmojiSkinTone();
    const addButton = useRef<PressableInstance>(null);
    // biome-ignore lint/correctness/useExhaustiveDependencies: emoji are found once their tables have come
    const chips = useComputed(() => listChips(emojiReactions), [emojiReactions, emojis]);

    // Stands below the hooks, which must run in the same order on each render. A message without
    // chips gets no add button here either.
    if (chips.length === 0) {
        return null;
    }
    // The ref is read on the press, when the button is mounted. BELOW_BUTTON is passed as the
    // origin, which the quick reactions leave out.
    const openPicker = () =>
        openReactionPicker({reportActionID, anchor: addButton.current, anchorOrigin: BELOW_BUTTON, onPicked: toggleReaction, setIsEmojiPickerActive});

    // A chip without a known emoji is shown with its count but can't be toggled, as toggleReaction
    // needs the emoji entry. The preferred skin tone goes with each toggle.
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap1, styles.mt2]}>
            {chips.map((chip) => (
                <OfflineWithFeedback key={chip.name} pendingAction={chip.pendingAction} shouldHideOnDelete={false} shouldDisableStrikeThrough>
                    <EmojiReactionBubble
                        chip={chip}
                        reportActionID={reportActionID}
                        isWaitingForEmojis={!emojis && !hasFailed}
                        onPress={() => !shouldBlockReactions && chip.emoji && toggleReaction(chip.emoji, skinTone, true)}
                    />
                </OfflineWithFeedback>
            ))}
            {!shouldBlockReactions && (
                <PressableWithoutFeedback
                    ref={addButton}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('chatRows.reactions.add')}
                    style={styles.emojiReactionBubble}
                    hoverStyle={styles.emojiReactionBubbleHovered}
                    onPress={openPicker}
                >
                    <Icon small src={icons.Emoji} />
                </PressableWithoutFeedback>
            )}
        </View>
    );
}
