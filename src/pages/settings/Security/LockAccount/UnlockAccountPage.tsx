import {ConfirmationPage} from '@/components/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {ScrollView} from '@/components/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {requestUnlockAccount} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

const ICONS = ['EmptyStateSpyPigeon'] as const;

/** A locked account is unlocked by our people, in a chat. */
export function UnlockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {EmptyStateSpyPigeon} = useMemoizedLazyLedgerraIcons(ICONS);

    const openChat = () => {
        requestUnlockAccount();
        Navigation.navigate(ROUTES.DOVETTA);
    };

    return (
        <ScreenWrapper testID="UnlockAccountPage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('unlockAccountPage.accountLocked')} onBackButtonPress={() => Navigation.dismissModal()} />
            <ScrollView contentContainerStyle={styles.flexGrow1}>
                <ConfirmationPage
                    illustration={EmptyStateSpyPigeon}
                    heading={translate('unlockAccountPage.yourAccountIsLocked')}
                    description={translate('unlockAccountPage.chatToDovettaToUnlock')}
                    descriptionStyle={styles.colorMuted}
                    shouldShowButton
                    buttonText={translate('unlockAccountPage.chatWithDovetta')}
                    onButtonPress={openChat}
                />
            </ScrollView>
        </ScreenWrapper>
    );
}
