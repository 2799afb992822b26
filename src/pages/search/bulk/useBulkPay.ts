import {useRef} from 'react';
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import type {KYCWallProps, TriggerKYCFlow} from '@/components/payments/KYCWall';
import {usePaymentOptions} from '@/components/payments/SettlementButton';
import {useLockedAccount} from '@/hooks/account/useLockedAccount';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useUnseenPress} from '@/hooks/navigation/useUnseenPress';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {canWorkspacePay} from '@/libs/actions/ExpenseReport';
import {savePreferredPaymentMethod} from '@/libs/actions/IOU';
import {
    type BulkPayChoice,
    type BulkPayItem,
    getAmountToPay,
    getLastPolicyPaymentMethod,
    getPayOption,
    getTotalFormattedAmount,
    handleBulkPayItemSelected,
    isCurrencySupportWalletBulkPay,
    paySelectedOnSearch,
} from '@/libs/actions/Search';
import {getPaymentHabitKind, hasOpenBusinessAccount, isPaymentMethod} from '@/libs/model/PaymentUtils';
import {getActiveAdminWorkspaces} from '@/libs/model/PolicyUtils';
import {isIOUReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {PaymentType} from '@/types';
import {findReports, type Selection} from './selection';
import {useBulkGuards} from './useBulkGuards';

const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

/** Ways of paying that have to pass the wall. */
const METHODS: Readonly<Record<string, string>> = {[VBBA]: BUSINESS_BANK_ACCOUNT, [LEDGERRA]: PERSONAL_BANK_ACCOUNT};
const WAY_NAMES = {[ELSEWHERE]: 'elsewhere', [VBBA]: 'businessAccount', [LEDGERRA]: 'personalAccount'} as const;

const isNamedWay = (way: string): way is keyof typeof WAY_NAMES => way in WAY_NAMES;
const isUserValidated = () => !!Korund.get(KORUNDKEYS.ACCOUNT)?.validated;

function shorten(name: string): string {
    const limit = CONST.ADDITIONAL_ALLOWED_CHARACTERS;
    return name.length > limit ? `${name.slice(0, limit - 3)}...` : name;
}

function describePayment(selection: Selection) {
    const {selectedReports, selectedTransactions} = selection;
    const lastMethods = Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD);
    const {shouldEnableBulkPayOption, isFirstTimePayment} = getPayOption(selectedReports, selectedTransactions, lastMethods);
    const reports = shouldEnableBulkPayOption ? findReports(selection) : [];
    const [first] = reports;
    // What will be paid, which is without the expenses that are not reimbursed.
    const due = reports.map((report) => ({total: getAmountToPay(report)}));
    const isOneCurrency = reports.every(({currency}) => currency === first?.currency);
    return {
        canPayAtOnce: shouldEnableBulkPayOption,
        first,
        isFirstTimePayment,
        formattedAmount: first && isOneCurrency ? getTotalFormattedAmount(due, {}, first.currency) : '',
        knownWays: [...new Set(reports.flatMap((report) => getLastPolicyPaymentMethod(report.policyID, lastMethods, getPaymentHabitKind(report)) ?? []))].map(
            (way) => getPolicy(way)?.name ?? way,
        ),
        // The wall moves one debt into the workspace, where it is then paid.
        workspaces:
            reports.length === 1 && first && isIOUReport(first)
                ? getActiveAdminWorkspaces(getAllPolicies(), getCurrentUserEmail()).filter(
                      (workspace) => hasOpenBusinessAccount(workspace) && canWorkspacePay(first, workspace),
                  )
                : [],
    };
}

/**
 * The entry that pays. The way in which a workspace's reports were paid last wins over any other, so there is a choice only the first time.
 * After that the entry says which ways it will take.
 */
export function useBulkPay(hash: number, selection: Selection) {
    const {translate} = useLocalize();
    const {isAccountLocked, showLockedAccountModal} = useLockedAccount();
    const {tell, online, asDecider, endSelection} = useBulkGuards();
    const triggerRef = useRef<TriggerKYCFlow>(null);
    const {selectedReports, selectedTransactions} = selection;
    const {canPayAtOnce, first, isFirstTimePayment, formattedAmount, knownWays, workspaces} = useComputed(() => describePayment(selection), [selection]);

    const isUnseenPress = useUnseenPress(formattedAmount);

    const confirmPayment = (type?: PaymentType, choice?: BulkPayChoice) => {
        if (!paySelectedOnSearch(hash, selectedReports, selectedTransactions, type, choice)) {
            return;
        }
        if (type) {
            savePreferredPaymentMethod(first?.policyID || CONST.POLICY.ID_FAKE, type, getPaymentHabitKind(first), undefined, choice?.bankAccountID);
        }
        endSelection();
    };

    const triggerKYCFlow: Parameters<typeof handleBulkPayItemSelected>[0]['triggerKYCFlow'] = ({paymentMethod, ...payment}) => {
        triggerRef.current?.({...payment, paymentMethod: isPaymentMethod(paymentMethod) ? paymentMethod : undefined});
        // The debt has gone into that workspace, and the user with it.
        if (payment.policy) {
            endSelection();
        }
    };

    const choose = (item: BulkPayItem) =>
        online(
            asDecider(() => {
                if (isUnseenPress()) {
                    return;
                }
                handleBulkPayItemSelected({
                    item,
                    isAccountLocked,
                    showLockedAccountModal,
                    confirmPayment,
                    isUserValidated: isUserValidated(),
                    activeAdminPolicies: workspaces,
                    triggerKYCFlow,
                });
            }),
        );

    const payAsBefore = () => {
        if (isUnseenPress()) {
            return;
        }
        if (isAccountLocked) {
            showLockedAccountModal();
        } else if (!isUserValidated() && knownWays.some((way) => way !== ELSEWHERE)) {
            Navigation.navigate(ROUTES.SEARCH_ROOT_VERIFY_ACCOUNT);
        } else {
            confirmPayment();
        }
    };

    const {chatReportID, policyID, currency} = first ?? {};
    const options = usePaymentOptions({
        iouReport: first,
        chatReportID,
        policyID,
        currency,
        formattedAmount,
        onPress: (key, payAsBusiness, bankAccountID) => choose({key, additionalData: {payAsBusiness, bankAccountID}})(),
    });
    const ofReport = options
        .filter(({value}) => value !== LEDGERRA || isCurrencySupportWalletBulkPay(selectedReports, selectedTransactions))
        .filter(({value}) => !workspaces.some(({id}) => id === value))
        .map(({value, subMenuItems, ...option}): PopoverMenuItem => {
            // Many invoices at once are paid from a bank account.
            const withoutCards = subMenuItems?.filter(({key}) => !key?.startsWith(DEBIT_CARD));
            return withoutCards
                ? {...option, rightIcon: LedgerraIcons.ArrowRight, subMenuItems: withoutCards}
                : {...option, shouldCallAfterModalHide: true, onSelected: choose({key: METHODS[value] ?? value})};
        });
    const throughWorkspaces = workspaces.map(
        ({id, name}): PopoverMenuItem => ({
            key: id,
            text: translate('iou.payWithPolicy', {policyName: shorten(name), formattedAmount: ''}),
            icon: 'Building',
            shouldCallAfterModalHide: true,
            onSelected: choose({key: id}),
        }),
    );
    const [onlyOne] = ofReport.length === 1 ? ofReport : [];
    const ways = onlyOne?.subMenuItems ?? [...ofReport.slice(0, -1), ...throughWorkspaces, ...ofReport.slice(-1)];

    const isOnlyMarked = !isFirstTimePayment && knownWays.join() === ELSEWHERE;
    const text = isOnlyMarked ? translate('iou.payElsewhere', {formattedAmount}) : [translate('search.suggested.pay'), formattedAmount].join(' ').trim();
    const description = isOnlyMarked ? '' : knownWays.map((way) => (isNamedWay(way) ? translate(`searchBulk.payWays.${WAY_NAMES[way]}`) : way)).join(', ');
    const getEntry = (): Omit<PopoverMenuItem, 'text' | 'icon'> => {
        if (!canPayAtOnce) {
            return {onSelected: () => tell(translate('searchBulk.payApart.title'), translate('searchBulk.payApart.prompt'))};
        }
        return isFirstTimePayment ? {rightIcon: LedgerraIcons.ArrowRight, subMenuItems: ways} : {description, onSelected: online(asDecider(payAsBefore))};
    };
    const entry: PopoverMenuItem = {text, icon: 'MoneyCircle', ...getEntry()};
    const wallProps: Omit<KYCWallProps, 'children'> = {
        source: CONST.KYC_WALL_SOURCE.REPORT,
        iouReport: first,
        chatReportID,
        triggerRef,
        onSuccessfulKYC: (type) => type && confirmPayment(type),
    };
    return {entry, wallProps};
}
