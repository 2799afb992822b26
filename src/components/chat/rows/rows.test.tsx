/*
 * Draws single rows in a test app and checks what they say to the eye and to a screen reader. Most
 * tests take the same path: build an action, store it in ROOM, draw it with drawRow, then compare
 * the text or the aria-label. Others press buttons, watch which rows are drawn again, or call the
 * markup and preview code without a row. The store is filled before drawing, and settle is awaited
 * where a change needs time to reach the screen.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {Profiler, type ReactElement} from 'react';
import {CONST} from '@/CONST';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {ALL_ACTION_NAMES} from '@/libs/model/ReportActionsUtils';
import {getReportAction} from '@/libs/records/reportActions';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import type {Message, Report, ReportAction, ReportActionName} from '@/types';
import {
    ADA,
    aComment,
    aCreatedAction,
    aDM,
    aLooseAction,
    anAction,
    anExpenseChat,
    anInvoiceRoom,
    aRoom,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    LATER,
    MAYA,
    NOW,
    putRecords,
    signInWith,
} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {prepareCommentHtml} from './content/commentHtml';
import {LinkPreviewer} from './content/LinkPreviewer';
import {ReportActionsListItemRenderer, type ReportActionsListItemRendererProps} from './ReportActionsListItemRenderer';

const {TYPE} = CONST.REPORT.ACTIONS;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {COLLECTION} = KORUNDKEYS;
const {MODERATION} = CONST;

const ROOM = aRoom();
const {reportID} = ROOM;
/**
 * Replies keep a deleted message in sight, so several tests add these fields to an empty comment.
 */
const REPLIES = {childReportID: '9', childVisibleActionCount: 2, childCommenterCount: 1};

const draw = (rows: ReactElement | ReactElement[]) => renderInApp(<HTMLEngineProvider>{rows}</HTMLEngineProvider>);
/**
 * The given message is laid over one that says "Secret", so a test names just the property it is
 * about. A message inside fields would replace the whole of it.
 */
const saying = (message: Message, fields?: Partial<ReportAction>) => aComment('', {message: [{html: 'Secret', text: 'Secret', ...message}], ...fields});
const store = (...actions: ReportAction[]) => signInWith({workspaces: [aWorkspace()], reports: [ROOM], actions: {[reportID]: actions}});

/**
 * The flags come last, so a test can also draw the row for another report by passing its reportID.
 */
async function drawRow(action: ReportAction, flags: Partial<ReportActionsListItemRendererProps> = {}) {
    return (await draw(<ReportActionsListItemRenderer reportID={reportID} action={action} {...flags} />)).container;
}

beforeEach(startTestApp);

test.each([
    ['its stored message', {}],
    ['an empty payload', {originalMessage: {}}],
    ['no message at all', {message: undefined}],
])('every action has a row that says something, with %s', async (_name, fields) => {
    // Two names are unknown to the app. "constructor" is the harder one: a lookup in a plain
    // object finds the inherited function under it instead of nothing.
    const names = [...ALL_ACTION_NAMES, 'NEWER_THAN_THIS_APP', 'constructor'] as ReportActionName[];
    // A comment without a message is a deleted one, which its replies keep in sight.
    const actions = names.map((name, index) => aLooseAction(name, undefined, {...(fields as object), reportActionID: `${index}`, childVisibleActionCount: 1}));
    await store(...actions);
    // Payloads without details name nobody, and the converter says so.
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    // Grouped rows leave out the sender, whose name would otherwise count as text. The data-name
    // attribute lets a failure tell which action is at fault.
    const {container} = await draw(
        actions.map((action) => (
            <div key={action.actionName} data-name={action.actionName}>
                <ReportActionsListItemRenderer reportID={reportID} action={action} displayAsGroup />
            </div>
        )),
    );
    warn.mockRestore();
    const rows = [...container.querySelectorAll<HTMLElement>('[data-name]')];
    expect(rows).toHaveLength(names.length);
    // A row fails if it has no letter or digit, or if a missing value has slipped into its text.
    // Comparing the names with an empty list shows all failing actions at once.
    expect(
        rows.filter(({textContent}) => !/\w/.test(textContent ?? '') || /undefined|NaN|\[object/.test(textContent ?? '')).map(({dataset}) => dataset.name),
    ).toEqual([]);
});

const moderated = (decision: (typeof MODERATION)[keyof typeof MODERATION]) => saying({moderationDecision: {decision}});
/**
 * The message itself is already empty; its words survive only in previousMessage, from which the
 * offline case below gets its "Secret".
 */
const beingDeleted = (fields?: Partial<ReportAction>) => aComment('', {pendingAction: DELETE, previousMessage: [{html: 'Secret', text: 'Secret'}], ...fields});

// The boolean is whether the app is offline. Expected texts are exact and have no space between
// neighbouring elements, hence "Deleted message2 replies".
test.each<[string, ReportAction, boolean, string]>([
    ['never moderated', saying({}), false, 'Secret'],
    ['waiting for a moderator', moderated(MODERATION.MODERATOR_DECISION_PENDING), false, 'Secret'],
    ['hidden', moderated(MODERATION.MODERATOR_DECISION_PENDING_HIDE), false, 'This message was flagged as offensive and is hidden.Reveal message'],
    ['removed', moderated(MODERATION.MODERATOR_DECISION_PENDING_REMOVE), false, 'Hidden message'],
    ['edited', saying({isEdited: true}), false, 'Secret (edited)'],
    ['whispered', saying({whisperedTo: [MAYA.accountID]}), false, 'Only visible to\u00A0youSecret'],
    ['deleted', aComment(''), false, ''],
    ['being deleted', beingDeleted(), false, ''],
    ['being deleted offline', beingDeleted(), true, 'Secret'],
    ['being deleted, with replies', beingDeleted(REPLIES), false, 'Deleted message2 replies'],
])('a message that is %s', async (_name, action, isOffline, expected) => {
    await store(action);
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline});
    const row = await drawRow(action, {displayAsGroup: true});
    // textContent leaves out attributes. The check after it therefore searches innerHTML, where a
    // hidden text could still stand in an aria-label.
    expect(row.textContent).toBe(expected);
    // What is hidden from the eye is hidden from a screen reader too.
    expect(row.innerHTML.includes('Secret')).toBe(expected.includes('Secret'));
});

test('a press on the name counts, although the row changes under the pointer that has just arrived', async () => {
    const action = saying({});
    await store(action);
    await drawRow(action);
    // The element is fetched before the pointer arrives, and the last line asks whether this very
    // element is still in the document. Searching for the name again would also find a new element
    // put in its place, on which a press already begun would not count.
    const name = screen.getByText('Maya Lind');
    fireEvent.pointerEnter(screen.getByRole('article'), {pointerType: 'mouse'});
    await settle();
    expect(name.isConnected).toBe(true);
});

test('a flagged message is revealed and hidden again', async () => {
    const action = moderated(MODERATION.MODERATOR_DECISION_HIDDEN);
    await store(action);
    const row = await drawRow(action);
    fireEvent.click(screen.getByText('Reveal message'));
    await settle();
    expect(row.textContent).toContain('Secret');
    fireEvent.click(screen.getByText('Hide message'));
    expect(row.innerHTML).not.toContain('Secret');
});

test('a row is read as one sentence, and one that a search found has no footers', async () => {
    // Ada is the actor and Ben her delegate, so the sentence names both. ADD together with being
    // offline gives its last part, "waiting to be sent".
    const action = aComment('See <strong>this</strong>', {...REPLIES, actorAccountID: ADA.accountID, delegateAccountID: BEN.accountID, pendingAction: ADD});
    await store(action);
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    // One tone for the fire, two for the thumb and no user for joy make the 3 reactions of the
    // sentence, but only two chips. User 101 is the one signed in, so the thumb is pressed and the
    // fire is not.
    await Korund.set(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, action.reportActionID), {
        fire: {createdAt: LATER, users: {102: {skinTones: {'-1': LATER}}}},
        '+1': {createdAt: NOW, users: {101: {skinTones: {0: NOW, 4: NOW}}}},
        joy: {createdAt: NOW, users: {}},
    });
    await drawRow(action);
    // The pattern leaves the time of day open and fixes everything else, including the order of
    // the parts.
    expect(screen.getByRole('article').getAttribute('aria-label')).toMatch(
        /^Ben Okafor on behalf of Ada Novak, See this, Mar 2, 2024.*, 3 reactions, 2 replies, waiting to be sent$/,
    );
    // The chips may come later than the row, so this waits for the first of them, longer than the
    // library would by default.
    await screen.findByRole('button', {name: '👍🏿👍🏻 2 reactions'}, {timeout: 10_000});
    const chips = screen.getAllByRole('button', {name: /\d reaction/}).map((chip) => `${chip.textContent} ${chip.getAttribute('aria-pressed')}`);
    expect(chips).toEqual(['👍🏿👍🏻2 true', '🔥1 false']);

    // The text ends with the message: the reactions and replies, which are still stored, are not
    // drawn. In front stands the room it was found in.
    const found = await drawRow(action, {isOnSearch: true});
    expect(found.textContent).toMatch(/^In\u00A0#designBen Okafor.*See this$/);
});

test('a deleted message is not read as an edited one', async () => {
    // The message is marked both as edited and as deleted. In the sentence "edited" would stand
    // between the text and the time, where the pattern below leaves no room for it.
    const action = aComment('', {...REPLIES, message: [{type: 'COMMENT', html: '', text: '', isEdited: true, isDeletedParentAction: true}]});
    await store(action);
    await drawRow(action);
    expect(screen.getByRole('article').getAttribute('aria-label')).toMatch(/^[\w\s]+, Deleted message, Mar 2, 2024/);
});

test('closing what the server has refused gives the composer the focus, which would go with the row', async () => {
    const action = aComment('Hi', {pendingAction: ADD, errors: {1: 'Refused'}});
    await store(action);
    await drawRow(action);
    const focus = jest.fn();
    // This composer says it does not have the focus, so there is a reason to give it back.
    ComposerFocusController.composerRef.current = {focus, isFocused: () => false};
    fireEvent.click(screen.getByRole('button', {name: /close|dismiss/i}));
    await settle();
    expect(focus).toHaveBeenCalledTimes(1);
    // The message was still being added when it was refused, so closing the error removes the
    // action itself from the records.
    expect(getReportAction(reportID, action.reportActionID)).toBeUndefined();
});

test('the answers of a question go once one is chosen', async () => {
    const action = anAction(TYPE.DOVETTA_CATEGORY_OPTIONS, {options: ['Meals', 'Travel']});
    await store(action);
    expect((await drawRow(action, {displayAsGroup: true})).textContent).toBe('did somethingMealsTravel');
    // The options are still in the payload; it is selectedCategory that takes the buttons away.
    const answered = anAction(TYPE.DOVETTA_CATEGORY_OPTIONS, {options: ['Meals', 'Travel'], selectedCategory: 'Meals'});
    expect((await drawRow(answered, {displayAsGroup: true})).textContent).toBe('did something');
});

test('a row is drawn again only for what concerns it', async () => {
    const actions = [
        aComment('One', {reportActionID: '1'}),
        anAction(TYPE.RENAMED, undefined, {reportActionID: '2'}),
        aComment('<em>Three</em>', {reportActionID: '3'}),
    ];
    await store(...actions);
    const drawn = new Set<string>();
    await draw(
        [aCreatedAction(), ...actions].map((action) => (
            <Profiler key={action.reportActionID} id={action.reportActionID} onRender={(id) => drawn.add(id)}>
                <ReportActionsListItemRenderer reportID={reportID} action={action} />
            </Profiler>
        )),
    );
    // The set is emptied first, so the result holds only the rows drawn because of this change,
    // not those of the first drawing.
    const findDrawn = async (change: () => Promise<unknown>) => {
        drawn.clear();
        await act(change);
        await settle();
        return [...drawn];
    };
    // A new message changes the room's own record as well as its list of actions. The rows already
    // drawn must not follow either change.
    const arrival = {
        reports: [{...ROOM, lastMessageText: 'Four', lastVisibleActionCreated: LATER, lastActorAccountID: BEN.accountID}],
        actions: {[reportID]: [aComment('Four', {reportActionID: '4', created: LATER})]},
    };
    expect(await findDrawn(() => putRecords(arrival))).toEqual([]);
    // The comments drawn here are Maya's, so a new name for Ben concerns none of them.
    expect(await findDrawn(() => putRecords({people: [{...BEN, displayName: 'Benjamin'}]}))).toEqual([]);
    const reaction = {fire: {createdAt: NOW, users: {102: {skinTones: {'-1': NOW}}}}};
    expect(await findDrawn(() => Korund.set(memberKey(COLLECTION.REPORT_ACTIONS_REACTIONS, '3'), reaction))).toEqual(['3']);
});

/**
 * The parent is stored in ROOM before each case, because the beginning of a thread repeats the
 * message it hangs on.
 */
const PARENT = aComment('Lunch?', REPLIES);

test.each<[string, Report, RegExp]>([
    ['a room', ROOM, /^Welcome to #design!This room is about/],
    ['a room with a description', aRoom({description: 'All about <em>logos</em>'}), /^Welcome to #design!All about logos$/],
    ['a direct message', aDM(), /^Say hello!This chat is with Ben Okafor\. Use the \+ button to .*, or \w+ an expense\.$/],
    ["one's own space", aSelfDM(), /^Your spaceOnly you can see this chat.* Use the \+ button to track an expense\.$/],
    ['an expense chat', anExpenseChat(), /^Welcome to Studio!Here Maya Lind submits/],
    ['an invoice room', anInvoiceRoom(), /^Say hello!This room is for invoices/],
    ['a thread', aThread(ROOM, PARENT), /^Thread in #designMaya Lind.*Lunch\?Replies$/],
])('the beginning of %s', async (_name, report, expected) => {
    await store(PARENT);
    await putRecords({reports: [report]});
    const row = await drawRow(aCreatedAction(), {reportID: report.reportID});
    // A workspace's picture is its first letter.
    expect(row.textContent?.replace(/^S(?=[A-Z])/, '')).toMatch(expected);
});

const PLAIN_LOOK = {hasEmojis: false, isOnlyEmojis: false, isEdited: false, styleAsDeleted: false, styleAsMuted: false};

// Two spaces after a break become two no-break spaces, while the single one before "c" stays. The
// edited mark stands outside the crossed-out part. An emoji among words is medium and one without
// words large, and an emoji element that is already there gets the attribute rather than a second
// element around it.
test.each([
    ['a<br />  <em>b</em> c', {}, 'a<br />&nbsp;&nbsp;<em>b</em> c'],
    ['<em>a</em>', {isEdited: true, styleAsDeleted: true}, '<del><em>a</em></del><edited deleted></edited>'],
    ['<em>a</em> 🙂', {hasEmojis: true}, '<em>a</em> <emoji ismedium>🙂</emoji>'],
    ['<em><emoji>🙂</emoji></em>', {hasEmojis: true, isOnlyEmojis: true}, '<em><emoji islarge>🙂</emoji></em>'],
])('the markup of %s says how it is to look', (html, look, expected) => {
    expect(prepareCommentHtml(html, {...PLAIN_LOOK, ...look})).toBe(expected);
});

test('each link has one preview, and only a safe one is linked', async () => {
    const links = [
        {url: 'https://a.test', title: 'A'},
        {url: 'https://a.test', title: 'Again'},
        {title: 'None'},
        {url: 'javascript:x()', title: 'Bad', description: 'B'},
    ];
    // Of four links two are left: the second repeats an address and the third has none. The last
    // shows its description "B" but not its title, so the text is "AB".
    expect((await draw(<LinkPreviewer linkMetadata={links} />)).container.textContent).toBe('AB');
    expect((await draw(<LinkPreviewer linkMetadata={links} maxAmountOfPreviews={1} />)).container.textContent).toBe('A');
});
