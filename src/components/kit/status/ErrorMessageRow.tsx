/*
 * Takes the cleared entries out of a record's errors and hands the rest to MessagesRow as messages
 * of type error.
 */
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {Messages} from '@/components/kit/status/DotIndicatorMessage';
import {MessagesRow} from '@/components/kit/status/MessagesRow';

export type ErrorMessageRowProps = {
    errors?: Messages | null;
    errorRowStyles?: StyleProp<ViewStyle>;
    errorRowTextStyles?: StyleProp<TextStyle>;
    onDismiss?: () => void;
    dismissError?: () => void;
};

/** The errors of a record. One that was cleared may have left its key behind. */
export function ErrorMessageRow({errors, errorRowStyles, errorRowTextStyles, onDismiss, dismissError}: ErrorMessageRowProps) {
    // Builds a new object, so the caller's keeps its keys: {1: null, 2: 'Too late'} gives {2: 'Too
    // late'}. Missing errors count as an empty object.
    const messages = Object.fromEntries(Object.entries(errors ?? {}).filter(([, message]) => message !== null));
    if (Object.keys(messages).length === 0) {
        return null;
    }
    return (
        <MessagesRow
            messages={messages}
            type="error"
            onDismiss={onDismiss}
            containerStyles={errorRowStyles}
            errorTextStyles={errorRowTextStyles}
            dismissError={dismissError}
        />
    );
}
