/*
 * Renders failed receipts through DotIndicatorMessage and checks which buttons come with them.
 * Those buttons sit in a module that is loaded late, so each test first waits for Download and can
 * then look for the others at once.
 */
import {fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {saveDownload} from '@/platform/downloads';
import {renderInApp} from '../../../../tests/setup/renderInApp';
import {DotIndicatorMessage} from './DotIndicatorMessage';

// Stands in for the real saving, so the test can check what would be saved without writing a file.
jest.mock('@/platform/downloads', () => ({saveDownload: jest.fn(async () => 'handedOver')}));

test('a failed receipt can be saved, and keeps its error when it cannot be sent again', async () => {
    const dismissError = jest.fn();
    const error = {
        error: CONST.IOU.RECEIPT_ERROR,
        source: 'blob:gone',
        filename: 'taxi.jpg',
        action: CONST.IOU.ACTION_PARAMS.REPLACE_RECEIPT,
        retryParams: '{}',
    };
    await renderInApp(
        <ModalProvider>
            <DotIndicatorMessage type="error" messages={{1: error}} dismissError={dismissError} />
        </ModalProvider>,
    );
    fireEvent.click(await screen.findByRole('button', {name: 'Download'}));
    expect(saveDownload).toHaveBeenCalledWith(expect.objectContaining({url: 'blob:gone', fileName: 'taxi.jpg', isLocal: true}));

    fireEvent.click(screen.getByRole('button', {name: 'Try again'}));
    await screen.findByText(/can't be sent again/);
    // The callback would let the error go, and the buttons for saving the receipt with it, so a
    // retry that fails must not call it.
    expect(dismissError).not.toHaveBeenCalled();
});

test('a receipt that the report takes no more says why, and can only be saved', async () => {
    const error = {source: 'blob:late', filename: 'taxi.jpg', action: CONST.IOU.ACTION_PARAMS.REPLACE_RECEIPT, reason: CONST.REFUSAL_REASON.REPORT_APPROVED};
    await renderInApp(
        <ModalProvider>
            <DotIndicatorMessage type="error" messages={{1: error}} />
        </ModalProvider>,
    );
    // Once this button is there the late module has rendered, so a missing Try again below is not
    // merely late.
    await screen.findByRole('button', {name: 'Download'});
    // The matcher accepts whatever is neither null nor undefined: the reason must be on the page,
    // the retry button must not.
    expect([screen.queryByText('This report has already been approved.'), screen.queryByRole('button', {name: 'Try again'})]).toEqual([
        expect.anything(),
        null,
    ]);
});
