/*
 * Cuts off the answer to one request, the naming of a vacation delegate, and checks what the
 * device shows once the app has restarted. The first test does so with a server that has heard of
 * the request and with one that hasn't. The second gives the request to another window, whose
 * waiting must survive the restart of the first window and end when the asking window is closed.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';

// Somebody closes the app while it waits for an answer. What is shown afterwards must be what the server knows.

const loadActions = () => require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile');
const world = setUpTestWorld(loadActions);

type Device = TestDevice<ReturnType<typeof loadActions>>;

const [MAYA, TOMAS, PRIYA] = ['maya@example.com', 'tomas@example.com', 'priya@example.com'];

/**
 * Gives the name and the mark of waiting as a pair. Without a record both are undefined.
 */
const readDelegate = async (device: Device) => {
    const {delegate, pendingAction} = (await device.read(KORUNDKEYS.NVP_PRIVATE_VACATION_DELEGATE)) ?? {};
    return [delegate, pendingAction];
};

/** Names a delegate. The answer never comes, whether the server has heard of it or not. */
async function nameDelegate(device: Device, isHeard: boolean): Promise<void> {
    const send = jest.mocked(fetch).getMockImplementation();
    let isSent = false;
    jest.mocked(fetch).mockImplementation(async (address, options) => {
        const isNaming = String(address).includes(SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE);
        // The server gets the naming only if it is to hear of it, and other requests reach it in
        // either case.
        const answer = !isNaming || isHeard ? await send?.(address, options) : undefined;
        // Set after the server's part is done. Once isSent is true, a heard request has been
        // handled, so the restart that follows can't overtake it.
        isSent ||= isNaming;
        // Even an answer that the server has given is withheld, so the device can't tell the two
        // cases apart.
        return isNaming || !answer ? new Promise<Response>(() => {}) : answer;
    });
    void device.actions.setVacationDelegate(MAYA, TOMAS, false, PRIYA);
    await waitUntil('the delegate is on the way', () => isSent);
    // The new name is shown before any answer, which is the state that the restart has to put
    // right.
    expect((await readDelegate(device))[0]).toBe(TOMAS);
}

async function signInWithDelegate(): Promise<Device> {
    const maya = await world.signIn('maya');
    // Priya is settled on the server first, so an unheard change has a name to fall back to.
    await maya.actions.setVacationDelegate(MAYA, PRIYA);
    await world.settle();
    return maya;
}

test.each([
    [false, PRIYA],
    [true, TOMAS],
])('a vacation delegate of whom the server has heard: %s', async (isHeard, expected) => {
    const maya = await signInWithDelegate();
    await nameDelegate(maya, isHeard);
    await maya.restart();
    await world.settle();
    expect(await readDelegate(maya)).toEqual([expected, undefined]);
});

test('another window keeps waiting for its answer until it is closed', async () => {
    const maya = await signInWithDelegate();
    const window = await world.openWindow(maya);
    await nameDelegate(window, false);
    await maya.restart();
    await maya.settle();
    // The request belongs to the window that is still open, so the restarted one keeps both the
    // new name and its mark.
    expect(await readDelegate(maya)).toEqual([TOMAS, 'update']);

    world.close(window);
    // Closing isn't awaited, so the other window is asked until its mark is gone. The server never
    // heard of Tomas, hence Priya afterwards.
    await waitUntil('the window that is left no longer waits', async () => !(await readDelegate(maya))[1]);
    expect(await readDelegate(maya)).toEqual([PRIYA, undefined]);
});
