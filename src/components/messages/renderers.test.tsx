/*
 * Draws HTML strings through the real engine and checks what a reader would see and where a click
 * would lead. Each test starts from a fresh app with the same session, people and rooms in the
 * store. Navigation and the opening of links are replaced by mocks, so the expectations compare
 * the recorded calls, and an empty list means that nothing happened.
 */
import '../../../tests/network/serverAddress';
import {act, fireEvent, screen} from '@testing-library/react';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {type LinkPressHandler, RenderHTML} from '@/components/kit/basics/RenderHTML';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {MentionReportContext} from '@/hooks/chat/MentionReportContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {Navigation} from '@/libs/Navigation';
import {registerLinkOpener} from '@/libs/ui/linkOpener';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import type {Report} from '@/types';
import {aContextMenu} from '../../../tests/setup/aContextMenu';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {HTMLEngineProvider} from './HTMLEngineProvider';

/**
 * Both mocks live as long as the module, which is why their calls are cleared before each test.
 */
const navigate = jest.fn();
const openLink = jest.fn();
/**
 * Attachments need a type in their context, or their full view cannot be opened.
 */
const IN_CHAT = {type: CONST.ATTACHMENT_TYPE.REPORT, reportID: '1'};

/**
 * This merges, so a later call with a name alone keeps the workspace that the room was given
 * before.
 */
const storeRoom = (reportID: string, fields: Partial<Report>) =>
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {reportID, chatType: CONST.REPORT.CHAT_TYPE.POLICY_ROOM, ...fields});

/**
 * The reportID is the chat in which mentions are looked up. Attachments belong to report 1
 * whatever is passed here.
 */
async function draw(html: string, {reportID = '1', onLinkPress}: {reportID?: string; onLinkPress?: LinkPressHandler} = {}) {
    const {container} = await renderInApp(
        <HTMLEngineProvider>
            <MentionReportContext value={{currentReportID: reportID}}>
                <AttachmentContext value={IN_CHAT}>
                    <RenderHTML html={html} onLinkPress={onLinkPress} />
                </AttachmentContext>
            </MentionReportContext>
        </HTMLEngineProvider>,
    );
    return container;
}

beforeEach(async () => {
    jest.clearAllMocks();
    jest.spyOn(Navigation, 'navigate').mockImplementation(navigate);
    registerLinkOpener(openLink);
    await startTestApp();
    await Korund.multiSet({
        [KORUNDKEYS.SESSION]: {accountID: 101, email: 'maya@harbour.test'},
        [KORUNDKEYS.PERSONAL_DETAILS_LIST]: {
            101: {accountID: 101, login: 'maya@harbour.test'},
            102: {accountID: 102, login: 'jonas@harbour.test', displayName: 'Jonas Berg'},
        },
    });
    await storeRoom('1', {reportName: '#design', policyID: 'A'});
    // Rooms 2 and 3 share a name but not a workspace, so a mention of "#travel" in room 1 has to
    // find 2 and not 3.
    await storeRoom('2', {reportName: '#travel', policyID: 'A'});
    await storeRoom('3', {reportName: '#travel', policyID: 'B'});
    // A room under the placeholder policy counts as being outside any workspace, so mentions in it
    // stay plain text.
    await storeRoom('4', {policyID: CONST.POLICY.ID_FAKE});
});

describe('links', () => {
    // The slash at the end of the environment's address is cut off, or the expected page would
    // have two in a row.
    const ownPage = `${getKnownEnvironmentURL().replace(/\/$/, '')}/r/7`;
    // The second column is the address that should open, with undefined for a link that should do
    // nothing. Paths of the app and its own scheme both end up as the same web page.
    test.each([
        ['https://example.com/?a=1&amp;b=2', 'https://example.com/?a=1&b=2'],
        ['mailto:a@example.com', 'mailto:a@example.com'],
        ['/r/7', ownPage],
        ['new-ledgerra://r/7', ownPage],
        ['java&#115;cript:alert(1)', undefined],
        ['data:text/html,x', undefined],
        ['file:///etc/passwd', undefined],
        ['//example.com', undefined],
        ['/\\example.com', undefined],
        ['settings', undefined],
    ])('%s opens %s', async (href, opened) => {
        await draw(`<a href="${href}">here</a>`);
        fireEvent.click(screen.getByText('here'));
        // Comparing the whole list of calls also proves that the link opened once and with no
        // further argument.
        expect(openLink.mock.calls).toEqual(opened ? [[opened]] : []);
        expect(screen.getByText('here').getAttribute('href') ?? undefined).toBe(opened);
    });

    // With a handler, even the bare word "settings" is passed on, though without one it opens
    // nothing. The script address does not reach the handler either.
    test("a page's own handler gets words and addresses, and nothing opens", async () => {
        const onLinkPress = jest.fn();
        await draw('<a href="settings">a</a><a href="https://example.com">b</a><a href="javascript:x">c</a>', {onLinkPress});
        for (const text of ['a', 'b', 'c']) {
            fireEvent.click(screen.getByText(text));
        }
        expect(onLinkPress.mock.calls.map(([, href]) => href)).toEqual(['settings', 'https://example.com']);
        expect(openLink).not.toHaveBeenCalled();
    });

    test('the menu of a mail link is about the address, and goes with the link', async () => {
        const menu = aContextMenu();
        contextMenuRef.current = menu;
        const {unmount} = await renderInApp(
            <HTMLEngineProvider>
                <RenderHTML html='<a href="mailto:a@example.com">write</a>' />
            </HTMLEngineProvider>,
        );
        fireEvent.contextMenu(screen.getByText('write'));
        expect(menu.showContextMenu).toHaveBeenCalledWith(expect.objectContaining({type: 'email', selection: 'a@example.com'}));
        // Removing the link has to close the menu that was opened from it.
        unmount();
        expect(menu.hideContextMenu).toHaveBeenCalledTimes(1);
        // The ref belongs to a module that the tests share, so the fake menu must not stay in it.
        contextMenuRef.current = null;
    });

    test('the link to the account manager works once there is one', async () => {
        await draw('<account-manager-link>ask</account-manager-link>');
        // This click comes before the ID is stored and must do nothing. The single call expected
        // at the end therefore belongs to the second click.
        fireEvent.click(screen.getByText('ask'));
        await act(() => Korund.set(KORUNDKEYS.ACCOUNT_MANAGER_REPORT_ID, '9'));
        fireEvent.click(screen.getByText('ask'));
        expect(navigate.mock.calls).toEqual([['r/9']]);
    });
});

test.each([
    ['<mention-user accountID=102>@somebody else</mention-user>', '1', '@Jonas Berg', 'a/102'],
    ['<mention-user accountID="101"/>', '1', '@maya', 'a/101'],
    ['<mention-user accountID="77"/>', '1', '@Hidden', 'a/77'],
    ['<mention-user accountID="77">@Versteckt</mention-user>', '1', '@Versteckt', 'a/77'],
    ['<mention-user>@jonas@harbour.test</mention-user>', '1', '@Jonas Berg', 'a/102?login=jonas%40harbour.test'],
    ['<mention-user accountID="77">@lee@harbour.test</mention-user>', '1', '@lee', 'a/77?login=lee%40harbour.test'],
    ['<mention-short>@jonas</mention-short>', '1', '@Jonas Berg', 'a/102?login=jonas%40harbour.test'],
    ['<mention-short>@nobody</mention-short>', '1', '@nobody', undefined],
    ['<mention-report>#travel</mention-report>', '1', '#travel', 'r/2'],
    ['<mention-report>#travel</mention-report>', '4', '#travel', undefined],
    ['<mention-report>#nowhere</mention-report>', '1', '#nowhere', undefined],
    ['<mention-report reportID="88"/>', '1', '#88', 'r/88'],
    ['<mention-report reportID="88">#secret</mention-report>', '1', '#secret', 'r/88'],
    ['<user-details accountid="102">Jonas</user-details>', '1', 'Jonas', 'a/102'],
    ['<user-details accountid="0">Jonas</user-details>', '1', 'Jonas', undefined],
])('%s in report %s reads %s and leads to %s', async (html, reportID, text, route) => {
    await draw(html, {reportID});
    fireEvent.click(screen.getByText(text));
    // Where no route is expected, the click must leave the mock without a call.
    expect(navigate.mock.calls).toEqual(route ? [[route]] : []);
});

test('mentions follow a new name', async () => {
    const message = await draw('<mention-user accountID="102"/> <mention-report reportID="2"/>');
    // Both changes reach the store after the message was drawn, and nothing draws it again by
    // hand. The new text can only come from the mentions following the store.
    await act(() => Promise.all([Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {102: {displayName: 'Jo'}}), storeRoom('2', {reportName: '#trips'})]));
    expect(message.textContent).toBe('@Jo #trips');
});

// The attachment's own source attribute goes before src. The relative path is expected under the
// API's root with the token flag set; null means that the flag is absent from the route.
test.each([
    [`<img ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="/files/a.png" src="/other.png">`, `${CONFIG.LEDGERRA.DEFAULT_API_ROOT}files/a.png`, 'true'],
    [`<a ${CONST.ATTACHMENT_SOURCE_ATTRIBUTE}="file:///a.pdf">a.pdf</a>`, 'file:///a.pdf', null],
    ['<video src="https://example.com/a.mp4">a</video>', 'https://example.com/a.mp4', null],
])('%s opens its full view', async (html, source, isAuthTokenRequired) => {
    await draw(html);
    // The pattern accepts a button whose name does not begin with Download or Play, which leaves
    // the one that opens the full view.
    fireEvent.click(screen.getByRole('button', {name: /^(?!Download|Play)/}));
    // The route has no host, and URL refuses a relative address without a base. Any base would do,
    // as only the query is read.
    const query = new URL(navigate.mock.calls[0]?.[0], 'http://app').searchParams;
    expect([query.get('source'), query.get('isAuthTokenRequired'), query.get('reportID')]).toEqual([source, isAuthTokenRequired, '1']);
});

test('a picture with an address of another kind cannot be opened', async () => {
    await draw('<img src="javascript:alert(1)">');
    expect(screen.queryByRole('button')).toBeNull();
});

// With both attributes set the reversal wins over the hiding. The value is compared exactly, so
// "TRUE" counts as not set and falls through to the bin.
test.each([
    [`${CONST.REVERSED_TRANSACTION_ATTRIBUTE}="true" ${CONST.HIDDEN_MESSAGE_ATTRIBUTE}="true"`, 'ArrowsLeftRight'],
    [`${CONST.HIDDEN_MESSAGE_ATTRIBUTE}="true"`, 'EyeDisabled'],
    [`${CONST.REVERSED_TRANSACTION_ATTRIBUTE}="TRUE"`, 'Trashcan'],
])('a notice with %s shows %s', async (attributes, icon) => {
    await draw(`<deleted-action ${attributes}>Gone</deleted-action>`);
    expect(screen.queryByTestId(icon)).not.toBeNull();
});
