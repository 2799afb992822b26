import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Report} from '@/types';
import {joinAccount} from '../accounts/joinAccount';
import {buildChat, buildComment} from '../records/builders';
import type {Records} from '../records/Records';
import {addMembers, buildRoom, createWorkspace} from '../records/workspace';
import type {Services} from '../Services';
import {addBanking} from './banking';
import {writeConversation} from './conversation';
import {addDemoReport} from './expenses';
import {addFestival, buildDestination, buildUnit} from './festival';
import {addDemoFiles} from './files';
import {addArchivedRoom, addInspirationRoom} from './inspiration';
import {DEMO_PEOPLE, type DemoLogin} from './people';
import {addErrandsRoom} from './tasks';
import {addYearOfExpenses} from './year';

const {COLLECTION} = KORUNDKEYS;
const {ACTIONS, STATE_NUM, STATUS_NUM} = CONST.REPORT;

const MINUTE_MS = 60_000;
const DAY_MINUTES = 24 * 60;
const FIRST_ACCOUNT_ID = 101;
export const WORKSPACE_ID = 'A1B2C3D4E5F60718';
const PER_DIEM_UNIT_ID = 'A1B2C3D4E5F60002';

type Message = [login: DemoLogin, html: string];

/** The demo: a design studio of three with a workspace, a friend, chats long enough to scroll, and expense reports in several states. */
export function fillStudio(services: Services, records: Records): void {
    const now = services.clock.now();
    const ago = (minutes: number) => getDBTime(now - minutes * MINUTE_MS);
    const day = (daysAgo: number) => ago(daysAgo * DAY_MINUTES).slice(0, 10);
    const ids = joinPeople(services, records, ago(60 * DAY_MINUTES));
    const person = (login: DemoLogin) => ({accountID: ids[login], login});
    const maya = person('maya@example.com');
    const tomas = person('tomas@example.com');
    const priya = person('priya@example.com');

    /** The messages end at a given time, some minutes apart. */
    const chat = (report: Report, messages: Message[], endedMinutesAgo: number) => {
        records.createReport(
            report,
            messages.map(([login, html], index) => buildComment(ago(endedMinutesAgo + (messages.length - 1 - index) * 7), ids[login], html)),
        );
        markRead(records, report, ago(0));
    };

    const policy = createWorkspace(
        records,
        {policyID: WORKSPACE_ID, name: 'Larkspur Studio', currency: CONST.CURRENCY.USD, owner: maya},
        ago(58 * DAY_MINUTES),
    );
    addMembers(
        records,
        policy,
        [
            {...tomas, role: CONST.POLICY.ROLE.ADMIN},
            {...priya, submitsTo: maya.login},
        ],
        ago(57 * DAY_MINUTES),
    );
    // The festival has per diems too, so that one is asked for which.
    const perDiems = {customUnitID: PER_DIEM_UNIT_ID, name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel'};
    records.merge(memberKey(COLLECTION.POLICY, WORKSPACE_ID), {
        arePerDiemRatesEnabled: true,
        customUnits: {[PER_DIEM_UNIT_ID]: buildUnit(perDiems, [buildDestination('A1B2C3D4E5F60021', 'New England', CONST.CURRENCY.USD, 6000)])},
    });
    for (const {accountID} of [maya, tomas, priya]) {
        records.setOwn(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, WORKSPACE_ID, accountID);
    }

    // Chats
    const lines = writeConversation().map(({isFirst, html}): Message => [isFirst ? maya.login : priya.login, html]);
    const longChat = buildChat(ago(50 * DAY_MINUTES), [maya.accountID, priya.accountID]);
    records.createReport(
        longChat,
        lines.map(([login, html], index) => buildComment(ago(42 + (lines.length - 1 - index) * 190), ids[login], html)),
    );
    markRead(records, longChat, ago(41));
    // Something new for Maya to find.
    records.mergeOwn(memberKey(COLLECTION.REPORT, longChat.reportID), {lastReadTime: ago(60)}, maya.accountID);
    chat(
        buildChat(ago(20 * DAY_MINUTES), [maya.accountID, tomas.accountID]),
        [
            [tomas.login, 'The October books are closed. We are 4% under budget.'],
            [maya.login, 'That is lovely news. Thank you, Tomas!'],
            [tomas.login, "One thing: Priya's hotel in Lisbon has no receipt yet."],
        ],
        95,
    );
    chat(
        buildChat(ago(30 * DAY_MINUTES), [maya.accountID, ids['leo@example.com']]),
        [
            ['leo@example.com', 'Are you two still coming on Saturday?'],
            [maya.login, 'Of course! Shall we bring dessert?'],
            ['leo@example.com', 'Please do. Something with lemon 🍋'],
        ],
        4 * 60,
    );
    const concertChat = buildChat(ago(12 * DAY_MINUTES), [priya.accountID, ids['leo@example.com']]);
    chat(
        concertChat,
        [
            [priya.login, 'I still owe you for the concert tickets.'],
            ['leo@example.com', 'No hurry. Best evening in months.'],
        ],
        26 * 60,
    );
    addDemoFiles(services.files, records, concertChat.reportID, ids['leo@example.com'], (index) => ago(27 * 60 - index));
    chat(
        buildChat(ago(9 * DAY_MINUTES), [maya.accountID, tomas.accountID, priya.accountID], {
            chatType: CONST.REPORT.CHAT_TYPE.GROUP,
            reportName: 'Studio lunch',
            ownerAccountID: priya.accountID,
        }),
        [
            [priya.login, 'Soup or noodles today?'],
            [tomas.login, 'Noodles.'],
            [maya.login, 'Noodles! I have a call until 12:20.'],
        ],
        18,
    );
    chat(
        buildRoom(policy, '#design', [maya.accountID, priya.accountID], ago(40 * DAY_MINUTES), {description: 'Work in progress. Show it early.'}),
        [
            [priya.login, 'New type scale for the clinic: <strong>18 / 24 / 40</strong>. Too big?'],
            [maya.login, 'Just right. Keep the long lines shorter, though.'],
        ],
        3 * DAY_MINUTES,
    );
    chat(
        buildRoom(policy, '#open-studio', [maya.accountID, priya.accountID], ago(25 * DAY_MINUTES), {
            visibility: CONST.REPORT.VISIBILITY.PUBLIC,
            description: 'Everybody with the link can read here.',
        }),
        [
            [maya.login, 'Our doors are open on Friday from four. Come and see what we are working on!'],
            [priya.login, 'There will be cake 🍰'],
        ],
        30 * 60,
    );

    const studio = {policy, ago, maya: maya.accountID, tomas: tomas.accountID, priya: priya.accountID, leo: ids['leo@example.com']};
    addInspirationRoom(records, studio);
    addArchivedRoom(records, studio);
    addErrandsRoom(records, studio);

    // Expenses
    const shared = {files: services.files, chat: findExpenseChat(records, priya.accountID), ownerAccountID: priya.accountID, managerID: maya.accountID};
    const submitted = {by: priya.accountID, actionName: ACTIONS.TYPE.SUBMITTED, stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED};
    addDemoReport(records, {
        ...shared,
        created: ago(20 * DAY_MINUTES),
        expenses: [
            {merchant: 'Pico Print', amount: 12_640, category: 'Materials', day: day(21), comment: 'Proofs for Harbour Tea'},
            {merchant: 'City Cabs', amount: 2350, category: 'Travel', day: day(21)},
        ],
        steps: [
            {...submitted, at: ago(19 * DAY_MINUTES)},
            {by: maya.accountID, at: ago(18 * DAY_MINUTES), actionName: ACTIONS.TYPE.APPROVED, stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED},
            {
                by: maya.accountID,
                at: ago(17 * DAY_MINUTES),
                actionName: ACTIONS.TYPE.MARKED_REIMBURSED,
                stateNum: STATE_NUM.APPROVED,
                statusNum: STATUS_NUM.REIMBURSED,
            },
        ],
    });
    addDemoReport(records, {
        ...shared,
        created: ago(5 * DAY_MINUTES),
        expenses: [
            {merchant: 'Hotel Miradouro', amount: 38_700, category: 'Travel', day: day(6), comment: 'Workshop in Lisbon, two nights', hasReceipt: false},
            {merchant: 'Atlantic Rail', amount: 6420, category: 'Travel', day: day(6)},
            {merchant: 'Tasca do Porto', amount: 5180, category: 'Meals and Entertainment', day: day(5), comment: 'Dinner with Juniper Hotel'},
        ],
        steps: [{...submitted, at: ago(4 * DAY_MINUTES)}],
    });
    addDemoReport(records, {
        ...shared,
        created: ago(DAY_MINUTES),
        expenses: [
            {merchant: 'Paper & Co', amount: 4275, category: 'Office Supplies', day: day(1), comment: 'Sketchbooks'},
            // Without a category, so that there is a problem to see.
            {merchant: 'Corner Coffee', amount: 1160, category: '', day: day(1)},
        ],
    });
    // One purchase entered twice, so that there are duplicates to review.
    addDemoReport(records, {
        ...shared,
        chat: findExpenseChat(records, tomas.accountID),
        ownerAccountID: tomas.accountID,
        created: ago(40 * DAY_MINUTES),
        expenses: [
            {merchant: 'Northlight Frames', amount: 8840, category: 'Materials', day: day(41), comment: 'Frames for the hallway'},
            {merchant: 'Northlight Frames Ltd', amount: 8840, category: 'Office Supplies', day: day(41)},
        ],
    });
    // She is in nearly as many chats as bring focus mode, and a few new expenses would empty her inbox.
    records.setOwn(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true, maya.accountID);

    const festival = addFestival(records, {maya, tomas, priya}, ago(56 * DAY_MINUTES));
    addYearOfExpenses(services, records, {studio: policy, festival, adminIDs: [maya.accountID, tomas.accountID], tomas: tomas.accountID});
    addBanking(records, studio);
}

function joinPeople(services: Services, records: Records, joined: string): Record<DemoLogin, number> {
    const entries = DEMO_PEOPLE.map(({login, displayName, firstName, lastName, timezone}, index) => {
        const accountID = FIRST_ACCOUNT_ID + index;
        services.database.run('INSERT INTO accounts (accountID, login, isValidated) VALUES (?, ?, 1)', accountID, login);
        services.store.setDetails(accountID, {
            accountID,
            login,
            displayName,
            firstName,
            lastName,
            avatar: '',
            timezone: {selected: timezone, automatic: true},
            validated: true,
        });
        joinAccount({accounts: services.accounts, now: joined, recordsOf: () => records.as(accountID)}, services.accounts.get(accountID));
        // They have been here for a while.
        records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true}, accountID);
        return [login, accountID] as const;
    });
    // One entry for each of the people.
    return Object.fromEntries(entries) as Record<DemoLogin, number>;
}

function markRead(records: Records, {participants = {}, reportID}: Report, lastReadTime: string): void {
    for (const accountID of Object.keys(participants)) {
        records.mergeOwn(memberKey(COLLECTION.REPORT, reportID), {lastReadTime}, Number(accountID));
    }
}

function findExpenseChat({store}: Records, ownerAccountID: number): Report {
    const chat = store
        .listReportsOf(ownerAccountID)
        .map((reportID) => store.getReport(reportID))
        .find(
            (report) =>
                report?.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && report.ownerAccountID === ownerAccountID && report.policyID === WORKSPACE_ID,
        );
    if (!chat) {
        throw new Error(`Account ${ownerAccountID} has no workspace chat. Add it to the workspace first.`);
    }
    return chat;
}
