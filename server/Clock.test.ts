import {Clock} from './Clock';

const HOUR_MS = 3_600_000;

test('what is due on the way happens at its own time, also what only comes about there', () => {
    const clock = new Clock();
    const start = clock.now();
    const happened: Array<[what: string, hour: number]> = [];
    const note = (what: string) => happened.push([what, Math.round((clock.now() - start) / HOUR_MS)]);
    clock.after(3 * HOUR_MS, () => note('later'));
    clock.after(HOUR_MS, () => {
        note('first');
        clock.after(HOUR_MS, () => note('its consequence'));
    });
    clock.after(9 * HOUR_MS, () => note('too late'));
    clock.moveForward(5 * HOUR_MS);
    expect(happened).toEqual([
        ['first', 1],
        ['its consequence', 2],
        ['later', 3],
    ]);
    expect(Math.round((clock.now() - start) / HOUR_MS)).toBe(5);

    // Nine hours were asked for, and five are over.
    clock.reset();
    clock.moveForward(3.9 * HOUR_MS);
    expect(happened).toHaveLength(3);
    clock.moveForward(0.2 * HOUR_MS);
    expect(happened.at(-1)?.[0]).toBe('too late');
    clock.clear();
});

test('without being moved it wakes by itself', async () => {
    const clock = new Clock();
    await new Promise<void>((resolve) => {
        clock.after(5, resolve);
    });
});
