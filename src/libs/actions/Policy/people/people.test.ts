/*
 * Checks inviting, drafting, importing and loading workspace members against a test server. Every
 * test starts from a workspace with two plain members, Ada and Ben, and an admins' room that holds
 * only Ada. What the device shows at once is read straight from the store, while requests and
 * their outcome are looked at only after waiting for them.
 */
import '../../../../../tests/network/serverAddress';
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getRoom} from '@/libs/model/ReportUtils';
import {ADA, aWorkspace, BEN} from '../../../../../tests/builders';
import {read, server, settle, setUpTestApp} from '../../../../../tests/network/testApp';
import {waitUntil} from '../../../../../tests/network/waitUntil';
import {addMembersToWorkspace, clearWorkspaceInviteMembersDraft, importPolicyMembers, openWorkspaceMembersPage, setWorkspaceInviteMembersDraft} from '.';

const {id: ID} = aWorkspace();
const {ADMIN, AUDITOR, USER} = CONST.POLICY.ROLE;
const {POLICY_ADMINS, POLICY_ANNOUNCE} = CONST.REPORT.CHAT_TYPE;

setUpTestApp();
beforeEach(async () => {
    await Korund.set(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[ADA.accountID]: ADA, [BEN.accountID]: BEN});
    // Both submit to Ada and neither has a forwardsTo, which the import cases below rely on when
    // they count changes.
    const employeeList = Object.fromEntries([ADA, BEN].map(({login}) => [login, {email: login, role: USER, submitsTo: ADA.login}]));
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID), aWorkspace({employeeList}));
    const room = {
        reportID: '77',
        type: CONST.REPORT.TYPE.CHAT,
        chatType: POLICY_ADMINS,
        policyID: ID,
        participants: {[ADA.accountID]: {notificationPreference: 'always'}},
    } as const;
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '77'), room);
});

test('the third member brings a room for announcements, the fourth comes into it, and auditors read along with the admins', async () => {
    addMembersToWorkspace({'+15005550006': 501}, 'a < b\n\n*Hello*', ID, USER);
    // Read before the request is settled, so this is the optimistic room. Object.keys lists
    // integer-like keys in ascending order, hence Ben before Ada, whatever the order in which they
    // were added.
    expect(Object.keys(getRoom(POLICY_ANNOUNCE, ID)?.participants ?? {})).toEqual([BEN.accountID, ADA.accountID, 501].map(String));
    addMembersToWorkspace({'eve@example.com': 502}, '', ID, AUDITOR);
    expect(getRoom(POLICY_ANNOUNCE, ID)?.participants).toHaveProperty('502');
    // Only 502 has joined Ada here: 501 came as a plain member and stays out of the admins' room.
    expect(Object.keys(getRoom(POLICY_ADMINS, ID)?.participants ?? {})).toEqual([String(ADA.accountID), '502']);

    await settle();
    const [first, second] = server.received(WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE).map(({parameters}) => parameters);
    expect(first).toMatchObject({
        employees: JSON.stringify([{email: '+15005550006@sms.ledgerra.com', role: USER}]),
        welcomeNote: 'a &lt; b<br /><br /><strong>Hello</strong>',
        announceChatReportID: expect.any(String),
    });
    // The chats are keyed by the login as it was typed, while employees carries the phone number
    // with its SMS domain.
    expect(Object.keys(JSON.parse(String(first?.reportCreationData)))).toEqual(['+15005550006']);
    // The room exists by the second invitation, so no new report ID is sent for it.
    expect(second).not.toHaveProperty('announceChatReportID');
});

test('the role and words of an invitation stay while somebody is left of those for whom they were chosen', async () => {
    const draftKey = KORUNDKEYS.FORMS.WORKSPACE_INVITE_MESSAGE_FORM_DRAFT;
    const answers = {role: ADMIN, welcomeMessage: 'Here are the keys'};
    const [eve, tom] = [{'eve@example.com': 501}, {'tom@example.com': 502}];
    // The answers are set after the first draft because that call may itself clear the form: in
    // the third case the draft still holds Tom, so going back to Eve drops whatever was there.
    const answerFor = async (before: Record<string, number>, next: Record<string, number>, policyID = ID) => {
        setWorkspaceInviteMembersDraft(ID, before);
        await Korund.set(draftKey, answers);
        setWorkspaceInviteMembersDraft(policyID, next);
        return Korund.get(draftKey);
    };
    expect(await answerFor(eve, {...eve, ...tom})).toEqual(answers);
    expect(await answerFor(eve, tom)).toBeUndefined();
    // Drafts are compared within one workspace. Workspace 2 has none yet, so nobody overlaps and
    // the answers go.
    expect(await answerFor(eve, tom, '2')).toBeUndefined();

    // Begun anew, even for the same person.
    await Korund.set(draftKey, answers);
    // Clearing leaves the form alone. It is the next draft that drops it, because Eve is then
    // compared with an empty draft.
    clearWorkspaceInviteMembersDraft(ID);
    setWorkspaceInviteMembersDraft(ID, eve);
    expect(Korund.get(draftKey)).toBeUndefined();
});

// A line counts as changed when a filled field differs from the stored one. The empty forwardsTo
// in the second case is skipped, giving 0 and 0. In the third, Ada gains a forwardsTo and Ben a
// new role, giving 2.
test.each([
    [[{email: 'new@example.com', role: USER}], 1, 0],
    [[{email: ADA.login, role: USER, submitsTo: ADA.login, forwardsTo: ''}], 0, 0],
    [
        [
            {email: ADA.login, role: USER, submitsTo: ADA.login, forwardsTo: BEN.login},
            {email: BEN.login, role: ADMIN, submitsTo: ADA.login},
        ],
        0,
        2,
    ],
])('importing %j adds %i and changes %i', async (members, added, updated) => {
    importPolicyMembers(ID, members);
    await settle();
    expect((await read(KORUNDKEYS.IMPORTED_SPREADSHEET))?.importFinalModal?.promptKeyParams).toEqual({added, updated});
});

test('the members page is loaded for a workspace, also when nobody is known yet', async () => {
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    openWorkspaceMembersPage('', []);
    expect(warn).toHaveBeenCalledWith('openWorkspaceMembersPage invalid params', expect.anything());
    openWorkspaceMembersPage(ID, []);
    await waitUntil('the page has asked', () => server.received(READ_COMMANDS.OPEN_WORKSPACE_MEMBERS_PAGE).length > 0);
    // Matching an array also compares its length, so this shows too that the call without a
    // workspace has sent nothing.
    expect(server.received(READ_COMMANDS.OPEN_WORKSPACE_MEMBERS_PAGE)).toMatchObject([{parameters: {policyID: ID, clientMemberEmails: '[]'}}]);
});
