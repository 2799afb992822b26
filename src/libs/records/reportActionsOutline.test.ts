/*
 * Checks that the rules can't tell the outline of a chat from the whole. `buildActions` turns each
 * row of the table into actions, `makeReportActionsOutline` shortens them, and `askRules` stores
 * either form under report 1 and collects the answers. The user and both reports are stored once,
 * before all rows.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages';
import {initDerivedValues} from '@/libs/KorundDerived';
import {doesReportHaveVisibleActions, getIOUActionForReportID, getLastVisibleAction, getLastVisibleMessage} from '@/libs/model/ReportActionsUtils';
import type {ReportAction, ReportActions} from '@/types';
import {makeReportActionsOutline} from './reportActionsOutline';
import {getReportAttributes} from './reportAttributes';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
const {ADD_COMMENT, CREATED, IOU} = CONST.REPORT.ACTIONS.TYPE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type Fields = Partial<ReportAction>;

const PLAIN: Fields = {};
/**
 * Not an added comment, so the outline keeps it however old it is.
 */
const FIRST: Fields = {actionName: CREATED};
const DELETED: Fields = {message: [{html: '', text: ''}]};
const WHISPER: Fields = {message: [{html: 'Psst', text: 'Psst', whisperedTo: [99]}], originalMessage: {html: 'Psst', whisperedTo: [99]}};
/**
 * A moderation decision of whatever kind keeps a comment from counting as surely visible.
 */
const FLAGGED: Fields = {message: [{html: 'Rude', text: 'Rude', moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_PENDING_REMOVE}}]};
/**
 * Stays in the outline at any age, being no plain comment. Its transaction ID is the one that
 * `askRules` looks for.
 */
const EXPENSE: Fields = {actionName: IOU, originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, IOUTransactionID: '5'}, childReportID: '3'};

/** A minute apart, numbered from 1. */
function buildActions(list: readonly Fields[]): ReportActions {
    const actions = list.map((fields, index): ReportAction => {
        const text = `Message ${index + 1}`;
        // The minute has room for one digit, so a row can hold ten actions at most. The outline
        // compares these texts as they are.
        const created = `2025-03-01 10:0${index}:00.000`;
        return {
            reportActionID: String(index + 1),
            actionName: ADD_COMMENT,
            actorAccountID: 8,
            created,
            message: [{type: 'COMMENT', html: text, text}],
            ...fields,
        };
    });
    return Object.fromEntries(actions.map((action) => [action.reportActionID, action]));
}

/** What the rules say about report 1, and about the thread that may hang from its second action. */
async function askRules(actions: ReportActions) {
    await Korund.set(memberKey(REPORT_ACTIONS, '1'), actions);
    // When an expense is found, the last action is asked for once more with that expense set to
    // null.
    const expenseAction = getIOUActionForReportID('1', '5');
    return {
        last: getLastVisibleAction('1', true),
        lastMessage: getLastVisibleMessage('1', true),
        lastWithoutExpense: getLastVisibleAction('1', true, expenseAction && {[expenseAction.reportActionID]: null}),
        hasVisibleActions: doesReportHaveVisibleActions('1', true),
        expenseAction,
        attributes: getReportAttributes('1'),
        threadAttributes: actions[2]?.childReportID && getReportAttributes('2'),
    };
}

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    initDerivedValues();
    await IntlStore.load('en');
    // The user is 7, while `buildActions` names 8 as the actor. Report 2 hangs from action 2, so a
    // comment with that thread must be second in its row.
    await Korund.multiSet({
        [KORUNDKEYS.SESSION]: {accountID: 7, email: 'ann@example.com'},
        [memberKey(REPORT, '1')]: {reportID: '1', type: CONST.REPORT.TYPE.EXPENSE, reportName: 'Trip', ownerAccountID: 7},
        [memberKey(REPORT, '2')]: {reportID: '2', type: CONST.REPORT.TYPE.CHAT, parentReportID: '1', parentReportActionID: '2'},
    });
});

// The numbers are the IDs that the outline keeps. With hidden comments at the end, 4 is the newest
// visible one: 2 and 3 are older and go, 5 to 7 are later and stay.
test.each<[string, Fields[], number[]]>([
    ['plain comments', [FIRST, PLAIN, PLAIN, PLAIN, PLAIN], [1, 5]],
    ['one comment', [FIRST, PLAIN], [1, 2]],
    ['hidden comments at the end', [FIRST, PLAIN, PLAIN, PLAIN, DELETED, WHISPER, FLAGGED], [1, 4, 5, 6, 7]],
    ['old hidden comments', [FIRST, DELETED, WHISPER, PLAIN, PLAIN], [1, 5]],
    ['only hidden comments', [FIRST, DELETED, WHISPER, DELETED], [1, 2, 3, 4]],
    ['the newest being deleted', [FIRST, PLAIN, PLAIN, PLAIN, {pendingAction: DELETE}, {pendingAction: DELETE}], [1, 4, 5, 6]],
    ['an old comment with a thread', [FIRST, {childReportID: '2', childVisibleActionCount: 1}, PLAIN, PLAIN, PLAIN], [1, 2, 5]],
    ['an old comment that was refused', [FIRST, {errors: {1: 'Refused'}}, PLAIN, PLAIN, PLAIN], [1, 2, 5]],
    ['a new expense', [FIRST, PLAIN, PLAIN, EXPENSE], [1, 3, 4]],
    ['an old expense', [FIRST, EXPENSE, PLAIN, PLAIN, PLAIN], [1, 2, 5]],
])('with %s the rules say the same of the outline as of the whole', async (_name, list, keptIDs) => {
    const whole = buildActions(list);
    const outline = makeReportActionsOutline(whole);
    expect(Object.keys(outline).map(Number)).toEqual(keptIDs);
    // One after the other, since both calls write the actions of report 1.
    expect(await askRules(outline)).toEqual(await askRules(whole));
});
