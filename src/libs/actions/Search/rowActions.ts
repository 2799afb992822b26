import {CONST} from '@/CONST';
import {approveMoneyRequest, submitReport} from '@/libs/actions/IOU/workflow/approval';
import {isPaymentType} from '@/libs/model/PaymentUtils';
import {getValidConnectedIntegration, hasDynamicExternalWorkflow} from '@/libs/model/PolicyUtils';
import {hasHeldExpenses} from '@/libs/model/ReportUtils';
import {isTransactionGroupListItemType} from '@/libs/model/SearchUIUtils';
import {isOffline} from '@/libs/network/NetworkStore';
import type {LastPaymentMethods, Maybe, Policy, Report, SearchKey, TransactionListItemType, TransactionReportGroupListItemType} from '@/types';
import {getAmountToPay, getLastPolicyPaymentMethod, getReportType} from './paymentMethods';
import {approveMoneyRequestOnSearch, exportToIntegrationOnSearch, payMoneyRequestOnSearch, submitMoneyRequestOnSearch} from './reportSteps';

const {APPROVE, EXPORT_TO_ACCOUNTING, PAY, SUBMIT} = CONST.SEARCH.ACTION_TYPES;

type Press = [
    hash: number,
    item: TransactionListItemType | TransactionReportGroupListItemType,
    goToItem: () => void,
    snapshotReport: Maybe<Report>,
    snapshotPolicy: Maybe<Policy>,
    lastPaymentMethods: Maybe<LastPaymentMethods>,
    currentSearchKey?: SearchKey,
];

/** Pays as such a report was last paid. Where that can't be done at once, the report is opened. */
export function getPayActionCallback(...[hash, {reportID, policyID}, goToItem, report, policy, lastPaymentMethods, currentSearchKey]: Press): void {
    const paymentType = getLastPolicyPaymentMethod(policyID, lastPaymentMethods, getReportType(reportID));
    if (reportID && isPaymentType(paymentType) && (paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE || policy?.achAccount?.bankAccountID)) {
        payMoneyRequestOnSearch(hash, [{reportID, amount: getAmountToPay(report), paymentType}], currentSearchKey);
    } else {
        goToItem();
    }
}

/** The button of a row has been pressed. */
export function handleActionButtonPress(...press: [...Press, onDEWModalOpen?: () => void]): void {
    const [hash, item, goToItem, report, policy, lastPaymentMethods, currentSearchKey, onDEWModalOpen] = press;
    const {action, reportID} = item;
    // What becomes of expenses on hold is decided on the report's page.
    const isHeld = hasHeldExpenses(undefined, isTransactionGroupListItemType(item) ? item.transactions : [item], report);
    if (!reportID || (isHeld && action !== SUBMIT)) {
        goToItem();
    } else if ((action === APPROVE || action === SUBMIT) && hasDynamicExternalWorkflow(policy)) {
        onDEWModalOpen?.();
    } else if ((action === APPROVE || action === SUBMIT) && isOffline()) {
        // The steps below show nothing until the server answers. These show at once, here as on the report itself.
        const takeStep = action === APPROVE ? approveMoneyRequest : submitReport;
        takeStep(report, policy);
    } else if (action === APPROVE) {
        approveMoneyRequestOnSearch(hash, [reportID], currentSearchKey);
    } else if (action === SUBMIT) {
        submitMoneyRequestOnSearch(hash, [item], [policy], currentSearchKey);
    } else if (action === PAY) {
        getPayActionCallback(hash, item, goToItem, report, policy, lastPaymentMethods, currentSearchKey);
    } else if (action === EXPORT_TO_ACCOUNTING) {
        const connectionName = getValidConnectedIntegration(policy);
        if (connectionName) {
            exportToIntegrationOnSearch(hash, reportID, connectionName, currentSearchKey);
        }
    } else {
        goToItem();
    }
}
