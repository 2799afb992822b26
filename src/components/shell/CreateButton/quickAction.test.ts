/*
 * Follows the quick action from the stored record to the navigation. A helper stores a last
 * action, asks for the offer, starts it if there is one and returns the first route, so undefined
 * stands for no offer. The cases cover chats that allow the action, chats that don't, and what
 * takes its place when the action or its chat is gone.
 */
import {CONST} from '@/CONST';
import {lateFlowStarts} from '@/components/chat/startFlow';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import type {QuickAction, Report} from '@/types';
import {aDM, anExpenseChat, aRoom, aSelfDM, aWorkspace, putRecords, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {findQuickOffer, startQuickOffer} from './quickAction';

const KINDS = CONST.QUICK_ACTIONS;
const [dm, chat, space] = [aDM(), anExpenseChat(), aSelfDM()];

Korund.init({keys: KORUNDKEYS});

// The flows are loaded ahead because repeat reads the steps right after the start, without waiting
// for an import.
beforeAll(() => Promise.all([IntlStore.load('en'), lateFlowStarts.load()]));
// Signing in anew gives each test its workspace and chats, since some tests change the records.
beforeEach(() => signInWith({workspaces: [aWorkspace()], reports: [dm, chat, space]}));

/** Where the entry leads. Nowhere when there is none. */
async function repeat(quickAction: QuickAction | null, isRestricted = false): Promise<string | undefined> {
    await Korund.set(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, quickAction);
    const {steps} = watchNavigation();
    const offer = findQuickOffer(isRestricted);
    if (offer) {
        startQuickOffer(offer);
    }
    return steps[0];
}

// The routes carry the chat's report ID, 1 for the direct message and 3 for the user's own space.
// The two undefined cases have an action and a chat but fail the check, and for those no scan is
// offered instead.
test.each([
    [KINDS.REQUEST_MANUAL, dm, 'create/submit/start/new/1/manual'],
    [KINDS.SPLIT_SCAN, dm, 'create/split/start/new/1/scan'],
    [KINDS.SPLIT_DISTANCE, dm, 'create/split/start/new/1'],
    [KINDS.SEND_MONEY, dm, 'create/pay/start/new/1'],
    [KINDS.TRACK_DISTANCE, space, 'create/track/distance-new/new/3/map'],
    [KINDS.PER_DIEM, chat, undefined],
    [KINDS.SEND_MONEY, chat, undefined],
])('%s is repeated where its chat still allows it (%#)', async (action, {reportID}, route) => {
    expect(await repeat({action, chatReportID: reportID})).toBe(route);
});

test('no task is offered for a room that was left, or in which only admins may write', async () => {
    const room = aRoom({reportID: '8'});
    const repeatIn = async (fields: object) => {
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '8'), {...room, ...fields});
        return repeat({action: KINDS.ASSIGN_TASK, chatReportID: '8'});
    };
    expect(await repeatIn({})).toMatch(/^new\/task/);
    expect(await repeatIn({writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS})).toBeUndefined();
    // Old messages still show its name.
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, '8'), {reportName: '#harbour'} as Report);
    // This record has a name but no reportID, so the room counts as left and the offer falls back
    // to a scan into the workspace chat.
    expect(await repeat({action: KINDS.ASSIGN_TASK, chatReportID: '8'})).toBe(`create/submit/start/new/${chat.reportID}/scan`);
});

test('without a last action the entry scans into the workspace, and without a workspace there is none', async () => {
    expect(await repeat(null)).toBe(`create/submit/start/new/${chat.reportID}/scan`);
    await signInWith({reports: [dm]});
    expect(await repeat(null)).toBeUndefined();
});

test('a closed chat is replaced by a new report, and a company can bar money between people', async () => {
    // The second argument is the restriction to the preferred workspace, under which a request in
    // a direct message is refused.
    expect(await repeat({action: KINDS.REQUEST_MANUAL, chatReportID: dm.reportID}, true)).toBeUndefined();
    await putRecords({archived: [chat]});
    // The route must hold a generated ID, which the pattern expects to have six digits or more,
    // and not the ID of the archived chat.
    expect(await repeat({action: KINDS.REQUEST_MANUAL, chatReportID: chat.reportID})).toMatch(/^create\/submit\/start\/new\/\d{6,}\/manual$/);
});
