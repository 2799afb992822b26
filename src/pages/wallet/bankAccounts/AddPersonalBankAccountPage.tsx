/*
 * Links a bank account of the person's own and then sends them to wherever they came from. The
 * stored flow record drives the page: it says whether the bank sign-in or the success message is
 * shown, and carries the report or route to go on to. Submitting just starts the action; the
 * change to the success message comes through that record.
 */
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {AddPlaidBankAccount} from '@/components/payments/bankLinking';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {addPersonalBankAccount} from '@/libs/actions/BankAccounts';
import {continueSetup} from '@/libs/actions/PaymentMethods';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {leaveWalletPage} from '../leaveWalletPage';
import {useWaitingPayment} from './useWaitingPayment';

/** Adds an account of the person's own, found by signing in to their bank. */
export function AddPersonalBankAccountPage() {
    const {translate} = useLocalize();
    const waitingWall = useWaitingPayment();
    const [flow] = useKorund(KORUNDKEYS.PERSONAL_BANK_ACCOUNT);
    const {exitReportID, onSuccessFallbackRoute, policyID, source} = flow ?? {};

    // A report to return to wins over everything else. Without one, the fallback route is used
    // only when shouldContinue is true, which is the case for the button on the success message.
    // The back button there calls finish() with the default false, so it opens the same report if
    // there is one, and leaves the wallet page otherwise. Before success, back and exit skip all
    // this and just leave.
    const finish = (shouldContinue = false) => {
        if (exitReportID) {
            Navigation.dismissModalWithReport({reportID: exitReportID});
        } else if (shouldContinue && onSuccessFallbackRoute) {
            continueSetup(waitingWall, onSuccessFallbackRoute);
        } else {
            leaveWalletPage();
        }
    };

    return (
        <PanelPage
            testID="AddPersonalBankAccountPage"
            title={translate('bankAccount.addBankAccount')}
            onBackButtonPress={flow?.shouldShowSuccess ? () => finish() : leaveWalletPage}
        >
            {flow?.shouldShowSuccess ? (
                <ConfirmationPage
                    heading={translate('addPersonalBankAccountPage.successTitle')}
                    description={translate('addPersonalBankAccountPage.successMessage')}
                    shouldShowButton
                    buttonText={translate('common.continue')}
                    onButtonPress={() => finish(true)}
                />
            ) : (
                <AddPlaidBankAccount
                    title={translate('bankAccount.chooseAccount')}
                    submitButtonText={translate('common.save')}
                    onSubmit={(account) => addPersonalBankAccount(account, policyID, source)}
                    isLoading={flow?.isLoading}
                    error={getLatestErrorMessage(flow)}
                    onExit={leaveWalletPage}
                />
            )}
        </PanelPage>
    );
}
