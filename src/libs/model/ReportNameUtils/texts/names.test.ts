/*
 * Each case fills the store with a few records, signs somebody in and compares the name from
 * computeReportName with a literal English text, character by character. The first table takes
 * reports that stand by themselves, the second takes threads, whose cases are put together by
 * below so that the parent and its message are stored too. Both tables pass the report alone, so
 * the people, workspaces and expenses behind a name have to come from the store. The last tests
 * hand over collections instead, and compare the stored spelling of a title with its decoded one.
 * Records have to be stored before a name is asked for, which is why signing in is awaited first.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {getReportActionMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getReportName as getDecodedReportName, getSearchReportName} from '@/libs/model/ReportUtils';
import {getUploadingAttachmentHtml} from '@/libs/model/ReportUtils/texts/attachmentHtml';
import type {Message, Report, ReportAction} from '@/types';
import type {Person, Records} from '../../../../../tests/builders';
import {
    ADA,
    aComment,
    aDM,
    aGroup,
    anAction,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    anIOUReport,
    aPerson,
    aRoom,
    aSelfDM,
    aTask,
    aThread,
    aWorkspace,
    BEN,
    MAYA,
    participantsOf,
    STATE,
    signInWith,
    TOM,
} from '../../../../../tests/builders';
import {computeReportName, getReportName} from './names';

const {ACTIONS, CHAT_TYPE, INVOICE_RECEIVER_TYPE} = CONST.REPORT;

// The store needs its keys before signInWith can fill it, and the expected names are English, so
// both are set up once before the first case.
beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});

/**
 * A case without a user expects the names as Maya sees them: her own space is "Maya Lind (you)",
 * and a direct message carries the other person's name.
 */
type Case = {report: Report; name: string; records?: Records; isArchived?: boolean; user?: Person};

/**
 * The order of the spread matters. A case's own workspaces replace the default one, while reports
 * and archived come after the spread, so the report under test is stored in each case and
 * isArchived alone decides whether it is archived.
 */
async function expectName({report, name, records = {}, isArchived, user}: Case) {
    // For the invoice to a workspace, records.reports holds businessRoom, so the store gets the
    // room first and then the invoice.
    await signInWith({workspaces: [aWorkspace()], ...records, reports: [...(records.reports ?? []), report], archived: isArchived ? [report] : []}, user);
    expect(computeReportName(report)).toBe(name);
}

/**
 * The display name differs from "Dovetta" on purpose of the case: the expected name can then come
 * from the account ID alone, not from the person's details.
 */
const DOVETTA = aPerson(CONST.ACCOUNT_ID.DOVETTA, 'Some', 'Robot');
/**
 * Tom is the one employee listed here, as an admin. This lets him stand on the receiving side of
 * businessRoom, while Ada is no member of this workspace.
 */
const CLIENT = aWorkspace({id: 'B2', name: 'Client', employeeList: {[TOM.login]: {email: TOM.login, role: CONST.POLICY.ROLE.ADMIN}}});
/**
 * The receiver is given by the ID of a workspace, B2, not by a person's account. Whether that ID
 * can be looked up depends on the workspaces that a case stores.
 */
const businessRoom = anInvoiceRoom({invoiceReceiver: {type: INVOICE_RECEIVER_TYPE.BUSINESS, policyID: CLIENT.id}});
/**
 * The default workspace is repeated because this list replaces the one in expectName. With CLIENT
 * alone, the sender's workspace would be gone.
 */
const both = {workspaces: [aWorkspace(), CLIENT]};
/**
 * B2 is left out, so the receiver's workspace can't be found and the expected name turns to Tom
 * Reyes. Ada is listed as admin to keep her on the sender's side.
 */
const withoutClient = {workspaces: [aWorkspace({employeeList: {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN}}})]};
/**
 * Kept in a constant so that an expense can be built for the very report that a case names.
 */
const owed = anIOUReport();
const notReimbursable = {expenses: [anExpense(owed, {reimbursable: false})]};
/**
 * A total of zero leaves no amount to tell, so the state of the expense has to give the name. The
 * same scanned expense on owed changes nothing: "Ben Okafor owes $25.00" stays.
 */
const unpriced = anIOUReport({spend: 0});
const scanned = {spend: 0, receipt: {state: CONST.IOU.RECEIPT_STATE.SCANNING}};
/**
 * The receipt itself is ready to be scanned, so it's the error entry that has to lead to "Receipt
 * missing details". Without it, this case would not differ from a receipt that waits its turn.
 */
const unsent = {
    spend: 0,
    receipt: {source: 'a.png', state: CONST.IOU.RECEIPT_STATE.SCAN_READY},
    errors: {1: {error: CONST.IOU.RECEIPT_ERROR, source: 'a.png', filename: 'a.png'}},
};
/**
 * No receipt here: the waypoints are still being added, which is what "Pending..." is expected
 * for.
 */
const unrouted = {spend: 0, pendingFields: {waypoints: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}};
/**
 * Accounts 200 to 206 are named P11 down to P5. The first five accounts are P11, P10, P9, P8 and
 * P7, which are then sorted into "P7, P8, P9, P10, P11...". Sorting before the cut would start
 * with P5, and sorting as plain text would put P10 and P11 before P7.
 */
const many = Array.from({length: 7}, (_, index) => aPerson(200 + index, `P${11 - index}`, 'X'));

// Spaces count, as the comparison is exact: the archived suffix of a direct message ends in a
// space and that of a room doesn't, and Tom's name is joined by a non-breaking space where he
// stands as the payer of an invoice. Account 999 has no stored details, so it drops out of a list
// of names. An old group leaves out the user, "Ben, Tom", while a real group counts everybody,
// "Ben, Maya, Tom".
test.each<[string, Case]>([
    ['a direct message: the other person, over its stored name', {report: aDM({reportName: 'Chat Report'}), name: 'Ben Okafor'}],
    ['an archived direct message', {report: aDM(), isArchived: true, name: 'Ben Okafor (archived) '}],
    ['an old group without a chat type', {report: aDM({participants: participantsOf([MAYA, TOM, BEN, {accountID: 999}])}), name: 'Ben, Tom'}],
    ['a chat with nobody known', {report: aDM({participants: participantsOf([MAYA, {accountID: 999}])}), name: ''}],
    ['the assistant, over its display name', {report: aDM({participants: participantsOf([MAYA, DOVETTA])}), records: {people: [DOVETTA]}, name: 'Dovetta'}],
    ["one's own space", {report: aSelfDM(), name: 'Maya Lind (you)'}],
    ['a group: its name, over its members and over being archived', {report: aGroup({reportName: 'Lunch'}), isArchived: true, name: 'Lunch'}],
    ['a group without a name', {report: aGroup(), name: 'Ben, Maya, Tom'}],
    [
        'a large group: the first five, numbers sorted as numbers',
        {report: aGroup({participants: participantsOf(many)}), records: {people: many}, name: 'P7, P8, P9, P10, P11...'},
    ],
    ['a group of one', {report: aGroup({participants: participantsOf([MAYA])}), name: "Maya Lind's group chat"}],
    ['an archived room', {report: aRoom(), isArchived: true, name: '#design (archived)'}],
    ['an expense chat: its owner, over its stored name', {report: anExpenseChat({reportName: 'Studio'}), name: "Maya Lind's expenses"}],
    ['the expense chat of somebody unknown', {report: anExpenseChat({reportName: 'Studio', ownerAccountID: 999}), name: 'Studio'}],
    [
        'a task: its title as text, over being archived',
        {report: aTask({reportName: ' <strong>Order</strong> ink &amp; paper '}), isArchived: true, name: 'Order ink & paper'},
    ],
    ['a task without a title: not its people', {report: aTask({reportName: ''}), name: ''}],
    ['an expense report: its title, over its state and over being archived', {report: anExpenseReport(STATE.approved), isArchived: true, name: 'March'}],
    ['an expense report without a title', {report: anExpenseReport({reportName: ''}), name: 'Studio owes $25.00'}],
    [
        'a closed, empty expense report: deleted, over its title',
        {report: anExpenseReport({...STATE.closed, spend: 0, transactionCount: 0}), name: 'Deleted report'},
    ],
    ['an IOU: what is owed, over its stored name', {report: owed, name: 'Ben Okafor owes $25.00'}],
    ['an IOU whose only receipt is still being read', {report: unpriced, records: {expenses: [anExpense(unpriced, scanned)]}, name: 'Receipt scanning...'}],
    ['an IOU whose only receipt was refused', {report: unpriced, records: {expenses: [anExpense(unpriced, unsent)]}, name: 'Receipt missing details'}],
    ['an IOU whose only trip has no route yet', {report: unpriced, records: {expenses: [anExpense(unpriced, unrouted)]}, name: 'Pending...'}],
    ['an IOU with another receipt that is being read', {report: owed, records: {expenses: [anExpense(owed, scanned)]}, name: 'Ben Okafor owes $25.00'}],
    ['an IOU with what is not paid back', {report: owed, records: notReimbursable, name: 'Maya Lind spent $25.00'}],
    ['the same, paid', {report: anIOUReport(STATE.paid), records: notReimbursable, name: 'Ben Okafor paid $25.00'}],
    ['a payment that waits for a bank account', {report: anIOUReport({isWaitingOnBankAccount: true}), name: 'Ben Okafor paid $25.00 • Pending'}],
    ['the same, approved', {report: anIOUReport({...STATE.approved, isWaitingOnBankAccount: true}), name: 'Ben Okafor approved $25.00'}],
    ['an invoice: what is owed, over its stored name', {report: anInvoice(), records: {reports: [anInvoiceRoom()]}, name: 'Tom\u00A0Reyes owes $25.00'}],
    ['an invoice to a workspace', {report: anInvoice(), records: {...both, reports: [businessRoom]}, name: 'Client owes $25.00'}],
    ['an invoice from the classic app', {report: anInvoice({chatReportID: undefined}), name: 'Invoice 1'}],
    ['an invoice room, for its sender', {report: anInvoiceRoom(), user: ADA, name: 'Tom\u00A0Reyes'}],
    ['an invoice room, for its receiver', {report: anInvoiceRoom(), user: TOM, name: 'Studio'}],
    ["a workspace's invoice room, for its sender", {report: businessRoom, records: both, user: ADA, name: 'Client'}],
    ['the same, when only the customer knows that workspace', {report: businessRoom, records: withoutClient, user: ADA, name: 'Tom\u00A0Reyes'}],
    [
        'an invoice to a workspace that only the customer knows',
        {report: anInvoice(), records: {...withoutClient, reports: [businessRoom]}, name: 'Tom\u00A0Reyes owes $25.00'},
    ],
    ["a workspace's invoice room, for the receiver's admin", {report: businessRoom, records: both, user: TOM, name: 'Studio'}],
])('%s', (_, testCase) => expectName(testCase));

/**
 * Builds a case for a thread under the given message. The last argument changes the thread itself,
 * such as its chat type, and more changes the case, such as being archived.
 */
function below(parent: Report, action: ReportAction, name: string, more: Partial<Case> = {}, fields?: Partial<Report>): Case {
    // Other records of the case are kept, but reports and actions are set last. For the expense
    // thread, records end up with lunch, its parent report and the action filed under that
    // parent's ID; expectName then adds the thread.
    return {name, ...more, report: aThread(parent, action, fields), records: {...more.records, reports: [parent], actions: {[parent.reportID]: [action]}}};
}

/**
 * Copies both the action and its message, so the action that was passed in stays as it was. The
 * result has a single message.
 */
const withMessage = (action: ReportAction, fields: Message): ReportAction => ({...action, message: [{...getReportActionMessage(action), ...fields}]});
/**
 * The decision belongs to the message, not to the action, so it goes in through withMessage. One
 * case adds a deletion to it, to fix which of the two wins.
 */
const HIDDEN = {moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_HIDDEN}};
/**
 * The message is the markup of an upload, yet the expected name is a plain label: the HTML must
 * not end up in a title.
 */
const picture = aComment(getUploadingAttachmentHtml({uri: 'https://example.com/a.png', name: 'a.png', type: 'image/png'}), {isAttachmentOnly: true});
/**
 * The action and the store share this one expense, because the name needs its amount and merchant:
 * "$25.00 for Corner Cafe".
 */
const lunch = anExpense(anExpenseReport());

// A thread is named after the message it hangs from. A trip goes by its own name unless that is
// the default one, and then the message counts again. The last case does without below, so neither
// the parent nor the message is stored and the name falls back on the other person.
describe('a thread', () => {
    test.each<[string, Case]>([
        ['its message, on one line', below(aDM(), aComment('One<br /><br />two'), 'One two')],
        ['its message, over the name of its group', below(aGroup(), aComment(), 'Hello', {}, {reportName: 'Lunch'})],
        ['archived', below(aDM(), aComment(), 'Hello (archived) ', {isArchived: true})],
        ['archived, in a room: no suffix', below(aRoom(), aComment(), 'Hello', {isArchived: true})],
        ['hidden by a moderator, over the rule for rooms', below(aRoom(), withMessage(aComment('rude'), HIDDEN), 'Hidden message')],
        ['deleted, over hidden', below(aDM(), withMessage(aComment(''), {...HIDDEN, isDeletedParentAction: true}), 'Deleted message')],
        ['an attachment', below(aDM(), picture, '[Attachment]')],
        ['deleted before anybody had replied', below(aDM(), aComment(''), 'Deleted message')],
        ['an expense', below(anExpenseReport(), anExpenseAction(lunch), '$25.00 for Corner Cafe', {records: {expenses: [lunch]}})],
        [
            'an event: as it is told, over the stored text',
            below(aRoom(), anAction(ACTIONS.TYPE.ROOM_CHANGE_LOG.UPDATE_ROOM_AVATAR, {avatarURL: ''}), 'removed the room avatar'),
        ],
        ['an action that this app does not know', below(aDM(), Object.assign(aComment('Something new'), {actionName: 'FROM_THE_FUTURE'}), 'Something new')],
        ['a trip: its name, over its message', below(aDM(), aComment(), 'Lisbon', {}, {chatType: CHAT_TYPE.TRIP_ROOM, reportName: 'Lisbon'})],
        ['a trip that has ended', below(aDM(), aComment(), 'Lisbon (archived) ', {isArchived: true}, {chatType: CHAT_TYPE.TRIP_ROOM, reportName: 'Lisbon'})],
        ['a trip without a name', below(aDM(), aComment(), 'Hello', {}, {chatType: CHAT_TYPE.TRIP_ROOM, reportName: CONST.REPORT.DEFAULT_REPORT_NAME})],
        ['its parent is missing', {report: aThread(aDM(), aComment()), name: 'Ben Okafor'}],
    ])('%s', (_, testCase) => expectName(testCase));

    // The name of the thread needs the text of its parent message, and that text needs the name of
    // report 9, which is the thread again. Without a stop this would go round for ever.
    test('that hangs from itself, by a message that names it, is named all the same', async () => {
        // This action gets an ID of its own so that it can lie beside the mention under the same
        // report. It names report 9 at both ends.
        const moved = anAction(ACTIONS.TYPE.MOVED_TRANSACTION, {fromReportID: '9', toReportID: '9'}, {reportActionID: '2'});
        const mention = aComment('see <mention-report reportID="9"></mention-report>');
        const thread = aThread(aDM({reportID: '9'}), mention, {reportName: 'Loop'});
        // One report is stored, so the mention of 9 can resolve to nothing but the thread itself.
        await signInWith({reports: [thread], actions: {9: [mention, moved]}});

        // The inner name is the stored "Loop"; the outer one is still worked out from the message.
        expect(computeReportName(thread)).toBe('see Loop');
        // The copy hangs from the other action, while the stored thread is unchanged. The wording
        // around the name doesn't matter here, so containing it is enough.
        expect(computeReportName({...thread, parentReportActionID: '2'})).toContain('Loop');
    });
});

// Stored and passed records disagree on purpose of the test, so the result tells which of them was
// read.
test('the records of a search result win over the stored ones', async () => {
    const thread = aThread(aRoom(), aComment('Stored'));
    await signInWith({reports: [aRoom(), thread], actions: {4: [aComment('Stored')]}});
    // Keyed as computeReportName looks it up: the collection's prefix with the parent's ID, 4, and
    // inside it the parent action's ID, 902. With another key the stored text would be used.
    const actions = {[`${KORUNDKEYS.COLLECTION.REPORT_ACTIONS}4`]: {902: aComment('Found')}};

    expect(computeReportName(thread, undefined, undefined, undefined, undefined, undefined, actions)).toBe('Found');
    // Details are keyed by account ID. The store still knows him as Ben Okafor.
    expect(computeReportName(aDM(), undefined, undefined, undefined, undefined, {[BEN.accountID]: {...BEN, displayName: 'Benjamin'}})).toBe('Benjamin');
    // For a search result with a workspace, this thread goes by the name of the workspace and not
    // by its message.
    expect(getSearchReportName({report: thread, policy: aWorkspace()})).toBe('Studio');
});

// computeReportName asks for entities to be kept, so the worked-out name still reads "Ink &amp;
// paper". Whoever shows it has to decode it, or get it from the report utilities.
test('only the report utilities decode a title, also one that was worked out before', async () => {
    const report = anExpenseReport({reportName: 'Ink &amp; paper'});
    await signInWith({reports: [report]});
    // Stands for the attributes that screens read, filled with the result of computeReportName
    // under the report's ID.
    const attributes = {[report.reportID]: {reportName: computeReportName(report)}};

    expect(getReportName(report, attributes)).toBe('Ink &amp; paper');
    expect(getDecodedReportName(report)).toBe('Ink & paper');
    // A worked-out name takes the same path as a stored one: it is decoded on the way out.
    expect(getDecodedReportName(report, undefined, undefined, undefined, undefined, attributes)).toBe('Ink & paper');
});
