/*
 * Starts a store on a disk that an earlier store has filled, and follows the inbox from no rows
 * through the first thirty to all 600. Then it checks that the keys under `FIRST_SCREEN` belong to
 * the top rows and follow a change of the order.
 */
import {getDBTime} from '@/common/dbTime';
import {getCollectionsWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {createKorund, Korund, memberKey} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {IntlStore} from '@/languages';
import {OUTLINES} from '@/libs/records/reportActionsOutline';
import {aComment, aGroup, MAYA} from '../../../tests/builders';
import {InboxOrder, initDerivedValues, noteFirstRows} from '.';

const {REPORT, REPORT_ACTIONS} = KORUNDKEYS.COLLECTION;
const FIRST_ROWS = 30;

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
/**
 * A row is noted by its report and the outline of its actions, not by the actions themselves.
 */
const keysOfRow = (id: string) => [memberKey(REPORT, id), `reportActionsOutline_${id}`];

test('a large account shows its first rows before the rules have run for all reports, and notes what they are made of', async () => {
    const reports = Array.from({length: 600}, (_, index) => aGroup({reportID: `chat${index}`, lastVisibleActionCreated: getDBTime(-index)}));
    const reportIDs = reports.map(({reportID}) => reportID);
    const disk = createMemoryStorage();
    const lastRun = createKorund();
    lastRun.init({keys: KORUNDKEYS, storage: disk, outlines: OUTLINES});
    const comment = aComment('Hi');
    await lastRun.multiSet({
        [KORUNDKEYS.SESSION]: {accountID: MAYA.accountID, email: MAYA.login},
        ...Object.fromEntries(reports.map((report) => [memberKey(REPORT, report.reportID), report])),
        ...Object.fromEntries(reportIDs.map((id) => [memberKey(REPORT_ACTIONS, id), {[comment.reportActionID]: comment}])),
    });

    let giveReports = () => {};
    // Holds back each `readMany` until `giveReports` is called, so that the inbox can be seen
    // before the reports have come from the disk.
    const isDiskSlow = new Promise<void>((resolve) => {
        giveReports = resolve;
    });
    Korund.init({
        keys: KORUNDKEYS,
        storage: {...disk, readMany: (keys) => isDiskSlow.then(() => disk.readMany(keys))},
        evictableKeys: [REPORT_ACTIONS],
        lateKeys: getCollectionsWithRule('late'),
        outlines: OUTLINES,
        firstScreen: {key: KORUNDKEYS.FIRST_SCREEN, isShown: Promise.resolve()},
    });
    initDerivedValues();
    await IntlStore.load('en');
    const order = new InboxOrder((left, right) => left.localeCompare(right));
    const stops = [order.start(), noteFirstRows(order)];
    await settle();
    expect(order.getReportIDs()).toEqual([]);

    giveReports();
    await Korund.load();
    expect(order.getReportIDs().slice(0, FIRST_ROWS)).toEqual(reportIDs.slice(0, FIRST_ROWS));
    // The rest arrives over several turns, so the test waits for the length. A list that stays
    // short ends in the test's timeout.
    while (order.getReportIDs().length < reports.length) {
        await settle();
    }
    expect(order.getReportIDs()).toEqual(reportIDs);

    const hasNoted = (id: string) => !!Korund.get(KORUNDKEYS.FIRST_SCREEN)?.includes(memberKey(REPORT, id));
    while (!hasNoted('chat0')) {
        await settle();
    }
    // Thirty rows with two keys each make 60, compared in sorted order.
    expect(Korund.get(KORUNDKEYS.FIRST_SCREEN)).toEqual(reportIDs.slice(0, FIRST_ROWS).flatMap(keysOfRow).sort());
    await Korund.merge(memberKey(REPORT, 'chat599'), {isPinned: true});
    while (!hasNoted('chat599')) {
        await settle();
    }
    // The pinned chat599 takes the top row and pushes chat29 from the thirtieth place to the
    // thirty-first.
    expect(hasNoted(`chat${FIRST_ROWS - 1}`)).toBe(false);
    for (const stop of stops) {
        stop();
    }
});
