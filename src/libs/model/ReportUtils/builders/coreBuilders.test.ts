/*
 * Checks the builders together with the readers that later interpret their records, so that a
 * sign, name or count is tested as it will be read. Before each test the records are replaced by a
 * signed-in user, one workspace and a handful of reports, because the builders look up names,
 * approvers and chats there. Tests that need other records add them before they call the builder.
 * Where updates are returned rather than records, the tests apply them and read the result back.
 */
import {parseDocument} from 'htmlparser2';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getReportActionHtml} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, OriginalMessageIOU, PendingAction, Report, ReportAction} from '@/types';
import {
    aComment,
    aDM,
    anExpense,
    anExpenseChat,
    anExpenseReport,
    anInvoiceRoom,
    anIOUReport,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    LATER,
    MAYA,
    putRecords,
    STATE,
    signInWith,
    TOM,
    WORKSPACE_ID,
} from '../../../../../tests/builders';
import {startModel} from '../../../../../tests/setup/startModel';
import {isOneOnOneChat} from '../relations/chatKinds';
import {getMoneyRequestSpendBreakdown} from '../relations/totals';
import {getUploadingAttachmentHtml} from '../texts/attachmentHtml';
import {getParsedComment} from '../texts/commentHtml';
import {getPolicyName} from '../texts/policyName';
import {getReportName} from '../texts/reportName';
import {buildOptimisticChatReport} from './chats';
import {buildOptimisticAddCommentReportAction, buildOptimisticTransactionAction} from './coreActions';
import type {IOUActionOptions} from './moneyActions';
import {buildOptimisticIOUReportAction, buildOptimisticMoneyRequestEntities} from './moneyActions';
import {
    buildOptimisticEmptyReport,
    buildOptimisticExpenseReport,
    buildOptimisticInvoiceReport,
    buildOptimisticIOUReport,
    getExpenseReportStateAndStatus,
} from './moneyReports';
import {getOptimisticDataForParentReportAction, updateOptimisticParentReportAction} from './parentActions';
import {buildOptimisticReportPreview, updateReportPreview} from './previews';
import {buildOptimisticAnnounceChat, buildOptimisticWorkspaceChats} from './workspaceRooms';

const {ACTIONS, CHAT_TYPE, ROLE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, REIMBURSEMENT_CHOICES} = CONST.POLICY;
const {CREATE, PAY, SPLIT} = CONST.IOU.REPORT_ACTION_TYPE;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

startModel();
// The short IDs in the tests belong to these records: '1' is the direct message, '3' the chat with
// oneself, '4' the room and '7' the expense chat.
beforeEach(() => signInWith({workspaces: [aWorkspace()], reports: [aDM(), aRoom(), aSelfDM(), anExpenseChat(), anInvoiceRoom()]}));

describe('reports with money', () => {
    // Amounts are in cents: 1234 stands for $12.34, of which 200 is not to be reimbursed.
    const expenseReport = (total = 1234, nonReimbursable = 200) =>
        buildOptimisticExpenseReport('7', WORKSPACE_ID, MAYA.accountID, total, 'USD', nonReimbursable);
    // The order of the four is total, unheld total, non-reimbursable total, unheld
    // non-reimbursable total.
    const totals = (report: Report) => [report.total, report.unheldTotal, report.nonReimbursableTotal, report.unheldNonReimbursableTotal];

    test('expense reports and invoices store what was spent below zero, and all read back as spent', () => {
        const iou = buildOptimisticIOUReport(MAYA.accountID, BEN.accountID, 1234, '1', 'USD');
        const invoice = buildOptimisticInvoiceReport('8', WORKSPACE_ID, TOM.accountID, 'Tom', 1234, 'USD');

        // Nothing is on hold in a new report, so the unheld totals equal the full ones.
        expect(totals(expenseReport())).toEqual([-1234, -1234, -200, -200]);
        // `toEqual` tells 0 from -0, so this also requires that turning the sign of nothing gives
        // a plain 0.
        expect(totals(expenseReport(0, 0))).toEqual([0, 0, 0, 0]);
        // An IOU report keeps its total above zero, unlike the other two kinds.
        expect(totals(iou)).toEqual([1234, 1234, 0, 0]);
        expect(invoice).toMatchObject({total: -1234, reportName: 'Tom owes $12.34'});
        // The reader turns the sign back according to the kind of report, so all three show 1234
        // despite how they are stored.
        expect([expenseReport(), iou, invoice].map((report) => getMoneyRequestSpendBreakdown(report).totalDisplaySpend)).toEqual([1234, 1234, 1234]);
        // The manager is whoever acts next: the approver of the expense report, the debtor of the
        // IOU and the receiver of the invoice.
        expect([expenseReport(), iou, invoice].map(({managerID}) => managerID)).toEqual([BEN.accountID, BEN.accountID, TOM.accountID]);
    });

    test('a report that nobody approves or pays is closed at once, unless it is empty or the beta keeps it open', async () => {
        const instant = aWorkspace({autoReportingFrequency: AUTO_REPORTING_FREQUENCIES.INSTANT});
        // It takes all three settings to close a report at once: instant submission, optional
        // approval and no reimbursement.
        const unpaid = {...instant, approvalMode: APPROVAL_MODE.OPTIONAL, reimbursementChoice: REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO};
        // The results follow the order of the list: the usual workspace, instant submission alone,
        // nobody to approve or pay, and no workspace at all.
        expect([aWorkspace(), instant, unpaid, undefined].map((policy) => getExpenseReportStateAndStatus(policy))).toEqual([
            STATE.open,
            STATE.submitted,
            STATE.closed,
            STATE.open,
        ]);
        // The second argument says that the report is empty, which keeps it from being closed.
        expect(getExpenseReportStateAndStatus(unpaid, true)).toEqual(STATE.submitted);

        // Set last, because the expectation of a closed report above holds only without the beta.
        await Korund.set(KORUNDKEYS.BETAS, [CONST.BETAS.ASAP_SUBMIT]);
        expect(getExpenseReportStateAndStatus(unpaid)).toEqual(STATE.open);
    });

    // The workspace is called `$& Co` because `$&` in a replacement string would insert the
    // matched text instead of itself. An unknown field becomes empty if another part of the
    // formula has a value; if nothing has one, the formula itself is the title. A brace that is
    // never closed stays as it is.
    test.each([
        ['{REPORT:total} at {report:policyname} by {user:email|frontPart}', '$12.34 at $& Co by maya'],
        ['{report:type} {report:colour}', 'Expense Report '],
        ['{report:colour}', '{report:colour}'],
        ['{report:total', '{report:total'],
    ])('the formula %j gives the title %j', async (defaultValue, title) => {
        const fieldID = CONST.POLICY.FIELDS.FIELD_LIST_TITLE;
        // The title formula is read from the stored workspace, so it has to be there before the
        // report is built.
        await putRecords({workspaces: [aWorkspace({name: '$& Co', fieldList: {[fieldID]: {fieldID, name: 'title', type: 'formula', defaultValue}}})]});
        expect(expenseReport().reportName).toBe(title);
        // A total of 0 is shown as pending. In the rows without an amount `replace` finds nothing,
        // and the same title is expected again.
        expect(expenseReport(0).reportName).toBe(title.replace('$12.34', 'Pending...'));
    });

    test('an empty report has a title, an approver and a mark', () => {
        // The time is noon in UTC, which is already the next day in time zones twelve or more
        // hours ahead. Hence either day is accepted.
        expect(buildOptimisticEmptyReport('50', MAYA.accountID, anExpenseChat(), '51', aWorkspace(), '2024-03-02 12:00:00.000')).toMatchObject({
            reportName: expect.stringMatching(/^Expense Report 2024-03-0[23]$/),
            managerID: BEN.accountID,
            chatReportID: '7',
            pendingFields: {createReport: ADD},
        });
    });
});

describe('chats', () => {
    test('only outside workspaces do people have roles, and an invoice room is for the first of them', () => {
        // Tom stands first although Maya is signed in, so that the receiver of the invoice can be
        // told from the creator.
        const participantList = [TOM.accountID, MAYA.accountID];
        // Keys that are whole numbers are listed in ascending order, whatever the order of
        // insertion. Maya has the lower ID, so her role comes first even though Tom leads the
        // list.
        const roles = (report: Report) => Object.values(report.participants ?? {}).map(({role}) => role);
        const invoiceRoom = buildOptimisticChatReport({participantList, chatType: CHAT_TYPE.INVOICE});

        expect(roles(buildOptimisticChatReport({participantList}))).toEqual([ROLE.ADMIN, ROLE.MEMBER]);
        // Undefined shows that the role is left out, not that everybody is a plain member.
        expect(roles(invoiceRoom)).toEqual([undefined, undefined]);
        expect(invoiceRoom.invoiceReceiver).toEqual({type: 'individual', accountID: TOM.accountID});
    });

    test('a new direct message is one, and is named after the other person', () => {
        // The chat is not stored, and no name is given: the kind and the name have to follow from
        // its participants.
        const chat = buildOptimisticChatReport({participantList: [MAYA.accountID, TOM.accountID]});
        expect([isOneOnOneChat(chat), getReportName(chat)]).toEqual([true, 'Tom Reyes']);
    });

    test('a workspace gets one announce room, from its third member on', async () => {
        // With two members there is no room, which the caller sees from the empty ID.
        expect(buildOptimisticAnnounceChat(WORKSPACE_ID, [101, 102]).announceChatReportID).toBe('');
        const {announceChatReportID, announceChatReportActionID, announceChatData} = buildOptimisticAnnounceChat(WORKSPACE_ID, [101, 102, 103]);
        // The room must be in the records before the next call, since finding it there is what
        // makes that call return no updates.
        await Korund.update(announceChatData.korundOptimisticData);
        expect(getReport(announceChatReportID)).toMatchObject({reportName: '#announce', pendingFields: {addWorkspaceRoom: ADD}});
        expect(buildOptimisticAnnounceChat(WORKSPACE_ID, [101, 102, 103]).announceChatData.korundOptimisticData).toEqual([]);

        // Success clears the marks of what was pending but keeps the room. Exactly one action is
        // left, under the ID that was announced, so the success data adds no second one.
        await Korund.update(announceChatData.korundSuccessData);
        expect(getReport(announceChatReportID)?.pendingFields).toEqual({});
        expect(Object.values(getAllReportActions(announceChatReportID)).map(({reportActionID, pendingAction}) => [reportActionID, pendingAction])).toEqual([
            [announceChatReportActionID, undefined],
        ]);
    });

    test('a new workspace has an admins room and an expense chat of its own', () => {
        // Workspace B2 is not among the records. Its name can therefore come only from what the
        // builder wrote into the report.
        const {adminsChatData, expenseChatData} = buildOptimisticWorkspaceChats('B2', 'Client', '60');
        expect([getReportName(adminsChatData), getReportName(expenseChatData), getPolicyName({report: adminsChatData})]).toEqual([
            '#admins',
            "Maya Lind's expenses",
            'Client',
        ]);
        // The last argument, '60', fixes the ID of the expense chat.
        expect(expenseChatData).toMatchObject({reportID: '60', isOwnPolicyExpenseChat: true});
    });
});

describe('comments', () => {
    // Width and height differ, so that mixing them up would show in the markup below.
    const file = {uri: 'file:///a.png', name: 'a.png', type: 'image/png', width: 20, height: 10};

    test('a text, a file, or both', () => {
        const {reportAction: both, commentText} = buildOptimisticAddCommentReportAction('*Look*', file);
        expect(commentText).toBe('<strong>Look</strong>');
        // The text comes first, then two breaks, then the picture. The names of the two size
        // attributes are left open; their order, width before height, is not.
        expect(both.message[0]?.html).toMatch(/^<strong>Look<\/strong><br \/><br \/><img src="file:\/\/\/a.png" alt="a.png" .*="20" .*="10" \/>$/);
        expect(both).toMatchObject({isAttachmentOnly: false, isAttachmentWithText: true});
        // The text is an empty string, not undefined: both count as having no text.
        expect(buildOptimisticAddCommentReportAction('', file).reportAction).toMatchObject({
            isAttachmentOnly: true,
            message: [{translationKey: CONST.TRANSLATION_KEYS.ATTACHMENT}],
        });
        // Without a file the flag is undefined rather than false.
        expect(buildOptimisticAddCommentReportAction('Hi').reportAction.isAttachmentOnly).toBeUndefined();
    });

    test("they are dated by the server's clock, and say who acted for the author", async () => {
        // The server's clock runs one second ahead of the local one.
        await Korund.merge(KORUNDKEYS.NETWORK, {timeSkew: 1000});
        await Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess: {delegate: TOM.login}});
        // Stops the clock at midnight UTC. With the skew of 1000 ms and the offset of 3 ms the
        // comment is dated 00:00:01.003.
        const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2024, 2, 1));
        const {reportAction} = buildOptimisticAddCommentReportAction('Hi', undefined, undefined, 3);
        // Restored before the expectation, because a failing one would end the test and leave the
        // clock stopped.
        clock.mockRestore();
        expect(reportAction).toMatchObject({created: '2024-03-01 00:00:01.003', actorAccountID: MAYA.accountID, delegateAccountID: TOM.accountID});
    });

    test('rooms are mentioned only in workspaces, colleagues everywhere, and a very long text is only escaped', async () => {
        // Of the second room the workspace hasn't come yet, and of the third one the room itself: only when it was read is known.
        await putRecords({reports: [aRoom({reportID: '44', policyID: 'LATER'}), {reportID: '45', lastReadTime: '2024-03-01 12:00:00.000'}]});
        // Report 4 is a room of the workspace, and 46 is not in the records at all. As long as it
        // isn't known that a report lies outside a workspace, the room is mentioned.
        for (const reportID of ['4', '44', '45', '46']) {
            expect(getParsedComment('#design', {reportID})).toBe('<mention-report>#design</mention-report>');
        }
        expect(getParsedComment('#design @ben @nobody', {reportID: '1'})).toBe('#design <mention-user>@ben@example.com</mention-user> @nobody');
        // The filler alone reaches the limit, so the few characters before it push the text over.
        // The asterisks then stay as typed, and the tag is escaped.
        const filler = 'a'.repeat(CONST.MAX_MARKUP_LENGTH);
        expect(getParsedComment(`*b* <i>${filler}`)).toBe(`*b* &lt;i&gt;${filler}`);
    });
});

describe('a name cannot change the markup that it stands in', () => {
    // Holds both kinds of quotes, the start of a tag and an entity. The entity shows whether the
    // name is encoded once: a reader must get back `&amp;` as five characters, not a bare
    // ampersand.
    const HOSTILE = `"'><script x='&amp;`;

    /** Every tag with the names of its attributes, and the texts and values as a reader gets them. */
    function read(html: Maybe<string>) {
        // Tags are kept apart from values, because a name may change the values but must not add a
        // tag or an attribute.
        const seen = {tags: [] as string[], values: [] as string[]};
        const visit = (node: ReturnType<typeof parseDocument>['children'][number]) => {
            // Elements have `attribs`, and their children are visited in turn; text nodes have
            // `data`.
            if ('attribs' in node) {
                seen.tags.push([node.name, ...Object.keys(node.attribs)].join(' '));
                seen.values.push(...Object.values(node.attribs));
                node.children.forEach(visit);
            } else if ('data' in node) {
                seen.values.push(node.data);
            }
        };
        parseDocument(html ?? '').children.forEach(visit);
        return seen;
    }

    // Each function puts the name into one kind of markup and returns the HTML. Where the builder
    // looks the name up itself, the record is stored first.
    test.each<[string, (name: string) => Promise<Maybe<string>> | Maybe<string>]>([
        ['a picture', (name) => getUploadingAttachmentHtml({uri: name, name, type: 'image/png'})],
        ['a video', (name) => getUploadingAttachmentHtml({uri: name, name, type: 'video/mp4'})],
        ['another file', (name) => getUploadingAttachmentHtml({uri: name, name})],
        [
            'the report that an expense came from',
            async (reportName) => {
                // The report is stored under ID 12, from which the moved expense is then said to
                // come.
                await putRecords({reports: [anExpenseReport({reportName})]});
                return getReportActionHtml(buildOptimisticTransactionAction(ACTIONS.TYPE.MOVED_TRANSACTION, '9', '12'));
            },
        ],
        [
            'the workspace in a preview',
            async (name) => {
                await putRecords({workspaces: [aWorkspace({name})]});
                return getReportActionHtml(buildOptimisticReportPreview(anExpenseChat(), anExpenseReport()));
            },
        ],
        [
            'the person in a preview',
            async (displayName) => {
                // The preview is updated after the name is stored, so the text that
                // `updateReportPreview` writes is the one tested.
                await putRecords({people: [{...BEN, displayName}]});
                return getReportActionHtml(updateReportPreview(anIOUReport(), buildOptimisticReportPreview(aDM(), anIOUReport())));
            },
        ],
    ])('%s', async (_, write) => {
        // The same markup with a plain name serves as the pattern to compare with.
        const harmless = read(await write('NAME'));
        // Without this the comparison would also pass if the name were missing from the markup
        // altogether.
        expect(harmless.values.join()).toContain('NAME');
        // The tags have to be the same, and the values differ just by the name. The replacement is
        // given as a function so that it is inserted literally, with no `$` pattern interpreted.
        expect(read(await write(HOSTILE))).toEqual({tags: harmless.tags, values: harmless.values.map((value) => value.replace('NAME', () => HOSTILE))});
    });
});

describe('actions with money', () => {
    const expense = {amount: 1200, currency: 'USD', comment: 'Lunch', transactionID: '500', participants: [BEN, MAYA]};
    const money = {amount: 1200, currency: 'USD'};
    // What the payload holds when nothing is left out; the payments below carry less or nest it.
    const whole = {...money, comment: 'Lunch', IOUTransactionID: '500'};

    // A personal expense and a split in one's own expense chat name no report, and that split
    // lists only the current user, 101. A payment leaves out comment, transaction and
    // participants. Money that is sent keeps the transaction ID and puts amount, currency and
    // comment into `IOUDetails`.
    test.each<[Pick<IOUActionOptions, 'type'> & Partial<IOUActionOptions>, Partial<OriginalMessageIOU>]>([
        [{type: CREATE}, {...whole, IOUReportID: '11', participantAccountIDs: [101, 102]}],
        [
            {type: CREATE, isPersonalTrackingExpense: true},
            {...whole, participantAccountIDs: [101, 102]},
        ],
        [
            {type: SPLIT, isOwnPolicyExpenseChat: true},
            {...whole, participantAccountIDs: [101]},
        ],
        [{type: PAY}, {...money, IOUReportID: '11'}],
        [
            {type: PAY, isSendMoneyFlow: true},
            {IOUReportID: '11', IOUTransactionID: '500', IOUDetails: {...money, comment: 'Lunch'}},
        ],
    ])('%j', (options, payload) => {
        // Report 11 is passed in every case, so where the payload lacks it the builder has left it
        // out. `toEqual` ignores keys whose value is undefined.
        expect(buildOptimisticIOUReportAction({...expense, iouReportID: '11', ...options}).originalMessage).toEqual({...payload, type: options.type});
    });

    test('a new expense comes after the beginning of its report, and has a thread', () => {
        // The result is a tuple whose order matters; the first entry is skipped because an
        // existing report is used.
        const [, createdInReport, action, thread, createdInThread] = buildOptimisticMoneyRequestEntities({
            ...expense,
            type: CREATE,
            iouReport: anIOUReport(),
            payeeEmail: MAYA.login,
        });
        // Times are strings of a fixed form, so comparing them as text compares them in time.
        // Equal times would fail, as the order of the two actions would then be open.
        expect(createdInReport.created < action.created).toBe(true);
        // The link goes both ways: the action names the thread as its child, and the thread names
        // the action as its parent.
        expect(thread).toMatchObject({reportID: action.childReportID, parentReportID: '11', parentReportActionID: action.reportActionID});
        expect(createdInThread?.actionName).toBe(ACTIONS.TYPE.CREATED);
    });

    test('an expense that has a thread takes it along', async () => {
        // The thread, report 9, hangs from the chat with oneself at first. It is pinned so that
        // one can tell the moved thread from a newly built one.
        await putRecords({reports: [aThread(aSelfDM(), aComment(), {isPinned: true})]});
        const [, , action, thread, createdInThread] = buildOptimisticMoneyRequestEntities({
            ...expense,
            type: CREATE,
            iouReport: anExpenseReport(),
            payeeEmail: MAYA.login,
            existingTransactionThreadReportID: '9',
        });
        expect(thread).toMatchObject({reportID: '9', isPinned: true, parentReportID: '12', policyID: WORKSPACE_ID});
        // The thread already has its beginning, so no second one is built and the entry is null.
        expect([action.childReportID, createdInThread]).toEqual(['9', null]);
        // The link has to lead to report 3, the chat with oneself, since the unreported ID belongs
        // to no real report.
        expect(getReportActionHtml(buildOptimisticTransactionAction(ACTIONS.TYPE.MOVED_TRANSACTION, '9', UNREPORTED_REPORT_ID))).toMatch(
            /\/r\/3'.*>your personal space</,
        );
    });

    test('a preview counts expenses but no payments, and keeps the latest receipts', () => {
        const report = anExpenseReport();
        // The day serves as transaction ID too, so the IDs left at the end tell which receipts
        // were kept.
        const withReceipt = (transactionID: string, created: string) =>
            anExpense(report, {transactionID, created, receipt: {source: 'a.png', state: CONST.IOU.RECEIPT_STATE.OPEN}});
        const first = buildOptimisticReportPreview(anExpenseChat(), report, 'Lunch');
        // Four expenses are added one after another to a preview that starts with a count of 1,
        // which makes 5. Their comment is empty.
        const last = ['1', '2', '3', '4'].reduce((preview, day) => updateReportPreview(report, preview, false, '', withReceipt(day, `2024-03-0${day}`)), first);

        expect(first).toMatchObject({childMoneyRequestCount: 1, actorAccountID: MAYA.accountID, message: [{text: 'Studio owes $25.00'}]});
        // Three receipts are kept, so the oldest of the four, '1', has made way.
        expect(Object.keys(last.childRecentReceiptTransactionIDs ?? {})).toEqual(['2', '3', '4']);
        // The third argument marks a payment: the count stays at 5. The comment is still "Lunch",
        // because the empty comments in between did not replace it.
        expect(updateReportPreview(anExpenseReport(STATE.paid), last, true)).toMatchObject({
            childMoneyRequestCount: 5,
            childLastMoneyRequestComment: 'Lunch',
            message: [{text: 'Studio paid $25.00'}],
        });
    });
});

describe('what a message says of its thread', () => {
    // An empty string split at commas would give one entry, hence the check before counting.
    const counted = (replies: number, commenters: string, fields?: Partial<ReportAction>, html = 'Hello') =>
        aComment(html, {
            childVisibleActionCount: replies,
            childOldestFourAccountIDs: commenters,
            childCommenterCount: commenters ? commenters.split(',').length : 0,
            ...fields,
        });

    // The numbers are replies, commenters and the list of commenters, with 101 as the current
    // user. Adding counts a new commenter in the first case, but not in the second, where 101 is
    // listed already. In the third the list is full at four, so just the replies grow. Deleting
    // can't tell whose replies are left and keeps the commenters until none remain; a count of 0
    // does not fall below 0.
    test.each<[ReportAction, PendingAction, [number, number, string]]>([
        [aComment(), ADD, [1, 1, '101']],
        [counted(2, '102,101'), ADD, [3, 2, '102,101']],
        [counted(4, '1,2,3,4'), ADD, [5, 4, '1,2,3,4']],
        [counted(2, '102,101'), DELETE, [1, 2, '102,101']],
        [counted(0, '101'), DELETE, [0, 0, '']],
    ])('case %#', (action, change, expected) => {
        const summary = updateOptimisticParentReportAction(action, LATER, change);
        expect([summary.childVisibleActionCount, summary.childCommenterCount, summary.childOldestFourAccountIDs]).toEqual(expected);
    });

    test('a deleted message that loses its last reply goes too, and the level above counts both', async () => {
        // The topmost message lies in report 1 and has three replies in report 20. One of these,
        // 903, has been emptied and has a single reply of its own in report 21.
        const top = counted(3, '101', {childReportID: '20'});
        const deleted = counted(1, '101', {reportActionID: '903', childReportID: '21'}, '');
        const thread = aThread(aDM(), top);
        await putRecords({reports: [thread], actions: {1: [top], 20: [deleted]}});

        // Deleting that reply takes 903 from 1 to 0. As 903 is empty, it now disappears as well,
        // so the top loses two replies and goes from 3 to 1. Levels without an update are null and
        // have to be filtered out first.
        await Korund.update(getOptimisticDataForParentReportAction(aThread(thread, deleted), LATER, DELETE).filter((update) => !!update));
        expect([getReportAction('20', '903'), getReportAction('1', '902')].map((action) => action?.childVisibleActionCount)).toEqual([0, 1]);
    });

    test('a missing parent and a report that hangs from itself end the walk', async () => {
        const action = counted(1, '101');
        // The thread has ID 9 as well, so its parent is itself.
        const loop = aThread(aDM({reportID: '9'}), action);
        // Report 404 has actions but no report record, which makes the missing parent the sole
        // reason for the walk to end.
        await putRecords({reports: [loop], actions: {9: [action], 404: [action]}});

        // The missing parent leaves a null in the list rather than an empty list.
        expect(getOptimisticDataForParentReportAction(aThread(aDM({reportID: '404'}), action), LATER, ADD)).toEqual([null]);
        // One update at most: a walk that went round would add another for the same message.
        expect(getOptimisticDataForParentReportAction(loop, LATER, ADD).length).toBeLessThan(2);
    });
});
