import type {ReactNode, Ref} from 'react';
import {type PressableInstance, type StyleProp, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';

export type FormAlertWithSubmitButtonProps = {
    buttonText: string;
    onSubmit: () => void;
    /** Shown above the button. */
    message?: string;
    isMessageHtml?: boolean;
    /** Without a message of its own the alert asks to mend the mistakes above. */
    isAlertVisible?: boolean;
    /** How many there are. */
    errorCount?: number;
    isLoading?: boolean;
    isDisabled?: boolean;
    /** What is submitted can wait for the connection. */
    enabledWhenOffline?: boolean;
    isSubmitActionDangerous?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
    buttonStyles?: StyleProp<ViewStyle>;
    /** Stands below the button. */
    footerContent?: ReactNode;
    shouldRenderFooterAboveSubmit?: boolean;
    /** False: the Enter key does something else on the page. */
    pressOnEnter?: boolean;
    /** False: text fields submit by themselves. */
    shouldPressOnEnterInTextFields?: boolean;
    enterKeyEventListenerPriority?: number;
    /** A press leaves the keyboard with the field that has it. */
    shouldPreventDefaultFocusOnPressSubmit?: boolean;
    sentryLabel?: string;
    ref?: Ref<PressableInstance>;
};

/** The end of a form: what stands in the way of sending it, and the button that does. */
export function FormAlertWithSubmitButton({
    buttonText,
    onSubmit,
    message = '',
    isMessageHtml = false,
    isAlertVisible = !!message,
    errorCount = 1,
    isLoading = false,
    isDisabled = false,
    enabledWhenOffline = false,
    isSubmitActionDangerous = false,
    containerStyles,
    buttonStyles,
    footerContent,
    shouldRenderFooterAboveSubmit = false,
    pressOnEnter = true,
    shouldPressOnEnterInTextFields = true,
    enterKeyEventListenerPriority,
    shouldPreventDefaultFocusOnPressSubmit = false,
    sentryLabel,
    ref,
}: FormAlertWithSubmitButtonProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isWaitingForConnection = isOffline && !enabledWhenOffline;

    return (
        <View style={containerStyles}>
            {isAlertVisible && (
                <FormHelpMessage
                    message={message || translate('form.fixErrors', {count: errorCount})}
                    shouldRenderMessageAsHTML={isMessageHtml}
                    style={[styles.mt0, styles.mb3]}
                />
            )}
            {/* On small screens the screen itself says so. */}
            {isWaitingForConnection && !isSmallScreenWidth && <OfflineIndicator containerStyles={[styles.ph0, styles.mb2]} />}
            {shouldRenderFooterAboveSubmit && footerContent}
            <Button
                ref={ref}
                success={!isSubmitActionDangerous}
                danger={isSubmitActionDangerous}
                large
                text={buttonText}
                onPress={onSubmit}
                isLoading={isLoading}
                isDisabled={isDisabled || isWaitingForConnection}
                pressOnEnter={pressOnEnter}
                shouldPressOnEnterInTextFields={shouldPressOnEnterInTextFields}
                enterKeyEventListenerPriority={enterKeyEventListenerPriority}
                onMouseDown={shouldPreventDefaultFocusOnPressSubmit ? (event) => event.preventDefault() : undefined}
                sentryLabel={sentryLabel}
                style={buttonStyles}
            />
            {!shouldRenderFooterAboveSubmit && footerContent}
        </View>
    );
}
