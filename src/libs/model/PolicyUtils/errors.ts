import type {Errors, Policy} from '@/types';

type MaybePolicy = Policy | null | undefined;
type WithErrors = {errors?: Errors | null; errorFields?: Readonly<Record<string, Errors | null | undefined>> | null} | null | undefined;

function hasErrors(record: WithErrors): boolean {
    const hasMessages = (errors: Errors | null | undefined) => !!errors && Object.keys(errors).length > 0;
    return hasMessages(record?.errors) || Object.values(record?.errorFields ?? {}).some(hasMessages);
}

export function shouldShowPolicyError(policy: MaybePolicy): boolean {
    return hasErrors(policy);
}

export function shouldShowEmployeeListError(policy: MaybePolicy): boolean {
    return Object.values(policy?.employeeList ?? {}).some(hasErrors);
}

export function shouldShowCustomUnitsError(policy: MaybePolicy): boolean {
    return Object.values(policy?.customUnits ?? {}).some((unit) => hasErrors(unit) || Object.values(unit.rates ?? {}).some(hasErrors));
}

/** What went wrong with the workspace's connection to its ride service, if anything. */
export function getUberConnectionErrorDirectlyFromPolicy(policy: MaybePolicy): string | undefined {
    return policy?.receiptPartners?.uber?.error || undefined;
}

/** Whether the last sync with an accounting system failed. One that is running may still mend it. */
export function shouldShowSyncError(policy: MaybePolicy, isSyncInProgress: boolean): boolean {
    return !isSyncInProgress && Object.values(policy?.connections ?? {}).some((connection) => connection?.lastSync?.isSuccessful === false);
}
