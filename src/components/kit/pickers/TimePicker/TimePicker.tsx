/*
 * Shows a time as two or four fields of fixed width and hands it to `onSubmit` as text of the
 * twelve-hour clock. Keys from an input and digits from the number pad both end in `change`, which
 * lets `changeField` work out the new digits and caret, stores them through `apply` and moves on
 * once a field is full. That calculation needs the selection from before the key and the key
 * itself, so `selections` and `lastKey` must be up to date when `change` runs. `submit` turns the
 * digits into text, checks them if asked to, and reports them.
 */
import {Fragment, type Ref, useRef, useState} from 'react';
import {TextInput as PlainTextInput, type StyleProp, type TextInputInstance, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {BigNumberPad} from '@/components/kit/inputs/BigNumberPad';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {combineDateAndTime, isTimeAtLeastOneMinuteInFuture} from '@/libs/text/DateUtils';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {caretAt, changeField, clearDigits, type Field, type FieldChange, getWidth, insertDigits, type Selection} from './timeFields';
import {hasLongClock, type Period, readTime, toShortClock, writeTime} from './times';

const SHORT_FORMAT: readonly Field[] = ['hour', 'minute'];
const FULL_FORMAT: readonly Field[] = ['hour', 'minute', 'second', 'millisecond'];
/**
 * Each separator stands in front of its field, so the hour has none.
 */
const SEPARATORS: Readonly<Record<Field, string>> = {hour: '', minute: ':', second: ':', millisecond: '.'};
/**
 * With the caret before the first digit, the first key typed replaces that digit.
 */
const NOTHING_SELECTED: Readonly<Record<Field, Selection>> = {hour: caretAt(0), minute: caretAt(0), second: caretAt(0), millisecond: caretAt(0)};

/** The four inputs, for those who want to give one of them the focus. */
export type TimePickerHandle = {
    hourRef: TextInputInstance | null;
    minuteRef: TextInputInstance | null;
    secondRef: TextInputInstance | null;
    millisecondRef: TextInputInstance | null;
};

export type TimePickerProps = {
    /** A date-time text whose time is shown first; an empty one stands for now. */
    defaultValue?: string;
    /** Gets the time as text, such as "09:30 PM". */
    onSubmit: (time: string) => void;
    /**
     * Adds seconds and milliseconds, both as fields and in the submitted text, such as
     * "09:30:15.250 PM".
     */
    showFullFormat?: boolean;
    /** Refuses times that are over. */
    shouldValidate?: boolean;
    /**
     * Gets an object with all four inputs. Those of fields that are not shown are null.
     */
    ref?: Ref<TimePickerHandle>;
};

/** A time made of digits that are typed over, with morning and afternoon to choose where the language tells them apart. */
export function TimePicker({defaultValue = '', onSubmit, showFullFormat = false, shouldValidate = true, ref}: TimePickerProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    // Settled once per mount, because the digits in `texts` are read for this clock. If it changed
    // later, an hour of 21 could end up on the short clock.
    const [isLongClock] = useState(hasLongClock);
    // Read on the first render only, so a later `defaultValue` does not replace what was typed.
    // For 21:30 the short clock gets hour 09 and PM, the long one hour 21.
    const [{period: firstPeriod, ...firstTexts}] = useState(() => readTime(defaultValue, isLongClock));
    const [texts, setTexts] = useState(firstTexts);
    const [selections, setSelections] = useState(NOTHING_SELECTED);
    // Counts on the short clock only. On the long clock `submit` derives the period from the hour.
    const [period, setPeriod] = useState<Period>(firstPeriod);
    const [focusedField, setFocusedField] = useState<Field>();
    const [hasError, setHasError] = useState(false);
    // A ref, so that the change handler can read the key at once, without waiting for a render.
    // The new text alone does not always tell a deletion from typing.
    const lastKey = useRef('');
    const handles = useRef<TimePickerHandle>({hourRef: null, minuteRef: null, secondRef: null, millisecondRef: null});
    const fields = showFullFormat ? FULL_FORMAT : SHORT_FORMAT;
    const names: Readonly<Record<Field, string>> = {
        hour: translate('accessibilityHints.hours'),
        minute: translate('accessibilityHints.minutes'),
        second: translate('accessibilityHints.seconds'),
        millisecond: translate('accessibilityHints.milliseconds'),
    };

    // Runs for one input at a time, so the caller's ref may get objects in which other inputs are
    // still null. Each call makes a new object, so an object taken from the ref earlier does not
    // follow later changes.
    const keepHandle = (field: Field, input: TextInputInstance | null) => {
        handles.current = {...handles.current, [`${field}Ref`]: input};
        if (typeof ref === 'function') {
            ref(handles.current);
        } else if (ref) {
            ref.current = handles.current;
        }
    };

    // Builds on the current state because one key can set two fields: the caret of the full one
    // and the selection of the next. With a plain object the second update would undo the first.
    const select = (field: Field, selection: Selection) => setSelections((current) => ({...current, [field]: selection}));

    // Does nothing without a field, which is how callers step past the last one.
    const focusField = (field: Field | undefined, selection: Selection) => {
        if (field) {
            handles.current[`${field}Ref`]?.focus();
            select(field, selection);
        }
    };

    // `isPM` is set only when the typed hour decides the period, as 13 does by becoming 01 PM.
    // Otherwise the chosen period stays.
    const apply = (field: Field, {text, caret, isPM}: FieldChange) => {
        setTexts((current) => ({...current, [field]: text}));
        select(field, caretAt(caret));
        setHasError(false);
        if (isPM !== undefined) {
            setPeriod(isPM ? CONST.TIME_PERIOD.PM : CONST.TIME_PERIOD.AM);
        }
    };

    // `newText` is the whole field after the key, with the old digits still in it. Hour 09 with
    // the caret at 0 and key 1 arrives as 109 and becomes 10 with the caret at 1. A 0 then arrives
    // as 100, leaves 10 with the caret at 2, and the minutes get the focus.
    const change = (field: Field, newText: string) => {
        const result = changeField(field, {text: texts[field], selection: selections[field]}, newText, lastKey.current, isLongClock);
        if (!result) {
            // Draws the field again, so that what was typed into it disappears.
            select(field, {...selections[field]});
            return;
        }
        apply(field, result);
        // A caret at the field's width means that its last digit is set. In the short format
        // nothing follows the minutes, so `next` is undefined and the focus stays.
        if (field !== 'millisecond' && result.caret === getWidth(field)) {
            const next = fields[fields.indexOf(field) + 1];
            // All digits of the next field are typed over.
            focusField(next, {start: 0, end: next ? getWidth(next) : 0});
        }
    };

    // Does for the pad what the input does for a keyboard: it works out the changed text from the
    // stored selection. Without a focused field the press only focuses the last one, and its key
    // is dropped.
    const pressPad = (key: string) => {
        if (!focusedField) {
            const last = fields.at(-1);
            focusField(last, caretAt(0));
            return;
        }
        if (key === '.') {
            return;
        }
        const state = {text: texts[focusedField], selection: selections[focusedField]};
        if (key !== '<' && key !== CONST.KEYBOARD_SHORTCUTS.BACKSPACE.shortcutKey) {
            // A pad press sends no key event to the input, so the key is noted by hand. After an
            // old Backspace, typing 9 behind the 1 of 123 milliseconds would count as a deletion
            // and give 019 instead of 193.
            lastKey.current = key;
            change(focusedField, insertDigits(state, key.replace(CONST.REGEX.NON_NUMERIC, '')));
            return;
        }
        // At the very start of a field, delete steps back to the end of the previous one and
        // changes no digit; the next press clears one there. The hour has no previous field and
        // falls through to `clearDigits`, which leaves its text as it is.
        const previous = fields[fields.indexOf(focusedField) - 1];
        if (previous && state.selection.start === 0 && state.selection.end === 0) {
            focusField(previous, caretAt(getWidth(previous)));
            return;
        }
        apply(focusedField, clearDigits(state));
    };

    // The text is always on the short clock: a long-clock 21 goes out as 09 PM, and a 00 as 12 AM.
    const submit = () => {
        const onShortClock = isLongClock ? toShortClock(texts.hour) : {hour: texts.hour, period};
        const time = writeTime({...texts, hour: onShortClock.hour}, onShortClock.period, showFullFormat);
        // Shows the hour that `writeTime` puts into the text, even if the time is refused below.
        // On the long clock 00 is a valid hour and stays.
        if (!isLongClock) {
            setTexts((current) => ({...current, hour: current.hour === '00' ? '12' : current.hour}));
        }
        // The typed time is checked on the date of `defaultValue`. A refused time shows the error
        // and does not reach `onSubmit`; the next change of digits or period hides the message.
        if (shouldValidate && !isTimeAtLeastOneMinuteInFuture({dateTimeString: combineDateAndTime(time, defaultValue)})) {
            setHasError(true);
            return;
        }
        onSubmit(time);
    };

    const {styleForAM, styleForPM} = StyleUtils.getStatusAMandPMButtonStyle(period);
    const periods: readonly {text: Period; style: StyleProp<ViewStyle>}[] = [
        {text: CONST.TIME_PERIOD.AM, style: styleForAM},
        {text: CONST.TIME_PERIOD.PM, style: styleForPM},
    ];
    const choosePeriod = (chosenPeriod: Period) => {
        setPeriod(chosenPeriod);
        setHasError(false);
    };
    // The keys move the choice itself and not just the focus. An index without a period keeps the
    // current one.
    const {getControlProps} = useControlGroupKeys({count: periods.length, onMove: (index) => choosePeriod(periods[index]?.text ?? period)});
    const renderField = (field: Field) => (
        <Fragment key={field}>
            {!!SEPARATORS[field] && (
                <Text style={[styles.timePickerInput, styles.timePickerSeparator, showFullFormat && styles.timePickerSmallText]}>{SEPARATORS[field]}</Text>
            )}
            <PlainTextInput
                ref={(input: TextInputInstance | null) => keepHandle(field, input)}
                accessibilityLabel={names[field]}
                value={texts[field]}
                selection={selections[field]}
                onChangeText={(text) => change(field, text)}
                onKeyPress={({nativeEvent}) => {
                    // React Native reports the key before the changed text, so `change` finds the
                    // key that caused it.
                    lastKey.current = nativeEvent.key;
                }}
                onSelectionChange={({nativeEvent}) => select(field, nativeEvent.selection)}
                // Whoever presses a field means to type it anew, from its first digit
                onPressOut={() => select(field, caretAt(0))}
                onClick={() => select(field, caretAt(0))}
                onFocus={() => setFocusedField(field)}
                onBlur={() => setFocusedField((current) => (current === field ? undefined : current))}
                onSubmitEditing={submit}
                submitBehavior="submit"
                inputMode={CONST.INPUT_MODE.NUMERIC}
                showSoftInputOnFocus={false}
                selectionColor={theme.borderFocus}
                autoCorrect={false}
                style={[
                    styles.timePickerInput,
                    showFullFormat && styles.timePickerSmallText,
                    {width: (showFullFormat ? 26 : 48) * getWidth(field)},
                    focusedField === field && styles.timePickerInputFocused,
                    hasError && styles.textDanger,
                ]}
                testID={`time-picker-${field}`}
            />
        </Fragment>
    );

    // Enter inside a field submits through `onSubmitEditing`, so the button ignores Enter there;
    // otherwise one press would submit twice. Preventing the default of mouse down on the period
    // buttons keeps the focus in the field being typed into. Their `tabIndex` follows the spread
    // control props so that it wins, leaving the chosen period as the one tab stop.
    return (
        <View style={[styles.flex1, styles.gap5]}>
            <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap5]}>
                <View style={[styles.flexRow, styles.alignItemsCenter]}>{fields.map(renderField)}</View>
                {hasError && <FormHelpMessage message={translate('common.error.invalidTimeShouldBeFuture')} />}
                {!isLongClock && (
                    <View style={[styles.flexRow, styles.gap2]} role="radiogroup">
                        {periods.map(({text, style}, index) => (
                            <Button
                                key={text}
                                medium
                                role="radio"
                                aria-checked={period === text}
                                text={text}
                                style={style}
                                {...getControlProps(index)}
                                tabIndex={period === text ? 0 : -1}
                                onPress={() => choosePeriod(text)}
                                onMouseDown={(event) => event.preventDefault()}
                            />
                        ))}
                    </View>
                )}
            </View>
            {canUseTouchScreen() && <BigNumberPad numberPressed={pressPad} hasDecimalMark={false} />}
            <Button success large text={translate('common.save')} onPress={submit} pressOnEnter shouldPressOnEnterInTextFields={false} />
        </View>
    );
}
