/*
 * Places a calendar in a popover next to a given anchor and reports the day that is picked. It
 * keeps its own copy of the day, which follows value and changes at once on a pick, and can write
 * it to a form's draft. Visibility and position belong to the caller: picking a day doesn't close
 * the popover here, so the caller does that in a callback. On a small screen the calendar takes
 * the full width instead of a fixed one.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {CalendarPicker} from '@/components/kit/pickers/CalendarPicker';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import type {FormKey} from '@/KORUNDKEYS';
import {saveDraftDate} from './saveDraftDate';

const DIMENSIONS = {height: CONST.POPOVER_DATE_MIN_HEIGHT, width: CONST.POPOVER_DATE_WIDTH};

export type DatePickerModalProps = {
    value?: string;
    defaultValue?: string;
    inputID?: string;
    minDate?: Date;
    maxDate?: Date;
    onInputChange?: (day: string) => void;
    onTouched?: () => void;
    /**
     * The first of the three callbacks to run on a pick. DatePicker uses this one alone and
     * informs its own parent from there.
     */
    onSelected?: (day: string) => void;
    /**
     * DatePicker leaves this off and saves the draft itself, so the day isn't written from two
     * places.
     */
    shouldSaveDraft?: boolean;
    formID?: FormKey<object>;
    isVisible: boolean;
    onClose: () => void;
    anchorPosition: AnchorPosition;
    shouldCloseWhenBrowserNavigationChanged?: boolean;
    /** The anchor is the upper edge of the calendar, not the lower one. */
    shouldPositionFromTop?: boolean;
    /** Hears each key before the calendar does. True keeps it from the calendar. */
    onKey?: (key: string) => boolean;
    accessibilityLabel?: string;
    forwardedFSClass?: string;
};

/** A calendar beside its field, or at the bottom of a phone's screen. */
export function DatePickerModal({
    value,
    defaultValue,
    inputID,
    minDate,
    maxDate,
    onInputChange,
    onTouched,
    onSelected,
    shouldSaveDraft = false,
    formID,
    isVisible,
    onClose,
    anchorPosition,
    shouldCloseWhenBrowserNavigationChanged = false,
    shouldPositionFromTop = false,
    onKey,
    accessibilityLabel,
    forwardedFSClass,
}: DatePickerModalProps) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [selectedDate, setSelectedDate] = useState(value || defaultValue);

    // Needs the form and the input ID as well as the flag. It runs for the first day too, not just
    // after a pick.
    useEffect(() => {
        if (shouldSaveDraft && formID && inputID && selectedDate !== undefined) {
            saveDraftDate(formID, inputID, selectedDate);
        }
    }, [shouldSaveDraft, formID, inputID, selectedDate]);

    // Here an empty text is taken over as well, and just undefined leaves the day as it is.
    // DatePicker passes its day, or else the default, opensAt or today, so its calendar has a day
    // to open at.
    useEffect(() => {
        if (value !== undefined) {
            setSelectedDate(value);
        }
    }, [value]);

    // The callbacks get the day as an argument because selectedDate still holds the old one while
    // they run. Setting it here marks the new day even if the caller never passes it back as
    // value.
    const selectDay = (day: string) => {
        onSelected?.(day);
        onTouched?.();
        onInputChange?.(day);
        setSelectedDate(day);
    };

    return (
        <PopoverWithMeasuredContent
            isVisible={isVisible}
            onClose={onClose}
            anchorPosition={anchorPosition}
            popoverDimensions={DIMENSIONS}
            anchorAlignment={{
                horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT,
                vertical: shouldPositionFromTop ? CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP : CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM,
            }}
            restoreFocusType={CONST.MODAL.RESTORE_FOCUS_TYPE.DELETE}
            shouldCloseWhenBrowserNavigationChanged={shouldCloseWhenBrowserNavigationChanged}
            shouldEnableNewFocusManagement
            shouldDisplayBelowModals
            accessibilityLabel={accessibilityLabel}
            forwardedFSClass={forwardedFSClass}
            testID="date-picker-calendar"
        >
            <View style={isSmallScreenWidth ? [styles.w100, styles.pb3] : {width: CONST.POPOVER_DATE_WIDTH}}>
                <CalendarPicker minDate={minDate} maxDate={maxDate} value={selectedDate} onSelected={selectDay} autoFocus onKey={onKey} />
            </View>
        </PopoverWithMeasuredContent>
    );
}
