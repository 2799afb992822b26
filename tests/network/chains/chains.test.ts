/*
 * Plays chains of offline writes on an expense report and expects device and server to agree
 * afterwards, once undisturbed and once for each way in which the app can be interrupted.
 */
import {TestClient} from '../../../server/testing';
import {setUpTestWorld} from '../testWorld';
import {createExpenseReportPlay, loadExpenseReportActions} from './expenseReportPlay';
import {type Mishap, runChains} from './runChains';

/** `CHAINS=300` runs as many without a mishap, and a tenth of that with each. `CHAIN_SEED=17 CHAINS=1` repeats one. */
const COUNT = Number(process.env.CHAINS ?? 40);

const world = setUpTestWorld(loadExpenseReportActions);

test.each<[Mishap, number]>([
    ['none', COUNT],
    ['killed', Math.ceil(COUNT / 10)],
    ['window closed', Math.ceil(COUNT / 10)],
])(
    'after partly refused writes on an expense report the device has what the server has (mishap: %s)',
    async (mishap, count) => {
        const approver = new TestClient(world.server.url);
        await approver.signIn('maya@example.com');
        const member = await world.signIn('priya');
        // `runChains` gives a description of each chain that went wrong, so a failure prints the
        // seeds to repeat.
        expect(await runChains(world, member, createExpenseReportPlay(world, approver), {count, mishap})).toEqual([]);
    },
    COUNT * 3000 + 60_000,
);
