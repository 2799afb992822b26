/*
 * Drives the code input through its one text box, as a browser would, and watches when the
 * finished code is handed over. A small parent keeps the value, since the input relies on its
 * parent for that.
 */
import {act, cleanup, fireEvent, screen} from '@testing-library/react';
import {useState} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {MagicCodeInput} from '.';

const onFulfill = jest.fn();

function Code() {
    const [code, setCode] = useState('');
    return <MagicCodeInput value={code} onChangeText={setCode} onFulfill={onFulfill} />;
}

const field = () => screen.getByRole<HTMLInputElement>('textbox');
/**
 * Sends the given text as the whole content of the field, be it one digit or a pasted code.
 */
const type = (text: string) => fireEvent.change(field(), {target: {value: text}});
const press = (key: string) => fireEvent.keyDown(field(), {key});

const setOffline = (isOffline: boolean) =>
    act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline, networkStatus: CONST.NETWORK.NETWORK_STATUS[isOffline ? 'OFFLINE' : 'ONLINE']}));

// The mock is shared by the tests, so its calls are cleared before each of them.
beforeEach(async () => {
    cleanup();
    onFulfill.mockClear();
    await startTestApp();
    await renderInApp(<Code />);
    act(() => field().focus());
});

test('a complete code is handed over once, and again only after it was changed', () => {
    for (const digit of '12345') {
        type(digit);
    }
    expect(onFulfill).not.toHaveBeenCalled();
    type('6');
    // Comparing the whole list of calls also proves that there was no second one.
    expect(onFulfill.mock.calls).toEqual([['123456']]);

    act(() => field().focus());
    press('Backspace');
    type('7');
    expect(onFulfill.mock.calls).toEqual([['123456'], ['123457']]);
});

test('without a connection a complete code waits for it', async () => {
    await setOffline(true);
    type('123456');
    press('Enter');
    expect(onFulfill).not.toHaveBeenCalled();
    // Nothing is typed after this point, so the return of the connection alone has to hand over
    // the code.
    await setOffline(false);
    expect(onFulfill.mock.calls).toEqual([['123456']]);
});
