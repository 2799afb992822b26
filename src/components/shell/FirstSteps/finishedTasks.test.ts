/*
 * Checks when a task of the first days counts as done, by writing records to the store and listing
 * the finished tasks. Each case puts a single task into the intro record and adds whatever should
 * or shouldn't finish it. Every case ends by reopening the task, which must empty the list
 * whatever the work shows.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {ADA, aWorkspace, BEN, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {listFinishedTasks} from './finishedTasks';

const {ONBOARDING_TASK_TYPE: TASK} = CONST;
const {REPORT, REPORT_ACTIONS, POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;
const TASK_ID = '700';

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});

/**
 * One member is the person signed in, so this list means that nobody was invited. The other list
 * adds a second member and passes the check for more than one.
 */
const alone = {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN}};
const team = {...alone, [BEN.login]: {email: BEN.login, role: CONST.POLICY.ROLE.USER}};
/**
 * The change is spread last and wins over the defaults, which have a single member and no
 * connections.
 */
const inPolicy = (change: Partial<Policy>) => ({[memberKey(POLICY, WORKSPACE_ID)]: {...aWorkspace(), employeeList: alone, connections: undefined, ...change}});
/**
 * All default categories, each enabled under its own name: no foreign name, none disabled and none
 * removed, so they don't count as the person's own.
 */
const defaults = Object.fromEntries(Object.values(CONST.POLICY.DEFAULT_CATEGORIES).map((name) => [name, {name, enabled: true}]));

// Each row holds a title, a task type, the extra records and whether the task is then finished.
// The approvals row stays unfinished although its mode isn't OPTIONAL, because the workspace has
// one member only.
test.each<[string, string, object, boolean]>([
    ['nobody invited', TASK.INVITE_TEAM, inPolicy({}), false],
    ['somebody invited', TASK.INVITE_TEAM, inPolicy({employeeList: team}), true],
    ['approvals without anybody to approve', TASK.SETUP_WORKSPACE_RULES, inPolicy({approvalMode: CONST.POLICY.APPROVAL_MODE.BASIC}), false],
    ['the categories of every workspace', TASK.SETUP_CATEGORIES, {...inPolicy({}), [memberKey(POLICY_CATEGORIES, WORKSPACE_ID)]: defaults}, false],
    [
        'a category of their own',
        TASK.SETUP_CATEGORIES,
        {...inPolicy({}), [memberKey(POLICY_CATEGORIES, WORKSPACE_ID)]: {...defaults, Seeds: {name: 'Seeds', enabled: true}}},
        true,
    ],
    [
        'a tag',
        TASK.SETUP_TAGS,
        {
            ...inPolicy({}),
            [memberKey(POLICY_TAGS, WORKSPACE_ID)]: {Tag: {name: 'Tag', orderWeight: 0, required: false, tags: {North: {name: 'North', enabled: true}}}},
        },
        true,
    ],
    ['another kind of expense', TASK.SUBMIT_EXPENSE, {[KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE]: {action: CONST.QUICK_ACTIONS.TRACK_SCAN}}, false],
    ['an expense', TASK.SUBMIT_EXPENSE, {[KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE]: {action: CONST.QUICK_ACTIONS.REQUEST_SCAN}}, true],
    ['the tour, on another device', TASK.VIEW_TOUR, {[KORUNDKEYS.NVP_ONBOARDING]: {selfTourViewed: true}}, true],
])('a task of the first days after %s', async (_title, type, records, isFinished) => {
    await signInWith({}, ADA);
    // The intro record maps the type under test to report 700, and state and status 0 leave that
    // task open. The records of the case come last, in the same write.
    await Korund.multiSet({
        [KORUNDKEYS.NVP_INTRO_SELECTED]: {[type]: TASK_ID},
        [memberKey(REPORT, TASK_ID)]: {
            reportID: TASK_ID,
            type: CONST.REPORT.TYPE.TASK,
            policyID: WORKSPACE_ID,
            stateNum: 0,
            statusNum: 0,
            managerID: ADA.accountID,
        },
        ...records,
    });
    // The list holds report IDs, not task types, so a finished case gives ['700'].
    expect(listFinishedTasks()).toEqual(isFinished ? [TASK_ID] : []);
    // Ticked off again by hand: more is to be done.
    await Korund.merge(memberKey(REPORT_ACTIONS, TASK_ID), {
        5: {reportActionID: '5', actionName: CONST.REPORT.ACTIONS.TYPE.TASK_REOPENED, created: '2026-01-01 00:00:00.000'},
    });
    // For a finished case this shows that reopening outweighs the work done. An unfinished one was
    // empty before and stays so.
    expect(listFinishedTasks()).toEqual([]);
});
