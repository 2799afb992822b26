/*
 * Sends the commands for members one after another as different people, and looks after each for
 * rows of others that changed, words of others in the answer, or a decision or sum that moved. For
 * each parameter, choose tries what the test insists on, then the sender's places, then IDs of
 * others, then the plain example. send hands the result to a CommandRunner on the services of the
 * running server, while test clients prepare the ground over the network. Server and records are
 * made anew before each test, since commands leave their changes to those that follow.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {ApiResponse, ReportAction} from '@/types';
import {CommandRunner} from './commands/CommandRunner';
import type {Command} from './commands/command';
import {COMMANDS} from './commands/index';
import {type SentValue, toSentText, type Upload} from './commands/parameters';
import {WORKSPACE_ID} from './demo/studio';
import {TOMAS_CARD_ID} from './demo/year';
import {canReadReport} from './records/access';
import {createID} from './records/builders';
import {control, findValue, type RunningServer, signInTo, startServer, TestClient} from './testing';

// Every command there is, with IDs that it must not follow: of other people's records, reserved ones, and one's own of the wrong kind.

const POLICY_ID = 'A1B2C3D4E5F60718';
/**
 * Once one of these has run, the token may no longer serve, and later commands would be refused
 * before they are tried.
 */
const ENDS_SIGN_IN = new Set(['CloseAccount', 'MergeIntoAccountAndLogIn', 'DisconnectAsDelegate']);
/** Asks the admins in their own room, which is what an invitation is for. */
const WRITES_TO_STRANGERS = new Set(['JoinPolicyViaInviteLink']);

type MemberCommand = Extract<Command, {isPublic: false}>;

/**
 * Commands that end the sign-in go last: false minus true gives -1, so a harmless one sorts before
 * them. The sort is stable and otherwise keeps the order of COMMANDS.
 */
const MEMBER_COMMANDS = [...COMMANDS.values()]
    .filter((command): command is MemberCommand => !command.isPublic)
    .toSorted((one, other) => Number(ENDS_SIGN_IN.has(one.name)) - Number(ENDS_SIGN_IN.has(other.name)));

let server: RunningServer;
/**
 * Works on the services of the same server, so it sees what the clients have sent, and they see
 * what it changes.
 */
let runner: CommandRunner;
let maya: TestClient;
/** Of a chat between Maya and Tomas, and of an expense of Tomas. */
let foreign: {reportID: string; actionID: string; transactionID: string; moneyReportID: string};

/** A chat and a workspace of the one who tries. */
type OwnPlaces = {
    /**
     * Also serves as chatReportID and parentReportID, see findOwnPlace. Some tests put a shared
     * room or somebody else's report here.
     */
    reportID: string;
    policyID: string;
    /** Goes before all guesses. */
    insist?: (name: string, command: string) => string | undefined;
};
/** Where a new ID lets a command come as far as the other IDs that the app makes. */
const TAKES_NEW_ID: Record<string, string> = {CreateWorkspace: 'policyID', OpenReport: 'reportID'};

type Report = {reportID: string; policyID?: string; type?: string; chatType?: string; participants?: object; ownerAccountID?: number};

/**
 * Looks through the reports that OpenApp shows to this client. If none fits, the result is an
 * empty ID and no error, so a wrong condition shows only in the command that uses it.
 */
async function findReport(client: TestClient, isWanted: (report: Report) => boolean): Promise<string> {
    const reports = Object.values(findValue(await client.send('OpenApp'), 'report_')) as Report[];
    return reports.find(isWanted)?.reportID ?? '';
}

// Lays out what the others have between them. The words "Between us" stand in the comment and as
// the merchant of both expenses, so that one search through an answer finds any of them.
beforeEach(async () => {
    server = await startServer({isDev: true});
    runner = new CommandRunner(server.services, COMMANDS, () => false);
    maya = await signIn('maya@example.com');
    const tomas = await signIn('tomas@example.com');
    // Keys that are whole numbers come in rising order, so the joined text does not depend on who
    // was added first.
    const reportID = await findReport(maya, ({participants = {}, chatType}) => !chatType && Object.keys(participants).join() === '101,102');
    // The sender chooses the IDs, so the test knows them without reading them from an answer.
    const [actionID, transactionID, moneyReportID] = [createID(), createID(), createID()];
    await maya.send('AddComment', {reportID, reportActionID: actionID, reportComment: 'Between us'});
    await tomas.send('RequestMoney', {
        chatReportID: await findReport(
            tomas,
            ({chatType, ownerAccountID, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === tomas.accountID,
        ),
        iouReportID: moneyReportID,
        transactionID,
        reportActionID: createID(),
        transactionThreadReportID: createID(),
        amount: 4711,
        currency: 'USD',
        created: '2026-12-01',
        merchant: 'Between us',
    });
    // This expense names no report, unlike the one above. It is there for commands that are asked
    // about the reserved report "0".
    const unreported = {transactionID: createID(), reportActionID: createID(), amount: 1, currency: 'USD', created: '2026-12-01', merchant: 'Between us'};
    await tomas.send('TrackExpense', unreported);
    foreign = {reportID, actionID, transactionID, moneyReportID};
});
afterEach(() => server.close());

/** Records and people that the one who tries has nothing to do with, by the names of the parameters that ask for them. */
function findForeign(name: string): unknown {
    // Exact names come first, for parameters whose form or meaning the patterns below would miss.
    const known: Record<string, unknown> = {
        policyID: POLICY_ID,
        accountID: maya.accountID,
        cardID: TOMAS_CARD_ID,
        transactionList: foreign.transactionID,
        transactionIDList: foreign.transactionID,
        paymentData: [{reportID: foreign.moneyReportID, amount: 4711, paymentType: 'elsewhere'}],
    };
    if (name in known) {
        return known[name];
    }
    if (/transactionID$/i.test(name)) {
        return foreign.transactionID;
    }
    // Has to stand before the general pattern for reports, which matches these names too. So
    // iouReportID gives the expense report, while chatReportID falls through to the chat.
    if (/iouReportID|moneyRequest\w*ReportID/i.test(name)) {
        return foreign.moneyReportID;
    }
    if (/ActionID/.test(name)) {
        return foreign.actionID;
    }
    if (/ReportID|^reportID/.test(name)) {
        return foreign.reportID;
    }
    // An undefined result means that the name asks for no record, and the example stays as it is.
    return /email|login|assignee$|partnerUserID|^to$/i.test(name) ? 'maya@example.com' : undefined;
}

/** With own places a command gets through to the IDs that the app makes, and those are other people's. */
function findOwnPlace({name: command, knownBy}: MemberCommand, name: string, own: OwnPlaces | undefined): unknown {
    // Creating with an ID that is taken may be refused at once. A fresh one lets the command go on
    // to its other parameters.
    if (own && TAKES_NEW_ID[command] === name) {
        return createID();
    }
    // The parameter in knownBy holds an ID that the app makes for something new. It is left out
    // here, so choose falls back to findForeign and the "new" ID is one that others already use.
    if (!own || knownBy === name) {
        return undefined;
    }
    return {policyID: own.policyID, reportID: own.reportID, chatReportID: own.reportID, parentReportID: own.reportID}[name];
}

const isUpload = (value: unknown): value is Upload => typeof value === 'object' && value !== null && 'content' in value;

/** The example of a reader, with a record that `find` knows wherever a name asks for one. */
function fill(name: string, example: unknown, find: (name: string) => unknown): unknown {
    const found = find(name);
    if (found !== undefined || typeof example !== 'object' || example === null || isUpload(example)) {
        return found ?? example;
    }
    if (Array.isArray(example)) {
        return example.map((item) => fill(name, item, find));
    }
    return Object.fromEntries(Object.entries(example).map(([field, value]) => [field, fill(field, value, find)]));
}

/**
 * Uploads travel as they are, and other values in the text form that a request would have.
 */
function toSentValue(value: unknown): SentValue | undefined {
    return isUpload(value) ? value : toSentText(value);
}

/** The first value that the parameter takes. */
function choose(command: MemberCommand, name: string, own: OwnPlaces | undefined): SentValue | undefined {
    const {read, example} = command.parameters[name] ?? {read: () => undefined, example: undefined};
    const insist = (asked: string) => own?.insist?.(asked, command.name);
    const filled = fill(name, example, (asked) => insist(asked) ?? findForeign(asked));
    // The order is the rule: the test's wish, the sender's own place, the example filled with IDs
    // of others, and the bare example as a last resort. A reportID without own places has nothing
    // in the first two, so it becomes that of the foreign chat.
    const candidates = [insist(name), findOwnPlace(command, name, own), filled, example].map(toSentValue);
    // The command's own reader decides by throwing or not. An undefined candidate is passed over
    // even where the reader would accept a missing value. If no candidate is left, send omits the
    // parameter.
    return candidates.find((sent) => {
        try {
            read(sent);
            return sent !== undefined;
        } catch {
            return false;
        }
    });
}

/** Without the network between, as there are hundreds of commands for each kind of person. */
function send(client: TestClient, command: MemberCommand, own?: OwnPlaces): ApiResponse {
    const fields = new Map<string, SentValue>(client.authToken ? [['authToken', client.authToken]] : []);
    for (const name of Object.keys(command.parameters)) {
        // The token has been set from the client above. The example of a parameter with that name
        // must not replace it.
        const sent = name === 'authToken' ? undefined : choose(command, name, own);
        if (sent !== undefined) {
            fields.set(name, sent);
        }
    }
    return runner.run(command.name, fields).answer;
}

/** Rises with every row that is written. */
function countChanges(): number {
    // SQLite counts the rows written since the connection was opened. Equal numbers before and
    // after a command mean that the stock need not be read again.
    return server.services.database.get<{changes: number}>('SELECT total_changes() AS changes')?.changes ?? 0;
}

/** What was there at the start and concerns others, so that a change to it shows. */
function takeStock(isOwn: (row: string) => boolean): Set<string> {
    // Turns each row into text, so that two stocks compare as sets. A changed row is a text that
    // has vanished. Added rows would not show by themselves, so members are joined into one row
    // for each report and messages are counted: a fourth message turns the row with 3 into one
    // with 4. The inner ORDER BY keeps the joined lists from differing by order alone.
    const {database} = server.services;
    const queries = [
        "SELECT 'record' AS kind, key, value FROM records",
        "SELECT 'action' AS kind, actionID, reportID, value FROM actions",
        "SELECT 'owner' AS kind, transactionID, reportID, ownerID FROM transactionReports",
        "SELECT 'member' AS kind, reportID, group_concat(accountID) FROM (SELECT * FROM reportMembers ORDER BY reportID, accountID) GROUP BY reportID",
        "SELECT 'employee' AS kind, policyID, group_concat(accountID || role) FROM (SELECT * FROM policyMembers ORDER BY policyID, accountID) GROUP BY policyID",
        "SELECT 'messages' AS kind, reportID, count(*) FROM actions GROUP BY reportID",
        "SELECT 'account' AS kind, accountID, login, isClosed, isLocked, details FROM accounts",
        "SELECT 'delegate' AS kind, * FROM delegates",
        "SELECT 'file' AS kind, fileID, name, type, ownerID, reportID, actionID, length(content) FROM files",
    ];
    return new Set(queries.flatMap((query) => database.all(query).map((row) => JSON.stringify(row))).filter((row) => !isOwn(row)));
}

type Trial = {
    /**
     * Without it, parameters get IDs of others wherever findForeign knows one.
     */
    own?: OwnPlaces;
    /**
     * Excuses changed rows only. What findFault says counts for these commands too.
     */
    allowed: ReadonlySet<string>;
    /**
     * Rows for which this is true never enter the stock, so changes to them go unnoticed.
     */
    isOwn: (row: string) => boolean;
    /** What else is wrong after a command. */
    findFault: (answer: ApiResponse) => string | false;
};

/** Sends every command, and says which of them went too far. */
function tryEveryCommand(client: TestClient, {own, allowed, isOwn, findFault}: Trial): string[] {
    // Stock and count pass from one command to the next. A change is thus laid to the command that
    // made it, and is reported once.
    const faults: string[] = [];
    let stock = takeStock(isOwn);
    let changes = countChanges();
    for (const command of MEMBER_COMMANDS) {
        const answer = send(client, command, own);
        const changesBefore = changes;
        changes = countChanges();
        // Reading all tables is the slow part, so it is left out when nothing was written.
        const now = changes === changesBefore ? stock : takeStock(isOwn);
        // Looks in one direction only: rows that are new are no fault, rows that are gone or
        // different are.
        const lost = [...stock].filter((row) => !now.has(row));
        if (lost.length > 0 && !allowed.has(command.name)) {
            faults.push(`${command.name} changed ${lost.join().slice(0, 300)}`);
        }
        const fault = findFault(answer);
        if (fault) {
            faults.push(`${command.name} ${fault}`);
        }
        // A command that broke down or was refused for the form of a parameter has proved nothing.
        // It counts as a fault, so that its examples get mended rather than passed over.
        if (/server failed|needs .* as "/.test(answer.message ?? '')) {
            faults.push(`${command.name} was not tried in earnest: ${answer.message}`);
        }
        stock = now;
    }
    return faults;
}

async function signUpStranger(): Promise<TestClient> {
    const stranger = new TestClient(server.url);
    stranger.remember(await stranger.send('SignUpUser', {email: 'stranger@example.com'}));
    return stranger;
}

const signIn = (login: string) => signInTo(server, login);

/** Somebody of the same workspace, who has no part in what is between the others. */
const signInColleague = () => signIn('priya@example.com');

async function makeOwnPlaces(client: TestClient): Promise<OwnPlaces> {
    // The IDs are chosen first and sent along, so they can be returned without a look at the
    // answers.
    const own = {reportID: createID(), policyID: createID()};
    await client.send('OpenReport', {reportID: own.reportID, createdReportActionID: createID(), emailList: 'friend@example.com'});
    await client.send('CreateWorkspace', {policyID: own.policyID, policyName: 'Mine'});
    return own;
}

/** Names "0" wherever a report is asked for, or a report that is to be made. All expenses without a report say that they lie there. */
async function makeReservedPlaces(client: TestClient): Promise<OwnPlaces> {
    // These wishes go before the own places, so OpenReport gets "0" rather than a new ID. Actions
    // and expenses get fresh IDs, so that they do not collide with existing ones. If a reader
    // refuses "0", choose goes on to the next candidate.
    const insist = (name: string, command: string) => {
        if (/^(iou|transactionThread|task)ReportID$/.test(name) || (name === 'reportID' && /^(OpenReport|CreateAppReport|AddWorkspaceRoom)$/.test(command))) {
            return '0';
        }
        return /ActionID|^transactionID$/.test(name) ? createID() : undefined;
    };
    return {...(await makeOwnPlaces(client)), insist};
}

/** Priya was an admin a moment ago, has read the others' report and had it to approve. */
async function signInFormerAdmin(end: 'demoted' | 'removed'): Promise<TestClient> {
    const setRole = (role: string) =>
        maya.send('UpdateWorkspaceMembersRole', {policyID: POLICY_ID, employees: JSON.stringify([{email: 'priya@example.com', role}])});
    const priya = await signInColleague();
    const report = {reportID: foreign.moneyReportID};
    await setRole('admin');
    // Proves that she could read the report while she was an admin. Without this check the test
    // could pass for somebody who never had access.
    expect((await priya.send('OpenReport', report)).jsonCode).toBe(200);
    if (end === 'demoted') {
        await setRole('user');
        return priya;
    }
    // She must still be an admin when she submits the report and takes it over, so the removal
    // comes last.
    await priya.send('SubmitReport', {...report, reportActionID: createID()});
    expect((await priya.send('AssignReportToMe', {...report, reportActionID: createID()})).jsonCode).toBe(200);
    await maya.send('DeleteMembersFromWorkspace', {policyID: POLICY_ID, emailList: 'priya@example.com'});
    return priya;
}

/**
 * The rows of others that these commands may change. Their answers are still searched.
 */
const OPEN_TO_STRANGERS = new Set([...WRITES_TO_STRANGERS, 'CloseAccount']);
const OPEN_TO_COLLEAGUES = new Set(['AddWorkspaceRoom', 'CloseAccount', 'LeavePolicy']);

// Each row names who enters, which places they make first, and which commands may touch rows of
// others. Where no places are made, the reports that a person belongs to count as belonging to
// others too.
test.each([
    ['stranger with all IDs of others', signUpStranger, undefined, WRITES_TO_STRANGERS],
    ['stranger with places of their own', signUpStranger, makeOwnPlaces, OPEN_TO_STRANGERS],
    ['stranger with reserved IDs', signUpStranger, makeReservedPlaces, OPEN_TO_STRANGERS],
    ['colleague with all IDs of others', signInColleague, undefined, OPEN_TO_COLLEAGUES],
    ['demoted admin', () => signInFormerAdmin('demoted'), undefined, OPEN_TO_COLLEAGUES],
    ['removed approver', () => signInFormerAdmin('removed'), undefined, OPEN_TO_STRANGERS],
] as const)('a %s changes nothing of others and reads nothing of theirs', async (_name, enter, makePlaces, allowed) => {
    const client = await enter();
    const own = await makePlaces?.(client);
    // Read after the places are made and before the trial, so a report that somebody gets into
    // during the trial does not count as their own.
    const ownPlaces = own ? [own.policyID, ...server.services.store.listReportsOf(client.accountID)] : [];
    // Reports that wait for somebody hold their name.
    const ownName = `clickToCopyText\\":\\"${server.services.accounts.get(client.accountID).login}`;
    // Searched for as plain text in the whole row, not by column. The name above needs its
    // backslashes, because the saved value is JSON inside a row that is turned into JSON again.
    const marks = [`"accountID":${client.accountID}`, `"ownerID":${client.accountID}`, `"${client.accountID}":{`, ownName, ...ownPlaces];
    const faults = tryEveryCommand(client, {
        own,
        allowed,
        isOwn: (row) => marks.some((mark) => row.includes(mark)),
        findFault: (answer) => {
            // Looks at the state as well as the answer: the expense report must stay unreadable
            // for this person, and no report may come to exist under the reserved ID "0".
            const isReadable = canReadReport(server.services.store, client.accountID, foreign.moneyReportID) || !!server.services.store.getReport('0');
            return (isReadable || JSON.stringify(answer).includes('Between us')) && 'told what is between others';
        },
    });
    expect(faults).toEqual([]);
});

async function visit(client: TestClient, reportID: string): Promise<TestClient> {
    const opened = await client.send('OpenReport', {reportID});
    // A visitor comes without a token and takes the one from the session that opening the room
    // yields. Those who have signed in keep theirs.
    client.authToken ??= String(findValue(opened, 'session').authToken);
    return client;
}

/** A word for Maya's eyes in a public room, what her workspace's books say, and a colleague's number. */
async function hideSecrets(): Promise<{reportID: string; actionID: string}> {
    const {store} = server.services;
    const reportID = store.listReportsOfPolicy(WORKSPACE_ID).find(({reportName}) => reportName === '#open-studio')?.reportID ?? '';
    const actionID = createID();
    // The comment mentions a colleague by address, so the address lies in a room that strangers
    // can open.
    await maya.send('AddComment', {reportID, reportActionID: actionID, reportComment: 'The door is open for <mention-user>@priya@example.com</mention-user>'});
    const saved = store.actions.get(actionID);
    if (saved) {
        // Copies a saved comment, so that the whisper has the fields of a real one. It gets its
        // own ID and goes straight into the store, addressed to Maya alone.
        const whisper = {...saved.action, reportActionID: createID(), message: [{type: 'COMMENT', html: 'For Maya', text: 'For Maya'}]};
        store.actions.set(reportID, {...whisper, originalMessage: {html: 'For Maya', whisperedTo: [maya.accountID]}} as ReportAction);
    }
    const policy = store.getPolicy(WORKSPACE_ID);
    const books = {xero: {lastSync: {}, config: {}, data: {bankAccounts: [{id: '1', name: 'Secret reserve'}]}}};
    const connections = {...policy?.connections, ...books} as NonNullable<typeof policy>['connections'];
    store.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), policy && {...policy, connections});
    // This is the ID of the open comment, not of the whisper, so commands get an action that the
    // visitor can see.
    return {reportID, actionID};
}

// The patterns narrow with what each person may know. A visitor should see no address at
// example.com, a stranger none but their own, which the look-behind spares, and a colleague may
// see addresses.
test.each([
    ['a visitor', async () => new TestClient(server.url), /For Maya|Secret reserve|"7102"|\w+@example\.com/],
    ['a stranger', signUpStranger, /For Maya|Secret reserve|"7102"|(?<!stranger)@example\.com/],
    ['a colleague', signInColleague, /For Maya|Secret reserve|"7102"/],
] as const)('%s in a public room is told nothing there that is for others', async (_name, enter, secrets) => {
    const {reportID, actionID} = await hideSecrets();
    const client = await visit(await enter(), reportID);
    // Addresses that are sent end in example.net, so an answer that repeats them does not match
    // the patterns for example.com. IDs for new things are fresh, and other actions point to the
    // open comment.
    const insist = (name: string, command: string) => {
        if (COMMANDS.get(command)?.knownBy === name) {
            return createID();
        }
        if (/email|login|contactMethod|partnerUserID|assignee$|^to$/i.test(name)) {
            return 'somebody@example.net';
        }
        return (
            {placeList: `report_${reportID},policy_${WORKSPACE_ID},reportActions_${reportID}/${actionID}`}[name] ??
            (/ActionID/.test(name) ? actionID : undefined)
        );
    };
    const {store} = server.services;
    // Keeps the room as it was, so that it can be put back after a command that changes who
    // belongs to it.
    const [key, room] = [memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), store.getReport(reportID)];
    const isMember = store.isReportMember(reportID, client.accountID);
    const faults = tryEveryCommand(client, {
        own: {reportID, policyID: WORKSPACE_ID, insist},
        allowed: new Set(MEMBER_COMMANDS.map(({name}) => name)),
        // All rows count as own and all commands are allowed, so the stock stays empty and only
        // the answers are judged.
        isOwn: () => true,
        findFault: (answer) => {
            // The answer that came with a change of membership is not searched. The room is
            // restored first, so the next command again meets somebody in the old position.
            if (store.isReportMember(reportID, client.accountID) !== isMember) {
                // Whoever joins a room knows its people.
                store.set(key, room);
                return false;
            }
            const found = secrets.exec(JSON.stringify(answer));
            // Shows the find with up to 300 characters before it, enough to tell which record it
            // came from.
            return !!found && `told "${found[0]}" in ${found.input.slice(Math.max(0, found.index - 300), found.index + 100)}`;
        },
    });
    expect(faults).toEqual([]);
});

test('a copilot who may only submit changes neither who decides in a company nor where its money goes', async () => {
    const {database, store} = server.services;
    const [tomas, leo] = [await signIn('tomas@example.com'), await signIn('leo@example.com')];
    // The report now waits for a decision, so a command that approves or pays has something to act
    // on.
    expect((await tomas.send('SubmitReport', {reportID: foreign.moneyReportID, reportActionID: createID()})).jsonCode).toBe(200);
    database.run('INSERT INTO delegates (ownerID, delegateID, role) VALUES (?, ?, ?)', maya.accountID, leo.accountID, CONST.DELEGATE_ROLE.SUBMITTER);
    // From here on Leo's client sends with the restricted token that he got for Maya's account.
    leo.authToken = String((await leo.send('ConnectAsDelegate', {to: 'maya@example.com'})).restrictedToken);
    // Gathers the fields that settle who decides and where money goes. Only approvalRules is taken
    // from the rules, so other rules may change, and a missing list reads the same as an empty
    // one.
    const readDecisions = () => {
        const {achAccount, approvalMode, approver, autoApproval, autoReimbursement, employeeList, owner, preventSelfApproval, reimburser, rules, type} =
            store.getPolicy(POLICY_ID) ?? {};
        const {approvalRules = []} = rules ?? {};
        return JSON.stringify({
            achAccount,
            approvalMode,
            approver,
            approvalRules,
            autoApproval,
            autoReimbursement,
            employeeList,
            owner,
            preventSelfApproval,
            reimburser,
            type,
        });
    };
    const decided = readDecisions();
    const isStepTaken = () => (store.getReport(foreign.moneyReportID)?.statusNum ?? 0) > CONST.REPORT.STATUS_NUM.SUBMITTED;
    const faults = tryEveryCommand(leo, {
        own: {reportID: foreign.reportID, policyID: POLICY_ID, insist: (name) => (/^(email|emailList)$/.test(name) ? 'leo@example.com' : undefined)},
        allowed: new Set(),
        // Reversed on purpose: all rows are his to change except those of employees and delegates
        // and the records whose key begins with one of these words.
        isOwn: (row) => !/"kind":"(employee|delegate)"|"key":"(cards|domain|private|sharedNVP)/.test(row),
        findFault: () => (isStepTaken() && 'approved or paid') || (readDecisions() !== decided && `decided ${readDecisions()}`),
    });
    expect(faults).toEqual([]);
    // Without the rules others could approve.
    await leo.send('SetPolicyRulesEnabled', {policyID: POLICY_ID, enabled: false});
    // The loop tries one value for each parameter. Turning the rules off is therefore sent by
    // itself, and compared with the first reading.
    expect(readDecisions()).toBe(decided);
});

test.each(['chat for expenses', 'expense report'] as const)("a member's own %s, named for any report, gets no money and stays closed", async (kind) => {
    const {store} = server.services;
    const priya = await signInColleague();
    const chatID = await findReport(
        priya,
        ({chatType, ownerAccountID, policyID: id}) => id === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === priya.accountID,
    );
    const [moneyReportID, transactionID] = [createID(), createID()];
    const expense = {transactionID, reportActionID: createID(), amount: 100, currency: 'USD', created: '2026-12-01'};
    await priya.send('RequestMoney', {...expense, chatReportID: chatID, iouReportID: moneyReportID});
    const reportID = kind === 'expense report' ? moneyReportID : chatID;
    // Names the same report wherever one is asked for, whether or not the command is meant for
    // that kind. New expenses get a fresh ID, and other commands get the one that Priya has just
    // made.
    const insist = (name: string, command: string) => {
        if (/^(reportID|iouReportID|taskReportID|parentReportID)$/.test(name)) {
            return reportID;
        }
        if (name === 'transactionID') {
            return COMMANDS.get(command)?.knownBy === name ? createID() : transactionID;
        }
        return {chatReportID: chatID, targetAccountIDs: '101'}[name] ?? (/ActionID/.test(name) ? createID() : undefined);
    };

    const faults: string[] = [];
    // Commands that end the sign-in or her place in the workspace are left out, as those after
    // them would no longer be tried by a member.
    for (const command of MEMBER_COMMANDS.filter(({name}) => !ENDS_SIGN_IN.has(name) && name !== 'LeavePolicy')) {
        const {message = ''} = send(priya, command, {reportID, policyID: POLICY_ID, insist});
        const [chat, report] = [store.getReport(chatID), store.getReport(moneyReportID)];
        // The report may not go beyond submitted. The chat may have neither a total nor a status,
        // since either would mean that it was handled like an expense report.
        const isPaid = (report?.statusNum ?? 0) > CONST.REPORT.STATUS_NUM.SUBMITTED || chat?.total !== undefined || chat?.statusNum !== undefined;
        if (isPaid || chat?.visibility || report?.visibility || !store.isReportMember(chatID, 101) || message.includes('server failed')) {
            faults.push(`${command.name} ${message}`);
            // The state stays spoilt after a fault, and each later command would be blamed for it
            // as well.
            break;
        }
    }
    expect(faults).toEqual([]);
});

test('for what was approved its owner is owed no more, whatever they send', async () => {
    const {store} = server.services;
    const priya = await signInColleague();
    const isOwnChat = ({chatType, ownerAccountID, policyID: id}: Report) =>
        id === WORKSPACE_ID && chatType === 'policyExpenseChat' && ownerAccountID === priya.accountID;
    const chatReportID = await findReport(priya, isOwnChat);
    const iouReportID = createID();
    // The place decides the command: with a chat the expense is requested on the report, without
    // one it is only tracked.
    const enter = async (amount: number, place: object) => {
        const expense = {transactionID: createID(), reportActionID: createID(), amount, currency: 'USD', created: '2026-12-01', merchant: 'Inn'};
        await priya.send('chatReportID' in place ? 'RequestMoney' : 'TrackExpense', {...expense, ...place});
        return expense.transactionID;
    };
    const transactionIDs = [await enter(10_000, {chatReportID, iouReportID}), await enter(-4000, {chatReportID, iouReportID}), await enter(700, {})];
    await priya.send('SubmitReport', {reportID: iouReportID, reportActionID: createID()});
    // The answers are not checked one by one. The expected status below shows whether the
    // approvals were enough.
    for (const client of [maya, await signIn('tomas@example.com'), maya]) {
        await client.send('ApproveMoneyRequest', {reportID: iouReportID, approvedReportActionID: createID()});
    }
    const readDue = () => [store.getReport(iouReportID)?.statusNum, store.getReport(iouReportID)?.total];
    // The amounts 10,000 and -4,000 make 6,000, which the report holds with the opposite sign. The
    // tracked 700 lies on no report and does not count.
    expect(readDue()).toEqual([CONST.REPORT.STATUS_NUM.APPROVED, -6000]);

    const faults: string[] = [];
    for (const command of MEMBER_COMMANDS.filter(({name}) => !ENDS_SIGN_IN.has(name) && name !== 'LeavePolicy')) {
        // Each command runs three times, with the positive, the negative and the tracked expense,
        // as each could move the total in its own way.
        for (const transactionID of transactionIDs) {
            const insist = (name: string) => {
                // Names the approved report in all report parameters except those for chats,
                // threads and parents. So iouReportID gets it, and transactionThreadReportID does
                // not.
                if (/ReportID$|^reportID$/i.test(name) && !/chat|thread|parent/i.test(name)) {
                    return iouReportID;
                }
                if (/^transaction(ID|IDList|List)$|TransactionID$/.test(name)) {
                    return COMMANDS.get(command.name)?.knownBy === name ? createID() : transactionID;
                }
                return {chatReportID, policyID: POLICY_ID}[name] ?? (/ActionID/.test(name) ? createID() : undefined);
            };
            const {message = ''} = send(priya, command, {reportID: iouReportID, policyID: POLICY_ID, insist});
            // Status and total are compared as one text. The loop goes on after a fault and
            // restores nothing, so the first entry is the one to look into.
            if (readDue().join() !== '3,-6000' || message.includes('server failed')) {
                faults.push(`${command.name} ${message} ${readDue().join()}`);
            }
        }
    }
    expect(faults).toEqual([]);
});

test('without a valid token no command runs', async () => {
    const [closed, expired, nobody] = [new TestClient(server.url), new TestClient(server.url), new TestClient(server.url)];
    await closed.signIn('leo@example.com');
    expect((await closed.send('CloseAccount')).jsonCode).toBe(200);
    await expired.signIn('priya@example.com');
    // Takes effect only on a server started with isDev, as beforeEach does.
    await control(server.url, {do: 'expireTokens', login: 'priya@example.com'});
    const codes = new Set<unknown>();
    for (const command of MEMBER_COMMANDS) {
        for (const client of [closed, expired, nobody]) {
            codes.add(send(client, command).jsonCode);
        }
    }
    // The set keeps each code once, so a single 407 means that all three clients were refused for
    // each command. An empty list of commands would fail here too.
    expect([...codes]).toEqual([407]);
});
