/*
 * Puts a step's content on a screen with a title and a back button, behind a check that turns
 * delegates away. The header lies inside that check together with the content.
 */
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {quitAndNavigateBack} from '@/libs/actions/TwoFactorAuthActions';
import {ROUTES} from '@/ROUTES';
import type {ValueOf} from '@/types';

type TwoFactorAuthWrapperProps = {
    stepName: ValueOf<typeof CONST.TWO_FACTOR_AUTH_STEPS>;
    title: string;
    /**
     * Without a handler of its own, a step's back button quits the set-up and returns to the
     * security settings. VerifyPage passes one, since it goes back to the two-factor root instead.
     */
    onBackButtonPress?: () => void;
    children: ReactNode;
};

/** The frame of every step. */
export function TwoFactorAuthWrapper({
    stepName,
    title,
    onBackButtonPress = () => quitAndNavigateBack(ROUTES.SETTINGS_SECURITY),
    children,
}: TwoFactorAuthWrapperProps) {
    return (
        <ScreenWrapper testID={`TwoFactorAuth-${stepName}`} shouldEnableMaxHeight includeSafeAreaPaddingBottom>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={title} onBackButtonPress={onBackButtonPress} />
                {children}
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
