/*
 * Checks the cache's keys, its size limit, memoised classes, the shared statistics and the
 * handling of errors. Memoize is one registry for all tests here, so the statistics are looked up
 * by name.
 */
import {Memoize, memoize} from '.';

test('calls are told apart by their first arguments, and the function gets all of them', () => {
    const join = jest.fn((...parts: string[]) => parts.join());
    const memoized = memoize(join, {maxArgs: 2, skipCache: (parts) => parts.length > 3, maxSize: 2});
    // With maxArgs 2 both calls have the key a, b, so the second gets the first's result, c
    // included.
    expect([memoized('a', 'b', 'c'), memoized('a', 'b', 'x')]).toEqual(['a,b,c', 'a,b,c']);
    expect(memoized('a', 'b', 'c', 'd')).toBe('a,b,c,d');
    expect(join).toHaveBeenCalledTimes(2);

    memoized('e');
    memoized('a', 'b');
    // The cache holds two results. Asking for a, b again made e the older one, so f pushes e out
    // and only e is computed anew below.
    memoized('f');
    expect(memoized.cache.size).toBe(2);
    join.mockClear();
    memoized('a', 'b');
    memoized('e');
    expect(join.mock.calls).toEqual([['e']]);
});

test('equal options give the same instance of a class, unless each argument must be the very same', () => {
    class Format {
        constructor(readonly options: {digits: number}) {}
    }
    const Memoized = memoize(Format);
    const format = new Memoized({digits: 2});
    expect(format).toBeInstanceOf(Format);
    expect(new Memoized({digits: 2})).toBe(format);
    expect(new Memoized({digits: 3})).not.toBe(format);

    const ByIdentity = memoize(Format, {equality: 'shallow'});
    expect(new ByIdentity({digits: 2})).not.toBe(new ByIdentity({digits: 2}));
});

test('statistics of all functions are switched together', () => {
    const square = memoize((value: number) => value * value, {monitoringName: 'square'});
    square(1);
    expect(Memoize.stopMonitoring()).toBeUndefined();

    Memoize.startMonitoring();
    square(2);
    // Monitoring is already on: the count of the first square(2) must survive this.
    Memoize.startMonitoring();
    square(2);
    const stats = Memoize.stopMonitoring()?.find(({id}) => id === 'square')?.stats;
    // The size is 2 because square(1) was remembered before counting began.
    expect(stats).toMatchObject({calls: 2, hits: 1, cacheSize: 2});
    expect(stats?.avgFnTime).toBeGreaterThanOrEqual(0);

    square(3);
    // A new start drops the old counts, and square(3) came while counting was off.
    Memoize.startMonitoring();
    expect(Memoize.stopMonitoring()?.find(({id}) => id === 'square')?.stats.calls).toBe(0);
});

test('an error reaches the caller and is not remembered', () => {
    let isBroken = true;
    const memoized = memoize(() => {
        if (isBroken) {
            throw new Error('broken');
        }
        return 1;
    });
    expect(memoized).toThrow('broken');
    isBroken = false;
    expect(memoized()).toBe(1);
});
