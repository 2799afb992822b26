/*
 * Checks which chats and people the option lists offer, in what order and with what marks. A test
 * first writes records to the store through signInWith, putRecords or Korund, then builds the list
 * with createOptionList and narrows it with a picker's config. Most expectations compare titles or
 * report IDs, so they lean on the fixed names, IDs and dates set up at the top. The order matters:
 * a list built before a write does not show that write.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {initDerivedValues} from '@/libs/KorundDerived';
import type {Report} from '@/types';
import {
    ADA,
    aComment,
    aDM,
    aGroup,
    anAnnounceRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoiceRoom,
    anIOUReport,
    aPerson,
    aPreviewAction,
    aRoom,
    aSelfDM,
    aTask,
    aThread,
    aWorkspace,
    BEN,
    EARLIER,
    LATER,
    MAYA,
    type Person,
    participantsOf,
    putRecords,
    type Records,
    signInWith,
    TOM,
    WORKSPACE_ID,
} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {
    createFilteredOptionList,
    createOptionList,
    filterAndOrderOptions,
    type GetOptionsConfig,
    getMemberInviteOptions,
    getSearchOptions,
    getValidOptions,
    type Option,
} from '.';

const {HIDDEN, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

startModel();
beforeAll(async () => {
    initDerivedValues();
});

const titles = (rows: readonly Option[] = []) => rows.map(({text}) => text);
/**
 * Builds the list anew on every call, so records written just before are seen and two calls in one
 * test may differ in config alone.
 */
const offer = (config?: GetOptionsConfig) => getValidOptions(createOptionList(), config);
/**
 * The number goes in without padding, so give two digits: 9 would yield "2024-04-9", which as text
 * sorts after "2024-04-29".
 */
const day = (date: number) => ({lastVisibleActionCreated: `2024-04-${date} 09:00:00.000`});
/**
 * The ID is "5" followed by the account ID, so Tom's chat is 5104 and does not overwrite the chat
 * with Ben, which is 1. Fields come last and can replace the ID and the participants.
 */
const aDMWith = (person: Person, fields?: Partial<Report>) => aDM({reportID: `5${person.accountID}`, participants: participantsOf([MAYA, person]), ...fields});

/**
 * The comment under which the thread hangs. It must be stored among the actions of report 4, the
 * room, and its text is the title by which the tables below know the thread.
 */
const QUESTION = aComment('Which paper?', {childReportID: '9', childVisibleActionCount: 1});

/** One of each kind, the latest first. */
const ACCOUNT = {
    workspaces: [aWorkspace()],
    reports: [
        aRoom(day(29)),
        aThread(aRoom(), QUESTION, day(28)),
        aGroup(day(27)),
        aTask(day(26)),
        anExpenseReport(day(25)),
        anExpenseChat(day(24)),
        aDM(day(23)),
        anAnnounceRoom({...day(22), writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS}),
        aSelfDM(day(21)),
    ],
    actions: {4: [QUESTION]},
} satisfies Records;

/**
 * Does not ask for the user's own space or for invoice rooms; a test that wants those adds the
 * flag itself.
 */
const ALL_KINDS = {
    includeMultipleParticipantReports: true,
    includeOwnedWorkspaceChats: true,
    includeThreads: true,
    includeTasks: true,
    includeMoneyRequests: true,
};

describe('what each picker gets', () => {
    // Signing in again before each test undoes what a test such as the one with made-up people has
    // added.
    beforeEach(() => signInWith(ACCOUNT));

    // Columns are the config, the expected chats and the expected people. Somebody whose chat is
    // listed is not repeated among the people: with Ben's chat offered, the people are Ada and
    // Tom. Where chats are off, or one chat is the limit and #design takes it, Ben moves back to
    // the people. In the page of three, two chats leave room for one person, Ada.
    it.each<[string, GetOptionsConfig, string[], string[]]>([
        ['a new chat', {includeSelfDM: true}, ['Ben Okafor', 'Maya Lind (you)'], ['Ada Novak', 'Tom Reyes']],
        ['an assignee', {includeCurrentUser: true}, ['Ben Okafor'], ['Ada Novak', 'Maya Lind', 'Tom Reyes']],
        ['a copilot', {excludeLogins: {[BEN.login]: true, [TOM.login]: false}}, [], ['Ada Novak', 'Tom Reyes']],
        ['an invitation', {includeRecentReports: false, selectedOptions: [{login: TOM.login}]}, [], ['Ada Novak', 'Ben Okafor']],
        ['a filter that keeps the chosen in place', {includeSelectedOptions: true, selectedOptions: [BEN]}, ['Ben Okafor'], ['Ada Novak', 'Tom Reyes']],
        [
            'a place to share in',
            {...ALL_KINDS, includeMoneyRequests: false, includeReadOnly: false, includePeople: false},
            ['#design', 'Which paper?', 'Ben, Maya, Tom', 'Order paper', "Maya Lind's expenses", 'Ben Okafor'],
            [],
        ],
        ['an expense for a workspace only', {includeP2P: false, includeOwnedWorkspaceChats: true}, ["Maya Lind's expenses"], []],
        ['one page', {...ALL_KINDS, maxElements: 3, maxRecentReportsToShow: 2}, ['#design', 'Which paper?'], ['Ada Novak']],
        ['somebody whose chat did not make the cut', {...ALL_KINDS, maxRecentReportsToShow: 1}, ['#design'], ['Ada Novak', 'Ben Okafor', 'Tom Reyes']],
    ])('%s', (_picker, config, chats, people) => {
        const {recentReports, personalDetails} = offer(config);
        expect([titles(recentReports), titles(personalDetails)]).toEqual([chats, people]);
    });

    it('the finder gets everything, the latest first, with the last message', () => {
        const {recentReports} = getSearchOptions({options: createOptionList()});
        // Holds because ACCOUNT lists its reports latest first; a report added there must keep the
        // dates falling. Index 6 below is the chat with Ben.
        expect(recentReports.map(({reportID}) => reportID)).toEqual(ACCOUNT.reports.map(({reportID}) => reportID));
        expect(recentReports[6]).toMatchObject({alternateText: 'Hello', isBold: false, icons: [{id: BEN.accountID}]});
    });

    it("an expense gets workspaces and the user's own space apart, and finds a workspace by its name", () => {
        const config = {includeOwnedWorkspaceChats: true, includeSelfDM: true, shouldSeparateSelfDMChat: true, shouldSeparateWorkspaceChat: true};
        // Set apart, the expense chat is titled by its workspace, "Studio", where the mixed list
        // calls it "Maya Lind's expenses". That is why "stud" finds it below, while the own space
        // and the chat with Ben drop out.
        expect(offer(config)).toMatchObject({
            workspaceChats: [{text: 'Studio', alternateText: 'Submits to Ben Okafor'}],
            selfDMChat: {reportID: '3'},
            recentReports: [{reportID: '1'}],
        });
        expect(offer({...config, searchString: 'stud'})).toMatchObject({workspaceChats: [{reportID: '7'}], selfDMChat: undefined, recentReports: []});
        expect(offer({...config, isPerDiemRequest: true}).workspaceChats).toEqual([]);
    });

    it('a person knows their chat, and nobody is offered who is only made up, a domain or the sender of notifications', async () => {
        const people = [
            aPerson(201, 'Made', 'Up', {isOptimisticPersonalDetail: true}),
            aPerson(202, 'Whole', 'Domain', {login: '+@example.com'}),
            aPerson(203, 'Note', 'Sender', {login: CONST.EMAIL.NOTIFICATIONS}),
            aPerson(204, 'Tom', 'Twice'),
        ];
        await putRecords({people});
        // Of the four added people none comes through. 204 is given no login here and is missing
        // too, though the title names just the other three.
        const {personalDetails} = getMemberInviteOptions(createOptionList().personalDetails);
        // The report ID tells whether a chat exists: Ben has chat 1, the others get an empty ID.
        expect(personalDetails.map(({accountID, reportID}) => [accountID, reportID])).toEqual([
            [ADA.accountID, ''],
            [BEN.accountID, '1'],
            [TOM.accountID, ''],
        ]);
    });
});

describe('where two rules about a report compete', () => {
    // Put next to a chat whose iouReportID points to it. The same pair is used twice, once with
    // the own workspace chats asked for and once without, to show that the block concerns expenses
    // and not chatting.
    const waiting = anIOUReport({isWaitingOnBankAccount: true});
    // Hidden for both members, which is how a thread that nobody follows is stored. It needs its
    // room and the question beside it.
    const hiddenThread = aThread(aRoom(), QUESTION, {participants: participantsOf([MAYA, BEN], HIDDEN)});
    const own = {includeOwnedWorkspaceChats: true};
    const invoicing = [aWorkspace({areInvoicesEnabled: true})];

    // The first report is the one in question.
    it.each<[string, Records, GetOptionsConfig, boolean, Person?]>([
        ['a pin does not let a group into a picker of people', {reports: [aGroup({isPinned: true})]}, {}, false],
        ['a pin does not bring the own space in', {reports: [aSelfDM({isPinned: true})]}, {}, false],
        ['the own expense chat needs no leave for groups', {reports: [anExpenseChat()]}, own, true],
        ["somebody else's does", {reports: [anExpenseChat()]}, own, false, ADA],
        ['and so does an archived one', {archived: [anExpenseChat()]}, own, false],
        ['leave for groups does not cover expense chats', {reports: [anExpenseChat()]}, {includeMultipleParticipantReports: true}, false],
        [
            'the preferred workspace shuts out the own chat in another',
            {reports: [anExpenseChat()]},
            {...own, isRestrictedToPreferredPolicy: true, preferredPolicyID: 'B'},
            false,
        ],
        ['but not in itself', {reports: [anExpenseChat()]}, {...own, isRestrictedToPreferredPolicy: true, preferredPolicyID: WORKSPACE_ID}, true],
        ['nor a chat with a person', {reports: [aDM()]}, {...own, isRestrictedToPreferredPolicy: true, preferredPolicyID: 'B'}, true],
        ['owning the chat is not being an admin', {reports: [anExpenseChat()]}, {...own, excludeNonAdminWorkspaces: true}, false],
        [
            'categorizing needs categories',
            {reports: [anExpenseChat()], workspaces: [aWorkspace({areCategoriesEnabled: false})]},
            {...own, action: 'categorize'},
            false,
        ],
        ['and has them', {reports: [anExpenseChat()]}, {...own, action: 'categorize'}, true],
        ['a payment that waits for a bank account stops more expenses', {reports: [aDM({iouReportID: waiting.reportID}), waiting]}, own, false],
        ['but not a chat', {reports: [aDM({iouReportID: waiting.reportID}), waiting]}, {}, true],
        ['an archived room can be found', {archived: [aRoom()]}, ALL_KINDS, true],
        ['but not written to', {archived: [aRoom()]}, {...ALL_KINDS, includeReadOnly: false}, false],
        ['an admin sends invoices in their room', {reports: [anInvoiceRoom()], workspaces: invoicing}, {includeInvoiceRooms: true}, true, ADA],
        ['not with invoices off', {reports: [anInvoiceRoom()]}, {includeInvoiceRooms: true}, false, ADA],
        ['nor does their receiver', {reports: [anInvoiceRoom()], workspaces: invoicing}, {includeInvoiceRooms: true}, false, TOM],
        ['a thread that is not followed is a thread', {reports: [hiddenThread, aRoom()]}, ALL_KINDS, true],
        ['unless those are left out', {reports: [hiddenThread, aRoom()]}, {...ALL_KINDS, excludeHiddenThreads: true}, false],
        ['a report is left out by its ID', {reports: [aDM()]}, {loginsToExclude: {1: true}}, false],
        ['where threads are offered, no login is', {reports: [aDM()]}, {includeThreads: true, excludeLogins: {[BEN.login]: true}}, true],
        [
            'but for the sender of notifications',
            {reports: [aDM()], people: [{...BEN, login: CONST.EMAIL.NOTIFICATIONS}]},
            {...ALL_KINDS, excludeLogins: {[CONST.EMAIL.NOTIFICATIONS]: false}},
            false,
        ],
    ])('%s', async (...[, records, config, isOffered, person]) => {
        // A row's records replace the defaults key by key and are not merged: a row that gives
        // workspaces loses the plain one, and must bring all it needs. A row without a person
        // signs in the default user.
        await signInWith({workspaces: [aWorkspace()], actions: {4: [QUESTION]}, ...records}, person);
        // Archived reports sit under their own key, so the report in question is the first of
        // whichever key the row uses. Further reports, such as the room of a thread, have to come
        // after it.
        const reportID = (records.reports ?? records.archived)?.[0]?.reportID;
        expect(offer(config).recentReports.some((row) => row.reportID === reportID)).toBe(isOffered);
    });

    it.each<[string, Partial<Report>, GetOptionsConfig, Partial<Option>]>([
        ['unread is bold', {lastReadTime: EARLIER}, {shouldUnreadBeBold: true}, {isUnread: true, isBold: true}],
        ['unless muted', {lastReadTime: EARLIER, participants: participantsOf([MAYA, BEN], MUTE)}, {shouldUnreadBeBold: true}, {isBold: false}],
        ['an error has its dot', {errorFields: {createChat: {1: 'No'}}}, {}, {brickRoadIndicator: 'error'}],
        ['unless dots are off', {errorFields: {createChat: {1: 'No'}}}, {showRBR: false}, {brickRoadIndicator: null}],
        ['a mention has none', {lastReadTime: EARLIER, lastMentionedTime: LATER}, {}, {brickRoadIndicator: null}],
        ['unless asked for', {lastReadTime: EARLIER, lastMentionedTime: LATER}, {shouldShowGBR: true}, {brickRoadIndicator: 'info'}],
    ])('%s', async (_rule, fields, config, expected) => {
        await signInWith({reports: [aDM(fields)]});
        // The bold default is switched off first so that isBold reflects the unread state; a row's
        // config can still override it. Matching against an array of one also demands that the
        // chat is the sole row.
        expect(offer({shouldBoldTitleByDefault: false, ...config}).recentReports).toMatchObject([expected]);
    });

    // An existing chat with the manager outweighs having turned the test down: the last row offers
    // them although the dismissal is stored. An empty betas list differs from leaving betas out,
    // which means having the beta.
    it.each<[string, {betas?: string[]; isDismissed?: boolean; hasChat?: boolean; isMember?: boolean}, boolean]>([
        ['a newcomer', {}, true],
        ['without the beta', {betas: []}, false],
        ['a member of a workspace', {isMember: true}, false],
        ['who has turned the test down', {isDismissed: true}, false],
        ['who has taken it', {isDismissed: true, hasChat: true}, true],
    ])('the manager for test receipts: %s', async (_who, {betas = [CONST.BETAS.NUVO_PROBEWICK], isDismissed, hasChat, isMember}, isOffered) => {
        const manager = aPerson(CONST.ACCOUNT_ID.PROBEWICK, 'Test', 'Manager', {login: CONST.EMAIL.PROBEWICK});
        await signInWith({people: [manager], reports: hasChat ? [aDMWith(manager)] : [], workspaces: isMember ? [aWorkspace()] : []});
        await Korund.set(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, isDismissed ? {scanTestTooltip: EARLIER} : {});
        // Chats are switched off so that the manager is looked for among the people even in the
        // row where a chat with them exists.
        const isFound = (canShowProbewick: boolean) =>
            titles(offer({betas, canShowProbewick, includeRecentReports: false}).personalDetails).includes('Test Manager');
        // Without canShowProbewick the answer must be no in every row, whatever the other
        // conditions say.
        expect([isFound(true), isFound(false)]).toEqual([isOffered, false]);
    });
});

describe('searching', () => {
    const ZOE = aPerson(205, 'Zoë', "O'Neill-Smith", {login: 'joann@example.org'});
    const PHONE = aPerson(206, 'Pat', 'Phone', {login: `+12025550123${CONST.SMS.DOMAIN}`});

    beforeEach(async () => {
        await signInWith({...ACCOUNT, people: [ZOE, PHONE]});
        // A second login of the signed-in user. Searching for it must neither find nor invite
        // anybody.
        await Korund.set(KORUNDKEYS.LOGIN_LIST, {'second@example.org': {partnerUserID: 'second@example.org'}});
    });

    // Columns are the typed text, the titles found and the login offered as an invitation, if any.
    // Words may come in any order, and case, accents, apostrophes and hyphens do not count, so
    // "ONEILLSMITH  zo" finds Zoë; yet all words must fit the same entry, so "zoe okafor" finds
    // nobody. A number without a country code gets one: "202 555 0199" becomes +12025550199. Dates
    // consist of digits as well, but are not taken for phone numbers.
    it.each<[string, string[], string?]>([
        ['zoe', ["Zoë O'Neill-Smith"]],
        ['ONEILLSMITH  zo', ["Zoë O'Neill-Smith"]],
        ['zoe okafor', []],
        ['(202) 555-0123', ['Pat Phone']],
        ['studio', ['#design', '#announce']],
        ['ben', ['Ben Okafor', 'Ben, Maya, Tom', "Maya Lind's expenses"]],
        ['joann@example.org', ["Zoë O'Neill-Smith"]],
        [' Ann@example.org ', [], 'ann@example.org'],
        ['202 555 0199', [], '+12025550199'],
        ['2026-12-23', [], undefined],
        ['23.12.2026', [], undefined],
        ['second@example.org', []],
        ['+@example.org', []],
        [CONST.EMAIL.NOTIFICATIONS, []],
    ])('"%s"', (...[searchString, found, invited]) => {
        // Chats and people are joined, chats first, so a row does not say in which of the two a
        // title was found.
        const {recentReports, personalDetails, userToInvite} = offer({...ALL_KINDS, searchString, includeUserToInvite: true});
        expect([titles([...recentReports, ...personalDetails]), userToInvite?.login]).toEqual([found, invited]);
    });

    it('invites nobody who is the user, left out or chosen, in whatever form a number is written', () => {
        const invite = (searchString: string, config?: GetOptionsConfig) => offer({searchString, includeUserToInvite: true, ...config}).userToInvite;
        expect(invite(MAYA.login)).toBeNull();
        expect(invite(TOM.login, {excludeLogins: {[TOM.login]: true}})).toBeNull();
        // The chosen person's login has a country code and the SMS domain, the typed text has
        // neither. Both have to be brought to one form before they are compared.
        expect(invite('2025550123', {selectedOptions: [PHONE]})).toBeNull();
        expect(invite('grandma', {shouldAcceptName: true})).toMatchObject({text: 'grandma', login: '', isOptimisticAccount: true});
    });

    it('ranks the own space, the typed login, people, groups, rooms, and threads last where rooms are preferred', () => {
        const all = offer({...ALL_KINDS, includeSelfDM: true, includeTasks: false, includeMoneyRequests: false, includeOwnedWorkspaceChats: false});
        const ids = (config: GetOptionsConfig) => filterAndOrderOptions(all, '', undefined, undefined, config).recentReports.map(({reportID}) => reportID);
        // In turn the own space, the chat with Ben, the group, the two rooms and the thread. The
        // thread dates from the 28th and Ben's chat from the 23rd, so kind outweighs date here.
        expect(ids({preferChatRoomsOverThreads: true})).toEqual(['3', '1', '2', '4', '6', '9']);
        // Tom has no chat in this account. With sorting by type he is moved from the people into
        // the chats and stands before the group that contains him.
        expect(titles(filterAndOrderOptions(all, 'tom', undefined, undefined, {sortByReportTypeInSearch: true}).recentReports)).toEqual([
            'Tom Reyes',
            'Ben, Maya, Tom',
        ]);
    });

    it('puts the exact login before a later chat, and archived chats after all others', async () => {
        // This login begins with Ben's whole login, so searching for Ben's matches both people.
        // The chat is also the later one, which by date alone would put it first.
        const longer = aPerson(207, 'Ben', 'Abroad', {login: `${BEN.login}.au`});
        await putRecords({people: [longer], reports: [aDMWith(longer, day(30))], archived: [aDMWith(TOM, day(31))]});
        expect(titles(offer({searchString: BEN.login}).recentReports)).toEqual(['Ben Okafor', 'Ben Abroad']);
        // Tom's chat carries the latest date of all, 31, and still comes last because it is
        // archived.
        expect(offer().recentReports.map(({accountID}) => accountID)).toEqual([207, BEN.accountID, TOM.accountID]);
    });

    it('for an expense: the active workspace, then where the latest one went, then the rest', async () => {
        const report = anIOUReport();
        // The preview in chat 1 and the expense in report 11 make Ben's chat the place of the
        // latest expense. Tom's chat is given a later date, the 30th, so that a mere sort by date
        // would fail.
        await putRecords({reports: [report, aDMWith(TOM, day(30))], actions: {1: [aPreviewAction(report)], 11: [anExpenseAction(anExpense(report))]}});
        const ids = (config?: GetOptionsConfig) =>
            offer({includeOwnedWorkspaceChats: true, action: 'create', preferRecentExpenseReports: true, ...config})
                .recentReports.map(({reportID}) => reportID)
                .join();
        await Korund.set(KORUNDKEYS.NVP_ACTIVE_POLICY_ID, WORKSPACE_ID);
        // The active workspace is set for both calls, but moves its chat 7 to the front just where
        // preferPolicyExpenseChat asks for it. Otherwise Ben's chat 1 leads, and Tom's 5104 is
        // last both times.
        expect([ids(), ids({preferPolicyExpenseChat: true})]).toEqual(['1,7,5104', '7,1,5104']);
    });
});

describe('the entries', () => {
    beforeEach(() => signInWith(ACCOUNT));

    it('follow a rename, and all others stay the objects that they were', async () => {
        const before = createOptionList();
        await Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[TOM.accountID]: {displayName: 'Aaron Reyes', firstName: 'Aaron'}});
        const after = createOptionList();
        // Looks entries up by identity, so an entry rebuilt with equal content would count as
        // changed. Renaming Tom may replace his own entry and that of the group he is in, and no
        // others.
        const changed = (kind: 'personalDetails' | 'reports') => titles(after[kind].filter((entry) => !before[kind].includes(entry)));
        expect([changed('reports'), changed('personalDetails')]).toEqual([['Aaron, Ben, Maya'], ['Aaron Reyes']]);
        // People are sorted by name, and the new name puts Tom before Ada.
        expect(after.personalDetails[0]?.accountID).toBe(TOM.accountID);
    });

    it('leave out a report without anybody in it, and are gone with the account', async () => {
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '1'), aDM({participants: {}}));
        expect(createOptionList().reports).toHaveLength(ACCOUNT.reports.length - 1);
        // Entries are reused between calls, as the rename test shows, so clearing the store has to
        // empty the list too, or the next account would see those of the last.
        await Korund.clear();
        expect(createOptionList()).toEqual({reports: [], personalDetails: []});
    });

    it('can be limited to the latest reports', () => {
        // The limit keeps the two latest reports, of the 29th and the 28th. Turning off includeP2P
        // empties the people.
        const {reports, personalDetails} = createFilteredOptionList({maxRecentReports: 2, includeP2P: false});
        expect([titles(reports), personalDetails]).toEqual([['#design', 'Which paper?'], []]);
    });
});
