/*
 * Edits a text in a panel with a small form and hands it over on submit. The form starts from the
 * given value or empty, checks the text through validateText and calls onValueSelected; closing
 * the panel after that is left to the owner of isVisible. After opening, a timer focuses the input
 * and puts the cursor behind the starting text.
 */
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput, type TextInputProps, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {moveSelectionToEnd, scrollToBottom} from '@/libs/ui/ComposerFocusUtils';
import {validateText} from './validateText';

export type TextSelectorModalProps = Omit<TextInputProps, 'value' | 'inputID' | 'ref'> & {
    inputID: string;
    value?: string;
    /** Title of the modal. */
    description?: string;
    subtitle?: string;
    isVisible: boolean;
    onClose: () => void;
    onValueSelected?: (value: string) => void;
    /** The next time the field opens empty, to add another text. */
    shouldClearOnClose?: boolean;
    required?: boolean;
    /**
     * Returns errors by input ID. They are merged last, so one for the same input replaces the
     * required or length error.
     */
    customValidate?: (values: Record<string, string>) => Record<string, string>;
    enabledWhenOffline?: boolean;
    allowHTML?: boolean;
};

/** Edits one text in a panel of its own. */
export function TextSelectorModal({
    inputID,
    value = '',
    description = '',
    subtitle = '',
    isVisible,
    onClose,
    onValueSelected,
    shouldClearOnClose = false,
    maxLength,
    required = false,
    customValidate,
    enabledWhenOffline = true,
    allowHTML = false,
    autoGrowHeight = false,
    ...inputProps
}: TextSelectorModalProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const inputRef = useRef<TextInputRef>(null);
    const startText = shouldClearOnClose ? '' : value;
    // A ref lets the delayed focus read the newest length without depending on the text. As a
    // dependency, a changed text would start the timer again in an open panel and move the cursor.
    const startLength = useRef(startText.length);

    useEffect(() => {
        startLength.current = startText.length;
    }, [startText]);

    useEffect(() => {
        if (!isVisible) {
            return;
        }
        // A keyboard that rises while the panel slides in makes it stutter.
        const timer = setTimeout(() => {
            const input = inputRef.current;
            if (!input) {
                return;
            }
            input.focus();
            // For the starting text Ada the length is 3, which is the position after its last
            // letter.
            moveSelectionToEnd(input, startLength.current);
            if (autoGrowHeight) {
                scrollToBottom(input);
            }
        }, CONST.ANIMATED_TRANSITION);
        // Closing or unmounting before the delay is over cancels the focus, so a vanishing panel
        // doesn't call up the keyboard.
        return () => clearTimeout(timer);
    }, [isVisible, autoGrowHeight]);

    // Each use of this modal has the same form ID, and the text is found under inputID. maxLength
    // goes to the check instead of the input: with a limit of 5, a text of 8 characters can be
    // typed and gets an error that is given both numbers.
    return (
        <PanelModal title={description} isVisible={isVisible} onClose={onClose} onModalHide={onClose} shouldEnableMaxHeight testID="TextSelectorModal">
            <FormProvider
                formID={KORUNDKEYS.FORMS.TEXT_PICKER_MODAL_FORM}
                validate={(values, translateText) => validateText(values, {inputID, maxLength, required, customValidate}, translateText)}
                onSubmit={(values) => onValueSelected?.(values[inputID] ?? '')}
                submitButtonText={translate('common.save')}
                style={[styles.mh5, styles.flex1]}
                enabledWhenOffline={enabledWhenOffline}
                allowHTML={allowHTML}
                shouldHideFixErrorsAlert
                addBottomSafeAreaPadding
            >
                <View style={styles.pb4}>{!!subtitle && <Text style={styles.textSupporting}>{subtitle}</Text>}</View>
                <InputWrapper
                    {...inputProps}
                    InputComponent={TextInput}
                    inputID={inputID}
                    ref={inputRef}
                    defaultValue={startText}
                    shouldUseDefaultValue
                    // The form around the picker keeps the draft. One of this panel's would bring back what was cancelled.
                    shouldSaveDraft={false}
                    // Too long a text can be typed, so that nothing of a pasted one is lost unseen.
                    maxLength={undefined}
                    autoGrowHeight={autoGrowHeight}
                />
            </FormProvider>
        </PanelModal>
    );
}
