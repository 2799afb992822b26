import {ConfirmationPage} from '@/components/ConfirmationPage';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {is2FARequiredBecauseOfXeroSelector} from '@/libs/selectors';
import {ROUTES} from '@/ROUTES';

const ILLUSTRATIONS = ['ShieldYellow'] as const;

/** Nothing else can be done until the account is protected. */
export function RequireTwoFactorAuthenticationPage() {
    const {translate} = useLocalize();
    const {ShieldYellow} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [policies] = useKorund(KORUNDKEYS.COLLECTION.POLICY);
    const isBecauseOfXero = is2FARequiredBecauseOfXeroSelector(session?.email)(policies);
    const {SETTINGS_2FA_ROOT, SETTINGS_2FA_VERIFY_ACCOUNT, REQUIRE_TWO_FACTOR_AUTH} = ROUTES;

    return (
        <ScreenWrapper testID="RequireTwoFactorAuthenticationPage" includeSafeAreaPaddingBottom>
            <ConfirmationPage
                illustration={ShieldYellow}
                heading={translate('twoFactorAuth.requiredTitle')}
                description={translate(isBecauseOfXero ? 'twoFactorAuth.requiredByXero' : 'twoFactorAuth.requiredDescription')}
                shouldShowButton
                buttonText={translate('twoFactorAuth.setUp')}
                onButtonPress={() =>
                    Navigation.navigate((account?.validated ? SETTINGS_2FA_ROOT : SETTINGS_2FA_VERIFY_ACCOUNT).getRoute(REQUIRE_TWO_FACTOR_AUTH))
                }
            />
        </ScreenWrapper>
    );
}
