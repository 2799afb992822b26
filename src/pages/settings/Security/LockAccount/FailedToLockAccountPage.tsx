/*
 * Tells that the account could not be locked and offers a chat as the next step. LockAccountPage
 * opens it when the answer to its request carries a code other than success. It keeps no state and
 * doesn't try the lock again.
 */
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/**
 * Stands outside the component so that the hook gets the same array on each render. A literal in
 * the body would be a new array every time.
 */
const ILLUSTRATIONS = ['LockOpen'] as const;

export function FailedToLockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {LockOpen} = useMemoizedLazyIllustrations(ILLUSTRATIONS);

    return (
        <ScreenWrapper testID="FailedToLockAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('lockAccountPage.lockAccount')} />
            <ScrollView contentContainerStyle={styles.flexGrow1}>
                <ConfirmationPage
                    illustration={LockOpen}
                    heading={translate('failedToLockAccountPage.failedToLockAccount')}
                    description={translate('failedToLockAccountPage.failedToLockAccountDescription')}
                    descriptionStyle={styles.colorMuted}
                    shouldShowButton
                    buttonText={translate('failedToLockAccountPage.chatWithDovetta')}
                    onButtonPress={() => Navigation.navigate(ROUTES.DOVETTA)}
                />
            </ScrollView>
        </ScreenWrapper>
    );
}
