/*
 * Checks the welcome message of a chat and the reason for the red dot on a report. Every test
 * signs in with its records first, because the functions take only part of their input as
 * arguments. The welcome cases vary the kind of chat, the people and the archive flag, one report
 * at a time. The red dot test instead stores one linked set of chat, report, expense and action,
 * and puts several questions to it.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getAllReportActions} from '@/libs/records/reportActions';
import {translateLocal} from '@/libs/text/Localize';
import type {PersonalDetails, Report} from '@/types';
import {
    aComment,
    aDM,
    aGroup,
    anAdminsRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoiceRoom,
    aPerson,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    NOW,
    signInWith,
    TOM,
} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {getReasonAndReportActionThatHasRedBrickRoad, getWelcomeMessage} from '.';

startModel();

/**
 * The archive flag is an argument of its own, so a case can call a room archived without storing
 * anything. The comparison function decides the order of names: a group given Tom and Ben is
 * expected to read "Ben and Tom".
 */
const welcome = (report: Report, people: PersonalDetails[] = [], isArchived = false) =>
    getWelcomeMessage(report, undefined, people, translateLocal, (left, right) => left.localeCompare(right), isArchived, 'https://example.com/details');

// The columns are title, report, people passed in, archive flag and the pattern for the text.
// Several cases differ in one column only, such as the admins room with and without the flag, to
// show which rule comes first.
test.each<[string, Report, PersonalDetails[], boolean, RegExp | undefined]>([
    ['a thread has none, also in a room', aThread(aRoom(), aComment()), [BEN], false, undefined],
    ['a description comes before the archive', aRoom({description: 'For <b>posters</b>'}), [], true, /^For posters$/],
    ['the archive comes before the kind of room', anAdminsRoom(), [], true, /is archived/],
    ['the admins', anAdminsRoom(), [], false, /^Only the admins of Studio/],
    ['invoices', anInvoiceRoom(), [], false, /between Tom Reyes and Studio/],
    [
        "the user's expense chat, and how to use it",
        anExpenseChat(),
        [],
        false,
        /Maya Lind submits expenses to Studio\. Use the \+ button to create an expense\.$/,
    ],
    ['the expense chat of somebody else', anExpenseChat({ownerAccountID: BEN.accountID}), [], false, /Ben Okafor submits expenses to Studio\.$/],
    ['the archived one, where nothing can be created', anExpenseChat(), [], true, /submits expenses to Studio\.$/],
    ["the user's own space", aSelfDM(), [], false, /^Only you/],
    ['one person by the whole name', aDM(), [BEN], false, /^This chat is with Ben Okafor\.$/],
    ['several by their first names, in order', aGroup(), [TOM, BEN], false, /^This chat is with Ben and Tom\.$/],
    ['nobody known', aDM(), [], false, undefined],
])('welcome: %s', async (_title, report, people, isArchived, text) => {
    await signInWith({workspaces: [aWorkspace()], reports: [report]});
    // `text &&` lets undefined through, so the cases without a pattern demand that there is no
    // text at all.
    expect(welcome(report, people, isArchived).messageText).toEqual(text && expect.stringMatching(text));
});

test('an archived room is said to be archived once', async () => {
    const room = aRoom();
    await signInWith({workspaces: [aWorkspace()], reports: [room]});
    // Unlike in the table above, the archive flag is stored as well, so the room's name could
    // carry a mark of its own. The anchored pattern rejects a text such as "#design (archived) is
    // archived".
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, room.reportID), {private_isArchived: NOW});
    expect(welcome(room, [], true).messageText).toMatch(/^#design is archived/);
});

test('names are text in a welcome, never markup', async () => {
    const name = '<img src=x> & Co';
    const odd = aPerson(200, 'Odd', 'One', {displayName: name});
    await signInWith({workspaces: [aWorkspace({name})], people: [odd]});
    // The odd name enters by three ways: as a person, as a workspace and as the name of a room.
    for (const {messageHtml, messageText} of [welcome(aDM(), [odd]), welcome(anAdminsRoom()), welcome(aRoom({reportName: name}))]) {
        expect(messageHtml).not.toContain('<img');
        // The plain text must keep the name letter by letter. Dropping the brackets, or leaving an
        // escaped form such as `&amp;` in it, would fail here.
        expect(messageText).toContain(name);
    }
});

test('the reason for the red dot: the first that holds', async () => {
    const {HAS_ERRORS, HAS_VIOLATIONS, HAS_TRANSACTION_THREAD_VIOLATIONS} = CONST.RBR_REASONS;
    const chat = anExpenseChat({isOwnPolicyExpenseChat: true});
    const report = anExpenseReport();
    const receiptError = {error: CONST.IOU.RECEIPT_ERROR, source: 'file', filename: 'receipt.png'};
    const expense = anExpense(report, {errors: {1: receiptError}});
    const action = anExpenseAction(expense);
    const failed = aComment('Hi', {errors: {1: 'Refused'}});
    // The receipt error sits on the expense and the refusal on a comment in the direct chat, so
    // the two have separate sources. `aDM()` is called anew each time, and the test relies on it
    // giving the same report ID.
    await signInWith({
        workspaces: [aWorkspace()],
        reports: [chat, report, aDM()],
        expenses: [expense],
        actions: {[report.reportID]: [action], [aDM().reportID]: [failed]},
        violations: {[expense.transactionID]: [{name: CONST.VIOLATIONS.MISSING_CATEGORY, type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true}]},
    });
    const reason = (subject: Report, hasViolations = false, errors = {}, isArchived = false) =>
        getReasonAndReportActionThatHasRedBrickRoad(
            subject,
            chat,
            getAllReportActions(subject.reportID),
            hasViolations,
            errors,
            undefined,
            undefined,
            isArchived,
        );

    // The archive silences everything, even with violations and errors both given.
    expect(reason(chat, true, failed.errors ?? {}, true)).toBeNull();
    // For the expense chat, violations in the threads come before the errors passed in.
    expect(reason(chat, true, failed.errors ?? {})).toEqual({reason: HAS_TRANSACTION_THREAD_VIOLATIONS});
    // The same arguments lead to the error in a direct chat, along with the comment that failed,
    // so the violations flag alone does not decide.
    expect(reason(aDM(), true, failed.errors ?? {})).toEqual({reason: HAS_ERRORS, reportAction: failed});
    expect(reason(report, true)).toEqual({reason: HAS_VIOLATIONS});
    // No errors are passed in here; the reason comes from the receipt error of the stored expense.
    // `toEqual` overlooks undefined properties, so a `reportAction` without a value would pass
    // too.
    expect(reason(report)).toEqual({reason: HAS_ERRORS});
    expect(reason(aThread(report, action))).toEqual({reason: HAS_ERRORS});
    expect(reason(aGroup())).toBeNull();
});
