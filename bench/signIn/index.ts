import '../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {startServer, TestClient} from '../../server/testing';
import {startStore} from '../account';
import {measureLongestPiece} from '../pieces';
import {formatMs, median, printTable} from '../table';

const ROUNDS = 9;

function time(work: () => unknown): number {
    const start = performance.now();
    work();
    return performance.now() - start;
}

/** What the store does with the first answer for a large account. Drawing comes on top. */
async function main(): Promise<void> {
    const server = await startServer({isDev: true, state: 'large'});
    const client = new TestClient(server.url);
    await client.signIn(LARGE_ACCOUNT_LOGIN);
    const text = JSON.stringify(await client.send('OpenApp'));
    await server.close();

    await startStore();
    const rounds: {reading: number; piece: number}[] = [];
    for (let round = 0; round < ROUNDS; round++) {
        await Korund.clear();
        await Korund.set(KORUNDKEYS.SESSION, {accountID: client.accountID, email: LARGE_ACCOUNT_LOGIN});
        const reading = time(() => JSON.parse(text));
        const {korundData} = JSON.parse(text) as {korundData: Parameters<typeof Korund.update>[0]};
        rounds.push({reading, piece: await measureLongestPiece(() => Korund.update(korundData))});
    }
    await Korund.close();
    printTable({
        title: `The first answer for an account of 5,000 chats (${(text.length / 1e6).toFixed(1)} MB, medians of ${ROUNDS} rounds)`,
        columns: ['longest piece'],
        rows: [
            {name: 'reading its text', values: [formatMs(median(rounds.map(({reading}) => reading)))]},
            {name: 'bringing it into the store, and what follows', values: [formatMs(median(rounds.map(({piece}) => piece)))]},
        ],
        notes: ["A phone's engine needs three to eight times as long."],
    });
}

void main();
