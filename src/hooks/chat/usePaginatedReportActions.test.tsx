/*
 * Checks which unbroken run of actions the hook returns for a link, an unread time or the actions
 * in sight. Each test begins with one stored chat whose two pages leave a hole between them.
 * `load` renders the hook and returns a reader that condenses its result to a short text, so a
 * test can change the store and read again.
 */
import {act, renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aComment, aDM} from '../../../tests/builders';
import {startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {usePaginatedReportActions} from './usePaginatedReportActions';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = KORUNDKEYS.COLLECTION;
/**
 * Takes single digits only, as the minute follows a fixed 0.
 */
const at = (minute: number) => `2030-01-01 10:0${minute}:00.000`;
/**
 * Read up to minute 1, which makes action 2 the oldest unread one.
 */
const chat = {...aDM(), lastReadTime: at(1)};
const {reportID} = chat;

beforeEach(async () => {
    await startTestApp();
    // Actions 5 and 6 are stored but belong to neither page below: they lie in the hole.
    const actions = [1, 2, 3, 5, 6, 8, 9].map((minute) => [minute, aComment('Hi', {reportActionID: `${minute}`, created: at(minute)})]);
    await Korund.set(memberKey(REPORT, reportID), chat);
    await Korund.set(memberKey(REPORT_ACTIONS, reportID), Object.fromEntries(actions));
    // The markers say that nothing is newer than 9 or older than 1, so no '…' appears at those
    // ends.
    await Korund.set(memberKey(REPORT_ACTIONS_PAGES, reportID), [
        [CONST.PAGINATION_START_ID, '9', '8'],
        ['3', '2', '1', CONST.PAGINATION_END_ID],
    ]);
});

async function load(...parameters: Parameters<typeof usePaginatedReportActions>) {
    const {result} = renderHook(() => usePaginatedReportActions(...parameters));
    await settle();
    return () => {
        const {reportActions, hasNewerActions, hasOlderActions, linkedAction, oldestUnreadReportAction} = result.current;
        const chain = [hasNewerActions && '…', ...reportActions.map(({reportActionID}) => reportActionID), hasOlderActions && '…'].filter(Boolean).join('');
        return {chain, linked: linkedAction?.reportActionID, unread: oldestUnreadReportAction?.reportActionID};
    };
}

const UNREAD = {shouldLinkToOldestUnreadReportAction: true};

test.each<[string, Parameters<typeof usePaginatedReportActions>, object]>([
    ['the newest page', [reportID], {chain: '98…'}],
    ['a link, before the unread messages', [reportID, '8', UNREAD], {chain: '98…', linked: '8'}],
    ['a link to nothing', [reportID, '4'], {chain: ''}],
    ['what is being read, though it lies in no page', [reportID, undefined, {pageInSight: ['6', '5']}], {chain: '…65…'}],
    ['no report', [''], {chain: ''}],
])('the chain is that of %s', async (_, parameters, expected) => {
    // `toEqual` ignores undefined properties, so cases without a link or unread action leave them
    // out.
    expect((await load(...parameters))()).toEqual(expected);
});

test('the oldest unread action stays the anchor when the chat is marked read', async () => {
    const read = await load(reportID, undefined, UNREAD);
    await act(() => Korund.merge(memberKey(REPORT, reportID), {lastReadTime: at(9)}));
    // By the new time nothing is unread, but the hook keeps the time of its first render.
    expect(read()).toEqual({chain: '…321', unread: '2'});
});

test('what was written here belongs to the newest page, also while it is being read', async () => {
    const own = aComment('Hi', {reportActionID: 'own', created: '2030-01-01 10:10:00.000'});
    await Korund.merge(memberKey(REPORT_ACTIONS, reportID), {own});
    const read = await load(reportID, undefined, {pageInSight: ['own']});
    expect(read().chain).toBe('own98…');
});
