/*
 * Shows a day in a read-only text field and lets people change it with a calendar or by typing.
 * Keys go through useTypedDay, whether the field or the open calendar hears them, and its
 * unfinished text is shown in place of the chosen day. A typed, picked or cleared day passes
 * through change, which informs the parent and sets selectedDate; an effect then writes that to
 * the draft if asked to. The field is measured in the window to decide whether the calendar goes
 * below or above it.
 */
import {type Ref, useCallback, useEffect, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {TextInput, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {formatDay} from '@/components/kit/pickers/CalendarPicker';
import {useTypedField} from '@/hooks/input/typedTexts';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import type {FormKey} from '@/KORUNDKEYS';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {DatePickerModal} from './DatePickerModal';
import {saveDraftDate} from './saveDraftDate';
import {useTypedDay} from './useTypedDay';

const GAP = 8;
const ICONS = ['Calendar'] as const;
/**
 * These open the calendar when press has no use for the key. Once something is typed, Enter and
 * Space belong to the text, and just the arrow still opens it.
 */
const OPENING_KEYS: readonly string[] = [
    CONST.KEYBOARD_SHORTCUTS.ENTER.shortcutKey,
    CONST.KEYBOARD_SHORTCUTS.SPACE.shortcutKey,
    CONST.KEYBOARD_SHORTCUTS.ARROW_DOWN.shortcutKey,
];

export type DatePickerProps = {
    inputID?: string;
    /** A day as forms write it, or an empty text. */
    value?: string;
    defaultValue?: string;
    label?: string;
    placeholder?: string;
    errorText?: string;
    disabled?: boolean;
    minDate?: Date;
    maxDate?: Date;
    onInputChange?: (day: string) => void;
    /** Runs before every change. */
    onTouched?: () => void;
    shouldSaveDraft?: boolean;
    formID?: FormKey<object>;
    /** Where the calendar of an empty field opens, in place of today. */
    opensAt?: string;
    /** Opens the calendar with the screen. */
    autoFocus?: boolean;
    shouldHideClearButton?: boolean;
    forwardedFSClass?: string;
    ref?: Ref<TextInputRef>;
};

const doNothing = () => {};

/** A field that holds a day and opens a calendar. With a keyboard the day can be typed as well, as people write it in the language of the app. */
export function DatePicker({
    inputID,
    value,
    defaultValue,
    label,
    placeholder,
    errorText,
    disabled = false,
    minDate,
    maxDate,
    onInputChange,
    onTouched = doNothing,
    shouldSaveDraft = false,
    formID,
    opensAt,
    autoFocus = false,
    shouldHideClearButton = false,
    forwardedFSClass,
    ref,
}: DatePickerProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowWidth, windowHeight} = useWindowDimensions();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const anchor = useRef<ViewInstance>(null);
    const input = useRef<TextInputRef>(null);
    const joinedRef = useMergedRefs(input, ref);
    const [isVisible, setIsVisible] = useState(false);
    // Starts with the default where the value is empty or missing. This state is what the field
    // shows, so it also works for a parent that passes no value back.
    const [selectedDate, setSelectedDate] = useState(value || defaultValue);
    const [anchorPosition, setAnchorPosition] = useState<AnchorPosition>({horizontal: 0, vertical: 0});
    const [isAboveField, setIsAboveField] = useState(false);

    // Runs after the first render as well, so a default day reaches the draft without being
    // touched. An empty text is saved too, because clearing the field is a change; undefined means
    // there was never a day.
    useEffect(() => {
        if (shouldSaveDraft && formID && inputID && selectedDate !== undefined) {
            saveDraftDate(formID, inputID, selectedDate);
        }
    }, [shouldSaveDraft, formID, inputID, selectedDate]);

    // The initial state is read once, so a day that the parent sets later has to be copied here.
    useEffect(() => {
        if (value) {
            setSelectedDate(value);
        }
    }, [value]);

    const measure = useCallback(() => {
        anchor.current?.measureInWindow((x, y, width, height) => {
            // A field at y 700 that is 52 high, in a window of 800, has its calendar above as soon
            // as that may need more than 92. The anchor is then 700 - 8 = 692; below the field it
            // would be 700 + 52 + 8 = 760.
            const isAbove = y + CONST.POPOVER_DATE_MAX_HEIGHT + GAP > windowHeight;
            setIsAboveField(isAbove);
            setAnchorPosition({horizontal: x + width, vertical: isAbove ? y - GAP : y + height + GAP});
        });
    }, [windowHeight]);

    // biome-ignore lint/correctness/useExhaustiveDependencies: a window of another width moves the field too
    useEffect(() => {
        // The measuring waits for the next frame, and the cleanup drops a frame that is still due
        // when the size changes again or the field goes away.
        const frame = requestAnimationFrame(measure);
        return () => cancelAnimationFrame(frame);
    }, [measure, windowWidth]);

    // Measures again on each opening, since the field may have been scrolled since the last time.
    // The effect for autoFocus depends on this function, so it needs a lasting identity.
    const open = useStableCallback(() => {
        if (!disabled) {
            measure();
            setIsVisible(true);
        }
    });
    const close = () => {
        // The Tab key goes on from where the focus was last.
        input.current?.focus();
        // Leaving the field runs finish through onBlur. Typed text should therefore be settled
        // before close is called: a picked day forgets it, and closing the calendar finishes it.
        input.current?.blur();
        setIsVisible(false);
    };

    // Keeps the calendar from opening by itself a second time when the effect runs again.
    const hasOpenedItself = useRef(false);
    useEffect(() => {
        if (!autoFocus || hasOpenedItself.current) {
            return;
        }
        const frame = requestAnimationFrame(() => {
            // Set inside the frame, not before it: if the effect is cleaned up first, its next run
            // can still open the calendar.
            hasOpenedItself.current = true;
            open();
        });
        return () => cancelAnimationFrame(frame);
    }, [autoFocus, open]);

    // The parent hears of the touch before it gets the day. An empty text stands for a cleared
    // field.
    const change = (day: string) => {
        onTouched();
        onInputChange?.(day);
        setSelectedDate(day);
    };
    const {typed, isWrong, press, finish, forget} = useTypedDay({
        minDate,
        maxDate,
        onTyped: (day) => {
            change(day);
            // A day can be typed while the calendar is closed. Calling close then would put the
            // focus back into a field that is just being left.
            if (isVisible) {
                close();
            }
        },
    });
    // Asking for a fault is more than a look: finish also accepts a valid text that is still
    // waiting, and gives true when nothing is typed.
    useTypedField({findFault: () => (finish() ? undefined : translate('common.error.dateInvalid')), focus: () => input.current?.focus()});

    return (
        <>
            <View ref={anchor} style={styles.w100} collapsable={false}>
                <TextInput
                    ref={joinedRef}
                    inputID={inputID}
                    label={label}
                    accessibilityLabel={label}
                    forceActiveLabel
                    icon={selectedDate ? undefined : icons.Calendar}
                    value={typed || (selectedDate ? formatWithUTCTimeZone(selectedDate, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT) : '')}
                    placeholder={placeholder ?? translate('common.dateFormat')}
                    errorText={isWrong ? translate('common.error.dateInvalid') : errorText}
                    readOnly
                    disabled={disabled}
                    onPress={open}
                    onKeyPress={({nativeEvent: {key}}) => !disabled && !press(key) && OPENING_KEYS.includes(key) && open()}
                    onBlur={finish}
                    aria-haspopup="dialog"
                    inputStyle={styles.pointerEventsNone}
                    touchableInputWrapperStyle={[!disabled && styles.cursorPointer, isVisible && styles.borderColorFocus]}
                    shouldHideClearButton={shouldHideClearButton}
                    onClearInput={() => {
                        // Typed text is shown before the chosen day, so it would stay in the field
                        // if just the day were emptied.
                        forget();
                        change('');
                    }}
                    testID={inputID}
                    {...{fsClass: forwardedFSClass}}
                />
            </View>
            <DatePickerModal
                accessibilityLabel={label}
                inputID={inputID}
                minDate={minDate}
                maxDate={maxDate}
                value={selectedDate || defaultValue || opensAt || formatDay(new Date())}
                onKey={press}
                onSelected={(day) => {
                    // The picked day replaces a half-typed one, which would otherwise cover it in
                    // the field and be read once more on blur.
                    forget();
                    change(day);
                    close();
                }}
                isVisible={isVisible}
                onClose={() => {
                    // Closing the calendar counts as leaving the field. A text that is no valid
                    // day doesn't hold the calendar open; it stays in the field with the error.
                    finish();
                    close();
                }}
                anchorPosition={anchorPosition}
                shouldPositionFromTop={!isAboveField}
                forwardedFSClass={forwardedFSClass}
            />
        </>
    );
}
