/*
 * Checks what the rows say and how the chosen ones are handled, along with the small helpers for
 * headers, order, search and required categories or tags. The tests of messages and rows first
 * fill the records through signInWith with a few built reports, then compare what one function
 * makes of them. Maya is the signed-in user unless another is given. The helpers that work on
 * plain values need no sign-in. Actions are filed under the ID of the report they belong to, so
 * those keys have to agree with what the builders make.
 */
import {CONST} from '@/CONST';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import type {Message, Report, ReportAction} from '@/types';
import {
    ADA,
    aComment,
    aCreatedAction,
    aDM,
    aGroup,
    anAction,
    anAnnounceRoom,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoiceRoom,
    anIOUReport,
    aRoom,
    aSelfDM,
    aTask,
    aThread,
    aWorkspace,
    BEN,
    EARLIER,
    LATER,
    MAYA,
    signInWith,
    TOM,
} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {
    createOptionFromReport,
    formatSectionsFromSearchTerm,
    getFilteredRecentAttendees,
    getHeaderMessage,
    getLastActorDisplayNameFromLastVisibleActions,
    getLastMessageTextForReport,
    getParticipantsOption,
    getReportDisplayOption,
    getReportOption,
    hasEnabledOptions,
    isDisablingOrDeletingLastEnabledCategory,
    isDisablingOrDeletingLastEnabledTag,
    isMakingLastRequiredTagListOptional,
    isSearchStringMatchUserDetails,
    optionsOrderAndGroupBy,
    optionsOrderBy,
    shouldShowLastActorDisplayName,
    toggleOptionInSelection,
} from '.';

const {TYPE} = CONST.REPORT.ACTIONS;

startModel();

describe('the last message', () => {
    const older = aComment('Older', {reportActionID: '1', created: EARLIER});
    // The text 'Secret' stays unless a case replaces it, so a message that should be hidden or
    // passed over would give itself away by that word.
    const withMessage = (fields: Partial<Message>) => aComment('', {message: [{type: 'COMMENT', html: 'Secret', text: 'Secret', ...fields}]});
    const attachment = {html: `<img src="a.png" ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="a.png" />`, text: CONST.ATTACHMENT_MESSAGE_TEXT};

    it.each<[string, ReportAction[], string, Partial<Report>?]>([
        ['is plain text on one line', [older, aComment('<strong>a</strong> &lt;b&gt;<br />c')], 'a <b> c'],
        ['names who is mentioned', [aComment(`Ask <mention-user accountID="${BEN.accountID}"/>`)], 'Ask @ben'],
        ['names a colleague who was mentioned by login', [aComment(`Ask <mention-user>@${BEN.login}</mention-user>?`)], 'Ask @ben?'],
        ['tells who has paid', [older, anAction(TYPE.IOU, {type: 'pay', paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE})], 'You: marked as paid'],
        ['words an event', [older, anAction(TYPE.TASK_COMPLETED)], 'marked as complete'],
        ['names a file', [withMessage(attachment)], '[Attachment]'],
        ['calls a deleted task one', [withMessage({html: '', text: '', taskReportID: '9', isDeletedParentAction: true})], 'Deleted task'],
        ['keeps what a moderator hides', [withMessage({moderationDecision: {decision: CONST.MODERATION.MODERATOR_DECISION_HIDDEN}})], 'Hidden message'],
        ['passes over a whisper', [older, withMessage({whisperedTo: [MAYA.accountID]})], 'Older'],
        ['passes over what is being deleted', [older, aComment('Oops', {pendingAction: 'delete'})], 'Older'],
        ["is the report's own where no message is loaded", [], 'Hello'],
        ['and where only older ones are', [older], 'Hello'],
        ['is not a step that was refused', [older, anAction(TYPE.REOPENED, undefined, {errors: {1: 'No'}})], 'Older', {lastMessageText: 'Older'}],
        ['is empty in a new chat', [aCreatedAction()], '', {lastMessageText: ''}],
    ])('%s', async (...[, actions, expected, fields]) => {
        // The chat's own last message is 'Hello' unless a case gives another. With `older` alone
        // that text wins, but with a newer whisper after it the answer is 'Older'.
        const report = aDM(fields);
        await signInWith({reports: [report], actions: {1: actions}});
        expect(getLastMessageTextForReport({report})).toBe(expected);
    });

    it('of a report whose one trip has no price yet is not the sum that was sent with it', async () => {
        // The stored sum is there to be ignored: with a spend of 0 and waypoints still being
        // added, the answer has to be 'Pending...' and not 'submitted $0.00'.
        const report = anExpenseReport({spend: 0, lastMessageText: 'submitted $0.00'});
        const trip = anExpense(report, {spend: 0, pendingFields: {waypoints: 'add'}});
        await signInWith({reports: [report, anExpenseChat()], expenses: [trip], actions: {12: [anExpenseAction(trip)]}});
        expect(getLastMessageTextForReport({report})).toBe('Pending...');
    });

    it("of a report with nothing but one expense is the expense's, not what the server has written down", async () => {
        const report = anIOUReport({lastMessageText: 'written down'});
        const expense = anExpense(report);
        await signInWith({reports: [report, aDM()], expenses: [expense], actions: {[report.reportID]: [anExpenseAction(expense)]}});
        expect(getLastMessageTextForReport({report})).toBe('$25.00 for Corner Cafe');
    });

    it("of a report with one expense may stand in the expense's thread", async () => {
        const report = anExpenseReport();
        const expense = anExpense(report);
        // Report 12 holds the expense, and 30500 is the thread under it. The comment there comes
        // later, so both the author and the text must be taken from the thread; the report's own
        // actions alone would miss Ben.
        const actions = {12: [anExpenseAction(expense)], 30500: [aComment('Which client?', {created: LATER, actorAccountID: BEN.accountID})]};
        await signInWith({reports: [report, anExpenseChat()], expenses: [expense], actions});
        expect([getLastActorDisplayNameFromLastVisibleActions(report, MAYA), getLastMessageTextForReport({report})]).toEqual(['Ben', 'Which client?']);
    });

    // The other person goes unnamed in a chat of two, where it can be nobody else, but is named in
    // a group. The user is named in a chat of two as well, though not in their own space.
    it.each([
        ['the user in a chat of two', aDM(), MAYA, true],
        ['the other one there', aDM(), BEN, false],
        ['the other one in a group', aGroup(), BEN, true],
        ['the user in their own space', aSelfDM(), MAYA, false],
    ])('is led by its author: %s', async (_who, report, actor, isShown) => {
        await signInWith({reports: [report], actions: {[report.reportID]: [aComment()]}});
        expect(shouldShowLastActorDisplayName(report, actor)).toBe(isShown);
    });
});

describe('the second line', () => {
    const question = aComment('Which paper?', {childReportID: '9'});

    // Without a preview, with one, and with one where the workspace's name is forced.
    it.each([
        ['a person', aDM(), [BEN.login, 'Hello', 'Hello']],
        ['a group', aGroup(), ['Group', 'Hello', 'Hello']],
        ['a room', aRoom(), ['Studio', 'Hello', 'Hello']],
        ["a workspace's own room", anAnnounceRoom(), ['Studio', 'Hello', 'Studio']],
        ['an expense chat', anExpenseChat({isOwnPolicyExpenseChat: true}), ['Submits to Ben Okafor', 'Hello', 'Submits to Ben Okafor']],
        ['a thread in a room is a thread', aThread(aRoom(), question), ['Thread', 'Hello', 'Hello']],
        ['a task in which nothing was said', aTask({lastMessageText: ''}), ['Task', 'Task', 'Task']],
        ['a message that looks like markup', anExpenseReport({lastMessageText: 'x <y> z'}), ['Expense', 'x <y> z', 'x <y> z']],
    ])('%s', async (_kind, report, lines) => {
        // One workspace serves all the cases, and its name is the 'Studio' that is expected.
        // Forcing the name changes the announce room and the expense chat, while an ordinary room
        // keeps 'Hello'. The task with no message falls back to its kind.
        await signInWith({workspaces: [aWorkspace()], reports: [report]});
        const configs = [{}, {showChatPreviewLine: true}, {showChatPreviewLine: true, forcePolicyNamePreview: true}];
        expect(configs.map((config) => createOptionFromReport(report, undefined, config).alternateText)).toEqual(lines);
    });
});

describe('rows of an expense', () => {
    // The promise is returned, so each test waits until the records are filled. The expense chat
    // and the user's own space are later looked up by their IDs, 7 and 3.
    beforeEach(() => signInWith({workspaces: [aWorkspace()], reports: [aDM(), aSelfDM(), anExpenseChat()]}));

    it('a chat goes by its workspace, and the own space by its name', () => {
        expect(getReportOption({reportID: '7', selected: true})).toMatchObject({text: 'Studio', alternateText: 'Submits to Ben Okafor', isSelected: true});
        expect(getReportOption({reportID: '3'})).toMatchObject({text: 'Maya Lind (you)', alternateText: 'Your space'});
        // A row for display is disabled, and a login that is passed in takes the place of the
        // chat's name.
        expect(getReportDisplayOption(aDM())).toMatchObject({text: 'Ben Okafor', isDisabled: true});
        expect(getReportDisplayOption(aDM(), {login: 'new@example.org'})).toMatchObject({text: 'new@example.org'});
    });

    it('recent attendees gain the user and lose who is there already', () => {
        // Ben is recognised by his address and Grandpa, who has none, by his name. Tom and Grandma
        // stay in order, and the user is added at the end.
        const recent = [{email: BEN.login}, {email: TOM.login}, {displayName: 'Grandma'}, {displayName: 'Grandpa'}];
        const rows = getFilteredRecentAttendees(undefined, [{email: BEN.login}, {displayName: 'Grandpa'}], recent);
        expect(rows.map(({text}) => text)).toEqual(['Tom Reyes', 'Grandma', 'Maya Lind']);
    });

    it('a person is the same under another account ID, and people without chats are not each other', () => {
        const [ben, tom] = [getParticipantsOption(BEN), getParticipantsOption(TOM)];
        const both = toggleOptionInSelection([ben], tom);
        expect(both).toMatchObject([{login: BEN.login}, {login: TOM.login, isSelected: true}]);
        // The login still matches when the account ID is 999, so the call takes Ben out and
        // doesn't add him again. Tom could be added above because two missing chats don't count as
        // equal.
        expect(toggleOptionInSelection(both, {...ben, accountID: 999})).toMatchObject([{login: TOM.login}]);
    });

    it('during a search the chosen stay on top only where they match and stand nowhere else', () => {
        const chosen = [ADA, BEN, TOM].map((person) => getParticipantsOption(person));
        // Ada is handed over as a person shown elsewhere. With no search she stays all the same,
        // since an empty term skips both checks; ' K ' is trimmed and lowercased to 'k', which
        // finds Okafor but not Reyes.
        const shown = (term: string) => formatSectionsFromSearchTerm(term, chosen, [], chosen.slice(0, 1)).section.data.map(({firstName}) => firstName);
        expect([shown(''), shown(' K ')]).toEqual([['Ada', 'Ben', 'Tom'], ['Ben']]);
        // Details are given for Ben alone, so his rebuilt row takes the new name and the others
        // keep theirs.
        const rebuilt = formatSectionsFromSearchTerm('', chosen, [], [], {[BEN.accountID]: {...BEN, firstName: 'Benjamin'}}, true).section.data;
        expect(rebuilt.map(({firstName}) => firstName)).toEqual(['Ada', 'Benjamin', 'Tom']);
    });
});

it.each([
    ['', false, false, ''],
    ['123', true, false, ''],
    ['123', false, true, 'phone'],
    ['ann@', false, true, ''],
    ['ann@', false, false, 'email'],
    ['2025550123', false, false, 'No results'],
    ['ann', false, false, 'No results'],
])('the line above the list for "%s" (rows: %s, invitation: %s)', (text, hasRows, hasInvitation, expected) => {
    // An empty string would match any text, so an empty expectation becomes a pattern for an empty
    // line. The other values need only occur somewhere in it.
    expect(getHeaderMessage(hasRows, hasInvitation, text)).toMatch(expected || /^$/);
});

it('the greatest few, alone and in groups', () => {
    const numbers = [3, 9, 4, 1, 8, 6];
    const isEven = (value: number) => value % 2 === 0;
    expect(optionsOrderBy(numbers, Number, 2, isEven)).toEqual([8, 6]);
    expect(optionsOrderBy(numbers, Number, 2, undefined, true)).toEqual([1, 3]);
    expect(optionsOrderBy(numbers, Number, 0)).toEqual([]);
    // A number goes to the first group that takes it: 8 is above 7 but even, so it stands with 6.
    // The last group collects what no test took, and 4 falls to the limit of 2.
    expect(optionsOrderAndGroupBy([isEven, (value) => value > 7], numbers, Number, 2)).toEqual([[8, 6], [9], [3, 1]]);
});

it('every typed word must be found, and none across two texts', () => {
    const items = [['Air', 'fare'], ['Airfare abroad'], ['Café']];
    const search = (query: string) => tokenizedSearch(items, query, (texts) => texts);
    expect(search('  ')).toBe(items);
    // 'FAR ai' may find its words in 'fare' and 'Air' apart, but 'airf' needs one text that holds
    // it whole. Accents count here, so 'cafe' misses 'Café'.
    expect([search('FAR ai'), search('airf'), search('cafe')]).toEqual([items.slice(0, 2), [items[1]], []]);
    // A comma is no part of a word, but a lone bracket is one that must be found, so 'ben ('
    // fails.
    expect(['okafor, BEN', 'ben (', 'ben tom'].map((text) => isSearchStringMatchUserDetails(BEN, text))).toEqual([true, false, false]);
});

it('a workspace keeps the last of what it requires', () => {
    const [a, b, off] = [
        {name: 'a', enabled: true},
        {name: 'b', enabled: true},
        {name: 'off', enabled: false},
    ];
    const strict = aWorkspace({requiresCategory: true, requiresTag: true});
    const list = {name: 'Team', required: true, orderWeight: 0, tags: {a, off}};
    // Taking away a and b, or a alone from the tags, leaves just `off`, which doesn't count
    // because it isn't enabled.
    expect([
        isDisablingOrDeletingLastEnabledCategory(strict, {a, b, off}, [a, b]),
        isDisablingOrDeletingLastEnabledTag(list, [a]),
        isMakingLastRequiredTagListOptional(strict, {Team: list}, [list]),
        hasEnabledOptions({a, off}),
    ]).not.toContain(false);
    // The counterparts: b remains, or nothing was enabled before, or the workspace or the list
    // requires nothing.
    expect([
        isDisablingOrDeletingLastEnabledCategory(strict, {a, b, off}, [a, off]),
        isDisablingOrDeletingLastEnabledCategory(strict, {off}, [off]),
        isDisablingOrDeletingLastEnabledCategory(aWorkspace(), {a}, [a]),
        isDisablingOrDeletingLastEnabledTag({...list, required: false}, [a]),
        isMakingLastRequiredTagListOptional(aWorkspace(), {Team: list}, [list]),
        hasEnabledOptions([off]),
    ]).not.toContain(true);
});

it('a room of invoices names the address of its receiver, not that of its sender', async () => {
    // Ada signs in instead of Maya, so the row is seen by somebody other than its receiver, Tom.
    await signInWith({reports: [anInvoiceRoom()], workspaces: [aWorkspace()]}, ADA);
    expect(createOptionFromReport(anInvoiceRoom()).alternateText).toBe(TOM.login);
});
