/*
 * Tells that the account is locked and leads to the chat where unlocking is asked for.
 * LockAccountPage comes here after a successful lock. The page itself unlocks nothing: its button
 * sends a request and opens the chat, and it doesn't watch for the outcome.
 */
import {CONST} from '@/CONST';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {requestUnlockAccount} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/**
 * A constant array, so that the icon hook isn't given a new list on each render.
 */
const ICONS = ['EmptyStateSpyPigeon'] as const;

/** A locked account is unlocked by our people, in a chat. */
export function UnlockAccountPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {EmptyStateSpyPigeon} = useMemoizedLazyLedgerraIcons(ICONS);

    const openChat = () => {
        // The request is started before the navigation but not awaited, so the chat opens without
        // waiting for an answer.
        requestUnlockAccount();
        Navigation.navigate(ROUTES.DOVETTA);
    };

    // The header's back button dismisses the modal instead of going back one page. One step back
    // could lead to LockAccountPage, which would offer to lock an account that is locked already.
    return (
        <ScreenWrapper testID="UnlockAccountPage" includeSafeAreaPaddingBottom>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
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
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
