/*
 * Runs the console and share pages in a test app with a real store; only the writing of text files
 * is mocked. Every test starts signed in, with one direct chat and no network. The tests cover
 * keeping, masking, filtering and saving lines, then the size limit for sharing, and last the
 * attachment that reaches the chosen chat.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {OptionsListContextProvider} from '@/components/providers/OptionsListContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {disableLoggingAndFlushLogs, startConsoleLog} from '@/libs/actions/Troubleshoot/ConsoleLog';
import {Log} from '@/libs/base/Log';
import {localFileCreate} from '@/libs/services/localTextFiles';
import {createTextFile, saveTextFile} from '@/platform/textFiles';
import {aDM, BEN, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {pause} from '../../../../tests/setup/pause';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ConsolePage, ShareLogPage} from '.';

// createTextFile has no result until a test calls makeFiles, whereas saveTextFile works at once
// and is read back through its recorded calls.
jest.mock('@/platform/textFiles', () => ({createTextFile: jest.fn(), saveTextFile: jest.fn(async () => {})}));

const {MAX_SIZE} = CONST.API_ATTACHMENT_VALIDATIONS;
/**
 * The file merely claims its size, so the limit can be tested without a huge log.
 */
const makeFiles = (size: number) => jest.mocked(createTextFile).mockImplementation(async (name) => ({path: `file:///cache/${name}`, size}));

beforeAll(startConsoleLog);

beforeEach(async () => {
    await startTestApp();
    await signInWith({reports: [aDM()]});
    // Being offline keeps a written comment in the queue, where the last test looks for it.
    await Korund.multiSet({[KORUNDKEYS.NETWORK]: {isOffline: true}, [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false});
});

/**
 * The page reads only backTo from its route, so empty params will do. ModalProvider is there for
 * the question about a large log.
 */
async function openConsole() {
    await renderInApp(
        <ModalProvider>
            <ConsolePage route={{params: {}} as never} />
        </ModalProvider>,
    );
}

async function waitForLine(text: string): Promise<void> {
    // Lines reach the screen with a delay, so this looks up to 50 times, 50 ms apart, about 2.5
    // seconds in all, and stops as soon as the text is there. The check after the loop makes the
    // test fail if it never came.
    for (let round = 0; !screen.queryByText(text) && round < 50; round++) {
        await act(() => pause(50));
    }
    expect(screen.getByText(text)).toBeTruthy();
}

async function press(role: string, name: string) {
    fireEvent.click(screen.getByRole(role, {name}));
    await settle();
}

test('lines are kept while the switch is on, without secrets, and can be looked through and saved', async () => {
    await openConsole();
    // Logged while the switch is still off, so it must not turn up in the file further down.
    Log.info('[App] Before');
    await press('switch', 'Keep log lines');
    // The secret goes in twice, here under a field name and next as bare text within a path. Both
    // have to come out masked.
    Log.info('[Network] Starting request', false, {command: 'OpenApp', authToken: 'my-secret'});
    Log.client('Opened /v/12/my-secret');
    await waitForLine('Opened /v/12/<masked>');

    await press('tab', 'Network');
    expect(screen.queryByText(/Opened/)).toBeNull();
    expect(screen.getByText('[Network] Starting request')).toBeTruthy();

    // The Network tab is still open at this point, yet the file must hold the other line too.
    await press('button', 'Save');
    const [name = '', text = ''] = jest.mocked(saveTextFile).mock.calls.at(-1) ?? [];
    expect(name).toMatch(/^logs-[\d-]+\.txt$/);
    // Arrays have to match in length as well, so a third entry, such as "[App] Before", would fail
    // here.
    expect(JSON.parse(text)).toMatchObject([
        {level: 'DEBUG', message: '[Network] Starting request', extraData: {command: 'OpenApp', authToken: '<masked>'}},
        {level: 'DEBUG', message: 'Opened /v/12/<masked>'},
    ]);

    disableLoggingAndFlushLogs();
    Log.info('[App] After');
    // Leaves time for a delayed write, so that a line stored after the switch-off would be
    // noticed.
    await act(() => pause(400));
    expect(Korund.get(KORUNDKEYS.LOGS)).toBeUndefined();
});

test('a log that is too large for a message can be saved instead', async () => {
    const {steps} = watchNavigation();
    // Put straight into the store, because the buttons only appear when there are lines.
    await Korund.set(KORUNDKEYS.LOGS, [{time: '2026-01-31T09:05:07.123Z', level: 'DEBUG', message: 'Line'}]);
    await openConsole();
    // Exactly the limit still leads to the share page, one above it to the question.
    makeFiles(MAX_SIZE);
    await press('button', 'Share');
    expect(steps).toEqual([expect.stringMatching(/share-log\?source=file.*logs-[\d-]+\.txt$/)]);

    makeFiles(MAX_SIZE + 1);
    await press('button', 'Share');
    expect(await screen.findByText('This log is too large to share')).toBeTruthy();
    // Still the one step from the first press: the large file led nowhere.
    expect(steps).toHaveLength(1);
});

test('the log goes to the chosen chat as a file; no link makes the page send another one', async () => {
    const {steps} = watchNavigation();
    makeFiles(100);
    // Made by the app's own function, since the page accepts only paths that came about this way.
    const {path} = await localFileCreate('logs', '[]');
    const {unmount} = await renderInApp(
        <OptionsListContextProvider>
            <ShareLogPage route={{params: {source: path}} as never} />
        </OptionsListContextProvider>,
    );
    fireEvent.click(await screen.findByRole('option', {name: new RegExp(BEN.displayName)}));
    await settle();
    const [comment] = Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.QUEUED_WRITE));
    expect(comment).toMatchObject({data: {reportID: aDM().reportID, file: {name: 'logs.txt', type: 'text/plain'}}});
    expect(steps).toEqual([expect.stringContaining(`r/${aDM().reportID}`)]);
    // Otherwise the options of this first page would still be found by the last check.
    unmount();

    await renderInApp(<ShareLogPage route={{params: {source: 'file:///data/KorundDB'}} as never} />);
    expect(screen.queryByRole('option')).toBeNull();
});
