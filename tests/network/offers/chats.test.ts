/*
 * Compares what the app offers each person in each kind of chat with what the server accepts from
 * them. `STEPS` ties a word to the app's check and the server's command, `CHATS` makes the chats
 * and says in those words what is expected, and `listSteps` tries every step and answers in the
 * same notation. All of it goes through the shared `actors`, which the test has to set before a
 * chat is made. Each try is undone, so that no step changes the chat for the next one.
 */
import '../serverAddress';
import {CONST} from '@/CONST';
import {
    canDeleteReportAction,
    canEditRoomDescription,
    canEditRoomVisibility,
    canEditWriteCapability,
    canInviteToChat,
    canJoinChat,
    canLeaveChat,
    canManageChat,
    canRemoveChatMembers,
    canRenameChat,
    canUserPerformWriteAction,
    isReportIDArchived,
    isRootGroupChat,
    isTaskReport,
    isUserCreatedPolicyRoom,
} from '@/libs/model/ReportUtils';
import {canActionTask, canModifyTask} from '@/libs/model/TaskUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {createID} from '../../../server/records/builders';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {startServer} from '../../../server/testing';
import {startModel} from '../../setup/startModel';
import {Actors, type Parameters} from './Actors';

// Who may do what in a chat: what the app offers, and what the server accepts from anybody who asks.

startModel();

/** Priya makes the chats, and the others are in them but for Tomas. He and Maya are admins of the workspace, Noor is a member, and Leo comes from outside. */
const PEOPLE = ['priya', 'noor', 'maya', 'tomas', 'leo'] as const;
type Name = (typeof PEOPLE)[number];

const {ROLE, VISIBILITY, WRITE_CAPABILITIES} = CONST.REPORT;
const emailOf = (name: Name) => `${name}@example.com`;
/**
 * Tomas is left out on purpose: he shows what an admin of the workspace may do in a chat that he
 * isn't in.
 */
const GUESTS = {inviteeEmails: ['noor', 'maya', 'leo'].map((name) => emailOf(name as Name)).join()};

/**
 * `CHATS` is built while the file loads, when this is still unset. That works because the makers
 * there are only functions, which read it once the test calls them.
 */
let actors: Actors<Name>;

/**
 * Makes new IDs at each call. The steps therefore build their parameters in functions, and no two
 * tries send the same ID.
 */
const ids = (...names: string[]) => Object.fromEntries(names.map((name) => [name, createID()]));

// Chats. Each gives its ID.

const makeRoom = (visibility: string, reportName: string) => () => {
    const reportID = createID();
    actors.mustSend('priya', 'AddWorkspaceRoom', {policyID: WORKSPACE_ID, reportID, ...ids('createdReportActionID'), reportName, visibility});
    actors.mustSend('priya', 'InviteToRoom', {reportID, ...GUESTS});
    return reportID;
};

/**
 * The order matters: Priya writes while she still may, and only then does Maya, as an admin, close
 * the room to others. Priya's message gives the others somebody else's comment to try to delete.
 */
function makeQuietRoom(): string {
    const reportID = makeRoom(VISIBILITY.PRIVATE, '#quiet')();
    actors.mustSend('priya', 'AddComment', {reportID, ...ids('reportActionID'), reportComment: 'Before'});
    actors.mustSend('maya', 'UpdateReportWriteCapability', {reportID, writeCapability: WRITE_CAPABILITIES.ADMINS});
    return reportID;
}

/**
 * The guests are named in the same command that opens the group, so no invitation has to follow as
 * it does for rooms.
 */
function makeGroup(): string {
    const reportID = createID();
    actors.mustSend('priya', 'OpenReport', {
        reportID,
        ...ids('createdReportActionID'),
        emailList: GUESTS.inviteeEmails,
        chatType: CONST.REPORT.CHAT_TYPE.GROUP,
    });
    return reportID;
}

/**
 * These rooms come with the workspace and are only looked up, which is why nobody is invited to
 * them here.
 */
const findDefaultRoom = (chatType: string) => () =>
    actors.store.listReportsOfPolicy(WORKSPACE_ID).find((report) => report.chatType === chatType)?.reportID ?? '';

/**
 * This chat belongs to Priya's membership of the workspace. Leo is invited so that an outsider is
 * in it; Noor isn't, and nothing is expected for her.
 */
function openExpenseChat(): string {
    const reportID = findExpenseChat(actors.store, WORKSPACE_ID, actors.findAccountID('priya'))?.reportID ?? '';
    actors.mustSend('priya', 'InviteToRoom', {reportID, inviteeEmails: emailOf('leo')});
    return reportID;
}

/**
 * The comment has to exist before the thread can be opened on it, and its ID links the two. Being
 * in the chat above isn't relied on, so the guests are invited to the thread itself.
 */
const makeThread = (makeChat: () => string) => () => {
    const [reportID, parentReportActionID] = [createID(), createID()];
    actors.mustSend('priya', 'AddComment', {reportID: makeChat(), reportActionID: parentReportActionID, reportComment: 'What do you think?'});
    actors.mustSend('priya', 'OpenReport', {reportID, ...ids('createdReportActionID'), parentReportActionID});
    actors.mustSend('priya', 'InviteToRoom', {reportID, ...GUESTS});
    return reportID;
};

/**
 * Priya creates the task and Noor is the one assigned. Both may finish it, but only Priya may
 * change it.
 */
function makeTask(): string {
    const taskReportID = createID();
    const place = {parentReportID: makeRoom(VISIBILITY.PRIVATE, '#tasks')(), ...ids('createdTaskReportActionID', 'parentReportActionID')};
    actors.mustSend('priya', 'CreateTask', {taskReportID, ...place, htmlTitle: 'Call the printer', assignee: emailOf('noor')});
    return taskReportID;
}

// Steps

/** What somebody has before them: a chat, in which others are, and a message of somebody else. */
type Sight = {report: Report; messageID: string; otherID: number};
type Step = [isOffered: (sight: Sight) => unknown, command: string, parameters?: (sight: Sight) => Parameters];

/**
 * Asks first whether the chat is a task at all, so that finishing is never offered elsewhere.
 */
const canSettleTask = ({report}: Sight) => isTaskReport(report) && canActionTask(report);

/**
 * The order of the keys is the order of the words in the results, so a new step has to go to the
 * same place in the expected strings. What a step builds is added to the ID of the chat; a step
 * without parameters sends that ID alone. Renaming appears twice, because groups and rooms share
 * one check in the app but have different commands on the server.
 */
const STEPS: Record<string, Step> = {
    write: [
        ({report}) => canUserPerformWriteAction(report, isReportIDArchived(report.reportID)),
        'AddComment',
        () => ({...ids('reportActionID'), reportComment: 'Hi'}),
    ],
    invite: [({report}) => canInviteToChat(report), 'InviteToRoom', () => ({inviteeEmails: 'new@example.com'})],
    remove: [({report}) => canRemoveChatMembers(report), 'RemoveFromRoom', ({otherID}) => ({targetAccountIDs: otherID})],
    join: [
        ({report}) =>
            canJoinChat(
                report,
                getReportAction(report.parentReportID, report.parentReportActionID),
                getPolicy(report.policyID),
                getReport(report.parentReportID),
            ),
        'UpdateReportNotificationPreference',
        () => ({notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS}),
    ],
    leave: [({report}) => canLeaveChat(report, getPolicy(report.policyID)), 'LeaveRoom'],
    rename: [({report}) => !isRootGroupChat(report) && canRenameChat(report), 'UpdatePolicyRoomName', () => ({policyRoomName: '#new'})],
    call: [({report}) => isRootGroupChat(report) && canRenameChat(report), 'UpdateGroupChatName', () => ({reportName: 'New'})],
    describe: [({report}) => canEditRoomDescription(report), 'UpdateRoomDescription', () => ({description: 'New'})],
    picture: [({report}) => isUserCreatedPolicyRoom(report) && canManageChat(report), 'UpdateRoomAvatar'],
    open: [({report}) => canEditRoomVisibility(report), 'UpdateRoomVisibility', () => ({visibility: VISIBILITY.RESTRICTED})],
    limit: [({report}) => canEditWriteCapability(report), 'UpdateReportWriteCapability', () => ({writeCapability: WRITE_CAPABILITIES.ADMINS})],
    promote: [
        ({report}) => isRootGroupChat(report) && canRemoveChatMembers(report),
        'UpdateGroupChatMemberRoles',
        ({otherID}) => ({memberRoles: JSON.stringify({[otherID]: ROLE.ADMIN})}),
    ],
    tidy: [
        ({report, messageID}) => canDeleteReportAction(getReportAction(report.reportID, messageID), report.reportID),
        'DeleteComment',
        ({messageID}) => ({reportActionID: messageID}),
    ],
    change: [
        ({report}) => canModifyTask(report),
        'EditTask',
        ({report}) => ({taskReportID: report.reportID, ...ids('editedTaskReportActionID'), htmlTitle: 'New'}),
    ],
    finish: [canSettleTask, 'CompleteTask', ({report}) => ({taskReportID: report.reportID, ...ids('completedTaskReportActionID')})],
};

// What people may do, in plain words. What stands in brackets is accepted without being offered, and does no harm.

const MEMBER = 'write invite leave';
/**
 * The strings are compared as a whole, so the words have to keep the order of `STEPS`. Adding
 * 'limit tidy' at the end for admins works because both steps come after 'open'.
 */
const LEADER = 'write invite remove leave rename describe picture open';
const ADMIN = `${LEADER} limit tidy`;
/**
 * An admin of the workspace who isn't in the room. He is offered to join, while inviting and
 * leaving are accepted from him without being offered.
 */
const PASSING_ADMIN = 'write (invite) remove join (leave) rename describe picture open limit tidy';
/**
 * Replaces the first match only, which is enough since the word occurs once: '… leave rename
 * describe …' becomes '… leave (rename) describe …'.
 */
const inPublic = (steps: string) => steps.replace('rename', '(rename)');

/**
 * An empty string means that nothing is offered and nothing accepted. Results are filed under the
 * kind, so each name may occur only once. The makers run from top to bottom.
 */
const CHATS: ReadonlyArray<[kind: string, make: () => string, may: Record<Name, string>]> = [
    ['a private room', makeRoom(VISIBILITY.PRIVATE, '#private'), {priya: LEADER, noor: MEMBER, maya: ADMIN, tomas: '', leo: MEMBER}],
    ["the company's room", makeRoom(VISIBILITY.RESTRICTED, '#company'), {priya: LEADER, noor: MEMBER, maya: ADMIN, tomas: PASSING_ADMIN, leo: MEMBER}],
    [
        'a public room',
        makeRoom(VISIBILITY.PUBLIC, '#public'),
        {priya: inPublic(LEADER), noor: MEMBER, maya: inPublic(ADMIN), tomas: inPublic(PASSING_ADMIN), leo: MEMBER},
    ],
    [
        'a room where only admins post',
        makeQuietRoom,
        {priya: '(remove) leave (rename) (describe) (picture) (open)', noor: 'leave', maya: ADMIN, tomas: '', leo: 'leave'},
    ],
    [
        'a group',
        makeGroup,
        {
            priya: 'write invite remove leave call promote',
            noor: 'write invite leave call',
            maya: 'write invite leave call',
            tomas: '',
            leo: 'write invite leave call',
        },
    ],
    [
        'the announcements',
        findDefaultRoom(CONST.REPORT.CHAT_TYPE.POLICY_ANNOUNCE),
        {priya: '', noor: '', maya: 'write describe limit tidy', tomas: 'write describe limit tidy', leo: ''},
    ],
    [
        "the admins' room",
        findDefaultRoom(CONST.REPORT.CHAT_TYPE.POLICY_ADMINS),
        {priya: '', noor: '', maya: 'write describe tidy', tomas: 'write describe tidy', leo: ''},
    ],
    [
        'a chat for expenses',
        openExpenseChat,
        {priya: 'write invite', noor: '', maya: 'write invite remove describe tidy', tomas: 'write invite remove describe tidy', leo: 'write leave'},
    ],
    [
        'a thread in a room',
        makeThread(makeRoom(VISIBILITY.PRIVATE, '#threads')),
        {priya: 'write invite remove leave', noor: MEMBER, maya: 'write invite remove leave tidy', tomas: '', leo: MEMBER},
    ],
    ['a thread in a group', makeThread(makeGroup), {priya: 'write invite remove leave', noor: MEMBER, maya: MEMBER, tomas: '', leo: MEMBER}],
    ['a task', makeTask, {priya: 'write (leave) change finish', noor: 'write (leave) finish', maya: 'write (leave) tidy', tomas: '', leo: 'write (leave)'}],
];

/** A comment of somebody who could still write there. */
function findMessage(reportID: string, readerID: number): string {
    // Takes the first comment that isn't the reader's own. If there is none, the ID '0' is used,
    // and deleting is tried on a message that doesn't exist.
    const comments = actors.store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT);
    return comments.find(({actorAccountID}) => actorAccountID !== readerID)?.reportActionID ?? '0';
}

/** Tries every step, offered or not. One that is offered and then refused gets an exclamation mark. */
async function listSteps(name: Name, reportID: string): Promise<string> {
    const shown = getReport(reportID);
    // If the app doesn't have the chat, the server's record is used to build the parameters. The
    // commands are then still tried for somebody who sees nothing, as with Tomas and the private
    // room.
    const report = shown?.reportID ? shown : actors.store.getReport(reportID);
    const ownID = actors.findAccountID(name);
    // Leo comes first, then Noor, but only somebody else who takes part in the chat. For Leo
    // himself that leaves Noor. With neither there it is 0.
    const otherID = ['leo', 'noor'].map((other) => actors.findAccountID(other)).find((id) => id !== ownID && report?.participants?.[id]) ?? 0;
    const found: string[] = [];
    for (const [step, [isOffered, command, build]] of Object.entries(STEPS)) {
        const sight = report && {report, messageID: findMessage(reportID, ownID), otherID};
        // The app's checks count only if the app itself has the chat. They are asked before the
        // command is sent, so the answer can't depend on what the command does.
        const isShown = !!shown?.reportID && !!sight && !!isOffered(sight);
        await actors.pretend(() => {
            const isAccepted = actors.send(name, command, {reportID, ...(sight && build?.(sight))}).jsonCode === CONST.JSON_CODE.SUCCESS;
            if (isShown) {
                // No expected string has an exclamation mark, so a step that is offered and then
                // refused makes the test fail.
                found.push(isAccepted ? step : `${step}!`);
            } else if (isAccepted && step !== 'join') {
                // Joining isn't noted here, because its command sets a notification preference,
                // and people who have nothing to join may send that too.
                found.push(`(${step})`);
            }
        });
    }
    return found.join(' ');
}

test('people may do in a chat what the app offers them, and the server accepts no more', async () => {
    const server = await startServer({isDev: true});
    actors = new Actors(server);
    await actors.enter('maya');
    // Noor has to be a member before the chats are made, since they are expected to treat her as
    // one. Maya is signed in alone first because this needs her token; the next line signs in
    // everybody, her included.
    actors.mustSend('maya', 'AddMembersToWorkspace', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: emailOf('noor'), role: 'user'}])});
    await actors.enter(...PEOPLE);
    // Each chat is made once and then used for all people, so their results are about the same
    // chat.
    const chats = CHATS.map(([kind, make, may]) => ({kind, reportID: make(), may}));
    for (const {reportID} of chats) {
        // Gives the readers a comment of somebody else for 'tidy'. This uses `send` and not
        // `mustSend`, because in some chats, such as the quiet room, members may not write, and
        // that refusal is no failure here.
        for (const name of PEOPLE.filter((one) => actors.store.isReportMember(reportID, actors.findAccountID(one)))) {
            actors.send(name, 'AddComment', {reportID, ...ids('reportActionID'), reportComment: 'Hello'});
        }
    }
    const found: Record<string, Record<string, string>> = {};
    for (const name of PEOPLE) {
        // Replaces everything in the app's store, so it has to come before the steps of this
        // person. With people in the outer loop, one loading serves all chats.
        await actors.lookAs(
            name,
            chats.map(({reportID}) => reportID),
        );
        for (const {kind, reportID} of chats) {
            found[kind] = {...found[kind], [name]: await listSteps(name, reportID)};
        }
    }
    // Closed before the comparison, so that a failing one doesn't leave the server running.
    await server.close();
    expect(found).toEqual(Object.fromEntries(chats.map(({kind, may}) => [kind, may])));
});
