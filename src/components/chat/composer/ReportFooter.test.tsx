/*
 * Tests the foot of a chat against the app's store: which of box and banner appears, how drafts
 * survive and spread, and how the composer gets its focus back. Two more tests drive the typing
 * listener and the agent's status line directly, under fake timers. The channel module is mocked
 * throughout, so subscriptions and typing events are read from recorded calls. Tests sign in
 * before they render, since the footer's choice depends on the stored chat and user.
 */
import {act, fireEvent, render, renderHook, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {notifyNewAction} from '@/libs/actions/Report';
import * as channel from '@/libs/actions/Report/reportChannel';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import type {Report} from '@/types';
import {aDM, aRoom, aWorkspace, BEN, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ReportFooter} from './ReportFooter';
import {useVantaroStatusIndicator} from './status/useVantaroStatusIndicator';
import {UserTypingEventListener} from './UserTypingEventListener';

jest.mock('@/libs/actions/Report/reportChannel');

const {COLLECTION} = KORUNDKEYS;
const DRAFT = memberKey(COLLECTION.REPORT_DRAFT_COMMENT, '1');

beforeEach(startTestApp);
// Some tests switch to fake timers, which would stall the next test's setup. Clearing the mocks
// resets their recorded calls, on which the `not.toHaveBeenCalled` checks rely.
afterEach(() => {
    jest.useRealTimers();
    jest.clearAllMocks();
});

/**
 * The `queryAll` form gives an empty array when there is no box, where `getAll` would throw.
 */
const getBoxes = () => screen.queryAllByRole<HTMLTextAreaElement>('textbox');
/**
 * The async variant lets promise callbacks run between timers, and `act` applies the state changes
 * they cause.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

// Each row gives the fields laid over a plain room, the milliseconds until a ban ends, and the
// banner's text. A ban of -60_000 ended a minute ago, so the box is expected; no pattern in the
// last place means the same.
test.each<[string, Partial<Report>, number | undefined, RegExp | undefined]>([
    ['a member writes', {}, undefined, undefined],
    ['a ban that has ended', {}, -60_000, undefined],
    ['a ban', {}, 60_000, /banned/],
    ['only admins post', {writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS}, undefined, /Only admins/],
    ['no right to write', {permissions: [CONST.REPORT.PERMISSIONS.READ]}, undefined, /not write/],
    ['the system chat', {chatType: CONST.REPORT.CHAT_TYPE.SYSTEM, permissions: [CONST.REPORT.PERMISSIONS.READ]}, undefined, /notices only/],
])('the box or a banner: %s', async (_name, fields, banLeft, banner) => {
    await signInWith({workspaces: [aWorkspace()], reports: [aRoom({reportID: '1', ...fields})]}, BEN);
    await Korund.set(KORUNDKEYS.NVP_BLOCKED_FROM_CHAT, banLeft ? getDBTime(Date.now() + banLeft) : null);
    const {container} = await renderInApp(<ReportFooter reportID="1" />);
    expect(getBoxes()).toHaveLength(banner ? 0 : 1);
    // Without a banner the footer may hold no letter, digit or underscore at all.
    expect(container.textContent).toMatch(banner ?? /^\W*$/);
});

test('what somebody was writing can be copied when the box gives way', async () => {
    await signInWith({workspaces: [aWorkspace()], reports: [aRoom({reportID: '1'})]}, BEN);
    await Korund.set(DRAFT, 'Half a thought');
    await renderInApp(<ReportFooter reportID="1" />);
    expect(screen.queryByRole('button', {name: /Copy/})).toBeNull();
    // Merging changes one field of the chat while the footer is mounted, so the box has to give
    // way to the banner live.
    await act(() => Korund.merge(memberKey(COLLECTION.REPORT, '1'), {writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS}));
    expect(getBoxes()).toEqual([]);
    expect(screen.getByText('Half a thought')).toBeTruthy();
    expect(screen.getByRole('button', {name: /Copy/})).toBeTruthy();
});

test('a draft comes back as it was and tells nobody; two boxes of one chat hold the same text', async () => {
    await signInWith({reports: [aDM()]});
    await Korund.set(DRAFT, '😀');
    const footer = <ReportFooter reportID="1" />;
    await renderInApp(
        <>
            {footer}
            {footer}
        </>,
    );
    expect(getBoxes().map(({value}) => value)).toEqual(['😀', '😀']);
    // Filling the boxes from the store must not count as typing; the change below must.
    expect(channel.sendUserTypingEvent).not.toHaveBeenCalled();

    fireEvent.change(getBoxes()[0] ?? document, {target: {value: '😀 hi'}});
    // Read before anything is awaited, so the draft has to reach the store within the change event
    // itself. The second box follows through the store, and gets time for that in `settle`.
    expect(Korund.get(DRAFT)).toBe('😀 hi');
    expect(channel.sendUserTypingEvent).toHaveBeenCalledWith('1');
    await settle();
    expect(getBoxes().map(({value}) => value)).toEqual(['😀 hi', '😀 hi']);
});

test('a composer is not left hidden by an edit that never ended, and is out of reach once it has gone', async () => {
    await signInWith({reports: [aDM()]});
    // Stores the flag as an edit would leave it, though no edit is mounted. The footer's effect
    // has to set it back.
    await Korund.set(KORUNDKEYS.SHOULD_SHOW_COMPOSE_INPUT, false);
    const {unmount} = await renderInApp(<ReportFooter reportID="1" />);
    // Takes the focus away first, so that the check below proves the controller's work and not an
    // earlier focus.
    act(() => getBoxes()[0]?.blur());
    act(ComposerFocusController.focus);
    expect(document.activeElement).toBe(getBoxes()[0]);
    unmount();
    expect(ComposerFocusController.composerRef.current).toBeNull();
});

test('a chat is listened to once it exists, until its last screen has gone', async () => {
    jest.useFakeTimers();
    // A chat whose creation is pending isn't listened to, and the second one unmounts before its
    // delayed start, so neither may subscribe.
    const first = render(<UserTypingEventListener report={aDM({pendingFields: {createChat: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}})} />);
    render(<UserTypingEventListener report={aDM({reportID: '2'})} />).unmount();
    await pass(1000);
    expect(channel.subscribeToReportTypingEvents).not.toHaveBeenCalled();

    // Now the chat exists and two listeners share it. The count goes from 1 to 2 with a single
    // subscription; the first unmount brings it to 1, and the second to 0, which leaves the
    // channel.
    first.rerender(<UserTypingEventListener report={aDM()} />);
    const second = render(<UserTypingEventListener report={aDM()} />);
    await pass(1000);
    expect(jest.mocked(channel.subscribeToReportTypingEvents).mock.calls).toEqual([['1']]);
    first.unmount();
    expect(channel.unsubscribeFromReportChannel).not.toHaveBeenCalled();
    second.unmount();
    expect(jest.mocked(channel.unsubscribeFromReportChannel).mock.calls).toEqual([['1']]);
    const {subscribeToReportLeavingEvents: hear, unsubscribeFromLeavingRoomReportChannel: ignore} = jest.mocked(channel);
    expect([hear.mock.calls, ignore.mock.calls]).toEqual([[['1']], [['1']]]);
});

test("the agent's line goes from waiting over the server's word to fillers, and never stays for good", async () => {
    await signInWith({reports: [aDM()]});
    const {result} = renderHook(() => useVantaroStatusIndicator('1', true), {wrapper: LocaleContextProvider});
    await settle();
    jest.useFakeTimers();
    const publish = async (label: string | null) => {
        act(() => void Korund.merge(memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, '1'), {vantaroProcessingRequestIndicator: label}));
        await pass(50);
    };
    const kickOff = () => act(() => result.current.kickoffWaitingIndicator());

    kickOff();
    // A label of blanks doesn't replace the waiting line, while " Reading " is shown trimmed and
    // isn't overridden by another kick-off.
    await publish('  ');
    expect(result.current.displayLabel).toMatch(/thinking/);
    await publish(' Reading ');
    kickOff();
    // With the 50 ms inside `publish`, the label has stood for 2950 ms here and must still show.
    // At 3950 ms a filler ending in three dots has taken over.
    await pass(2900);
    expect(result.current.displayLabel).toBe('Reading');
    await pass(1000);
    expect(result.current.displayLabel).toMatch(/\.\.\.$/);
    await publish(null);
    expect(result.current.displayLabel).toBeUndefined();

    // Two more ways for the waiting line to end: a new action announced in the chat, and 30
    // seconds without any word.
    kickOff();
    act(() => notifyNewAction('1', BEN.accountID));
    expect(result.current.displayLabel).toBeUndefined();
    kickOff();
    await pass(30_000);
    expect(result.current.displayLabel).toBeUndefined();
});
