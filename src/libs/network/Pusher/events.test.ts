import {registerLogReceivers} from '@/libs/base/Log';
import {createEventReader} from './events';

const logged: string[] = [];
registerLogReceivers({show: (message, extraData) => logged.push(`${message} ${JSON.stringify(extraData)}`)});

beforeEach(() => {
    logged.length = 0;
});

const piece = (index: number | undefined, chunk: string, final = false) => ({id: 'a', index, chunk, final});

test.each<[string, unknown[], unknown[]]>([
    ['an object', [{a: 1}], [{a: 1}]],
    ['JSON text', ['{"a":1}'], [{a: 1}]],
    ['JSON text of a JSON text', [JSON.stringify('{"a":1}')], [{a: 1}]],
    ['pieces in any order, the last one first', [piece(2, '1}', true), piece(0, '{"a'), piece(1, '":')], [{a: 1}]],
    ['a piece that comes twice', [piece(0, 'broken'), piece(0, '{"a":'), piece(1, '1}', true)], [{a: 1}]],
    ['a single piece', [piece(0, '{"a":1}', true)], [{a: 1}]],
    ['an object that only looks like a piece', [{id: 1, index: 0, chunk: 'x'}], [{id: 1, index: 0, chunk: 'x'}]],
    ['an event whose pieces never all come', [piece(0, '{"a'), piece(2, '1}', true)], []],
    ['two events at once', [piece(0, '{"a":'), {...piece(0, '{"b":'), id: 'b'}, piece(1, '1}', true), {...piece(1, '2}', true), id: 'b'}], [{a: 1}, {b: 2}]],
])('reads %s', (_name, events, expected) => {
    const received: unknown[] = [];
    const readEvent = createEventReader((event) => received.push(event));
    events.forEach(readEvent);
    expect(received).toEqual(expected);
    expect(logged).toEqual([]);
});

test.each<[string, unknown[]]>([
    ['a number', [7]],
    ['nothing', [null]],
    ['text that is no JSON', ['my secret message']],
    ['pieces that make no JSON', [piece(0, 'my secret '), piece(1, 'message', true)]],
])('drops %s and logs it without its content', (_name, events) => {
    const callback = jest.fn();
    const readEvent = createEventReader(callback);
    events.forEach(readEvent);
    expect(callback).not.toHaveBeenCalled();
    expect(logged).toHaveLength(1);
    expect(logged.join()).not.toContain('secret');

    readEvent({a: 1});
    expect(callback).toHaveBeenCalledWith({a: 1});
});

test('an event that is never complete is logged without its content', () => {
    jest.useFakeTimers();
    const readEvent = createEventReader(() => {});
    [piece(0, '{"secret'), {...piece(0, '{}', true), id: 'whole'}].forEach(readEvent);
    jest.advanceTimersByTime(60_000);
    jest.useRealTimers();
    expect(logged).toEqual([expect.stringContaining('Pieces of an event have not come')]);
    expect(logged.join()).not.toContain('secret');
});
