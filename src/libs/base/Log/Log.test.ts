/*
 * Runs the real logger with receivers that collect what it hands out: packets for the server and
 * lines for the console. The arrays are emptied before each test, but the logger and its receivers
 * are shared by the whole file, so lines left waiting by one test would turn up in the next.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {Log, type LogCommandParameters, registerLogReceivers} from '.';

const packets: LogCommandParameters[] = [];
const shown: string[] = [];

beforeAll(() => {
    registerLogReceivers({
        send: async (parameters) => packets.push(parameters),
        show: (message, extraData) => shown.push(`${message} ${JSON.stringify(extraData)}`),
    });
    // Sends off lines from before, so that the first test starts to count at zero.
    Log.info('Whatever was gathered before', true);
});

beforeEach(() => {
    packets.length = 0;
    shown.length = 0;
});

const readLines = () => packets.flatMap(({logPacket}) => JSON.parse(logPacket) as {level: string; message: string}[]);

test('lines are sent together: 150 of them, or when one asks for it', () => {
    for (let count = 1; count < 150; count++) {
        Log.info(`${count}`);
    }
    // 149 lines are waiting here; the next one makes 150 and sends them as one packet.
    expect(packets).toEqual([]);
    Log.hmmm('150');
    expect(readLines()).toHaveLength(150);
    expect(packets[0]).toMatchObject({
        shouldProcessImmediately: false,
        shouldRetry: false,
        ledgerraCashAppVersion: expect.stringMatching(/^ledgerraCash\[web\]\d/),
    });

    Log.warn('one');
    Log.alert('two');
    expect(readLines().slice(150)).toMatchObject([
        {level: 'warn', message: 'one'},
        {level: 'alert', message: 'two'},
    ]);
    // With no other line waiting, this one makes no packet. The two are the one with 150 lines and
    // the one that the alert sent together with the warning.
    Log.info('Nothing to push out', true, {}, true);
    expect(packets).toHaveLength(2);
});

test('no secret gets into a packet or onto the console', () => {
    const secret = 'my-secret';
    Log.info('[API] Called API write', true, {
        command: WRITE_COMMANDS.SIGN_IN_USER,
        validateCode: secret,
        nested: [{authToken: secret}],
        url: `https://example.com/?authToken=${secret}&page=2`,
        json: JSON.stringify({password: secret}),
    });
    expect(packets).toHaveLength(1);
    expect(JSON.stringify([packets, shown])).not.toContain(secret);
    expect(JSON.stringify(packets)).toContain('page=2');
});

test('an address that an error quotes loses its secrets, in the message and in the values', () => {
    const send = jest.fn(async (_parameters: {logPacket: string}) => {});
    // Replaces only the sender; the console receiver from above stays connected.
    registerLogReceivers({send});
    const error = new Error('Failed to fetch https://app.example/v/12/987654 (offline)');
    Log.alert('[Link] Could not open "transition?shortLivedAuthToken=abc123" today', {error}, false);

    const packet = send.mock.calls.at(-1)?.[0].logPacket;
    expect(packet).toContain('https://app.example/v/12/<masked> (offline)');
    expect(packet).not.toMatch(/987654|abc123/);
});
