/*
 * Builds the list of ways in which a report can be settled. One computation gathers what the store
 * knows about the payer, and the kind of report then decides the entries: invoices ask for whom
 * and open a submenu, expense reports offer the workspace's account, and debts offer the wallet
 * and workspaces to move into. Main entries carry only a value for the caller to act on, while
 * submenu entries pay through onPress. The last step moves the remembered way to the front.
 */
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openBankAccountSetup} from '@/libs/actions/BankAccounts';
import {canWorkspacePay} from '@/libs/actions/ExpenseReport';
import {isSharedWith} from '@/libs/model/BankAccountUtils';
import {getRememberedPayment, hasOpenBusinessAccount, isOpenBankAccount} from '@/libs/model/PaymentUtils';
import {getActiveAdminWorkspaces, isCurrencySupportedForGlobalReimbursement, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {isExpenseReport, isIndividualInvoiceRoom, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Policy} from '@/types';
import {formatPaymentMethods} from '../formatPaymentMethods';
import type {PaymentOption, PaymentOptionsParams} from './types';

const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;

/** Whoever may connect an account is offered to pay from it, and is led to connecting it first. */
function canConnectBusinessAccount(policy: Maybe<Policy>): boolean {
    // Both must hold: an admin whose workspace uses an unsupported currency is not offered an
    // account to connect.
    return isPolicyAdmin(policy, getCurrentUserEmail()) && isCurrencySupportedForGlobalReimbursement(policy?.outputCurrency);
}

/** The ways to settle a report, the one used last in front. Those that aren't set up yet are offered too: the wall leads to what is missing. */
export function usePaymentOptions(params: PaymentOptionsParams): PaymentOption[] {
    const {iouReport, chatReportID, policyID, currency = CONST.CURRENCY.USD, formattedAmount = '', onPress} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Everything is read from the store in one place, so the options follow it: once a way has
    // been used, remembered changes and so does the order below.
    const payer = useComputed(() => {
        const policy = getPolicy(policyID);
        return {
            remembered: getRememberedPayment(policyID, iouReport),
            // A debt can move into one of these, and is then paid from there.
            workspaces:
                iouReport && isIOUReport(iouReport)
                    ? getActiveAdminWorkspaces(getAllPolicies(), getCurrentUserEmail()).filter(
                          (workspace) => hasOpenBusinessAccount(workspace) && canWorkspacePay(iouReport, workspace),
                      )
                    : [],
            hasBusinessAccount:
                policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES &&
                (hasOpenBusinessAccount(policy) || canConnectBusinessAccount(policy)),
            accountNumber: policy?.achAccount?.accountNumber,
            isIndividual: isIndividualInvoiceRoom(getReport(chatReportID)),
            bankAccounts: Korund.get(KORUNDKEYS.BANK_ACCOUNT_LIST),
            login: getCurrentUserEmail(),
            funds: Korund.get(KORUNDKEYS.FUND_LIST),
        };
    }, [policyID, iouReport, chatReportID]);

    const elsewhere: PaymentOption = {text: translate('iou.payElsewhere', {formattedAmount}), icon: 'Cash', value: ELSEWHERE};
    const approve: PaymentOption = {
        text: translate('iou.approve', {formattedAmount}),
        icon: 'ThumbsUp',
        value: CONST.IOU.REPORT_ACTION_TYPE.APPROVE,
        disabled: params.shouldDisableApproveButton,
    };
    // Checked first, so that a button meant only for approving never offers a payment, not even
    // paying elsewhere.
    if (params.shouldHidePaymentOptions && params.shouldShowApproveButton) {
        return [approve];
    }
    if (params.onlyShowPayElsewhere) {
        return [elsewhere];
    }

    // Judged by the currency of the payment, whereas connecting an account is judged by the
    // workspace's output currency.
    const isSupported = isCurrencySupportedForGlobalReimbursement(currency);
    const addAccount: PopoverMenuItem = {
        text: translate('bankAccount.addBankAccount'),
        icon: 'Bank',
        shouldCallAfterModalHide: true,
        onSelected: () => openBankAccountSetup(getReport(chatReportID)),
    };
    // Lists the accounts and cards, paying elsewhere, and adding an account, which comes before
    // paying elsewhere for a business and after it for an individual. In an unsupported currency
    // only paying elsewhere remains.
    const listInvoiceWays = (payAsBusiness: boolean): PopoverMenuItem[] => [
        ...(isSupported ? formatPaymentMethods(payer.bankAccounts, payer.funds, styles, translate) : [])
            // What somebody has shared for a workspace pays nothing that only the payer owes.
            .filter((method) => method.isCard || (isOpenBankAccount(method) && (payAsBusiness || !isSharedWith(method, payer.login))))
            .map(({title = '', description, icon, methodID, accountType}) => ({
                key: `${accountType}-${methodID}`,
                text: title,
                description,
                icon,
                shouldCallAfterModalHide: true,
                // Names the exact method, so the payment does not depend on which account is the
                // default.
                onSelected: () => onPress(LEDGERRA, payAsBusiness, methodID, accountType),
            })),
        ...(isSupported && payAsBusiness ? [addAccount] : []),
        {
            text: translate('iou.payElsewhere', {formattedAmount: ''}),
            icon: 'Cash',
            shouldCallAfterModalHide: true,
            // Passes on who is paying, because the value ELSEWHERE alone cannot tell a business
            // from an individual.
            onSelected: () => onPress(ELSEWHERE, payAsBusiness),
        },
        ...(isSupported && !payAsBusiness ? [addAccount] : []),
    ];

    const options: PaymentOption[] = [];
    const asBusiness = {text: translate('iou.settleBusiness', {formattedAmount}), icon: 'Building'} as const;
    // Both invoice entries share the value ELSEWHERE, so if that is remembered they move together
    // and keep their order. The value is not what gets paid; the submenu decides that.
    if (isInvoiceReport(iouReport)) {
        if (payer.isIndividual) {
            const text = translate('iou.settlePersonal', {formattedAmount});
            options.push({text, icon: 'User', value: ELSEWHERE, backButtonText: translate('iou.individual'), subMenuItems: listInvoiceWays(false)});
        }
        // Offered in each invoice room, whereas paying as an individual needs an individual's
        // room.
        options.push({...asBusiness, value: ELSEWHERE, backButtonText: translate('iou.business'), subMenuItems: listInvoiceWays(true)});
    } else if (isExpenseReport(iouReport)) {
        if (payer.hasBusinessAccount) {
            // An account number ending in 4821 is shown by those four digits. Without a number
            // there is no description, and the button then has no second line.
            const description = payer.accountNumber && translate('paymentMethodList.bankAccountLastFour', payer.accountNumber.slice(-4));
            options.push({...asBusiness, description, value: VBBA});
        }
        options.push(elsewhere);
    } else {
        // An unsupported currency leaves a debt without the wallet, so paying elsewhere comes
        // first.
        if (isSupported) {
            options.push({text: translate('iou.settleWallet', {formattedAmount: ''}), icon: 'Wallet', value: LEDGERRA});
        }
        options.push(elsewhere);
        for (const {id, name: policyName} of payer.workspaces) {
            // The value is the workspace's ID, which selectPaymentType looks up again to find
            // where the debt should go.
            options.push({text: translate('iou.payWithPolicy', {policyName, formattedAmount}), icon: 'Building', value: id});
        }
    }
    // Added last, so it reaches the main button only if there is nothing before it or it is the
    // remembered value.
    if (params.shouldShowApproveButton) {
        options.push(approve);
    }
    // Both filters keep the order: wallet, elsewhere, workspace with elsewhere remembered becomes
    // elsewhere, wallet, workspace. If nothing matches, the list stays as it was built.
    return [...options.filter(({value}) => value === payer.remembered), ...options.filter(({value}) => value !== payer.remembered)];
}
