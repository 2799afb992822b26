import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {SCREENS} from '@/SCREENS';
import {SignInPage, type SignInPageHandle} from './SignInPage';
import {WithTheme} from './WithTheme';

async function close(): Promise<void> {
    await Navigation.isNavigationReady();
    Navigation.dismissModal();
}

/** The sign-in page in the panel, for visitors of public rooms. */
export const SignInModal = WithTheme(function SignInPanel() {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    const [session, {status}] = useKorund(KORUNDKEYS.SESSION);
    const isFocused = useIsScreenFocused();
    const page = useRef<SignInPageHandle>(null);
    const hasSignedIn = status === 'loaded' && session?.authTokenType !== CONST.AUTH_TOKEN_TYPES.ANONYMOUS;

    useHandleBackButton(() => true);

    useEffect(() => {
        // The page of a company lies over this one until it has closed, and would be closed in its place.
        if (hasSignedIn && isFocused) {
            close();
        }
    }, [hasSignedIn, isFocused]);

    const goBack = () => {
        if (page.current) {
            page.current.navigateBack();
        } else {
            Navigation.goBack();
        }
    };

    const backgroundColor = theme.PAGE_THEMES[SCREENS.RIGHT_MODAL.SIGN_IN]?.backgroundColor ?? theme.signInPage;
    return (
        <ScreenWrapper testID="SignInModal" shouldShowOfflineIndicator={false} style={StyleUtils.getBackgroundColorStyle(backgroundColor)}>
            <HeaderWithBackButton onBackButtonPress={goBack} />
            <SignInPage ref={page} />
        </ScreenWrapper>
    );
});
