import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {Maybe, OfflineFeedback, Policy} from '@/types';

type WithErrors = Maybe<Pick<OfflineFeedback, 'errorFields' | 'errors'>>;

const hasFieldErrors = (record: WithErrors) => Object.values(record?.errorFields ?? {}).some((errors) => !isEmptyObject(errors));
const hasErrors = (record: WithErrors) => !isEmptyObject(record?.errors) || hasFieldErrors(record);

export function shouldShowPolicyError(policy: Maybe<Policy>): boolean {
    return hasErrors(policy);
}

export function shouldShowPolicyErrorFields(policy: Maybe<Policy>): boolean {
    return hasFieldErrors(policy);
}

export function shouldShowEmployeeListError(policy: Maybe<Policy>): boolean {
    return Object.values(policy?.employeeList ?? {}).some(hasErrors);
}

export function shouldShowCustomUnitsError(policy: Maybe<Policy>): boolean {
    return Object.values(policy?.customUnits ?? {}).some((unit) => hasErrors(unit) || Object.values(unit.rates ?? {}).some(hasErrors));
}

/** What went wrong with the workspace's connection to its ride service, if anything. */
export function getUberConnectionErrorDirectlyFromPolicy(policy: Maybe<Policy>): string | undefined {
    return policy?.receiptPartners?.uber?.error || undefined;
}

/** Whether the last sync with an accounting system failed. One that is running may still mend it. */
export function shouldShowSyncError(policy: Maybe<Policy>, isSyncInProgress: boolean): boolean {
    return !isSyncInProgress && Object.values(policy?.connections ?? {}).some((connection) => connection?.lastSync?.isSuccessful === false);
}

/** Where the accounts for each kind of export stand among the lists of QuickBooks Online. */
export const QBO_OUT_OF_POCKET_LISTS = {check: 'bankAccounts', journalEntry: 'journalEntryAccounts', bill: 'accountPayable'} as const;

/** Whether repaid expenses go to an account that QuickBooks Online doesn't have, or doesn't have any more. */
export function shouldShowQBOReimbursableExportDestinationAccountError(policy: Maybe<Policy>): boolean {
    const {config, data} = policy?.connections?.quickbooksOnline ?? {};
    const destination = config?.reimbursableExpensesExportDestination;
    if (!data || !destination) {
        return false;
    }
    return !data[QBO_OUT_OF_POCKET_LISTS[destination]]?.some(({id}) => id === config.reimbursableExpensesAccount?.id);
}

export function getPolicyBrickRoadIndicatorStatus(
    policy: Maybe<Policy>,
    isSyncInProgress: boolean,
): typeof CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR | undefined {
    const hasError =
        shouldShowEmployeeListError(policy) ||
        shouldShowCustomUnitsError(policy) ||
        shouldShowPolicyErrorFields(policy) ||
        shouldShowSyncError(policy, isSyncInProgress) ||
        shouldShowQBOReimbursableExportDestinationAccountError(policy);
    return hasError ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined;
}
