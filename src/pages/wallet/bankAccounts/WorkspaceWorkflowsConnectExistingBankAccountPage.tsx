/*
 * Lists the business accounts that fit the workspace's currency and makes the one pressed its
 * reimbursement account. An account whose setup is unfinished is not connected but opened in the
 * setup flow, and so is a new one. Both ways first pass the check from useMoneyAccess. The
 * workspace itself comes from withWorkspace, which wraps the page on export.
 */
import {CONST} from '@/CONST';
import {PaymentMethodList} from '@/components/payments/PaymentMethodList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getBankAccountFromID, navigateToBankAccountRoute} from '@/libs/actions/BankAccounts';
import {setWorkspaceReimbursement} from '@/libs/actions/Policy/rules';
import {getEligibleExistingBusinessBankAccounts, isBankAccountPartiallySetup} from '@/libs/model/BankAccountUtils';
import {Navigation} from '@/libs/Navigation';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {LedgerraIcons} from '@/styles';
import {useMoneyAccess} from '../useMoneyAccess';

/** Has a workspace pay from an account that its admin has already. */
function ConnectExisting({policy: {id, outputCurrency, owner, achAccount}}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const mayMoveMoney = useMoneyAccess();
    const leaveAfter = useLeaveAfter({});
    const connect = (bankAccountID: number) => {
        // Looked up by ID at the time of the press, because the list hands over just the method's
        // ID.
        const account = getBankAccountFromID(bankAccountID)?.accountData;
        // Setup goes on under the policy noted on the account, which may be another than this one;
        // this workspace's ID is used only when none is noted. The active route is passed along as
        // the way back.
        if (isBankAccountPartiallySetup(account?.state)) {
            navigateToBankAccountRoute(account?.additionalData?.policyID ?? id, Navigation.getActiveRoute());
            return;
        }
        // The reimburser already set is kept. If it is missing or empty the owner takes its place,
        // and an empty string is sent when there is neither. The last payment method is the one
        // stored for this workspace, or undefined.
        leaveAfter(() =>
            setWorkspaceReimbursement({
                policyID: id,
                reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES,
                bankAccountID,
                reimburserEmail: achAccount?.reimburser || owner || '',
                lastPaymentMethod: Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD)?.[id],
                shouldUpdateLastPaymentMethod: true,
            }),
        );
    };
    // Eligibility is worked out for a set of accounts, so each row is wrapped as a set of one and
    // shown if it survives. Cards are ruled out before that. mayMoveMoney is called on each press
    // and not during render, and a falsy answer stops the press there.
    return (
        <ConnectionLayout
            testID="WorkspaceWorkflowsConnectExistingBankAccountPage"
            title={translate('bankAccount.addBankAccount')}
            text={translate('workspace.bankAccount.chooseAnExisting')}
        >
            <PaymentMethodList
                isShown={(row) => !row.isCard && getEligibleExistingBusinessBankAccounts({account: row}, outputCurrency, true).length > 0}
                itemIconRight={LedgerraIcons.ArrowRight}
                listItemStyle={{}}
                onPress={({methodID = CONST.DEFAULT_NUMBER_ID}) => mayMoveMoney() && connect(methodID)}
                addBankAccountText={translate('walletPage.addNewAccount')}
                onAddBankAccount={() => mayMoveMoney() && navigateToBankAccountRoute(id, Navigation.getActiveRoute())}
                policyID={id}
            />
        </ConnectionLayout>
    );
}

export const WorkspaceWorkflowsConnectExistingBankAccountPage = withWorkspace(ConnectExisting);
