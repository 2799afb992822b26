/*
 * Wraps a row's content in one pressable that handles presses, long presses, keys, focus and the
 * highlight. The row passes its label, its ticks and what a press does; the list's handlers
 * receive the item or its key. Keys are caught at the frame on their way down, and those meant for
 * a control inside are let through.
 */
import type {ReactNode} from 'react';
import type {FocusEvent, KeyDownEvent} from 'react-native';
import {Platform} from 'react-native';
import {CONST} from '@/CONST';
import {focusNeighbourRow, ROW_MARK} from '@/components/chat/rows/rowFocus';
import {TableCheckbox} from '@/components/expenses/table';
import {HighlightedBackground} from '@/components/kit/lists/SelectionList/rows/HighlightedBackground';
import {isKeyboardFocus, PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {setTextSelectionBlocked} from '@/platform/textSelection';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {SearchRowProps} from './types';
import type {Ticks} from './useRowTicks';

const {ENTER, SPACE} = CONST.KEYBOARD_SHORTCUTS;

type RowFrameProps = Pick<
    SearchRowProps,
    'item' | 'canSelectMultiple' | 'isSelectionModeEnabled' | 'isTabStop' | 'onCheckboxPress' | 'onLongPressRow' | 'onFocus'
> & {
    label: string;
    ticks?: Ticks;
    isDisabled?: boolean;
    isHighlighted?: boolean;
    onPress: () => void;
    testID: string;
    children: ReactNode;
};

/**
 * Falsy parts are dropped, so callers can write conditions in place: `joinLabel('Lunch', false,
 * '', '$5')` gives "Lunch, $5".
 */
export const joinLabel = (...parts: ReadonlyArray<string | false | null | undefined>) => parts.filter(Boolean).join(', ');

/** The band of a row, and its one control: Enter opens, Space ticks, the arrows go on to its neighbours. */
export function RowFrame({item, label, ticks = 'none', isDisabled = false, isHighlighted = false, onPress, testID, children, ...row}: RowFrameProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const toggle = () => row.onCheckboxPress(item);

    // Attached to the capture phase, so it also sees keys pressed on controls inside the row.
    // Without the check of the target, Space on a nested button would tick the row as well.
    const answerKey = (event: KeyDownEvent) => {
        const {key} = event.nativeEvent;
        // A button in the row has its own keys.
        if (event.target !== event.currentTarget) {
            return;
        }
        // Where rows can't be ticked, Space opens like Enter. Any other key finds nothing in this
        // table and leaves `act` undefined.
        const act = {[ENTER.shortcutKey]: onPress, [SPACE.shortcutKey]: row.canSelectMultiple ? toggle : onPress}[key];
        act?.();
        // The neighbour is tried only if the key had no action of its own. A handled key is
        // stopped here, which keeps the page from scrolling on Space; an unhandled one goes on as
        // usual.
        if (act || focusNeighbourRow(event.currentTarget, key)) {
            event.preventDefault();
            event.stopPropagation();
        }
    };

    // In selection mode a press ticks instead of opening, provided that several rows can be
    // selected. Long presses and the block on text selection are for touch screens, whereas
    // releasing the block has no such condition. Focus is reported to the list only when it came
    // from the keyboard.
    return (
        <PressableWithFeedback
            // A browser's button may hold no other button.
            role={Platform.OS === 'web' ? 'article' : 'button'}
            accessibilityLabel={joinLabel(label, ticks !== 'none' && translate(ticks === 'all' ? 'searchPage.selected' : 'searchPage.partlySelected'))}
            testID={testID}
            dataSet={isDisabled ? undefined : ROW_MARK}
            tabIndex={row.isTabStop ? 0 : -1}
            disabled={isDisabled}
            onPress={row.isSelectionModeEnabled && row.canSelectMultiple ? toggle : onPress}
            onLongPress={canUseTouchScreen() ? () => row.onLongPressRow(item) : undefined}
            onPressIn={() => canUseTouchScreen() && setTextSelectionBlocked(true)}
            onPressOut={() => setTextSelectionBlocked(false)}
            onKeyDownCapture={answerKey}
            onFocus={(event: FocusEvent) => isKeyboardFocus(event) && row.onFocus(item.keyForList)}
            pressDimmingValue={1}
            style={({hovered, pressed}) => [
                styles.highlightBG,
                styles.borderRadiusComponentNormal,
                hovered && !isDisabled && styles.hoveredComponentBG,
                (ticks === 'all' || pressed) && styles.activeComponentBG,
            ]}
            focusStyle={styles.focusRingInset}
        >
            {isHighlighted && <HighlightedBackground />}
            <TabStopContext value={row.isTabStop}>{children}</TabStopContext>
        </PressableWithFeedback>
    );
}

/** The box of a report or a group. */
export function RowCheckbox({ticks, isDisabled, onPress}: {ticks: Ticks; isDisabled?: boolean; onPress: () => void}) {
    // Of the three tick states, 'all' is checked and 'some' is indeterminate; 'none' is neither.
    const {translate} = useLocalize();
    return (
        <TableCheckbox
            isPartOfRow
            isChecked={ticks === 'all'}
            isIndeterminate={ticks === 'some'}
            disabled={isDisabled}
            onPress={onPress}
            accessibilityLabel={translate('searchPage.selectRow')}
            testID="TransactionCheckbox"
        />
    );
}
