import {act, fireEvent, screen} from '@testing-library/react';
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {addComment} from '@/libs/actions/Report';
import {isStoredReportUnread} from '@/libs/model/ReportUtils';
import {mergeAndSortContinuousPages} from '@/libs/records/PaginationUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Report, ReportAction} from '@/types';
import {aComment, aDM, BEN, MAYA, signInWith} from '../../../../tests/builders';
import {getRowsInSight, scrollBy} from '../../../../tests/setup/FakeMessageList';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {createRandom} from '../../../../tests/text/generateTexts';
import {ReportActionsView} from './ReportActionsView';

jest.mock('@legendapp/list/react-native', () => ({LegendList: jest.requireActual('../../../../tests/setup/FakeMessageList').FakeMessageList}));
jest.mock('@/components/chat/composer/UserTypingEventListener', () => ({UserTypingEventListener: () => null}));
jest.mock('@/components/chat/rows', () => ({
    ReportActionsListItemRenderer: ({action, shouldDisplayNewMarker}: {action: ReportAction; shouldDisplayNewMarker: boolean}) =>
        shouldDisplayNewMarker ? <hr data-testid="line" id={action.reportActionID} /> : null,
}));
jest.mock('@/libs/Navigation/helpers/isReportTopmostSplitNavigator', () => ({isReportTopmostSplitNavigator: () => true}));
jest.mock('@/libs/network/API', () => ({
    write: (_command: string, _parameters: object, {optimisticData}: {optimisticData: never[]}) => mockUpdate(optimisticData),
    paginate: () => {},
}));
const mockUpdate = Korund.update;

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = KORUNDKEYS.COLLECTION;
const {reportID} = aDM();
const HOUR_MS = 3_600_000;

/** What Maya has read before each story. Ten rows fit into her window. */
const READ = 100;

/** More of them find rarer orders: `RUNS=100 jest chat/list/reading`. */
const RUNS = Number(process.env.RUNS ?? 2);
const TURNS = 6;

type Circumstances = {
    /** By how much her clock is ahead of the server's. */
    clockError: number;
    answersAfterMs: number;
};
type Step = () => Promise<unknown>;

let circumstances: Circumstances;
let serverTime = 0;
let newest = 0;

function buildMessages(count: number, actorAccountID: number) {
    return Array.from({length: count}, () => {
        serverTime += 1000;
        newest += 1;
        return aComment('Hi', {reportActionID: `${newest}`, created: getDBTime(serverTime), actorAccountID});
    });
}

const bring = (messages: ReportAction[], fields?: Partial<Report>) =>
    act(async () => {
        await Korund.update([
            mergeUpdate(memberKey(REPORT_ACTIONS, reportID), Object.fromEntries(messages.map((message) => [message.reportActionID, message]))),
            mergeUpdate(memberKey(REPORT, reportID), {lastVisibleActionCreated: messages.at(-1)?.created, lastMessageText: 'Hi', ...fields}),
        ]);
    });
const ben =
    (count: number): Step =>
    () =>
        bring(buildMessages(count, BEN.accountID));

/** The newest page reaches back to a little before the first unread message. */
async function answerOpening(readUntil: string): Promise<void> {
    const sorted = Object.values(getAllReportActions(reportID)).sort((a, b) => (a.created < b.created ? 1 : -1));
    const size = Math.max(50, sorted.filter(({created}) => created > readUntil).length + 20);
    const page = [CONST.PAGINATION_START_ID, ...sorted.slice(0, size).map(getID)];
    const key = memberKey(REPORT_ACTIONS_PAGES, reportID);
    await Korund.set(key, mergeAndSortContinuousPages(sorted, [...(Korund.get(key) ?? []), page], getID));
}
const getID = ({reportActionID}: ReportAction) => reportActionID;

function Chat() {
    const [report] = useKorundWithSnapshot(memberKey(REPORT, reportID));
    const [isOpening, setIsOpening] = useState(true);
    const [readUntil] = useState(report?.lastReadTime ?? '');
    useEffect(() => {
        const timer = setTimeout(() => answerOpening(readUntil).then(() => setIsOpening(false)), circumstances.answersAfterMs);
        return () => clearTimeout(timer);
    }, [readUntil]);
    const view = {parentReportAction: undefined, isLoadingInitialReportActions: isOpening, onLeaveLink: () => {}};
    return report ? <ReportActionsView report={report} {...view} /> : null;
}

let close = () => {};
const leave: Step = async () => close();
const open: Step = async () => {
    ({unmount: close} = await renderInApp(<Chat />));
    await settle(circumstances.answersAfterMs);
};

const readElsewhere: Step = () => act(() => Korund.merge(memberKey(REPORT, reportID), {lastReadTime: getDBTime(serverTime)}));

const setVisibility =
    (state: DocumentVisibilityState): Step =>
    () =>
        act(async () => {
            jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
            document.dispatchEvent(new Event('visibilitychange'));
        });
const [hide, comeBack] = [setVisibility('hidden'), setVisibility('visible')];

/** A laptop is closed for a night. What Ben writes meanwhile comes once it is open again, and some of it has been read on the phone. */
const sleep =
    (count: number, readOnPhone = 0): Step =>
    async () => {
        await hide();
        const messages = buildMessages(count, BEN.accountID);
        serverTime += 1000;
        await comeBack();
        await bring(messages, readOnPhone ? {lastReadTime: messages[readOnPhone - 1]?.created} : {});
    };

/** The app is started with this chat in view. All that was written before comes only then, or all but a few. */
const openBeforeNews =
    (count: number, known = 0): Step =>
    async () => {
        const messages = buildMessages(count, BEN.accountID);
        await bring(messages.slice(0, known));
        await open();
        await bring(messages.slice(known));
    };

/** After a very long absence the app gets the last message of each chat, and the others once that is opened. */
const openAtLast =
    (count: number): Step =>
    async () => {
        const messages = buildMessages(count, BEN.accountID);
        await bring(messages.slice(-1));
        await open();
        await bring(messages.slice(0, -1), {lastVisibleActionCreated: messages.at(-1)?.created});
    };

const scroll =
    (rows: number): Step =>
    () =>
        scrollBy(rows);
const toEnd = scroll(1000);
const pressPill: Step = () => act(async () => fireEvent.click(screen.getByRole('button')));

const say: Step = async () => {
    act(() => addComment(reportID, reportID, [], 'Mine'));
    await settle();
    const unsent = Object.values(getAllReportActions(reportID)).find(({pendingAction}) => pendingAction);
    const [{created} = {created: ''}] = buildMessages(1, MAYA.accountID);
    await act(() =>
        Korund.merge(memberKey(REPORT_ACTIONS, reportID), {[unsent?.reportActionID ?? '']: {created, pendingAction: null, isOptimisticAction: null}}),
    );
};

/** Where the line stands, the rows in sight, what the pill says, and whether the chat is unread for the inbox. */
type Outcome = [line: number | undefined, rows: string, pill: string, isUnread: boolean];

function look(): Outcome {
    const rows = getRowsInSight();
    const pill = screen.getByTestId('FloatingMessageCounter');
    const report = getReport(reportID);
    return [
        Number(screen.queryByTestId('line')?.id) || undefined,
        `${rows[0]}-${Number(rows.at(-1)) > newest ? 'mine' : rows.at(-1)}`,
        pill.getAttribute('aria-hidden') === 'true' ? '' : (pill.textContent ?? ''),
        !!report && isStoredReportUnread(report),
    ];
}

async function begin(given: Circumstances): Promise<void> {
    circumstances = given;
    jest.spyOn(Date, 'now').mockImplementation(() => serverTime + given.clockError);
    await signInWith({reports: [aDM({lastReadTime: '', lastVisibleActionCreated: ''})]});
    await Korund.merge(KORUNDKEYS.NETWORK, {timeSkew: -given.clockError});
    await ben(READ)();
    await Korund.merge(memberKey(REPORT, reportID), {lastReadTime: getDBTime(serverTime)});
    await answerOpening('');
}

async function live(steps: readonly Step[]): Promise<void> {
    for (const step of steps) {
        serverTime += 1000;
        await step();
        await settle(40);
    }
}

beforeEach(async () => {
    await startTestApp();
    [serverTime, newest] = [Date.UTC(2030, 0, 1, 10), 0];
    await comeBack();
});

describe.each<[string, Circumstances]>([
    ['all is well', {clockError: 0, answersAfterMs: 0}],
    ['the server is slow and the clock behind', {clockError: -3 * HOUR_MS, answersAfterMs: 100}],
    ['the clock is hours ahead', {clockError: 3 * HOUR_MS, answersAfterMs: 0}],
])('unread is unread: %s', (_title, given) => {
    test.each<[string, Step[], Outcome]>([
        ['what one watches coming gets no line', [open, ben(3)], [undefined, '94-103', '', false]],
        ['what comes below gets it', [open, scroll(-20), ben(1)], [101, '71-80', 'New messages', true]],
        ['which stays for more of it', [open, scroll(-20), ben(1), ben(5)], [101, '71-80', 'New messages', true]],
        ['also for much of it at once', [open, scroll(-20), ben(60)], [101, '71-80', 'New messages', true]],
        ['or a little above the end', [open, scroll(-2), ben(60)], [101, '89-98', 'New messages', true]],
        ['and when it is read', [open, scroll(-20), ben(6), toEnd], [101, '97-106', '', false]],
        ['the pill leads there', [open, scroll(-20), ben(6), pressPill], [101, '97-106', '', false]],
        ['the next time it moves on', [open, scroll(-20), ben(6), toEnd, scroll(-20), ben(2), ben(1)], [107, '77-86', 'New messages', true]],

        ['a chat opens at what is unread', [ben(30), open], [101, '99-108', '', false]],
        ['the line stays there while more comes', [ben(30), open, ben(1), ben(1)], [101, '99-108', '', true]],
        ['also when one reads on', [ben(30), open, ben(1), scroll(10), ben(1)], [101, '109-118', '', true]],
        ['and to the end', [ben(30), open, ben(1), toEnd, ben(1)], [101, '123-132', '', false]],
        ['far from there the pill leads to the end', [ben(60), open, ben(1)], [101, '99-108', 'Latest messages', true]],
        ['what was not reached is unread at the next visit', [ben(30), open, ben(20), leave, open], [131, '129-138', '', false]],

        ['who was away finds the first of what came', [open, hide, ben(30), comeBack], [101, '99-108', '', false]],
        ['and keeps it', [open, hide, ben(30), comeBack, ben(1)], [101, '99-108', '', true]],
        ['little of it is seen at once', [open, hide, ben(3), comeBack], [101, '94-103', '', false]],
        ['and is old when one goes again', [open, hide, ben(3), comeBack, hide, ben(2), comeBack], [104, '96-105', '', false]],
        ['unless it was read elsewhere', [open, hide, ben(30), readElsewhere, ben(30), comeBack], [131, '129-138', '', false]],
        ['who opens it again finds the first too, however quick the server', [open, ben(25), leave, ben(30), open], [126, '124-133', '', false]],

        ['and what comes only after they are back', [ben(30), open, toEnd, sleep(30)], [131, '129-138', '', false]],
        ['each time, and without what they watch then', [ben(30), open, toEnd, sleep(30), toEnd, sleep(3), ben(2)], [161, '156-165', '', false]],
        ['less what they have read on the phone', [ben(30), open, toEnd, sleep(50, 20)], [151, '149-158', '', false]],
        ['which may be all', [ben(30), open, toEnd, sleep(3), sleep(30, 30)], [131, '154-163', '', false]],

        ['who starts the app in a chat finds the first of what came', [openBeforeNews(30)], [101, '99-108', '', false]],
        ['also when some of it was there', [openBeforeNews(30, 3)], [101, '99-108', '', false]],
        ['or only the last', [openAtLast(30)], [101, '99-108', '', false]],
        ['and is not brought back from the end', [openBeforeNews(30, 3), toEnd, ben(2)], [101, '123-132', '', false]],
        ['nor taken on for having looked away', [openBeforeNews(30), scroll(5), hide, ben(5), comeBack], [101, '104-113', '', true]],

        ["one's own message is none", [open, scroll(-20), say], [undefined, '92-mine', '', false]],
        ['and leads past what was unread', [ben(30), open, say, ben(1)], [101, '123-132', '', false]],
    ])('%s', async (_story, steps, outcome) => {
        await begin(given);
        await live(steps);
        expect(look()).toEqual(outcome);
    });

    test.each(Array.from({length: RUNS}, (_, run) => run + 1))('nothing that nobody has seen stands above what is in sight (%d)', async (seed) => {
        const random = createRandom(seed);
        const pick = <Item,>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
        await begin(given);
        await live([open]);
        let seen = READ;
        for (let turn = 0; turn < TURNS; turn++) {
            const count = pick([1, 3, 8, 12, 30, 60]);
            // What the app has marked read it doesn't open at.
            const {lastReadTime = ''} = getReport(reportID) ?? {};
            const read = Object.values(getAllReportActions(reportID)).filter(({created}) => created <= lastReadTime).length;
            const [isAnew, ...steps] = pick<[boolean, ...Step[]]>([
                [true, leave, ben(count), open],
                [true, leave, openBeforeNews(count, Math.floor(random() * count))],
                [true, leave, openAtLast(count)],
                [false, hide, ben(count), comeBack],
                [false, sleep(count)],
                [false, ben(3)],
            ]);
            await live(steps);
            const [first = 0, last = 0] = [getRowsInSight().at(0), getRowsInSight().at(-1)].map(Number);
            seen = isAnew ? Math.max(seen, read) : seen;
            expect(first).toBeLessThanOrEqual(seen + 1);
            await live([scroll(pick([-20, -2, 0, 0, 5, 1000]))]);
            seen = Math.max(seen, last, Number(getRowsInSight().at(-1)));
        }
    });
});
