/*
 * Picks the page of the wallet setup from stored data and asks for that data when it is missing.
 * The wallet, the funds and the bank accounts go through getEnablementStep, and PAGES turns the
 * result into a component. The step is derived on each render and not kept in state, so a page
 * moves the flow on by changing the stored records.
 */
import {type ComponentType, useEffect} from 'react';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {openEnablePaymentsPage} from '@/libs/actions/Wallet';
import {EmptyPage} from '@/pages/frames/EmptyPage';
import {PanelPage} from '@/pages/frames/PanelPage';
import {leaveWalletPage} from '../leaveWalletPage';
import {PersonalInfoPage} from '../personalInfo';
import {AddBankAccount} from './AddBankAccount';
import {FailedKYC} from './FailedKYC';
import {FeesAndTerms} from './FeesAndTerms';
import {type EnablementStep, getEnablementStep} from './getEnablementStep';
import {VerifyIdentity} from './VerifyIdentity';

const {STEP} = CONST.WALLET;

/**
 * Partial, because a step may have no page here; the frame of the page below then stands in. Both
 * kinds of additional details lead to the same component.
 */
const PAGES: Partial<Record<EnablementStep, ComponentType>> = {
    failed: FailedKYC,
    [STEP.ADD_BANK_ACCOUNT]: AddBankAccount,
    [STEP.ADDITIONAL_DETAILS]: PersonalInfoPage,
    [STEP.ADDITIONAL_DETAILS_KBA]: PersonalInfoPage,
    [STEP.ONFIDO]: VerifyIdentity,
    [STEP.TERMS]: FeesAndTerms,
};

/** Leads to a wallet that can be paid from. The server says which page comes next, so it goes on where it was left. */
export function EnablePaymentsPage() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [wallet, {status}] = useKorund(KORUNDKEYS.USER_WALLET);
    const [funds] = useKorund(KORUNDKEYS.FUND_LIST);
    const [bankAccounts] = useKorund(KORUNDKEYS.BANK_ACCOUNT_LIST);
    // A record that carries a loading error counts as unknown too, so no step is read from it.
    const isUnknown = isEmptyObject(wallet) || !!wallet?.hasLoadingError;
    // Until the store has been read, an empty wallet means nothing yet. Without the status check,
    // a request could go out for a wallet that is already on the device.
    const isMissing = isUnknown && status === 'loaded';

    // Coming back online changes a dependency and starts the request that was held back. While
    // isMissing stays true, a failed request isn't repeated from here; the button below does that.
    useEffect(() => {
        if (isMissing && !isOffline) {
            openEnablePaymentsPage();
        }
    }, [isMissing, isOffline]);

    const step = wallet && !isUnknown ? getEnablementStep(wallet, funds, bankAccounts) : undefined;
    useSceneChange(step);
    const Page = step && PAGES[step];
    // Without a page, the panel shows one of three things: the error with a retry that is disabled
    // offline, a loader while the wallet is unknown, or an empty body when a known wallet has no
    // page for its step.
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
            {Page ? (
                <Page />
            ) : (
                <PanelPage testID="EnablePaymentsPage" title={translate('walletPage.enableWallet')} onBackButtonPress={leaveWalletPage}>
                    {wallet?.hasLoadingError ? (
                        <EmptyPage
                            title={translate('common.genericErrorMessage')}
                            button={{text: translate('bankAccount.tryAgain'), onPress: openEnablePaymentsPage, isDisabled: isOffline}}
                        />
                    ) : (
                        isUnknown && <FullScreenLoadingIndicator />
                    )}
                </PanelPage>
            )}
        </DelegateNoAccessWrapper>
    );
}
