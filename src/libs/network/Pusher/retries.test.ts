import {RealTimeClient} from '@/platform/realTimeClient';
import {disconnect, init, registerCustomAuthorizer, subscribe, unsubscribe} from '.';

const CHANNEL = 'private-user-accountID-7';

/** After how many seconds the server was asked whether this device may listen. */
const asked: number[] = [];
let refusals = 0;
let start = 0;

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

function connect(): void {
    const {connection} = RealTimeClient.instances.at(-1) ?? {};
    Object.assign(connection ?? {}, {state: 'connected'});
    connection?.emit('connected');
}

beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(RealTimeClient.prototype, 'connect').mockReturnValue();
    asked.length = 0;
    start = Date.now();
    registerCustomAuthorizer(({name}) => ({
        authorize: async (_socketID, callback) => {
            asked.push((Date.now() - start) / 1000);
            const isRefused = refusals-- > 0;
            await Promise.resolve();
            callback(isRefused ? new Error('The request was lost.') : null, {auth: ''});
            if (!isRefused) {
                RealTimeClient.instances.at(-1)?.connection.emit('message', {event: 'pusher_internal:subscription_succeeded', channel: name, data: {}});
            }
        },
    }));
    init();
    connect();
});

afterEach(() => {
    disconnect();
    jest.useRealTimers();
});

const ALWAYS = 1000;

test.each<[what: string, refusals: number, act: () => void, expected: number[]]>([
    ['after a lost request', 1, () => {}, [0, 3]],
    ['ever more seldom where nobody may listen', ALWAYS, () => {}, [0, 3, 9, 21, 45, 93, 189, 381, 681, 981]],
    ['no more for a channel that was left', ALWAYS, () => unsubscribe(CHANNEL), [0, 3, 9]],
    ['no more after a sign-out', ALWAYS, disconnect, [0, 3, 9]],
    ['soon again with a new connection', 4, connect, [0, 3, 9, 10, 13]],
])('a refused channel is asked for again: %s', async (_what, count, act, expected) => {
    refusals = count;
    const onResubscribe = jest.fn();
    // Several listen to one channel.
    const first = subscribe(CHANNEL, 'pong', undefined, onResubscribe);
    const second = subscribe(CHANNEL, 'multipleEvents');
    await Promise.all([expect(first).rejects.toThrow('AuthError'), expect(second).rejects.toThrow('AuthError'), seconds(10)]);
    act();
    await seconds(990);
    expect(asked).toEqual(expected);
    expect(onResubscribe).toHaveBeenCalledTimes(count < ALWAYS ? 1 : 0);
});

test('a channel that is left and opened again before the server has answered is heard', async () => {
    refusals = 0;
    const isHeard = jest.fn();
    void subscribe(CHANNEL, 'pong');
    unsubscribe(CHANNEL);
    void subscribe(CHANNEL, 'pong').then(isHeard);
    await seconds(1);
    expect(isHeard).toHaveBeenCalled();
});
