/*
 * Lays out a form: the inputs first, then the submit button together with its alert, and around
 * both either a scroll view or a plain view. It holds no values and checks nothing; the error
 * count, the server's message and the submit handler come in as props. The alert shows for
 * mistakes in the fields or for a server message, and the bottom padding is applied by whichever
 * container is chosen.
 */
import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FormElement} from '@/components/kit/forms/FormElement';
import {ScrollViewWithContext} from '@/components/kit/wrappers/ScrollViewWithContext';
import {useBottomSafeSafeAreaPaddingStyle} from '@/hooks/layout/useBottomSafeSafeAreaPaddingStyle';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type FormWrapperProps = {
    children: ReactNode;
    onSubmit: () => void;
    /** "Submit" unless a form says what it does. */
    submitButtonText?: string;
    submitButtonStyles?: StyleProp<ViewStyle>;
    /**
     * Without the button its alert is gone too, so neither the server's message nor the error
     * count appears here.
     */
    isSubmitButtonVisible?: boolean;
    isSubmitDisabled?: boolean;
    isSubmitActionDangerous?: boolean;
    /** The button stands at the end of the page, however short the form is. */
    submitFlexEnabled?: boolean;
    /**
     * Silences the alert for mistakes in fields only; a server message still brings it up.
     */
    shouldHideFixErrorsAlert?: boolean;
    /**
     * Handed to the button's component while the button is visible, otherwise drawn in its place.
     */
    footerContent?: ReactNode;
    shouldRenderFooterAboveSubmit?: boolean;
    shouldPreventDefaultFocusOnPressSubmit?: boolean;
    shouldUseScrollView?: boolean;
    addBottomSafeAreaPadding?: boolean;
    /**
     * Takes the value of addBottomSafeAreaPadding when left out.
     */
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
    enabledWhenOffline?: boolean;
    isLoading?: boolean;
    style?: StyleProp<ViewStyle>;
    /** What the server has against the form as a whole. */
    serverError: string;
    /**
     * How many inputs have a mistake; above zero it opens the alert.
     */
    errorCount: number;
    testID?: string;
};

/** The inputs of a form, one below the other, and the button that sends them. */
export function FormWrapper({
    children,
    onSubmit,
    submitButtonText,
    submitButtonStyles,
    isSubmitButtonVisible = true,
    isSubmitDisabled = false,
    isSubmitActionDangerous = false,
    submitFlexEnabled = true,
    shouldHideFixErrorsAlert = false,
    footerContent,
    shouldRenderFooterAboveSubmit = false,
    shouldPreventDefaultFocusOnPressSubmit = false,
    shouldUseScrollView = true,
    addBottomSafeAreaPadding = false,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
    enabledWhenOffline = false,
    isLoading = false,
    style,
    serverError,
    errorCount,
    testID,
}: FormWrapperProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Used only by the plain view below. The scroll view gets the two flags instead, so the
    // padding is not added twice here. The hook still runs in both cases, because hooks must be
    // called in the same order on each render.
    const paddingStyle = useBottomSafeSafeAreaPaddingStyle({addBottomSafeAreaPadding, addOfflineIndicatorBottomSafeAreaPadding});
    // With two mistakes and the alert hidden this is false, yet a server message that isn't empty
    // still opens the alert.
    const hasMistakes = errorCount > 0 && !shouldHideFixErrorsAlert;

    const form = (
        <FormElement testID={testID} style={[styles.flexGrow1, !shouldUseScrollView && styles.flex1, styles.pb5, style]}>
            {children}
            {isSubmitButtonVisible ? (
                <View style={[styles.pt5, submitFlexEnabled && [styles.flexGrow1, styles.justifyContentEnd]]}>
                    <FormAlertWithSubmitButton
                        buttonText={submitButtonText ?? translate('common.submit')}
                        onSubmit={onSubmit}
                        message={serverError}
                        isMessageHtml
                        isAlertVisible={hasMistakes || !!serverError}
                        errorCount={errorCount}
                        isLoading={isLoading}
                        isDisabled={isSubmitDisabled}
                        enabledWhenOffline={enabledWhenOffline}
                        isSubmitActionDangerous={isSubmitActionDangerous}
                        footerContent={footerContent}
                        shouldRenderFooterAboveSubmit={shouldRenderFooterAboveSubmit}
                        // The fields submit by themselves.
                        shouldPressOnEnterInTextFields={false}
                        shouldPreventDefaultFocusOnPressSubmit={shouldPreventDefaultFocusOnPressSubmit}
                        buttonStyles={submitButtonStyles}
                    />
                </View>
            ) : (
                footerContent
            )}
        </FormElement>
    );

    // Nothing scrolls here, so the form itself takes flex1 to fill this view.
    if (!shouldUseScrollView) {
        return <View style={[styles.flex1, paddingStyle]}>{form}</View>;
    }
    // The content container grows to at least the height of the view, which leaves a short form
    // room to push its button to the end. With "handled", a press on a button works at once while
    // the keyboard is open.
    return (
        <ScrollViewWithContext
            style={styles.flex1}
            contentContainerStyle={styles.flexGrow1}
            keyboardShouldPersistTaps="handled"
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            addOfflineIndicatorBottomSafeAreaPadding={addOfflineIndicatorBottomSafeAreaPadding}
        >
            {form}
        </ScrollViewWithContext>
    );
}
