/*
 * Follows scanned files from the drop or the file picker to their drafts, and on to the requests
 * that are sent. Network, file picker and location are mocked, while the actions and the store do
 * their work, so the results are read back from the drafts and from the calls to `write`. Tests of
 * the actions call them directly; the others draw the step and press its button through
 * `pickOnStep`. The app is started once, and each test signs in anew.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {addScannedReceipts, getFlowDrafts, removeScannedReceipt, startScanWithFiles} from '@/libs/actions/IOU';
import {write} from '@/libs/network/API';
import {checkFileExists} from '@/libs/network/sending/prepareRequestPayload';
import {pickFiles} from '@/platform/filePicker';
import {getLocationPermission, type LocationPermission} from '@/platform/location';
import {aDM, anExpenseChat, aSelfDM, aWorkspace, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import type {StepParams} from '../frame';
import {IOURequestStepScan} from './IOURequestStepScan';

jest.mock('@/libs/network/API');
jest.mock('@/libs/network/sending/prepareRequestPayload');
jest.mock('@/platform/filePicker');
// A request for permission is granted at once, and the position arrives within the call itself.
// The present permission is left open, for each case to set.
jest.mock('@/platform/location', () => ({
    getLocationPermission: jest.fn(),
    requestLocationPermission: async () => 'granted',
    getCurrentPosition: (onSuccess: (position: object) => void) => onSuccess({coords: {latitude: 1, longitude: 2}}),
}));

const {ACTION, OPTIMISTIC_TRANSACTION_ID: FIRST, TYPE} = CONST.IOU;
const [dm, selfDM] = [aDM(), aSelfDM()];
const files = (...names: string[]) => names.map((name) => ({uri: `blob:${name}`, name: `${name}.tiff`, type: 'image/tiff', size: 500}));
/**
 * Takes the prefix off the source, so that 'blob:a' reads as 'a'. A draft without a receipt reads
 * as undefined, which the tests use to recognise an empty one.
 */
const readReceipts = () => getFlowDrafts(FIRST).map(({receipt}) => receipt?.source?.slice('blob:'.length));
/**
 * Joins the command and its parameters into one object, so that a single expectation can check
 * both.
 */
const sent = () => jest.mocked(write).mock.calls.map(([command, parameters]) => ({command, ...parameters}));

beforeAll(() => startTestApp());
// Clears the recorded calls, so that `sent` doesn't report requests of the test before.
beforeEach(async () => {
    jest.mocked(write).mockClear();
    jest.mocked(checkFileExists).mockResolvedValue(true);
    await signInWith({reports: [dm, selfDM]});
});

/**
 * The given parameters are spread last and win over the defaults. The picker's answer has to be in
 * place before the click, and the click is what brings the files in.
 */
async function pickOnStep(names: string[], params: Partial<StepParams> = {}): Promise<void> {
    jest.mocked(pickFiles).mockResolvedValue(files(...names));
    await renderInApp(
        <IOURequestStepScan route={{params: {action: ACTION.CREATE, iouType: TYPE.SUBMIT, transactionID: FIRST, reportID: dm.reportID, ...params}}} />,
    );
    // The pattern is open at its end, because the label differs between one file and several. The
    // button belongs to the drop zone, so the step has to find no camera here.
    await act(async () => fireEvent.click(screen.getByRole('button', {name: /^Choose file/})));
    await settle();
}

// The earlier scan has four files and the later one three, so a draft left behind would show as a
// fourth entry. With a report each draft gets one participant; without one it gets none, and the
// flow goes to the page for choosing participants.
test.each([
    ['a chat', dm.reportID, `create/submit/confirmation/${FIRST}/${dm.reportID}`],
    ['the personal space', selfDM.reportID, `create/track/confirmation/${FIRST}/${selfDM.reportID}`],
    ['nowhere', undefined, `create/create/participants/${FIRST}/`],
])('files dropped on %s get a draft each, in their order, and nothing of an earlier scan stays', (_, reportID, page) => {
    const {steps} = watchNavigation();
    startScanWithFiles(files('w', 'x', 'y', 'z'), dm.reportID);
    startScanWithFiles(files('a', 'b', 'c'), reportID);
    expect([readReceipts(), steps.at(-1)]).toEqual([['a', 'b', 'c'], expect.stringContaining(page)]);
    expect(getFlowDrafts(FIRST).map(({participants}) => participants?.length ?? 0)).toEqual(Array(3).fill(reportID ? 1 : 0));
});

// Both cases lead to the same confirmation page and the same participant. Only the report on the
// drafts differs: the expense chat if the workspace reports by itself, otherwise the ID for
// unreported expenses.
test.each([true, false])('files dropped on the results are for the workspace of somebody who has one (it reports by itself: %s)', async (autoReporting) => {
    const chat = anExpenseChat();
    await signInWith({workspaces: [aWorkspace({autoReporting})], reports: [chat]});
    const {steps} = watchNavigation();
    startScanWithFiles(files('a', 'b'));
    expect(steps).toEqual([expect.stringContaining(`create/submit/confirmation/${FIRST}/${chat.reportID}`)]);
    const place = {
        reportID: autoReporting ? chat.reportID : CONST.REPORT.UNREPORTED_REPORT_ID,
        participants: [expect.objectContaining({reportID: chat.reportID})],
    };
    expect(getFlowDrafts(FIRST)).toEqual([expect.objectContaining(place), expect.objectContaining(place)]);
});

// After 'a' is deleted, 'b' is found under the first ID, which is why the same ID can be deleted
// again later. Deleting the last receipt leaves one draft without a receipt, and 'd' fills that
// draft instead of adding a second.
test('receipts in a row are added and deleted, the first and the last too', () => {
    watchNavigation();
    startScanWithFiles(files('a', 'b'), dm.reportID);
    addScannedReceipts(files('c'), dm.reportID, true);
    removeScannedReceipt(FIRST);
    expect(readReceipts()).toEqual(['b', 'c']);
    removeScannedReceipt(getFlowDrafts(FIRST)[1]?.transactionID ?? '');
    removeScannedReceipt(FIRST);
    expect(readReceipts()).toEqual([undefined]);
    addScannedReceipts(files('d'), dm.reportID, true);
    expect(readReceipts()).toEqual(['d']);
});

// With `backTo` set, the picked file replaces the receipt of the draft named in the route, here
// the first, and starts no new scan.
test('replacing one receipt of several leaves the others', async () => {
    watchNavigation();
    startScanWithFiles(files('a', 'b', 'c'), dm.reportID);
    await pickOnStep(['x'], {backTo: 'confirmation'});
    expect(readReceipts()).toEqual(['x', 'b', 'c']);
});

describe('without the confirmation', () => {
    // A day has 24 * 60 * 60 * 1000 = 86,400,000 milliseconds.
    const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
    const PLACE = '{"lat":1,"long":2}';

    // Each row gives the permission, the time of the last question, the button to press and the
    // place expected on the requests. An undefined button means that no question may come. Eight
    // days after the last one the question is asked again, after seven it isn't, and a stored
    // value that is no date doesn't bring it either.
    test.each<[string, LocationPermission, string | null, string | undefined, string | undefined]>([
        ['never asked, and willing', 'denied', null, 'Continue', PLACE],
        ['asked eight days ago, and unwilling', 'denied', daysAgo(8), 'Not now', undefined],
        ['asked seven days ago', 'denied', daysAgo(7), undefined, undefined],
        ['asked at no known time', 'denied', 'once', undefined, undefined],
        ['allowed already', 'granted', daysAgo(1), undefined, PLACE],
        ['blocked', 'blocked', null, undefined, undefined],
    ])('the place of a receipt: %s', async (_, permission, lastPrompt, answer, receiptGpsPoints) => {
        watchNavigation();
        jest.mocked(getLocationPermission).mockResolvedValue(permission);
        // Starts the flow without a file, so that the receipts come from the step, which then
        // skips the confirmation because of the flag set below.
        startScanWithFiles([], dm.reportID);
        Korund.set(memberKey(KORUNDKEYS.COLLECTION.SKIP_CONFIRMATION, FIRST), true);
        Korund.set(KORUNDKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT, lastPrompt);
        await pickOnStep(['a', 'b']);
        // While the question is open, nothing may have been sent.
        if (answer) {
            expect(sent()).toEqual([]);
            await act(async () => fireEvent.click(screen.getByRole('button', {name: answer})));
        }
        // Two files make two requests in the order of picking, and both carry the same place.
        const expected = ['blob:a', 'blob:b'].map((uri) => ({command: WRITE_COMMANDS.REQUEST_MONEY, receipt: {uri}, receiptGpsPoints}));
        await waitFor(() => expect(sent()).toMatchObject(expected));
        // An answer has to replace the stored time, whereas without a question it stays as it was.
        // `?? null` lets a missing value equal the null of the rows that were never asked.
        expect(Korund.get(KORUNDKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT) ?? null).toEqual(answer ? expect.not.stringMatching(`^${lastPrompt}$`) : lastPrompt);
    });
});
