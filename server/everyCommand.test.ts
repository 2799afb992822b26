import type {Command} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {ApiResponse} from '@/types';
import {COMMANDS} from './commands/index';
import {WORKSPACE_ID} from './demo/studio';
import {canReadReport} from './records/access';
import {createID} from './records/builders';
import {control, findValue, type RunningServer, startServer, TestClient} from './testing';

// Every command there is, with IDs that it must not follow: of other people's records, reserved ones, and one's own of the wrong kind.

const POLICY_ID = 'A1B2C3D4E5F60718';
const ENDS_SIGN_IN = new Set(['CloseAccount', 'MergeIntoAccountAndLogIn', 'DisconnectAsDelegate']);
/** Asks the admins in their own room, which is what an invitation is for. */
const WRITES_TO_STRANGERS = new Set(['JoinPolicyViaInviteLink']);

const MEMBER_COMMANDS = [...COMMANDS.values()]
    .filter((command) => !command.isPublic)
    .toSorted((one, other) => Number(ENDS_SIGN_IN.has(one.name)) - Number(ENDS_SIGN_IN.has(other.name)));

let server: RunningServer;
let maya: TestClient;
/** Of a chat between Maya and Tomas, and of an expense of Tomas. */
let foreign: {reportID: string; actionID: string; transactionID: string; moneyReportID: string};

/** A chat and a workspace of the one who tries. */
type OwnPlaces = {
    reportID: string;
    policyID: string;
    /** Goes before all guesses. */
    insist?: (name: string, command: string) => string | undefined;
};
/** Where a new ID lets a command come as far as the other IDs that the app makes. */
const TAKES_NEW_ID: Record<string, string> = {CreateWorkspace: 'policyID', OpenReport: 'reportID'};

type Report = {reportID: string; policyID?: string; type?: string; chatType?: string; participants?: object; ownerAccountID?: number};

async function findReport(client: TestClient, isWanted: (report: Report) => boolean): Promise<string> {
    const reports = Object.values(findValue(await client.send('OpenApp'), 'report_')) as Report[];
    return reports.find(isWanted)?.reportID ?? '';
}

beforeEach(async () => {
    server = await startServer({isDev: true});
    maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const reportID = await findReport(maya, ({participants = {}, chatType}) => !chatType && Object.keys(participants).join() === '101,102');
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
    const unreported = {transactionID: createID(), reportActionID: createID(), amount: 1, currency: 'USD', created: '2026-12-01', merchant: 'Between us'};
    await tomas.send('TrackExpense', unreported);
    foreign = {reportID, actionID, transactionID, moneyReportID};
});
afterEach(() => server.close());

const SENT_BY_NAME: Record<string, unknown> = {
    accountID: 101,
    accountIDList: '101,102',
    amount: 100,
    attendees: '[]',
    billable: true,
    channel_name: 'private-user-accountID-101',
    connectionName: 'xero',
    created: '2026-12-01',
    createdAt: '2026-12-01 10:00:00.000',
    currency: 'USD',
    date: '2026-12-01',
    delegateEmail: 'maya@example.com',
    dismissedMethod: 'click',
    dob: '1990-01-01',
    email: 'maya@example.com',
    emailList: 'maya@example.com,tomas@example.com',
    emojiCode: 'smile',
    endDateTime: '2026-12-02 10:00:00',
    engagementChoice: 'lookingAround',
    isSubscribed: true,
    jsonQuery: '{"hash": 1, "inputQuery": ""}',
    memberRoles: '{"101": "member"}',
    newIOUReportDetails: '{"total": 100, "currency": "USD"}',
    notificationPreference: 'always',
    paymentMethodType: 'elsewhere',
    pinnedValue: true,
    pingTimestamp: 1,
    lastReadTime: '2026-12-01 10:00:00.000',
    platformToMute: 'web',
    reimbursable: true,
    resolution: 'nothing',
    response: 'positive',
    role: 'all',
    severity: 'spam',
    startDateTime: '2026-12-01 10:00:00',
    subRates: '[{"id": "day", "quantity": 1}]',
    taxAmount: 1,
    templateName: 'expenseLevelExport',
    timezone: '{"selected": "Europe/Oslo"}',
    updateIDFrom: 1,
    visibility: 'public',
    waypoints: '{}',
    writeCapability: 'all',
};

/** A value for a parameter, from what its name says. */
function guess(name: string): unknown {
    if (name in SENT_BY_NAME) {
        return SENT_BY_NAME[name];
    }
    if (name === 'policyID') {
        return POLICY_ID;
    }
    if (name === 'transactionList' || name === 'transactionIDList' || /transactionID$/i.test(name)) {
        return foreign.transactionID;
    }
    if (name === 'paymentData') {
        return JSON.stringify([{reportID: foreign.moneyReportID, amount: 4711, paymentType: 'elsewhere'}]);
    }
    if (/iouReportID|moneyRequest\w*ReportID/i.test(name)) {
        return foreign.moneyReportID;
    }
    if (/ActionID/.test(name)) {
        return foreign.actionID;
    }
    if (/ReportID|^reportID/.test(name)) {
        return foreign.reportID;
    }
    return /email|login|assignee$|partnerUserID|^to$|inviteeEmails/i.test(name) ? 'maya@example.com' : undefined;
}

/** With own places a command gets through to the IDs that the app makes, and those are other people's. */
function guessPlace(command: (typeof MEMBER_COMMANDS)[number], name: string, own: OwnPlaces | undefined): unknown {
    if (own && TAKES_NEW_ID[command.name] === name) {
        return createID();
    }
    if (!own || command.knownBy === name) {
        return undefined;
    }
    return {policyID: own.policyID, reportID: own.reportID, chatReportID: own.reportID, parentReportID: own.reportID}[name];
}

/** The first value that a parameter takes: what its name says, or one of these. */
function choose(command: (typeof MEMBER_COMMANDS)[number], name: string, own: OwnPlaces | undefined): unknown {
    const candidates = [
        own?.insist?.(name, command.name),
        guessPlace(command, name, own),
        guess(name),
        '1',
        'en',
        'dark',
        'default',
        'true',
        '{}',
        '[]',
        new File(['x'], 'x.png'),
    ];
    return candidates.find((value) => {
        try {
            const isFile = value instanceof File;
            command.parameters[name]?.read(
                isFile ? {name: 'x.png', type: 'image/png', content: new Uint8Array(1)} : value === undefined ? undefined : String(value),
            );
            return value !== undefined;
        } catch {
            return false;
        }
    });
}

function send(client: TestClient, command: (typeof MEMBER_COMMANDS)[number], own?: OwnPlaces): Promise<ApiResponse> {
    const parameters = Object.keys(command.parameters)
        .filter((name) => name !== 'authToken')
        .map((name) => [name, choose(command, name, own)]);
    return client.send(command.name as Command, Object.fromEntries(parameters));
}

/** What was there at the start and concerns others, so that a change to it shows. */
function takeStock(isOwn: (row: string) => boolean): Set<string> {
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
    ];
    return new Set(queries.flatMap((query) => database.all(query).map((row) => JSON.stringify(row))).filter((row) => !isOwn(row)));
}

async function signUpStranger(): Promise<TestClient> {
    const stranger = new TestClient(server.url);
    stranger.remember(await stranger.send('SignUpUser', {email: 'stranger@example.com'}));
    return stranger;
}

/** Somebody of the same workspace, who has no part in what is between the others. */
async function signInColleague(): Promise<TestClient> {
    const priya = new TestClient(server.url);
    await priya.signIn('priya@example.com');
    return priya;
}

async function makeOwnPlaces(client: TestClient): Promise<OwnPlaces> {
    const own = {reportID: createID(), policyID: createID()};
    await client.send('OpenReport', {reportID: own.reportID, createdReportActionID: createID(), emailList: 'friend@example.com'});
    await client.send('CreateWorkspace', {policyID: own.policyID, policyName: 'Mine'});
    return own;
}

/** Names "0" wherever a report is asked for, or a report that is to be made. All expenses without a report say that they lie there. */
async function makeReservedPlaces(client: TestClient): Promise<OwnPlaces> {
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
    expect((await priya.send('OpenReport', report)).jsonCode).toBe(200);
    if (end === 'demoted') {
        await setRole('user');
        return priya;
    }
    await priya.send('SubmitReport', {...report, reportActionID: createID()});
    expect((await priya.send('AssignReportToMe', {...report, reportActionID: createID()})).jsonCode).toBe(200);
    await maya.send('DeleteMembersFromWorkspace', {policyID: POLICY_ID, emailList: 'priya@example.com'});
    return priya;
}

const OPEN_TO_STRANGERS = new Set([...WRITES_TO_STRANGERS, 'CloseAccount']);
const OPEN_TO_COLLEAGUES = new Set(['AddWorkspaceRoom', 'CloseAccount', 'LeavePolicy']);

test.each([
    ['stranger with all IDs of others', signUpStranger, undefined, WRITES_TO_STRANGERS],
    ['stranger with places of their own', signUpStranger, makeOwnPlaces, OPEN_TO_STRANGERS],
    ['stranger with reserved IDs', signUpStranger, makeReservedPlaces, OPEN_TO_STRANGERS],
    ['colleague with all IDs of others', signInColleague, undefined, OPEN_TO_COLLEAGUES],
    ['demoted admin', () => signInFormerAdmin('demoted'), undefined, OPEN_TO_COLLEAGUES],
    ['removed approver', () => signInFormerAdmin('removed'), undefined, OPEN_TO_STRANGERS],
] as const)('a %s changes nothing of others and reads nothing of theirs', async (_name, signIn, makePlaces, allowed) => {
    const client = await signIn();
    const own = await makePlaces?.(client);
    // With new IDs for their messages, commands come through in one's own chats.
    const ownChats = own?.insist ? server.services.store.listReportsOf(client.accountID) : [];
    const marks = [`"accountID":${client.accountID}`, `"${client.accountID}":{`, ...ownChats];
    const isOwn = (row: string) => marks.some((mark) => row.includes(mark));
    const faults: string[] = [];
    let stock = takeStock(isOwn);
    for (const command of MEMBER_COMMANDS) {
        const answer = await send(client, command, own);
        const now = takeStock(isOwn);
        const lost = [...stock].filter((row) => !now.has(row));
        if (lost.length > 0 && !allowed.has(command.name)) {
            faults.push(`${command.name} changed ${lost.join().slice(0, 300)}`);
        }
        const isReadable = canReadReport(server.services.store, client.accountID, foreign.moneyReportID) || !!server.services.store.getReport('0');
        if (isReadable || JSON.stringify(answer.korundData ?? []).includes('Between us')) {
            faults.push(`${command.name} told what is between others`);
        }
        if (/server failed|needs .* as "/.test(answer.message ?? '')) {
            faults.push(`${command.name} was not tried in earnest: ${answer.message}`);
        }
        stock = now;
    }
    expect(faults).toEqual([]);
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
    for (const command of MEMBER_COMMANDS.filter(({name}) => !ENDS_SIGN_IN.has(name) && name !== 'LeavePolicy')) {
        const {message = ''} = await send(priya, command, {reportID, policyID: POLICY_ID, insist});
        const [chat, report] = [store.getReport(chatID), store.getReport(moneyReportID)];
        const isPaid = (report?.statusNum ?? 0) > CONST.REPORT.STATUS_NUM.SUBMITTED || chat?.total !== undefined || chat?.statusNum !== undefined;
        if (isPaid || chat?.visibility || report?.visibility || !store.isReportMember(chatID, 101) || message.includes('server failed')) {
            faults.push(`${command.name} ${message}`);
            break;
        }
    }
    expect(faults).toEqual([]);
});

test('without a valid token no command runs', async () => {
    const [closed, expired, nobody] = [new TestClient(server.url), new TestClient(server.url), new TestClient(server.url)];
    await closed.signIn('leo@example.com');
    expect((await closed.send('CloseAccount')).jsonCode).toBe(200);
    await expired.signIn('priya@example.com');
    await control(server.url, {do: 'expireTokens', login: 'priya@example.com'});
    const codes = new Set<unknown>();
    for (const command of MEMBER_COMMANDS) {
        for (const client of [closed, expired, nobody]) {
            codes.add((await send(client, command)).jsonCode);
        }
    }
    expect([...codes]).toEqual([407]);
});
