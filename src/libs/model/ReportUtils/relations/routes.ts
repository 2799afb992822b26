import {getCurrentPath} from '@/libs/records/place';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report} from '@/types';
import {getInvoiceReceiverPolicyID, isInvoiceRoom, isPolicyExpenseChat} from '../facts/kinds';

export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ getReportURLForCurrentContext} from '@/libs/records/place';

/** Where the bank account is added with which the reports of a chat are paid. */
export function getBankAccountRoute(report: Maybe<Report>): string {
    if (isPolicyExpenseChat(report)) {
        return ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(report?.policyID, undefined, getCurrentPath());
    }
    const receiverPolicy = isInvoiceRoom(report) ? getPolicy(getInvoiceReceiverPolicyID(report)) : undefined;
    return receiverPolicy?.areInvoicesEnabled ? ROUTES.WORKSPACE_INVOICES.getRoute(receiverPolicy.id) : ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute();
}
