/*
 * Checks what `FilePicker` does when no file comes back, by putting a mocked `pickFiles` in place
 * of the platform's picker and counting the calls of both callbacks and of the alert.
 */
import {fireEvent, screen} from '@testing-library/react';
import {Alert} from 'react-native';
import {pickFiles} from '@/platform/filePicker';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {Button} from '../buttons/Button';
import {FilePicker} from './FilePicker';

jest.mock('@/platform/filePicker', () => ({pickFiles: jest.fn()}));

// The two numbers are the expected calls of `onCanceled` and of `Alert.alert`; closing is silent
// in either form.
test.each([
    ['closed', () => Promise.resolve([]), 1, 0],
    ['closed, told as a failure', () => Promise.reject(Object.assign(new Error('closed'), {code: 'OPERATION_CANCELED'})), 1, 0],
    ['broken', () => Promise.reject(new Error('No space left')), 0, 1],
])('a picker that is %s', async (_name, pick, canceled, alerts) => {
    await startTestApp();
    jest.mocked(pickFiles).mockImplementation(pick);
    // `spyOn` may give back the spy of the row before, so its counted calls are cleared.
    const alert = jest.spyOn(Alert, 'alert').mockReset().mockImplementation();
    const [onPicked, onCanceled] = [jest.fn(), jest.fn()];
    await renderInApp(
        <FilePicker acceptableFileTypes=".csv">{({openPicker}) => <Button text="Choose" onPress={() => openPicker({onPicked, onCanceled})} />}</FilePicker>,
    );
    fireEvent.click(screen.getByRole('button', {name: 'Choose'}));
    await settle();
    expect([onPicked, onCanceled, alert].map(({mock}) => mock.calls.length)).toEqual([0, canceled, alerts]);
});
