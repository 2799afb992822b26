/*
 * Checks what the header of a report shows: icons, workspace name, subtitle, the line that says
 * where it comes from, and status. Each test starts by signing in with one shared set of records,
 * and tests that need others add them with `putRecords`. Most cases are rows of a table that pair
 * a report with the expected result. The report is passed in directly, while the records supply
 * what it refers to, such as its workspace, parent and parent message.
 */
import {CONST} from '@/CONST';
import {DEFAULT_WORKSPACE_AVATAR_URL} from '@/libs/model/UserAvatarUtils/facts/defaultAvatars';
import {translateLocal} from '@/libs/text/Localize';
import type {Report} from '@/types';
import {
    aComment,
    aDM,
    aGroup,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    anIOUReport,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    MAYA,
    putRecords,
    STATE,
    signInWith,
} from '../../../../../tests/builders';
import {startModel} from '../../../../../tests/setup/startModel';
import {getWorkspaceIcon} from './avatarIcons';
import {getIcons} from './icons';
import {getPolicyName} from './policyName';
import {getReportStatusTranslation} from './status';
import type {ParentNavigationSubtitle} from './subtitles';
import {getChatRoomSubtitle, getParentNavigationSubtitle} from './subtitles';

const {CHAT_TYPE, INVOICE_RECEIVER_TYPE} = CONST.REPORT;

/**
 * The stored action and the thread in the icon table use this same object, so the thread's parent
 * action can be found.
 */
const expense = anExpenseAction(anExpense(anExpenseReport()));
/**
 * Written by Ben, which is why the threads below expect his face first.
 */
const comment = aComment('Hello', {actorAccountID: BEN.accountID});
/**
 * Its receiver is workspace B2, which the shared records lack, so an invoice sent here shows only
 * its sender.
 */
const toUnseenWorkspace = anInvoiceRoom({reportID: '80', invoiceReceiver: {type: INVOICE_RECEIVER_TYPE.BUSINESS, policyID: 'B2'}});
/**
 * `actions` is keyed by report ID. The comment is stored under more than one report because
 * threads hang from it in both the room and the direct message.
 */
const RECORDS = {
    workspaces: [aWorkspace()],
    reports: [aDM(), aRoom(), anExpenseChat(), anExpenseReport(), anInvoiceRoom(), toUnseenWorkspace],
    actions: {1: [comment], 4: [comment], 12: [expense]},
};

startModel();
// Tests below rename workspaces and add others, so each needs the starting records again.
beforeEach(() => signInWith(RECORDS));

describe('icons', () => {
    // Columns: title, report, icon names in order, and whether the report is archived. Thread
    // authors have a non-breaking space in their names because `getIconsForChatThread` runs the
    // name through the phone number formatter, which other kinds don't do for people. The IOU has
    // two transactions since with a single one only its owner would be shown.
    test.each<[string, Report, string[], boolean?]>([
        ['a direct message', aDM(), ['Ben Okafor']],
        ["one's own space", aSelfDM(), ['Maya Lind']],
        ['a group by two of its members', aGroup(), ['Ben Okafor', 'Tom Reyes']],
        ['a group with a picture of its own', aGroup({avatarUrl: 'https://example.com/us.png'}), ['Ben, Maya, Tom']],
        ['a thread: its author, over its room', aThread(aRoom(), comment), ['Ben\u00A0Okafor', 'Studio']],
        ['a thread outside workspaces', aThread(aDM(), comment), ['Ben\u00A0Okafor']],
        ['the thread of an expense', aThread(anExpenseReport(), expense), ['Maya Lind', 'Studio']],
        ['an expense chat', anExpenseChat({isOwnPolicyExpenseChat: true}), ['Studio', 'Maya Lind']],
        ['an archived expense chat: only its workspace', anExpenseChat(), ['Studio'], true],
        ['an archived expense report: as ever', anExpenseReport(), ['Maya Lind', 'Studio'], true],
        ['an IOU, for its payer', anIOUReport({ownerAccountID: BEN.accountID, managerID: MAYA.accountID, transactionCount: 2}), ['Maya Lind', 'Ben Okafor']],
        ['an invoice room', anInvoiceRoom(), ['Studio', 'Tom Reyes']],
        ['an invoice', anInvoice(), ['Studio', 'Tom Reyes']],
        ['an invoice to a workspace that is not known', anInvoice({chatReportID: '80'}), ['Studio']],
        ['a thread whose parent is missing', aThread(aDM({reportID: '404'}), comment), ['']],
    ])('%s', (...[, report, names, isArchived]) => {
        // The empty name and -1 describe the fallback icon, which isn't reached as every row has a
        // report. Rows without the last column pass undefined, which counts as not archived.
        expect(getIcons(report, undefined, undefined, undefined, '', -1, undefined, undefined, isArchived).map(({name}) => name)).toEqual(names);
    });

    test("a workspace's icon stays the same record until its name or picture changes, or the picture is removed", async () => {
        await putRecords({workspaces: [aWorkspace({avatarURL: 'https://example.com/a.png'})]});
        const icon = getWorkspaceIcon(aRoom());
        // `toBe` compares identity: two different reports of one workspace must get the very same
        // object.
        expect(getWorkspaceIcon(anExpenseChat())).toBe(icon);
        // The room's own picture must go into a copy, since the shared icon is used by other
        // reports too.
        expect(getIcons(aRoom({avatarUrl: 'room.png'}))).toEqual([{...icon, source: 'room.png'}]);

        // Stores the workspace without the picture, so the icon made before must not be served
        // again.
        await putRecords({workspaces: [aWorkspace()]});
        expect(getWorkspaceIcon(aRoom())).toMatchObject({source: DEFAULT_WORKSPACE_AVATAR_URL, name: 'Studio'});
        await putRecords({workspaces: [aWorkspace({name: 'Atelier'})]});
        expect(getWorkspaceIcon(aRoom()).name).toBe('Atelier');
    });
});

test("a workspace's own name wins over what its reports remember, and a report that hangs from itself has none", async () => {
    // No stored workspace has this ID, and the name is cleared, so a name can only come from an
    // old name or a parent.
    const gone = {policyID: 'gone', policyName: undefined};
    const loop = aThread(aRoom({...gone, reportID: '9'}), comment);
    await putRecords({reports: [loop, aRoom({...gone, reportID: '40', oldPolicyName: 'Former'})]});

    expect(getPolicyName({report: aRoom({policyName: 'Old'})})).toBe('Studio');
    // The thread remembers no name itself; "Former" is found on its parent, report 40.
    expect(getPolicyName({report: {...loop, reportID: '41', parentReportID: '40'}})).toBe('Former');
    // Looking for a name among the parents has to end here, although the chain leads back to where
    // it began.
    expect(getPolicyName({report: loop})).toBe('Unavailable workspace');
    expect(getPolicyName({report: loop, returnEmptyIfNotFound: true})).toBe('');
});

describe('subtitles', () => {
    // The old name is there to show that it isn't used: even when archived, this chat names the
    // approver.
    const own = anExpenseChat({isOwnPolicyExpenseChat: true, oldPolicyName: 'Former'});

    // The boolean is the archived flag. The same room gives "Studio" while active and "Former"
    // once archived.
    test.each<[string, Report, boolean, string]>([
        ['a thread has none, also in a room', aThread(aRoom(), comment), false, ''],
        ['a room', aRoom({oldPolicyName: 'Former'}), false, 'Studio'],
        ['an archived room', aRoom({oldPolicyName: 'Former'}), true, 'Former'],
        ["a domain's room, also archived", aRoom({chatType: CHAT_TYPE.DOMAIN_ALL, reportName: '#example.com'}), true, 'example.com'],
        ["one's own expense chat, also archived", own, true, 'Submits to Ben Okafor'],
        ["somebody else's", anExpenseChat(), false, 'Studio'],
        ['a direct message', aDM(), false, ''],
    ])('%s', (_, report, isArchived, subtitle) => {
        expect(getChatRoomSubtitle(report, true, isArchived)).toBe(subtitle);
    });

    test('with two workspaces, the approver follows the name of the workspace', async () => {
        // A second workspace makes the name necessary; with one, the table above expects the
        // approver alone.
        await putRecords({workspaces: [aWorkspace({id: 'B2'})]});
        expect(getChatRoomSubtitle(own, true)).toBe('Studio • Submits to Ben Okafor');
    });

    test.each<[string, Report, ParentNavigationSubtitle]>([
        ['a thread', aThread(aRoom(), comment), {reportName: '#design', workspaceName: 'Studio'}],
        ['an invoice', anInvoice(), {reportName: 'Studio & Tom\u00A0Reyes (archived)'}],
        [
            'an expense report without its chat',
            anExpenseReport({parentReportID: '404'}),
            {reportName: "Maya Lind's expenses", workspaceName: 'Studio', isUnseen: true},
        ],
        ['a thread without its chat', aThread(aDM({reportID: '404'}), comment), {}],
    ])('where %s comes from', (_, report, subtitle) => {
        // `toEqual` ignores keys that are undefined, so the empty object also matches a result
        // whose fields are present but unset.
        expect(getParentNavigationSubtitle(report, true)).toEqual(subtitle);
    });
});

test('a status needs a state that goes with it', () => {
    const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
    // After the regular states come three extra pairs: paid with another state number, which still
    // reads "Paid", an open state with the submitted status, and nothing at all. The last two give
    // an empty text.
    const pairs = [...Object.values(STATE), {...STATE.paid, stateNum: STATE_NUM.AUTOREIMBURSED}, {...STATE.open, statusNum: STATUS_NUM.SUBMITTED}, {}];
    // Results are compared by position, so the list follows the order in which `STATE` defines its
    // values.
    expect(pairs.map((pair) => getReportStatusTranslation({...pair, translate: translateLocal}))).toEqual([
        'Draft',
        'Outstanding',
        'Approved',
        'Done',
        'Paid',
        'Paid',
        '',
        '',
    ]);
});
