/*
 * Finds out which onboarding tasks are still open although their work is done. The intro record
 * links task types to task reports, and each type has a check on the person's own records or on
 * the workspace of its report. A task that was reopened is left alone. Everything is read from the
 * store at the time of the call, and nothing is written here.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {combineCardFeeds, getCompanyFeeds} from '@/libs/model/CardUtils';
import {getFirstNames, hasAccountingConnections} from '@/libs/model/PolicyUtils';
import {isCompletedTaskReport, isDovettaChatReport, isOneOnOneChat} from '@/libs/model/ReportUtils';
import {getPolicy, getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {OnboardingTaskType, Policy} from '@/types';

const {ONBOARDING_TASK_TYPE: TASK} = CONST;

/**
 * A chat that doesn't qualify gives undefined and not false, because START_CHAT counts the keys of
 * this collection without looking at the values.
 */
const chatsWithPeople = Korund.computeEach(KORUNDKEYS.COLLECTION.REPORT, (report) => (isOneOnOneChat(report) && !isDovettaChatReport(report)) || undefined);

/**
 * Looks at the latest quick action only, by the start of its name: 'request' matches REQUEST_SCAN
 * but not TRACK_SCAN. It returns a function so that the store is read at each check, not once on
 * loading.
 */
const isLastQuickAction = (kind: string) => () => !!Korund.get(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)?.action?.startsWith(kind);

/**
 * The list includes the person themselves, so one entry means nobody else. A missing list counts
 * as empty.
 */
const hasOtherMembers = (policy: Policy) => Object.keys(policy.employeeList ?? {}).length > 1;

function hasOwnCategories({id}: Policy): boolean {
    const categories = Object.values(getPolicyCategories(id) ?? {});
    // Somebody else may have made the workspace in English.
    const firstNames: string[] = [getFirstNames().categories, CONST.POLICY.DEFAULT_CATEGORIES].flatMap((names) => Object.values(names));
    // A disabled category or an unfamiliar name shows that somebody has been at work, and so does
    // a list shorter than the defaults, as some were removed. An empty list proves nothing, since
    // the categories may simply not be there yet.
    return (
        categories.some(({name, enabled}) => !enabled || !firstNames.includes(name)) ||
        (categories.length > 0 && categories.length < Object.keys(CONST.POLICY.DEFAULT_CATEGORIES).length)
    );
}

function hasCompanyCards({id, workspaceAccountID = CONST.DEFAULT_NUMBER_ID}: Policy): boolean {
    const members = Korund.getAll(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER);
    return Object.keys(getCompanyFeeds(combineCardFeeds(members, id, workspaceAccountID), true)).length > 0;
}

/** What shows that the work of a task is done, on whichever device it was. */
const IS_DONE: Partial<Record<OnboardingTaskType, (policy: Policy) => boolean>> = {
    [TASK.ADD_ACCOUNTING_INTEGRATION]: hasAccountingConnections,
    [TASK.CONNECT_CORPORATE_CARD]: hasCompanyCards,
    [TASK.INVITE_TEAM]: hasOtherMembers,
    [TASK.INVITE_ACCOUNTANT]: hasOtherMembers,
    [TASK.SETUP_CATEGORIES]: hasOwnCategories,
    [TASK.SETUP_CATEGORIES_AND_TAGS]: hasOwnCategories,
    // A tag list without tags in it isn't enough; one list has to hold at least one.
    [TASK.SETUP_TAGS]: ({id}) => Object.values(getPolicyTags(id) ?? {}).some(({tags}) => Object.keys(tags ?? {}).length > 0),
    // A workspace begins with approvals, but they come to something only with people whose expenses are approved.
    [TASK.SETUP_WORKSPACE_RULES]: (policy) => policy.approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL && hasOtherMembers(policy),
    [TASK.REVIEW_WORKSPACE_SETTINGS]: ({id}) => Korund.get(KORUNDKEYS.LAST_ACCESSED_WORKSPACE_POLICY_ID) === id,
};

/**
 * These need no workspace, so they can be answered even when the task's policy isn't in the store.
 */
const IS_DONE_BY_PERSON: Partial<Record<OnboardingTaskType, () => boolean>> = {
    [TASK.VIEW_TOUR]: () => !!Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.selfTourViewed,
    [TASK.SUBMIT_EXPENSE]: isLastQuickAction('request'),
    [TASK.TRACK_EXPENSE]: isLastQuickAction('track'),
    [TASK.SPLIT_EXPENSE]: isLastQuickAction('split'),
    [TASK.START_CHAT]: () => Object.keys(chatsWithPeople.getAll()).length > 0,
};

function isToBeTicked(type: OnboardingTaskType, taskReportID: string): boolean {
    const task = getReport(taskReportID);
    if (!task || isCompletedTaskReport(task)) {
        return false;
    }
    const policy = getPolicy(task.policyID);
    // The ?? lets a false from the personal check stand; only a type without such a check goes on
    // to the workspace. A missing policy, or a type in neither table, counts as not done.
    const isDone = IS_DONE_BY_PERSON[type]?.() ?? (!!policy && !!IS_DONE[type]?.(policy));
    // Who has opened it again wants to do more.
    return isDone && !Object.values(getAllReportActions(taskReportID)).some(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.TASK_REOPENED);
}

/** The open tasks of the first days whose work is done, by the IDs of their reports. */
export function listFinishedTasks(): string[] {
    const introSelected = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED);
    // The order follows the task types, not the intro record. A type that was never assigned has
    // no report ID and adds nothing.
    return Object.values(TASK).flatMap((type) => {
        const taskReportID = introSelected?.[type];
        return taskReportID && isToBeTicked(type, taskReportID) ? [taskReportID] : [];
    });
}
