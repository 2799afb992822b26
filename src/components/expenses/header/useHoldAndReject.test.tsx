/*
 * Checks that the explanation before a rejection holds the pressed action back, lets it go on once
 * the dialog is left, and doesn't come again. A small component stands in for the header, and both
 * ways out of the dialog run through the same steps.
 */
import '../../../../tests/setup/wideWindow';
import {act, fireEvent, screen} from '@testing-library/react';
import {Button} from '@/components/kit/buttons/Button';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {anExpenseReport, signInWith} from '../../../../tests/builders';
import {pause} from '../../../../tests/setup/pause';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {useHoldAndReject} from './useHoldAndReject';

const report = anExpenseReport();

/**
 * Plays the caller's part: it has to draw `explanationModal` itself, or the dialog would never
 * show.
 */
function Rejecting({onGoOn}: {onGoOn: () => void}) {
    const {explainFirst, explanationModal} = useHoldAndReject(report);
    return (
        <>
            <Button text="Reject" onPress={() => explainFirst(false, onGoOn)} />
            {explanationModal}
        </>
    );
}

beforeEach(startTestApp);

test.each(['Got it', 'Escape'])('what was pressed goes on when the explanation is left by %s, and the next time without one', async (way) => {
    await signInWith({reports: [report]});
    const onGoOn = jest.fn();
    await renderInApp(
        <ModalProvider>
            <Rejecting onGoOn={onGoOn} />
        </ModalProvider>,
    );
    fireEvent.click(screen.getByText('Reject'));
    await settle();
    expect(onGoOn).not.toHaveBeenCalled();
    if (way === 'Escape') {
        fireEvent.keyDown(document, {key: way});
    } else {
        fireEvent.click(screen.getByRole('button', {name: way}));
    }
    // The action runs only when the dialog has finished closing, so the test waits that out.
    await act(() => pause(600));
    expect(onGoOn).toHaveBeenCalledTimes(1);
    expect(Korund.get(KORUNDKEYS.NVP_DISMISSED_REJECT_USE_EXPLANATION)).toBeTruthy();
    fireEvent.click(screen.getByText('Reject'));
    // No waiting this time: with the flag stored, `explainFirst` calls the action within the
    // press.
    expect(onGoOn).toHaveBeenCalledTimes(2);
});
