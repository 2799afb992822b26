import {type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState} from 'react';
import {type TextInputKeyPressEvent, View} from 'react-native';
import {CONST} from '@/CONST';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {BigNumberPad} from '@/components/kit/inputs/BigNumberPad';
import type {TextInputRef} from '@/components/kit/inputs/TextInput';
import {useTypedField} from '@/hooks/input/typedTexts';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {BrowserUtils} from '@/platform/browser';
import {getOperatingSystem} from '@/platform/operatingSystem';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {isTextInputFocused} from './isTextInputFocused';
import {changeNumber, findUnfinished, getNumber, getNumberSoFar, getShownText, type NumberRules, type Refusal, standsFor} from './numberText';
import {getNewSelection, type Selection} from './selection';
import {TextInputWithSymbol, type TextInputWithSymbolProps} from './TextInputWithSymbol';

export type NumberWithSymbolFormHandle = {
    /** The entered number as text, without a sign. */
    getNumber: () => string;
    /** Why the text in the field is no number, which the field says too. It has the focus then. For a page that is about to save it without a form. */
    findFault: () => string | undefined;
    clearSelection: () => void;
};

export type NumberWithSymbolFormProps = Omit<
    TextInputWithSymbolProps,
    'formattedAmount' | 'isSmall' | 'onChangeAmount' | 'onKeyPress' | 'onSelectionChange' | 'selection'
> &
    Partial<Pick<NumberRules, 'isAllowed' | 'keptDecimals' | 'maxLength'>> & {
        /** What the field starts with. A new one replaces what has been typed. */
        value?: string;
        decimals?: number;
        onInputChange?: (value: string) => void;
        errorText?: string;
        allowFlippingAmount?: boolean;
        toggleNegative?: () => void;
        clearNegative?: () => void;
        shouldShowBigNumberPad?: boolean;
        /** False: nothing but a small field, for the end of a row. */
        shouldWrapInputInContainer?: boolean;
        /** Stands between the field and its message. */
        belowInput?: ReactNode;
        /** Stands below the field and the number pad. */
        footer?: ReactNode;
        numberFormRef?: Ref<NumberWithSymbolFormHandle>;
    };

const APPLE_SYSTEMS: readonly string[] = [CONST.OS.MAC_OS, CONST.OS.IOS];
const NAVIGATION_KEYS = /^(?:arrow|home|end)/;

/**
 * Entry of one number. What cannot be meant is not taken, and the field says why, because it may look as if it had been. What is typed behind
 * a refused key is refused too: yen have no decimals, and 1500 must not become 15005 on the way to "1500.5". Until the text changes nobody can
 * save it: the "1.23" that is left of "1.234,56" is not what was typed.
 */
export function NumberWithSymbolForm({
    value = '',
    decimals = 2,
    keptDecimals = decimals,
    isAllowed,
    maxLength = CONST.IOU.AMOUNT_MAX_LENGTH,
    onInputChange,
    errorText,
    allowFlippingAmount = false,
    toggleNegative,
    clearNegative,
    isNegative = false,
    shouldShowBigNumberPad = canUseTouchScreen(),
    shouldWrapInputInContainer = true,
    belowInput,
    footer,
    numberFormRef,
    ref,
    ...inputProps
}: NumberWithSymbolFormProps) {
    const styles = useThemeStyles();
    const {numberFormat, toLocaleDigit, translate} = useLocalize();
    const inputRef = useRef<TextInputRef>(null);
    useImperativeHandle<TextInputRef | null, TextInputRef | null>(ref, () => inputRef.current);
    const isForwardDelete = useRef(false);
    const [refusal, setRefusal] = useState<Refusal>();
    const refusedKeyAt = useRef<number>(undefined);

    const decimalMark = toLocaleDigit('.');
    const rules: NumberRules = {decimals, keptDecimals, maxLength, isAllowed, decimalMark, symbol: inputProps.symbol};
    const [givenValue, setGivenValue] = useState(value);
    // As it was typed: only the next digits tell whether a comma groups them
    const [text, setText] = useState(value.replace('.', decimalMark));
    const [selection, setSelection] = useState<Selection>({start: value.length, end: value.length});
    if (value !== givenValue) {
        setGivenValue(value);
        if (!standsFor(text, value, rules)) {
            setText(value.replace('.', decimalMark));
            setSelection({start: value.length, end: value.length});
            setRefusal(undefined);
        }
    }
    const shownText = getShownText(text, rules);

    const refusalTexts: Record<Refusal, () => string> = {
        digits: () => translate('common.error.tooManyDigits', maxLength, decimals > 0),
        decimals: () => translate('common.error.tooManyDecimals', Math.min(decimals, keptDecimals)),
        invalid: () => translate('common.error.invalidAmount'),
        unreadable: () => translate('common.error.notANumber'),
    };
    const typedField = {
        findFault: () => {
            // What stands there from the beginning may have more decimals than one can type
            const isTyped = text !== value.replace('.', decimalMark);
            const reason = refusal ?? (isTyped ? findUnfinished(text, rules) : undefined);
            setRefusal(reason);
            return reason && refusalTexts[reason]();
        },
        // The next key writes the number anew
        focus: () => {
            inputRef.current?.focus();
            setSelection({start: 0, end: shownText.length});
        },
    };
    useTypedField(typedField);
    useImperativeHandle(numberFormRef, () => ({
        getNumber: () => getNumber(text, rules),
        findFault: () => {
            const fault = typedField.findFault();
            if (fault) {
                typedField.focus();
            }
            return fault;
        },
        clearSelection: () => setSelection(({end}) => ({start: end, end})),
    }));

    const refuse = (reason: Refusal | undefined) => {
        setRefusal(reason);
        // A new record makes the field show its old text and caret again.
        setSelection({...selection});
    };

    const take = (enteredText: string) => {
        if (enteredText === shownText) {
            return;
        }
        const {text: newText, isNegative: isMinus = false, isPasted, position, refusal: reason} = changeNumber(text, enteredText, rules);
        const isKey = enteredText.length === shownText.length + 1;
        if (isKey && position === refusedKeyAt.current) {
            refuse(refusal);
            return;
        }
        if (newText === undefined || (isMinus && !allowFlippingAmount)) {
            refusedKeyAt.current = isKey && reason ? position : undefined;
            refuse(reason ?? (isPasted ? 'unreadable' : refusal));
            return;
        }
        refusedKeyAt.current = undefined;
        if (isPasted || newText !== text) {
            setRefusal(undefined);
        }
        if (isMinus && !(isPasted && isNegative)) {
            toggleNegative?.();
        }
        const newShownText = getShownText(newText, rules);
        const isCaretKept = isForwardDelete.current && selection.start === selection.end && newShownText.length < shownText.length;
        setSelection(getNewSelection((isCaretKept ? enteredText : shownText).slice(selection.end), newShownText));
        setText(newText);
        onInputChange?.(getNumberSoFar(newText, rules));
    };

    const giveFocus = (event: MouseEvent) => {
        if (event.target === event.currentTarget) {
            event.preventDefault();
            inputRef.current?.focus();
        }
    };

    const pressPadKey = (key: string) => {
        if (!isTextInputFocused(inputRef)) {
            inputRef.current?.focus();
        }
        isForwardDelete.current = false;
        const isDeletion = key === '<' || key === 'Backspace';
        const from = isDeletion && selection.start === selection.end ? Math.max(0, selection.start - 1) : selection.start;
        take(shownText.slice(0, from) + (isDeletion ? '' : toLocaleDigit(key)) + shownText.slice(selection.end));
    };

    const pressKey = ({nativeEvent}: TextInputKeyPressEvent) => {
        const key = nativeEvent.key.toLowerCase();
        if (NAVIGATION_KEYS.test(key)) {
            refusedKeyAt.current = undefined;
        }
        if (key === 'backspace' && text === '' && isNegative) {
            clearNegative?.();
            return;
        }
        if (BrowserUtils.isMobileSafari() && nativeEvent.key === CONST.PLATFORM_SPECIFIC_KEYS.CTRL.DEFAULT) {
            isForwardDelete.current = true;
            return;
        }
        const isControlHeld = 'ctrlKey' in nativeEvent && nativeEvent.ctrlKey === true;
        isForwardDelete.current = key === 'delete' || (APPLE_SYSTEMS.includes(getOperatingSystem()) && isControlHeld && key === 'd');
    };

    const messageID = useId();
    const message = (refusal && refusalTexts[refusal]()) || errorText;
    // "12,50" has become thousands by its next digit, which nobody may overlook
    const number = getNumber(text, rules);
    const isTurned = decimals > 0 && number !== '' && !number.includes('.') && /[.,]/.test(text);
    const reading = isTurned
        ? translate('common.readAs', {number: numberFormat(Number(number), {minimumFractionDigits: Math.min(decimals, keptDecimals)})})
        : '';
    const field = (
        <TextInputWithSymbol
            {...inputProps}
            ref={inputRef}
            isSmall={!shouldWrapInputInContainer}
            formattedAmount={shownText}
            errorText={inputProps.label ? message : undefined}
            hint={(inputProps.label && reading) || inputProps.hint}
            outsideMessage={message || reading ? {nativeID: messageID, isError: !!message} : undefined}
            onChangeAmount={take}
            selection={selection}
            onSelectionChange={(start, end) => setSelection({start, end})}
            onKeyPress={pressKey}
            onBlur={(event) => {
                refusedKeyAt.current = undefined;
                inputProps.onBlur?.(event);
            }}
            isNegative={isNegative}
            placeholder={inputProps.placeholder ?? '0'}
            disableKeyboard={inputProps.disableKeyboard ?? (shouldWrapInputInContainer && shouldShowBigNumberPad)}
        />
    );
    if (!shouldWrapInputInContainer) {
        return field;
    }
    return (
        <View style={[styles.flex1, styles.justifyContentBetween]}>
            <View
                style={[styles.flex1, styles.justifyContentCenter, styles.alignItemsCenter, styles.ph5, styles.pt5]}
                // The room around a number that is alone on its page belongs to it.
                {...{onMouseDown: giveFocus}}
            >
                {field}
                {belowInput}
                {/* The amount stays where it is when there is something to say about it. */}
                <View style={styles.iouAmountMessage}>
                    <FormHelpMessage nativeID={messageID} message={message || reading} isError={!!message} style={styles.mt3} />
                </View>
            </View>
            {(shouldShowBigNumberPad || !!footer) && (
                <View style={[styles.w100, styles.ph5, styles.pb5, styles.gap5]}>
                    {shouldShowBigNumberPad && <BigNumberPad numberPressed={pressPadKey} hasDecimalMark={decimals > 0} isDisabled={inputProps.disabled} />}
                    {footer}
                </View>
            )}
        </View>
    );
}
