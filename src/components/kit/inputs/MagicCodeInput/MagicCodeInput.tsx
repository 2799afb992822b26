import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {
    type GestureResponderEvent,
    type KeyboardTypeOptions,
    Platform,
    type StyleProp,
    TextInput,
    type TextInputInstance,
    type TextInputProps,
    View,
    type ViewStyle,
} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {StyleVariables, webStyle} from '@/styles';
import {BlinkingCursor} from './BlinkingCursor';
import {type CodeChange, cutLastDigit, decomposeString, deleteDigit, enterDigits, findTappedSlot, getInputPlaceholderSlots, isComplete} from './codeSlots';

export type MagicCodeInputHandle = {
    focus: () => void;
    /** Goes back to the slot that was selected last. */
    focusLastSelected: () => void;
    blur: () => void;
};

export type MagicCodeInputProps = {
    /** One character for each slot. The parent keeps it. */
    value: string;
    onChangeText: (value: string) => void;
    /** Gets the code when it is complete, or when Enter is pressed. */
    onFulfill?: (value: string) => void;
    maxLength?: number;
    shouldSubmitOnComplete?: boolean;
    /** The code is typed on a number pad of the screen itself. */
    isDisableKeyboard?: boolean;
    hasError?: boolean;
    errorText?: string;
    autoFocus?: boolean;
    autoComplete?: TextInputProps['autoComplete'];
    isDisabled?: boolean;
    accessibilityLabel?: string;
    keyboardType?: KeyboardTypeOptions;
    style?: StyleProp<ViewStyle>;
    testID?: string;
    ref?: Ref<MagicCodeInputHandle>;
};

type KeyPress = {nativeEvent: {key: string; shiftKey?: boolean}; preventDefault: () => void};

const SLOT_WIDTH = 56;

/** Browsers have one name for all codes, however they come. */
const toKnownHint = (hint: TextInputProps['autoComplete']) => (Platform.OS === 'web' && hint === 'sms-otp' ? 'one-time-code' : hint);

/** A short code, one digit to a slot. A single hidden field takes the typing, so that codes can be pasted and filled in by the system. */
export function MagicCodeInput({
    value,
    onChangeText,
    onFulfill,
    maxLength = CONST.MAGIC_CODE_LENGTH,
    shouldSubmitOnComplete = true,
    isDisableKeyboard = false,
    hasError = false,
    errorText = '',
    autoFocus = false,
    autoComplete,
    isDisabled = false,
    accessibilityLabel,
    keyboardType = 'number-pad',
    style,
    testID,
    ref,
}: MagicCodeInputProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();

    const field = useRef<TextInputInstance>(null);
    const width = useRef(0);
    const editSlot = useRef(0);
    const lastSelectedSlot = useRef(0);
    const lastText = useRef<string | undefined>(undefined);
    const wasSubmitted = useRef(false);
    const currentValue = useRef(value);
    const [selectedSlot, setSelectedSlot] = useState<number | undefined>(undefined);
    const [text, setText] = useState('');

    useEffect(() => {
        const isEmptied = value !== currentValue.current && !value.trim();
        currentValue.current = value;
        if (isEmptied) {
            // A refused code has been taken out, and the next one begins at the front.
            editSlot.current = 0;
            lastSelectedSlot.current = 0;
            lastText.current = undefined;
            setSelectedSlot((slot) => slot && 0);
        }
    }, [value]);

    const select = (slot: number) => {
        editSlot.current = slot;
        lastSelectedSlot.current = slot;
        setSelectedSlot(slot);
        setText('');
    };

    const apply = (change: CodeChange) => {
        select(change.slot);
        currentValue.current = change.value;
        onChangeText(change.value);
    };

    useImperativeHandle(ref, () => ({
        focus: () => {
            lastSelectedSlot.current = 0;
            field.current?.focus();
        },
        focusLastSelected: () => field.current?.focus(),
        blur: () => field.current?.blur(),
    }));

    useEffect(() => {
        if (!isComplete(value, maxLength)) {
            wasSubmitted.current = false;
            return;
        }
        if (!shouldSubmitOnComplete || isOffline || isDisabled || wasSubmitted.current) {
            return;
        }
        wasSubmitted.current = true;
        lastText.current = undefined;
        field.current?.blur();
        onFulfill?.(value);
    }, [value, maxLength, shouldSubmitOnComplete, isOffline, isDisabled, onFulfill]);

    const onChangeFieldText = (newText: string) => {
        const change = enterDigits(currentValue.current, maxLength, editSlot.current, newText, lastText.current);
        if (!change) {
            // Draws the field again without what was typed.
            setText('');
            return;
        }
        lastText.current = newText;
        apply(change);
    };

    const moveTo = (slot: number) => {
        select(slot);
        field.current?.focus();
    };

    const onKeyPress = (event: KeyPress) => {
        const {key, shiftKey = false} = event.nativeEvent;
        switch (key) {
            case 'Backspace':
            // The delete key of the app's own number pad.
            case '<':
                lastText.current = undefined;
                apply(
                    isDisableKeyboard && selectedSlot === undefined
                        ? cutLastDigit(currentValue.current, maxLength, editSlot.current)
                        : deleteDigit(currentValue.current, maxLength, selectedSlot),
                );
                return;
            case 'ArrowLeft':
                if (selectedSlot !== undefined) {
                    moveTo(Math.max(selectedSlot - 1, 0));
                }
                return;
            case 'ArrowRight':
                if (selectedSlot !== undefined) {
                    moveTo(Math.min(selectedSlot + 1, maxLength - 1));
                }
                return;
            case 'Enter':
                if (!isOffline) {
                    setText('');
                    onFulfill?.(currentValue.current);
                }
                return;
            case 'Tab': {
                const target = (selectedSlot ?? Number.NaN) + (shiftKey ? -1 : 1);
                if (target >= 0 && target < maxLength) {
                    event.preventDefault();
                    moveTo(target);
                }
                return;
            }
            default:
        }
    };

    const onTap = ({nativeEvent}: GestureResponderEvent) => {
        const slot = Math.floor(nativeEvent.locationX / (width.current / maxLength));
        moveTo(findTappedSlot(currentValue.current, maxLength, slot));
    };

    const slots = decomposeString(value, maxLength);
    const isWrong = hasError || !!errorText;
    const hasFixedWidth = maxLength === CONST.MAGIC_CODE_LENGTH;

    return (
        <View style={style}>
            <View
                style={[styles.magicCodeInputContainer, hasFixedWidth && {maxWidth: maxLength * (SLOT_WIDTH + 8) - 8}, webStyle({cursor: 'text'})]}
                onLayout={({nativeEvent}) => {
                    width.current = nativeEvent.layout.width;
                }}
                onStartShouldSetResponder={() => !isDisabled}
                onResponderRelease={onTap}
            >
                <TextInput
                    ref={field}
                    testID={testID}
                    value={text}
                    onChangeText={onChangeFieldText}
                    onKeyPress={onKeyPress}
                    // Phones give the touch to the field alone, so that a code can be pasted with a long press.
                    onPressOut={onTap}
                    onFocus={() => select(lastSelectedSlot.current)}
                    onBlur={() => setSelectedSlot(undefined)}
                    autoFocus={autoFocus}
                    autoComplete={toKnownHint(autoComplete)}
                    textContentType="oneTimeCode"
                    keyboardType={keyboardType}
                    inputMode="numeric"
                    showSoftInputOnFocus={!isDisableKeyboard}
                    editable={!isDisabled}
                    caretHidden
                    submitBehavior="submit"
                    accessibilityLabel={accessibilityLabel ?? translate('validateCodeForm.magicCode')}
                    aria-invalid={isWrong}
                    style={[styles.pAbsolute, styles.t0, styles.b0, styles.l0, styles.r0, {opacity: 0}]}
                />
                {getInputPlaceholderSlots(maxLength).map((slot) => (
                    <View
                        key={slot}
                        aria-hidden
                        style={[
                            styles.magicCodeInputValueContainer,
                            styles.border,
                            styles.flex1,
                            {
                                pointerEvents: 'none',
                                height: StyleVariables.inputHeight,
                                borderRadius: StyleVariables.componentBorderRadiusMedium,
                                backgroundColor: theme.componentBG,
                            },
                            selectedSlot === slot && {borderColor: theme.borderFocus, boxShadow: `0 0 0 1px ${isWrong ? theme.danger : theme.borderFocus}`},
                            isWrong && {borderColor: theme.danger},
                            isDisabled && styles.textInputDisabled,
                        ]}
                    >
                        <Text style={styles.magicCodeInput}>{slots[slot]?.trim()}</Text>
                        {selectedSlot === slot && !isDisableKeyboard && <BlinkingCursor />}
                    </View>
                ))}
            </View>
            <FormHelpMessage message={errorText} />
        </View>
    );
}
