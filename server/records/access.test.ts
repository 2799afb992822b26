/*
 * Plays short stories against a running server and checks who finds a message before and after
 * something moves. In a row of `STORIES`, `begin` makes a place and gives its report ID, the
 * author writes a mark there, `change` runs, and the author writes a second mark in the same
 * place. `findReaders` turns what people find into a string that is compared with the row. The
 * helpers share `people` and the three story IDs, which are renewed before each test. A last test
 * follows a task's card on the device of somebody who has lost the task.
 */
import type {Report} from '@/types';
import {WORKSPACE_ID} from '../demo/studio';
import {control, findValue, type Mark, Onlooker, type RunningServer, startServer} from '../testing';
import {createID} from './builders';
import {findExpenseChat} from './reports/reportPlaces';

// Who finds what was written somewhere, by whatever way, after something else has moved.

const NAMES = ['maya', 'tomas', 'priya', 'noor', 'leo', 'visitor'] as const;
type Name = (typeof NAMES)[number];

/**
 * Fixed, unlike the other IDs of a story, because the rows of `STORIES` name this workspace when
 * the module loads, long before Leo creates it.
 */
const LEOS_ID = '1E0C0FFEE1E0C0FF';
const emailOf = (name: Name) => `${name}@example.com`;

let server: RunningServer;
/** Maya owns the studio and Tomas is an admin. Priya submits to Maya, and Noor to Priya. Leo has a company of his own, for which Priya works too. */
const people = {} as Record<Name, Onlooker>;
/** What the story is about. */
let [reportID, transactionID, threadID] = ['', '', ''];

beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());
beforeEach(async () => {
    // One server serves the whole file, so the reset keeps rooms, expenses and roles of one story
    // out of the next.
    await control(server.url, {do: 'reset'});
    for (const name of NAMES) {
        people[name] = new Onlooker(server.url);
    }
    // Maya comes first because the two commands after this are sent in her name. Noor is thus
    // invited and given an approver by email address before she signs in.
    await people.maya.signIn(emailOf('maya'));
    await invite('maya', WORKSPACE_ID, 'noor');
    await submitTo('noor', 'priya');
    for (const name of ['tomas', 'priya', 'noor', 'leo'] as const) {
        await people[name].signIn(emailOf(name));
    }
    await done('leo', 'CreateWorkspace', {policyID: LEOS_ID, policyName: 'Marchetti Tours', currency: 'USD'});
    await invite('leo', LEOS_ID, 'priya');
    // Fresh IDs for the coming story. The helpers read these variables when they run; a value
    // taken while `STORIES` is built would still be the empty string.
    [reportID, transactionID, threadID] = [createID(), createID(), createID()];
});

/**
 * Sends a command and fails the test unless it went through with code 200 and no message. The
 * command's name stands on both sides of the comparison, so a failure shows which step of a story
 * was refused.
 */
async function done(name: Name, ...[command, parameters]: Parameters<Onlooker['send']>) {
    const answer = await people[name].send(command, parameters);
    expect([command, answer.jsonCode, answer.message]).toEqual([command, 200, undefined]);
    return answer;
}

const invite = (by: Name, policyID: string, name: Name) =>
    done(by, 'AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: emailOf(name), role: 'user'}])});

const submitTo = (name: Name, approver: Name) =>
    done('maya', 'UpdateWorkspaceApproval', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: emailOf(name), submitsTo: emailOf(approver)}])});

/**
 * Looks in the server's store directly, and gives undefined when the person has no expense chat in
 * that workspace. It needs the person signed in, since it goes by their account ID.
 */
const chatOf = (name: Name, policyID = WORKSPACE_ID) => findExpenseChat(server.services.store, policyID, people[name].accountID)?.reportID;

// Places. Each gives the report in which the words stand.

const spend = (name: Name, place: Parameters<Onlooker['send']>[1]) =>
    done(name, 'RequestMoney', {
        transactionID,
        iouReportID: reportID,
        transactionThreadReportID: threadID,
        reportActionID: createID(),
        amount: 2500,
        currency: 'USD',
        created: '2026-12-01',
        merchant: 'Paper & Co',
        ...place,
    });

/**
 * Gives a function instead of running at once, as do the other helpers that take arguments for a
 * row: the table is built before anybody has signed in.
 */
const expenseOf = (name: Name) => async () => {
    await spend(name, {chatReportID: chatOf(name)});
    return threadID;
};

async function submittedExpense() {
    await expenseOf('noor')();
    await done('noor', 'SubmitReport', {reportID, reportActionID: createID()});
    return threadID;
}

/**
 * An expense between two people and outside any workspace chat: a new chat ID and a debtor's email
 * take the place of `chatOf`. So just Priya and Leo find it at first.
 */
async function debt() {
    await spend('priya', {chatReportID: createID(), debtorEmail: emailOf('leo')});
    return threadID;
}

/**
 * Maya makes the room and invites Priya, so these two are its members whatever the visibility.
 * That is why the stories that turn a room private end with "maya priya".
 */
const roomOf = (visibility: string) => async () => {
    await done('maya', 'AddWorkspaceRoom', {policyID: WORKSPACE_ID, reportID, createdReportActionID: createID(), reportName: '#plans', visibility});
    await done('maya', 'InviteToRoom', {reportID, inviteeEmails: emailOf('priya')});
    return reportID;
};

/**
 * The place is made first, then Priya's comment in it becomes the parent of the thread. The thread
 * takes `threadID` while the room keeps `reportID`, so a change to the room can be tested on what
 * stands in its thread.
 */
const threadIn = (findPlace: () => Promise<string>) => async () => {
    const [place, parentReportActionID] = [await findPlace(), createID()];
    await done('priya', 'AddComment', {reportID: place, reportActionID: parentReportActionID, reportComment: 'What do you think?'});
    await done('priya', 'OpenReport', {reportID: threadID, createdReportActionID: createID(), parentReportActionID});
    return threadID;
};

/**
 * Leo is invited to the thread and not to the room around it, so his right to read rests on the
 * thread alone.
 */
const guestOf = (findThread: () => Promise<string>) => async () => {
    const place = await findThread();
    await done('priya', 'InviteToRoom', {reportID: place, inviteeEmails: emailOf('leo')});
    return place;
};

/**
 * The task's report gets `threadID`, because `reportID` already belongs to the private room in
 * which it is made.
 */
async function taskOfPriya() {
    const parentReportID = await roomOf('private')();
    const ids = {taskReportID: threadID, createdTaskReportActionID: createID(), parentReportActionID: createID()};
    await done('priya', 'CreateTask', {...ids, parentReportID, htmlTitle: 'Call the printer'});
    return threadID;
}

/** In Maya's chat with Tomas. */
async function taskForPriya() {
    // Object keys that are whole numbers are listed in ascending order, so this comparison finds
    // the chat only while Maya's account ID is lower than Tomas's.
    const chat = Object.values(findValue(await people.maya.send('OpenApp'), 'report_') as Record<string, Report>).find(
        ({chatType, participants = {}, type}) =>
            type === 'chat' && !chatType && Object.keys(participants).join() === `${people.maya.accountID},${people.tomas.accountID}`,
    );
    await done('maya', 'CreateTask', {
        taskReportID: reportID,
        createdTaskReportActionID: createID(),
        parentReportID: chat?.reportID,
        parentReportActionID: createID(),
        htmlTitle: 'Call the printer',
        assignee: emailOf('priya'),
        assigneeAccountID: people.priya.accountID,
        assigneeChatReportID: createID(),
    });
    return reportID;
}

// Changes

const moveTo = (policyID?: string) => async () => {
    // Without a workspace the target is "0", the ID that stands for no report, and the expense
    // simply comes off the one it was on.
    const target = policyID ? createID() : '0';
    if (policyID) {
        // Makes the target report by putting another expense on it. That one needs its own
        // transaction and thread IDs, which replace the story's in `spend` because `place` is
        // spread last; otherwise it would clash with the expense that is to move.
        await spend('priya', {chatReportID: chatOf('priya', policyID), iouReportID: target, transactionID: createID(), transactionThreadReportID: createID()});
    }
    await done('priya', 'ChangeTransactionsReport', {transactionList: transactionID, reportID: target});
};

/**
 * Changes the room under `reportID` even when the words stand in its thread, so those stories
 * check that the thread follows its room.
 */
const setVisibility = (visibility: string) => () => done('maya', 'UpdateRoomVisibility', {reportID, visibility});

const setRole = (name: Name, role: string) => () =>
    done('maya', 'UpdateWorkspaceMembersRole', {policyID: WORKSPACE_ID, employees: JSON.stringify([{email: emailOf(name), role}])});

const dismiss = (name: Name) => () => done('maya', 'DeleteMembersFromWorkspace', {policyID: WORKSPACE_ID, emailList: emailOf(name)});

const reject = () =>
    done('priya', 'RejectMoneyRequest', {
        transactionID,
        reportID,
        comment: 'Which client was that for?',
        rejectedToReportID: createID(),
        movedReportActionID: createID(),
        rejectedActionReportActionID: createID(),
        rejectedCommentReportActionID: createID(),
    });

async function rejectedExpense() {
    await submittedExpense();
    await reject();
    return threadID;
}

/** Maya approves from now on, and the expense goes on a draft for her. */
async function moveToNewDraft() {
    // The approver changes before the new report is made, so that the report starts out under
    // Maya. The expense then moves to it from the one that was made while Priya approved.
    await submitTo('noor', 'maya');
    const target = createID();
    await spend('noor', {chatReportID: chatOf('noor'), iouReportID: target, transactionID: createID(), transactionThreadReportID: createID()});
    await done('noor', 'ChangeTransactionsReport', {transactionList: transactionID, reportID: target});
}

const moveReport = (policyID: string) => () =>
    done('priya', 'ChangeReportPolicy', {reportID, policyID, reportPreviewReportActionID: createID(), changePolicyReportActionID: createID()});

/**
 * Removes from the room, whereas `leaveThread` works on the thread under `threadID`.
 */
const putOut = (name: Name) => () => done('maya', 'RemoveFromRoom', {reportID, targetAccountIDs: people[name].accountID});

const leaveThread = (name: Name) => () => done(name, 'LeaveRoom', {reportID: threadID});

const takeOver = (name: Name) => () => done(name, 'AssignReportToMe', {reportID, reportActionID: createID()});

/**
 * Works for a task made by `taskForPriya`, which lies under `reportID`; the one of `taskOfPriya`
 * lies under `threadID`.
 */
const giveTaskTo = (name: Name) => () =>
    done('maya', 'EditTaskAssignee', {
        taskReportID: reportID,
        editedTaskReportActionID: createID(),
        assigneeChatReportID: createID(),
        assignee: emailOf(name),
        assigneeAccountID: people[name].accountID,
    });

/**
 * `before` and `after` list the readers in the order of `NAMES`, parted by one space, because they
 * are compared as whole strings. The author has to keep the right to write after the change, since
 * the second mark is theirs too.
 */
type Story = [what: string, author: Name, begin: () => Promise<string>, before: string, change: () => Promise<unknown>, after: string];

/**
 * Some rows differ in one circumstance. When Noor's approver changes while her expense is
 * unsubmitted, Priya drops out: "maya tomas priya noor" becomes "maya tomas noor". Once the report
 * is submitted, the same change leaves Priya among the readers.
 */
const STORIES: Story[] = [
    ['an expense is taken off its report', 'priya', expenseOf('priya'), 'maya tomas priya', moveTo(), 'priya'],
    ["an expense goes to another company's report", 'priya', expenseOf('priya'), 'maya tomas priya', moveTo(LEOS_ID), 'priya leo'],
    ["what a friend owed goes on a company's report", 'priya', debt, 'priya leo', moveTo(WORKSPACE_ID), 'maya tomas priya'],
    ['an approver rejects an expense', 'noor', submittedExpense, 'maya tomas priya noor', reject, 'maya tomas priya noor'],
    ['a rejected expense goes on a report for another approver', 'noor', rejectedExpense, 'maya tomas priya noor', moveToNewDraft, 'maya tomas priya noor'],
    ['an expense goes on a report for another approver', 'noor', expenseOf('noor'), 'maya tomas priya noor', moveToNewDraft, 'maya tomas noor'],
    ['an admin approves in place of somebody', 'noor', submittedExpense, 'maya tomas priya noor', takeOver('tomas'), 'maya tomas noor'],
    ['a report goes to another company', 'priya', expenseOf('priya'), 'maya tomas priya', moveReport(LEOS_ID), 'priya leo'],
    ['somebody else approves from now on', 'noor', expenseOf('noor'), 'maya tomas priya noor', () => submitTo('noor', 'maya'), 'maya tomas noor'],
    ['somebody else approves later reports', 'noor', submittedExpense, 'maya tomas priya noor', () => submitTo('noor', 'maya'), 'maya tomas priya noor'],
    ['an admin becomes a plain member', 'priya', expenseOf('priya'), 'maya tomas priya', setRole('tomas', 'user'), 'maya priya'],
    ['an approver leaves the company', 'noor', expenseOf('noor'), 'maya tomas priya noor', dismiss('priya'), 'maya tomas noor'],
    ['a public room becomes private', 'priya', roomOf('public'), 'maya tomas priya noor leo visitor', setVisibility('private'), 'maya priya'],
    ['its thread too', 'priya', threadIn(roomOf('public')), 'maya tomas priya noor leo visitor', setVisibility('private'), 'maya priya'],
    [
        "a public room becomes the company's",
        'priya',
        threadIn(roomOf('public')),
        'maya tomas priya noor leo visitor',
        setVisibility('restricted'),
        'maya tomas priya noor',
    ],
    ["a company's room becomes private", 'priya', threadIn(roomOf('restricted')), 'maya tomas priya noor', setVisibility('private'), 'maya priya'],
    ['somebody is removed from a private room', 'maya', threadIn(roomOf('private')), 'maya priya', putOut('priya'), 'maya'],
    ['whoever made a task is removed from its room', 'maya', taskOfPriya, 'maya priya', putOut('priya'), 'maya'],
    ['a guest leaves a thread', 'maya', guestOf(threadIn(roomOf('private'))), 'maya priya leo', leaveThread('leo'), 'maya priya'],
    ['a colleague leaves the company', 'priya', threadIn(roomOf('restricted')), 'maya tomas priya noor', dismiss('noor'), 'maya tomas priya'],
    ['a task is given to somebody else', 'maya', taskForPriya, 'maya tomas priya', giveTaskTo('tomas'), 'maya tomas'],
];

/**
 * The random word is both the comment and the content of the file, so whatever holds it comes from
 * this mark.
 */
async function write(author: Name, place: string): Promise<Mark> {
    const [word, reportActionID] = [`word${createID()}`, createID()];
    const sent = await done(author, 'AddComment', {reportID: place, reportActionID, reportComment: word, file: new File([word], 'notes.txt')});
    // The answer is turned into JSON before the search, so quotes inside its HTML appear with a
    // backslash, which the pattern expects. Without a match the file is an empty string.
    return {word, reportActionID, reportID: place, file: /data-ledgerra-source=\\"([^"\\]+)/.exec(JSON.stringify(sent))?.[1] ?? ''};
}

/** Everybody who finds a mark, with the ways. Whoever may read it reads its page and opens its file. */
async function findReaders(mark: Mark): Promise<string> {
    const found: string[] = [];
    for (const name of NAMES) {
        const ways = await people[name].findWays(mark);
        if (ways.length > 0) {
            // A bare name means that both the page and the file were reached. Somebody who finds
            // the mark in other ways only is listed with those ways in brackets, which no row
            // expects, so a partial leak fails the story and shows where it is.
            found.push(ways.includes('its page') && ways.includes('the file') ? name : `${name} (${ways.join(', ')})`);
        }
    }
    return found.join(' ');
}

test.each(STORIES)('%s', async (_what, author, begin, before, change, after) => {
    const place = await begin();
    // Who has no account comes by the link of a room.
    await people.visitor.look(reportID);
    // Everybody tries the place before the first mark is written, including those whom the row
    // doesn't count among its readers.
    for (const name of NAMES) {
        await people[name].look(place);
    }
    const early = await write(author, place);
    expect(await findReaders(early)).toBe(before);
    await change();
    const late = await write(author, place);
    // The early mark shows whether people lose or gain what was already written, the late one
    // whether new words reach the same people. Comparing both at once shows both results when a
    // story fails.
    expect([await findReaders(early), await findReaders(late)]).toEqual([after, after]);
});

test('whoever can open a task no longer keeps only the words of its card', async () => {
    await people.priya.look(await taskForPriya());
    const [card] = server.services.store.actions.listHolding('assigned to priya raman');
    // Reads Priya's device anew at each call, so the same function shows the card before and after
    // the task changes hands.
    const readCard = async () => JSON.stringify(JSON.parse(await people.priya.readDevice())[`reportActions_${card?.reportID}`]);
    // Makes sure the card names the task's report to begin with; otherwise the last check would
    // pass without proving that anything was taken away.
    expect(await readCard()).toContain(reportID);
    await giveTaskTo('tomas')();
    expect(await readCard()).toContain('assigned to Priya Raman');
    expect(await readCard()).not.toContain(reportID);
});
