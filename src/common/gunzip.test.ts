/*
 * Sends data through Node's gzip and back through `gunzip`, with empty, repetitive, stored and
 * fixed-code input, then checks what is refused.
 */
import {randomBytes} from 'node:crypto';
import {constants, gzipSync} from 'node:zlib';
import {gunzip} from './gunzip';

const text = Buffer.from(JSON.stringify(Array.from({length: 300}, (_, number) => ({reportID: String(number * 7919), text: `Grüße, ${number} 👋`}))));

test.each<[string, Buffer, Parameters<typeof gzipSync>[1]]>([
    ['text', text, {}],
    ['nothing', Buffer.alloc(0), {}],
    ['repetition', Buffer.alloc(100_000, 'ab'), {level: 9}],
    ['data that are stored as they are', randomBytes(70_000), {level: 0}],
    ['data with the fixed codes', text, {strategy: constants.Z_FIXED}],
    ['random data', randomBytes(5000), {}],
])('unpacks %s', (_name, data, options) => {
    expect(Buffer.from(gunzip(gzipSync(data, options))).equals(data)).toBe(true);
});

test('refuses what is cut off, no gzip or too large', () => {
    // Half of the packed data still has a whole header, so only the size check at the end notices
    // the cut. The 17 MiB of zeros exceed the limit of 16 MiB.
    const packed = gzipSync(text);
    expect(() => gunzip(packed.subarray(0, packed.length / 2))).toThrow('end too early');
    expect(() => gunzip(text)).toThrow('do not begin');
    expect(() => gunzip(gzipSync(Buffer.alloc(17 * 1024 * 1024)))).toThrow('too large');
});
