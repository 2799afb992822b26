/** The rows of messages and of tasks. */
import {CONST} from '@/CONST';
import {StringUtils} from '@/common/StringUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getOriginalMessage, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMoneyRequestAction, isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isResolvedActionableWhisper} from '@/libs/model/ReportActionsUtils/facts/states';
import {isWhisperActionTargetedToOthers} from '@/libs/model/ReportActionsUtils/relations/lookups';
import {shouldReportActionBeVisible} from '@/libs/model/ReportActionsUtils/relations/visibility';
import {getInvoiceReceiverPolicyID} from '@/libs/model/ReportUtils/facts/kinds';
import {isArchivedReport} from '@/libs/model/ReportUtils/facts/states';
import {getReportOrDraftReport} from '@/libs/model/ReportUtils/relations/lookups';
import {canUserPerformWriteAction} from '@/libs/model/ReportUtils/rights/chats';
import {pictureReport} from '@/libs/model/ReportUtils/texts/icons';
import {getSearchReportName, nameReport} from '@/libs/model/ReportUtils/texts/reportName';
import {getPolicy} from '@/libs/records/policies';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Report, ReportActionListItemType, SearchData, SearchReportAction, SearchTask, TaskListItemType} from '@/types';
import {shouldShowYear} from '../facts/columnFlags';
import {isTaskListItemType, listEntries, readEntry, readPolicyEntry, readReportEntry} from '../facts/entries';
import {findPerson} from '../relations/recipient';
import {type FormatPhoneNumber, formatSender} from '../texts/formattedProperties';

const {COLLECTION, PERSONAL_DETAILS_LIST} = KORUNDKEYS;
const {CLOSED, CREATED} = CONST.REPORT.ACTIONS.TYPE;

function isWorthARow(action: SearchReportAction, report: Maybe<Report>, canWrite: boolean): boolean {
    const isWaitingPayment = !!report?.isWaitingOnBankAccount && isMoneyRequestAction(action) && isPayAction(action) && !getOriginalMessage(action)?.IOUDetails;
    return (
        shouldReportActionBeVisible(action, action.reportActionID, canWrite) &&
        action.actionName !== CLOSED &&
        action.actionName !== CREATED &&
        !(isDeletedAction(action) || isResolvedActionableWhisper(action) || isWhisperActionTargetedToOthers(action) || isWaitingPayment)
    );
}

/** The count includes what is hidden: it says where the next page begins. */
export function getReportActionsSections(data: Maybe<SearchData>): [ReportActionListItemType[], number] {
    const {reportActions, reports, policies, transactions} = listEntries(data);
    const personalDetails = readEntry(data, PERSONAL_DETAILS_LIST);
    const reportsByKey = Object.fromEntries(reports.map((report) => [memberKey(COLLECTION.REPORT, report.reportID), report]));
    let count = 0;
    const rows = reportActions.flatMap(([reportID, actionsByID]) => {
        const report = readReportEntry(data, reportID);
        const isReportArchived = isArchivedReport(readEntry(data, memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID)));
        const canWrite = canUserPerformWriteAction(report, isReportArchived);
        const reportName = getSearchReportName({
            report,
            personalDetails,
            transactions,
            policies,
            isReportArchived,
            reports: reportsByKey,
            policy: readPolicyEntry(data, report?.policyID),
            invoiceReceiverPolicy: readPolicyEntry(data, getInvoiceReceiverPolicyID(report)),
        });
        const actions: readonly SearchReportAction[] = listActions(actionsByID);
        count += actions.length;
        return actions
            .filter((action) => isWorthARow(action, report, canWrite))
            .map((action) => {
                const from = findPerson(personalDetails, action.accountID ?? action.actorAccountID);
                const formattedFrom = from.displayName || from.login || '';
                return {...action, reportID, from, formattedFrom, reportName, date: action.created, keyForList: action.reportActionID};
            });
    });
    return [rows, count];
}

const toLine = (html = '') => StringUtils.lineBreaksToSpaces(Parser.htmlToText(html));

/** @param archivedReportsIDList keys of the name-value pairs of archived reports */
export function getTaskSections(
    data: Maybe<SearchData>,
    formatPhoneNumber: FormatPhoneNumber,
    archivedReportsIDList?: ReadonlySet<string>,
): [TaskListItemType[], number] {
    const people = readEntry(data, PERSONAL_DETAILS_LIST);
    const {shouldShowYearCreated} = shouldShowYear(data ?? {});
    const describeParent = (parent: Maybe<Report>) => {
        if (!parent || !people) {
            return {};
        }
        const policy = getPolicy(parent.policyID);
        const isReportArchived = !!archivedReportsIDList?.has(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, parent.reportID));
        const [parentReportIcon] = pictureReport(parent, {formatPhoneNumber, policy, isReportArchived});
        return {parentReportName: nameReport(parent, {policy, isReportArchived}), parentReportIcon};
    };
    const tasks: SearchTask[] = listEntries(data).reports.filter((report) => isTaskListItemType(report));
    const rows = tasks.map((task): TaskListItemType => {
        const assignee = findPerson(people, task.managerID);
        const createdBy = findPerson(people, task.accountID ?? task.ownerAccountID);
        return {
            ...task,
            ...describeParent(getReportOrDraftReport(task.parentReportID)),
            keyForList: task.reportID,
            reportName: toLine(task.reportName),
            description: toLine(task.description),
            assignee,
            // A task that is nobody's is not that of somebody hidden.
            formattedAssignee: task.managerID ? formatSender(assignee, formatPhoneNumber) : '',
            createdBy,
            formattedCreatedBy: formatSender(createdBy, formatPhoneNumber),
            shouldShowYear: shouldShowYearCreated,
            report: getReportOrDraftReport(task.reportID) ?? task,
        };
    });
    return [rows, rows.length];
}
