import {duplicateExpenseTransaction} from '@/libs/actions/IOU';
import {generateReportID, getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicyCategories} from '@/libs/records/policies';
import type {Maybe, Policy, Transaction} from '@/types';

/** The copies go to the first of these workspaces in which the user has a chat. Without one they are only tracked. */
export function duplicateExpenses(transactions: readonly Transaction[], workspaces: ReadonlyArray<Maybe<Policy>>): void {
    const findChat = (policy: Maybe<Policy>) => policy && getPolicyExpenseChat(getCurrentUserAccountID(), policy.id);
    const policy = workspaces.find(findChat);
    const [chatID, reportID] = [generateReportID(), generateReportID()];
    for (const transaction of transactions) {
        duplicateExpenseTransaction(transaction, chatID, reportID, false, undefined, policy, getPolicyCategories(policy?.id) ?? {}, findChat(policy));
    }
}
