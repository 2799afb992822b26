/** Whose turn it is, from records alone. The local server works it out with these too; the chain itself is `getApprovalChainLogins`. */
import {CONST} from '@/CONST';
import {isActionOfType} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import type {Maybe, Report, ReportAction} from '@/types';
import {isProcessingReport} from './states';

const {CHANGE_POLICY, REROUTE, SUBMITTED, TAKE_CONTROL} = CONST.REPORT.ACTIONS.TYPE;

/** Who approves after this login: the first of the chain for somebody who is not in it, and nobody after the last. */
export function getNextLoginInChain(chain: readonly string[], login: string): string | undefined {
    return chain[chain.indexOf(login) + 1];
}

/** Who approves in place of the chain, since an admin has stepped in. Submitting the report again ends that, and so does another workspace. */
export function findBypassApproverAccountID(report: Maybe<Report>, reportActions: readonly ReportAction[]): number | null {
    if (!isProcessingReport(report)) {
        return null;
    }
    const newest = findNewestAction(reportActions, (action) => isActionOfType(action, SUBMITTED, CHANGE_POLICY, REROUTE, TAKE_CONTROL));
    if (newest?.actionName === REROUTE) {
        return report?.managerID ?? null;
    }
    return newest?.actionName === TAKE_CONTROL ? (newest.actorAccountID ?? null) : null;
}
