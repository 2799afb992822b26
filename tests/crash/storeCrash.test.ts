/*
 * Runs a few store kills and expects no damage, but at least one round written, lest an idle
 * writer pass.
 */
import {killStores} from './storeCrashKills';

// `npm run bench storeCrash` kills 200 times.
test('after kills under load the file opens, every confirmed write is there and none is half there', async () => {
    const {rounds, ...faults} = await killStores(8);
    expect(faults).toEqual({withProblems: 0, withLostWrites: 0, withHalfWrites: 0});
    expect(rounds).toBeGreaterThan(0);
}, 140_000);
