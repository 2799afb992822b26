/*
 * Offers a few emoji to react with at once, plus a button that opens the full picker, in two
 * layouts: a row for the message's menu and a shorter one for the bar. Both take their choices and
 * their select function from useQuickReactions. An emoji from the picker goes through that same
 * select, so the two ways of reacting end in one place.
 */
import {useRef} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {BaseMiniContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {openReactionPicker} from './openReactionPicker';
import type {OnReactionSelected} from './types';
import {useQuickReactions} from './useQuickReactions';

/**
 * The bar takes the first choices up to this number: of five it shows the first three, and of two
 * it shows both.
 */
const SHOWN_IN_BAR = 3;

/**
 * Shared by both layouts. setIsEmojiPickerActive is not called here but handed on to
 * openReactionPicker.
 */
type QuickEmojiReactionsProps = {
    reportActionID: string;
    onEmojiSelected: OnReactionSelected;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
};

/** The first row of a message's menu. */
export function QuickEmojiReactions({reportActionID, onEmojiSelected, setIsEmojiPickerActive}: QuickEmojiReactionsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The result of select is the hook's concern: the buttons hand it the emoji entry and not the
    // displayed code.
    const {choices, select} = useQuickReactions(reportActionID, onEmojiSelected);
    // Read when the button is pressed, because the ref is still null during the first render. The
    // picker is anchored to this element.
    const pickerButton = useRef<PressableInstance>(null);

    // A choice that the user has already made keeps its own look under the pointer, as the hover
    // style is left out for it. The selected state tells a screen reader the same.
    return (
        <View style={styles.quickReactions}>
            {choices.map(({emoji, code, isOwn}) => (
                <PressableWithoutFeedback
                    key={emoji.name}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('chatRows.reactions.reactWith', code)}
                    accessibilityState={{selected: isOwn}}
                    style={[styles.quickReaction, isOwn && styles.emojiReactionBubbleOwn]}
                    hoverStyle={!isOwn && styles.emojiItemHighlighted}
                    onPress={() => select(emoji)}
                >
                    <Text style={styles.quickReactionCode}>{code}</Text>
                </PressableWithoutFeedback>
            ))}
            <PressableWithoutFeedback
                ref={pickerButton}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('chatRows.reactions.add')}
                style={styles.quickReaction}
                hoverStyle={styles.emojiItemHighlighted}
                onPress={() => openReactionPicker({reportActionID, anchor: pickerButton.current, onPicked: select, setIsEmojiPickerActive})}
            >
                <Icon src="Emoji" />
            </PressableWithoutFeedback>
        </View>
    );
}

/** The quick reactions in the bar that a message shows under the pointer. */
export function MiniQuickEmojiReactions({reportActionID, onEmojiSelected, setIsEmojiPickerActive}: QuickEmojiReactionsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The same hook as in the full row, so the bar's emoji are the beginning of that row, in the
    // same order.
    const {choices, select} = useQuickReactions(reportActionID, onEmojiSelected);
    const pickerButton = useRef<PressableInstance>(null);

    // A fragment adds no view of its own, so the items become direct children of the bar and
    // follow its layout. Unlike the full row, these items don't mark the user's own reactions.
    return (
        <>
            {choices.slice(0, SHOWN_IN_BAR).map(({emoji, code}) => (
                <BaseMiniContextMenuItem
                    key={emoji.name}
                    tooltipText={translate('chatRows.reactions.reactWith', code)}
                    isDelayButtonStateComplete={false}
                    onPress={() => select(emoji)}
                >
                    <Text style={styles.emojiReactionCode}>{code}</Text>
                </BaseMiniContextMenuItem>
            ))}
            <BaseMiniContextMenuItem
                ref={pickerButton}
                tooltipText={translate('chatRows.reactions.add')}
                isDelayButtonStateComplete={false}
                onPress={() => openReactionPicker({reportActionID, anchor: pickerButton.current, onPicked: select, setIsEmojiPickerActive})}
            >
                <Icon small src="Emoji" />
            </BaseMiniContextMenuItem>
        </>
    );
}
