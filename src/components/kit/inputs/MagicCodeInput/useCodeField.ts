import {useEffect, useImperativeHandle, useRef, useState} from 'react';
import type {GestureResponderEvent, LayoutChangeEvent, TextInputInstance} from 'react-native';
import {useNetwork} from '@/hooks/store/useNetwork';
import {type CodeChange, cutLastDigit, deleteDigit, enterDigits, findTappedSlot, isComplete} from './codeSlots';
import type {MagicCodeInputProps} from './MagicCodeInput';

type KeyPress = {nativeEvent: {key: string; shiftKey?: boolean}; preventDefault: () => void};

type CodeFieldOptions = Pick<MagicCodeInputProps, 'value' | 'onChangeText' | 'onFulfill' | 'ref'> &
    Required<Pick<MagicCodeInputProps, 'maxLength' | 'shouldSubmitOnComplete' | 'isDisableKeyboard' | 'isDisabled'>>;

/** Turns what happens in the hidden field into digits of the code, and knows which slot is next. */
export function useCodeField({value, onChangeText, onFulfill, maxLength, shouldSubmitOnComplete, isDisableKeyboard, isDisabled, ref}: CodeFieldOptions) {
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

    const fieldProps = {
        ref: field,
        value: text,
        onChangeText: onChangeFieldText,
        onKeyPress,
        // Phones give the touch to the field alone, so that a code can be pasted with a long press.
        onPressOut: onTap,
        onFocus: () => select(lastSelectedSlot.current),
        onBlur: () => setSelectedSlot(undefined),
    };
    const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
        width.current = nativeEvent.layout.width;
    };

    return {selectedSlot, fieldProps, onLayout, onTap};
}
