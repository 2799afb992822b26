/*
 * Checks the receipt viewer on a draft expense and the viewer of a shared file, judged by their
 * buttons and by what the store holds afterwards. The receipt cases share one draft record, which
 * is written before the screen is rendered. Fetching and turning pictures are mocked, so a test
 * decides for itself when a turn is finished.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {cropOrRotateImage} from '@/platform/pictures';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {TransactionReceiptModalContent} from './receipt';
import {ShareDetailsAttachmentModalContent} from './share';

jest.mock('@/libs/services/fetchImage', () => ({fetchImage: jest.fn().mockResolvedValue('fetched.jpg')}));
jest.mock('@/platform/pictures', () => ({getSize: jest.fn(), cropOrRotateImage: jest.fn()}));

const {ACTION} = CONST.IOU;
const DRAFT = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, '1');
const SOURCE = 'https://a.test/taxi.jpg';

beforeEach(startTestApp);

async function openDraftReceipt(action: string) {
    await Korund.merge(DRAFT, {transactionID: '1', receipt: {source: SOURCE, filename: 'taxi.jpg'}});
    await renderInApp(
        <ModalProvider>
            <TransactionReceiptModalContent route={{params: {reportID: '2', transactionID: '1', action}}} />
        </ModalProvider>,
    );
}

/**
 * The label goes before the text, so a button that shows only an icon can still be found by name.
 */
const listButtons = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label') ?? button.textContent);

test.each([
    [ACTION.CREATE, true],
    [ACTION.SUBMIT, false],
    [ACTION.CATEGORIZE, false],
    [ACTION.SHARE, false],
])('on the way to "%s" the receipt of an expense can be turned: %s', async (action, canTurn) => {
    await openDraftReceipt(action);
    expect(listButtons().includes('Rotate')).toBe(canTurn);
});

// The columns hold the source written while the turn is running and the one expected after it.
// Writing the same address again is no change, so turned.jpg is taken. Null removes the source,
// and the late result must not restore it.
test.each([
    ['takes the place of the receipt', SOURCE, 'turned.jpg'],
    ['does not take the place of another one that was chosen meanwhile', 'https://a.test/tram.jpg', 'https://a.test/tram.jpg'],
    ['does not bring back one that was deleted meanwhile', null, undefined],
])('a turned receipt %s', async (_name, sourceMeanwhile, sourceAfterwards) => {
    // Stays open until the test resolves it, which leaves time to change the draft between the
    // press and the result.
    const turning = Promise.withResolvers<{uri: string; name: string; type: string}>();
    jest.mocked(cropOrRotateImage).mockReturnValue(turning.promise as ReturnType<typeof cropOrRotateImage>);
    await openDraftReceipt(ACTION.CREATE);
    fireEvent.click(screen.getByRole('button', {name: 'Rotate'}));
    await act(() => Korund.merge(DRAFT, {receipt: {source: sourceMeanwhile}}));
    await act(async () => turning.resolve({uri: 'turned.jpg', name: 'taxi.jpg', type: 'image/jpeg'}));
    await settle();
    expect(Korund.get(DRAFT)?.receipt?.source).toBe(sourceAfterwards);
});

test('a file that was shared to the app can be saved', async () => {
    await Korund.set(KORUNDKEYS.SHARE_TEMP_FILE, {id: 'taxi.jpg', content: SOURCE, mimeType: 'image/jpeg', processedAt: ''});
    await renderInApp(<ShareDetailsAttachmentModalContent />);
    expect(listButtons()).toContain('Download');
});
