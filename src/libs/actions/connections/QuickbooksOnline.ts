import {CONST} from '@/CONST';
import type {Policy} from '@/types';

/** Whether a workspace says how repaid expenses go to QuickBooks Online, but not into which account. */
export function shouldShowQBOReimbursableExportDestinationAccountError(policy: Policy | undefined): boolean {
    const config = policy?.connections?.[CONST.POLICY.CONNECTIONS.NAME.QBO]?.config;
    return !!config?.reimbursableExpensesExportDestination && !config.reimbursableExpensesAccount?.id;
}
