import {ConfirmationPage} from '@/components/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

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
