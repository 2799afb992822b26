import {Platform, type TextInputInstance} from 'react-native';

/** Shows the last line of a field with several. A phone does that by itself when the caret is there. */
export function scrollToBottom(input: TextInputInstance): void {
    if (Platform.OS === 'web' && input instanceof HTMLTextAreaElement) {
        input.scrollTop = input.scrollHeight;
    }
}

export function moveSelectionToEnd(input: TextInputInstance, textLength: number): void {
    input.setSelection?.(textLength, textLength);
}
