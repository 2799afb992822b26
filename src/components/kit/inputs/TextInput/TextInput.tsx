import {useEffect} from 'react';
import {AppState} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Log} from '@/libs/base/Log';
import {softKeyboard} from '@/platform/softKeyboard';
import {BaseTextInput} from './BaseTextInput';
import type {BaseTextInputProps} from './types';

export type TextInputProps = BaseTextInputProps & {
    /** The older name of `autoComplete`. */
    autoCompleteType?: string;
    /** The field is filled by the app's own keys, and no keyboard is drawn over them. Needs `navigation`. */
    disableKeyboard?: boolean;
    /** The screen's navigation object. */
    navigation?: {isFocused: () => boolean};
};

/** The app's field for text. Forms place it with `InputWrapper`. */
export function TextInput({disableKeyboard = false, navigation, autoCompleteType, inputStyle, textInputContainerStyles, ref, ...props}: TextInputProps) {
    const styles = useThemeStyles();

    useEffect(() => {
        if (!disableKeyboard) {
            return;
        }
        if (!navigation) {
            Log.warn('disableKeyboard is enabled, but "navigation" isn\'t passed to the TextInput component!');
        }
        // A keyboard that was open when the app was left would open again on its return.
        const subscription = AppState.addEventListener('change', (state) => {
            if (/inactive|background/.test(state) && (!navigation || navigation.isFocused())) {
                softKeyboard.dismiss();
            }
        });
        return () => subscription.remove();
    }, [disableKeyboard, navigation]);

    return (
        <BaseTextInput
            showSoftInputOnFocus={!disableKeyboard}
            {...props}
            {...{autoCompleteType: autoCompleteType === 'new-password' ? 'password' : autoCompleteType}}
            ref={ref}
            inputStyle={[styles.baseTextInput, inputStyle]}
            textInputContainerStyles={[textInputContainerStyles]}
        />
    );
}
