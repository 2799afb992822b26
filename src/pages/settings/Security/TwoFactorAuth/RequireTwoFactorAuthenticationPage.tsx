/*
 * Holds the user on a page that demands two-factor authentication and offers only the way into its
 * set-up. The button picks the first step from the stored account. Meanwhile the page watches
 * whether the gate would still block the home route, and leaves by itself once that is no longer
 * so and it has the focus.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {is2FARequiredBecauseOfXeroSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {isBlockedByTwoFactorSetup} from '@/libs/Navigation/helpers/twoFactorGate';
import {ROUTES} from '@/ROUTES';

const ILLUSTRATIONS = ['ShieldYellow'] as const;
const MAX_WIDTH = 480;

/** Nothing else can be done until the account is protected. */
export function RequireTwoFactorAuthenticationPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ShieldYellow} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [policies] = useKorund(KORUNDKEYS.COLLECTION.POLICY);
    // Takes two calls: the email gives a function, which is then applied to the policies. The
    // result changes only the description, not whether the page is shown.
    const isBecauseOfXero = is2FARequiredBecauseOfXeroSelector(session?.email)(policies);
    // The button opens the set-up root for a validated account; otherwise, also while the account
    // is still unknown, it opens the verification page. Both get this page's route as their
    // argument.
    const {SETTINGS_2FA_ROOT, SETTINGS_2FA_VERIFY_ACCOUNT, REQUIRE_TWO_FACTOR_AUTH} = ROUTES;
    const isFocused = useIsScreenFocused();
    // Asks about the home route because that is where the effect below goes.
    const isNeeded = useComputed(() => isBlockedByTwoFactorSetup(ROUTES.HOME), []);

    // The need may end while a set-up page lies on top. Going back at that moment would disturb
    // that page, so this waits until the focus returns here; either change makes the effect run
    // again.
    useEffect(() => {
        if (!isNeeded && isFocused) {
            Navigation.goBack(ROUTES.HOME);
        }
    }, [isNeeded, isFocused]);

    return (
        <ScreenWrapper testID="RequireTwoFactorAuthenticationPage" includeSafeAreaPaddingBottom>
            <View style={[styles.flex1, styles.w100, styles.alignSelfCenter, {maxWidth: MAX_WIDTH}]}>
                <ConfirmationPage
                    illustration={ShieldYellow}
                    heading={translate('twoFactorAuth.requiredTitle')}
                    headingLevel={1}
                    description={translate(isBecauseOfXero ? 'twoFactorAuth.requiredByXero' : 'twoFactorAuth.requiredDescription')}
                    shouldShowButton
                    buttonText={translate('twoFactorAuth.setUp')}
                    onButtonPress={() =>
                        Navigation.navigate((account?.validated ? SETTINGS_2FA_ROOT : SETTINGS_2FA_VERIFY_ACCOUNT).getRoute(REQUIRE_TWO_FACTOR_AUTH))
                    }
                />
            </View>
        </ScreenWrapper>
    );
}
