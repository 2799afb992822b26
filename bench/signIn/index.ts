import '../../tests/network/serverAddress';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import {InboxOrder} from '@/libs/KorundDerived';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {BOOKKEEPER_LOGIN} from '../../server/demo/manyExpenses';
import {startServer, TestClient} from '../../server/testing';
import {startStore} from '../account';
import {measureLongestPiece} from '../pieces';
import {formatMs, median, printTable} from '../table';

const ROUNDS = 9;

const ACCOUNTS = [
    {name: '5,000 chats', state: 'large', login: LARGE_ACCOUNT_LOGIN},
    {name: '20,000 expenses', state: 'books', login: BOOKKEEPER_LOGIN},
] as const;

function time(work: () => unknown): number {
    const start = performance.now();
    work();
    return performance.now() - start;
}

/** The inbox is on the screen: it asks for its rows after each change. */
function showInbox(): () => void {
    const order = new InboxOrder(new Intl.Collator('en').compare);
    const stops = [order.start(), new Computation(() => order.getReportIDs()).watch(() => {})];
    return () => {
        for (const stop of stops) {
            stop();
        }
    };
}

/** What the store does with the first answer for a large account. Drawing comes on top. */
async function measure({name, state, login}: (typeof ACCOUNTS)[number]): Promise<void> {
    const server = await startServer({isDev: true, state});
    const client = new TestClient(server.url);
    await client.signIn(login);
    const text = JSON.stringify(await client.send('OpenApp'));
    await server.close();

    const rounds: {reading: number; piece: number}[] = [];
    for (let round = 0; round < ROUNDS; round++) {
        await Korund.clear();
        await Korund.set(KORUNDKEYS.SESSION, {accountID: client.accountID, email: login});
        const reading = time(() => JSON.parse(text));
        const {korundData} = JSON.parse(text) as {korundData: Parameters<typeof Korund.update>[0]};
        const hideInbox = showInbox();
        rounds.push({reading, piece: await measureLongestPiece(() => Korund.update(korundData))});
        hideInbox();
    }
    printTable({
        title: `The first answer for an account of ${name} (${(text.length / 1e6).toFixed(1)} MB, medians of ${ROUNDS} rounds)`,
        columns: ['longest piece'],
        rows: [
            {name: 'reading its text', values: [formatMs(median(rounds.map(({reading}) => reading)))]},
            {name: 'bringing it into the store, and what follows', values: [formatMs(median(rounds.map(({piece}) => piece)))]},
        ],
        notes: ["A phone's engine needs three to eight times as long."],
    });
}

async function main(): Promise<void> {
    await startStore();
    for (const account of ACCOUNTS) {
        await measure(account);
    }
    await Korund.close();
}

void main();
