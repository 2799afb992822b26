import {CONST} from '@/CONST';
import {getDayIn} from '@/common/localDay';
import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {isInstantSubmitEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {getNextApproverAccountID} from '@/libs/model/ReportUtils/relations/approval';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import type {Maybe, NextStep, Policy, Report, ReportStatusNum} from '@/types';
import {ANY_ADMIN, type DecidedNextStep, decideNextStep} from '../facts/nextStep';
import {toNextStepParts} from '../facts/parts';
import {getActorName} from '../texts/message';

export type NextStepOptions = {
    /** As it will be. */
    report: Maybe<Report>;
    predictedNextStatus: ReportStatusNum;
    policy?: Maybe<Policy>;
    /** Who takes the step that leads to this status. The current user unless given. */
    currentUserAccountIDParam?: number;
    currentUserEmailParam?: string;
    hasViolations?: boolean;
    /** With it, a workspace that submits instantly keeps a report open while it has violations. */
    isASAPSubmitBetaEnabled?: boolean;
    shouldFixViolations?: boolean;
    /** The approval is still to be given at the present level. */
    isUnapprove?: boolean;
    isReopen?: boolean;
    /** Approves next, whatever the workflow says. */
    bypassNextApproverID?: number;
};

const {STATUS_NUM} = CONST.REPORT;

function findApprover(report: Report, policy: Maybe<Policy>, {bypassNextApproverID, isUnapprove}: NextStepOptions): number | undefined {
    if (bypassNextApproverID) {
        return bypassNextApproverID;
    }
    // A report that is only being submitted starts at the beginning, also when one of its approvers submits it.
    const isBeingSubmitted = !isUnapprove && (getReport(report.reportID)?.statusNum ?? STATUS_NUM.OPEN) === STATUS_NUM.OPEN;
    return isBeingSubmitted ? getSubmitToAccountID(policy, report) : (getNextApproverAccountID(report, isUnapprove) ?? report.managerID ?? undefined);
}

function findReimburser(policy: Maybe<Policy>): number | undefined {
    const paysThroughApp = policy?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES;
    return paysThroughApp && policy.reimburser ? getAccountIDsByLogins([policy.reimburser])[0] : undefined;
}

/** The step that a command writes into the report's `nextStep` until the server has answered. */
export function buildOptimisticNextStep(options: NextStepOptions): DecidedNextStep | null {
    const {report, predictedNextStatus: statusNum, hasViolations, shouldFixViolations, isReopen} = options;
    if (!report) {
        return null;
    }
    const policy = options.policy ?? getPolicy(report.policyID);
    return decideNextStep({
        report,
        policy,
        statusNum,
        approverAccountID: statusNum === STATUS_NUM.SUBMITTED ? findApprover(report, policy, options) : undefined,
        reimburserAccountID: findReimburser(policy),
        hasViolations: hasViolations && (options.isASAPSubmitBetaEnabled || !isInstantSubmitEnabled(policy)),
        shouldFixViolations,
        isReopen,
        today: getDayIn(getPersonalDetail(report.ownerAccountID)?.timezone?.selected, Date.now()),
    });
}

/** The next step in parts, for the report's record in `COLLECTION.NEXT_STEP`. */
export function buildNextStepNew(options: NextStepOptions): NextStep | null {
    const step = buildOptimisticNextStep(options);
    if (!step) {
        return null;
    }
    const {actorAccountID = ANY_ADMIN} = step;
    const login =
        getPersonalDetail(actorAccountID)?.login ?? (actorAccountID === options.currentUserAccountIDParam ? options.currentUserEmailParam : undefined);
    return toNextStepParts(
        step,
        actorAccountID === ANY_ADMIN ? undefined : {name: getActorName(actorAccountID) || login || translateLocal('common.hidden'), login},
    );
}
