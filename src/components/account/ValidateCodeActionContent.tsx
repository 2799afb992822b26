/*
 * Wraps `ValidateCodeForm` in a whole page with a header and descriptions, and asks for the first
 * code without a press. The request waits until `VALIDATE_ACTION_CODE` is loaded from the store,
 * and is left out if a code is marked there as sent. After that the form takes over: it gets the
 * same `sendValidateCode` for further requests, and hands the typed code to `handleSubmitForm`.
 */
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {ValidateCodeForm, type ValidateCodeFormProps} from '@/components/account/ValidateCodeForm';
import {Text} from '@/components/kit/basics/Text';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';

/**
 * Most of these go straight on to the form. `clearError` and `sendValidateCode` are taken out by
 * name below, because the page calls them too.
 */
export type ValidateCodeActionContentProps = Pick<
    ValidateCodeFormProps,
    'handleSubmitForm' | 'clearError' | 'validateCodeActionErrorField' | 'sendValidateCode' | 'validateError' | 'validatePendingAction' | 'isLoading'
> & {
    title: string;
    descriptionPrimary: string;
    descriptionSecondary?: string;
    /** Called when the person leaves by the back button. */
    onClose?: () => void;
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    onThreeDotsButtonPress?: () => void;
    isPageModal?: boolean;
};

/**
 * One shared array, so that the default has the same identity on each render. Being empty, it also
 * keeps the three dots button hidden.
 */
const NO_ITEMS: readonly PopoverMenuItem[] = [];

/** A page that asks for a magic code before something is done. It has the code sent by itself, once. */
export function ValidateCodeActionContent({
    title,
    descriptionPrimary,
    descriptionSecondary,
    onClose,
    threeDotsMenuItems = NO_ITEMS,
    onThreeDotsButtonPress,
    isPageModal = true,
    sendValidateCode,
    clearError,
    ...formProps
}: ValidateCodeActionContentProps) {
    const styles = useThemeStyles();
    const [validateActionCode, {status}] = useKorund(KORUNDKEYS.VALIDATE_ACTION_CODE);
    // A ref and not state, since changing it needs no new render. It outlives the effect's reruns,
    // so a new `sendValidateCode` from the parent or a change of `wasSent` cannot send a second
    // code.
    const mayRequest = useRef(true);
    // Before loading ends, `validateActionCode` may be undefined merely because it has not been
    // read, and `wasSent` would then be false for a code that is already out.
    const isKnown = status === 'loaded';
    const wasSent = !!validateActionCode?.validateCodeSent;

    useEffect(() => {
        if (isKnown && mayRequest.current && !wasSent) {
            // Set before the call, so that a rerun caused by the request itself finds it false.
            mayRequest.current = false;
            sendValidateCode();
        }
    }, [isKnown, wasSent, sendValidateCode]);

    // The error goes first, so it is already cleared when the owner's `onClose` runs.
    const close = () => {
        clearError();
        onClose?.();
    };

    return (
        <ScreenWrapper testID="ValidateCodeActionContent" includeSafeAreaPaddingBottom shouldEnableMaxHeight shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={title}
                onBackButtonPress={close}
                threeDotsMenuItems={threeDotsMenuItems}
                shouldShowThreeDotsButton={threeDotsMenuItems.length > 0}
                shouldOverlayDots
                onThreeDotsButtonPress={onThreeDotsButtonPress}
            />
            <FormScrollView>
                <View style={[styles.ph5, styles.pb5, styles.flexGrow1]}>
                    <Text style={styles.mb3}>{descriptionPrimary}</Text>
                    {!!descriptionSecondary && <Text style={styles.mb3}>{descriptionSecondary}</Text>}
                    <View style={[styles.mt3, styles.flexGrow1]}>
                        <ValidateCodeForm
                            {...formProps}
                            clearError={clearError}
                            sendValidateCode={sendValidateCode}
                            isInPageModal={isPageModal}
                            buttonStyles={[styles.flexGrow1, styles.justifyContentEnd]}
                        />
                    </View>
                </View>
            </FormScrollView>
        </ScreenWrapper>
    );
}
