import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {type TextInputKeyPressEvent, View} from 'react-native';
import {CONST} from '@/CONST';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {BigNumberPad} from '@/components/kit/inputs/BigNumberPad';
import type {TextInputRef} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {replaceAllDigits} from '@/libs/text/MoneyRequestAmountUtils';
import {BrowserUtils} from '@/platform/browser';
import {getOperatingSystem} from '@/platform/operatingSystem';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {isTextInputFocused} from './isTextInputFocused';
import {applyPadKey, getNewSelection, hasTooManyDigits, type NumberRules, normalizeFieldText, normalizePadNumber, type Selection} from './normalizeNumber';
import {TextInputWithSymbol, type TextInputWithSymbolProps} from './TextInputWithSymbol';

export type NumberWithSymbolFormHandle = {
    /** The entered number as text, without a sign. */
    getNumber: () => string;
    clearSelection: () => void;
};

export type NumberWithSymbolFormProps = Omit<
    TextInputWithSymbolProps,
    'formattedAmount' | 'isSmall' | 'onChangeAmount' | 'onKeyPress' | 'onSelectionChange' | 'selection'
> & {
    /** What the field starts with. A new one replaces what has been typed. */
    value?: string;
    decimals?: number;
    /** Digits before the decimal mark. */
    maxLength?: number;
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

/** Entry of one number. What does not fit is not taken. Only a digit too many gets a message, because it looks as if it had been taken. */
export function NumberWithSymbolForm({
    value = '',
    decimals = 2,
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
    const {toLocaleDigit, translate} = useLocalize();
    const inputRef = useRef<TextInputRef>(null);
    useImperativeHandle<TextInputRef | null, TextInputRef | null>(ref, () => inputRef.current);
    const isForwardDelete = useRef(false);
    const [isFull, setIsFull] = useState(false);

    const [givenValue, setGivenValue] = useState(value);
    const [text, setText] = useState(value);
    const [selection, setSelection] = useState<Selection>({start: value.length, end: value.length});
    if (value !== givenValue) {
        setGivenValue(value);
        if (value !== text) {
            setText(value);
            setSelection({start: value.length, end: value.length});
        }
    }

    useImperativeHandle(numberFormRef, () => ({
        getNumber: () => text,
        clearSelection: () => setSelection(({end}) => ({start: end, end})),
    }));

    const rules: NumberRules = {decimals, maxLength, allowFlippingAmount, toggleNegative};
    const take = (enteredText: string, newText: string | undefined) => {
        setIsFull(newText === undefined && hasTooManyDigits(enteredText, rules));
        if (newText === undefined) {
            // A new record makes the field show its old text and caret again.
            setSelection({...selection});
            return;
        }
        const previousLength = newText.length < text.length && isForwardDelete.current ? newText.length : text.length;
        setSelection(getNewSelection(selection, previousLength, newText.length));
        setText(newText);
        onInputChange?.(newText);
    };

    const pressPadKey = (key: string) => {
        if (!isTextInputFocused(inputRef)) {
            inputRef.current?.focus();
        }
        isForwardDelete.current = false;
        const newText = applyPadKey(text, selection, key);
        if (newText !== undefined) {
            take(newText, normalizePadNumber(newText, rules));
        }
    };

    const pressKey = ({nativeEvent}: TextInputKeyPressEvent) => {
        const key = nativeEvent.key.toLowerCase();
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

    const shownText = replaceAllDigits(text, toLocaleDigit);
    const field = (
        <TextInputWithSymbol
            {...inputProps}
            ref={inputRef}
            isSmall={!shouldWrapInputInContainer}
            formattedAmount={shownText}
            onChangeAmount={(typedText) => take(typedText, normalizeFieldText(typedText, shownText, rules))}
            selection={selection}
            onSelectionChange={(start, end) => setSelection({start, end})}
            onKeyPress={pressKey}
            onBlur={(event) => {
                setIsFull(false);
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
    const fullText = isFull ? translate('common.error.tooManyDigits', maxLength, decimals > 0) : undefined;
    return (
        <View style={[styles.flex1, styles.justifyContentBetween]}>
            <View style={[styles.flex1, styles.justifyContentCenter, styles.alignItemsCenter, styles.ph5, styles.pv5]}>
                {field}
                {belowInput}
                <FormHelpMessage message={errorText || fullText} style={styles.mt3} />
            </View>
            {(shouldShowBigNumberPad || !!footer) && (
                <View style={[styles.w100, styles.ph5, styles.pb5, styles.gap5]}>
                    {shouldShowBigNumberPad && <BigNumberPad numberPressed={pressPadKey} isDisabled={inputProps.disabled} />}
                    {footer}
                </View>
            )}
        </View>
    );
}
