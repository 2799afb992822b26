/*
 * Shows a short code as a row of slots while one invisible text field on top receives the input.
 * The parent owns the value; useCodeField turns typing, taps and focus into changes of it and says
 * which slot is selected. The slots are only a picture of that state, which is why they are hidden
 * from screen readers and take no touches. The field in turn carries the label, the error state
 * and the link to the message.
 */
import {type Ref, useId} from 'react';
import {type KeyboardTypeOptions, Platform, type StyleProp, TextInput, type TextInputProps, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables, webStyle} from '@/styles';
import {BlinkingCursor} from './BlinkingCursor';
import {decomposeString, getInputPlaceholderSlots} from './codeSlots';
import {useCodeField} from './useCodeField';

/**
 * What a parent can do through the ref. The ref goes straight to useCodeField, which also supplies
 * the props of the field.
 */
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
    /**
     * The number of slots. Lengths other than the default also lose the limit on the width of the
     * row.
     */
    maxLength?: number;
    shouldSubmitOnComplete?: boolean;
    /** The code is typed on a number pad of the screen itself. */
    isDisableKeyboard?: boolean;
    /**
     * Marks the slots as wrong without a message. A non-empty errorText does the same by itself,
     * so the two need not be set together.
     */
    hasError?: boolean;
    errorText?: string;
    autoFocus?: boolean;
    /**
     * Passed to the system as it is, except that "sms-otp" becomes "one-time-code" on the web.
     */
    autoComplete?: TextInputProps['autoComplete'];
    isDisabled?: boolean;
    accessibilityLabel?: string;
    keyboardType?: KeyboardTypeOptions;
    style?: StyleProp<ViewStyle>;
    testID?: string;
    ref?: Ref<MagicCodeInputHandle>;
};

/**
 * The widest a slot gets at the default length. The row is limited to the slots plus a gap of 8
 * between neighbours: six slots make 6 * 64 - 8 = 376.
 */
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

    // fieldProps is spread first on the text field below, so a prop written after it wins over one
    // of the same name from the hook.
    const {selectedSlot, fieldProps, onLayout, onTap} = useCodeField({
        value,
        onChangeText,
        onFulfill,
        maxLength,
        shouldSubmitOnComplete,
        isDisableKeyboard,
        isDisabled,
        ref,
    });

    // Ties the field to its error text, so that a screen reader can read the message with the
    // field. The field refers to it only while there is a text.
    const messageID = useId();
    // One entry for each slot. Entries are trimmed when drawn, so a blank one looks like an empty
    // slot.
    const slots = decomposeString(value, maxLength);
    const isWrong = hasError || !!errorText;
    const hasFixedWidth = maxLength === CONST.MAGIC_CODE_LENGTH;

    // The outer box takes the touches, and none while disabled; onLayout and onTap both go to the
    // hook from that same box. The field's own caret is hidden, so the selected slot draws a
    // cursor, except when the keys are on the screen itself. In the style list of a slot the error
    // colour comes after the focus colour, so a wrong slot keeps its red border even when
    // selected. Submitting with Enter leaves the focus in the field.
    return (
        <View style={style}>
            <View
                style={[styles.magicCodeInputContainer, hasFixedWidth && {maxWidth: maxLength * (SLOT_WIDTH + 8) - 8}, webStyle({cursor: 'text'})]}
                onLayout={onLayout}
                onStartShouldSetResponder={() => !isDisabled}
                onResponderRelease={onTap}
            >
                <TextInput
                    {...fieldProps}
                    testID={testID}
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
                    // The toolkit's types leave out what only a browser understands.
                    {...{'aria-describedby': errorText ? messageID : undefined}}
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
            <FormHelpMessage nativeID={messageID} message={errorText} />
        </View>
    );
}
