/*
 * Checks that a packet made before any sender is registered waits for the first one; the second
 * finds nothing left.
 */
import {Log, registerLogReceivers} from '.';

test('what is flushed before the network has been started is sent then, once', () => {
    const send = jest.fn(async () => {});
    Log.alert('The disk is full');
    registerLogReceivers({send});
    registerLogReceivers({send});
    expect(send.mock.calls).toEqual([[expect.objectContaining({logPacket: expect.stringContaining('The disk is full')})]]);
});
