import {compare, countRounds} from '../table';
import {CHATS, MERGES, SINGLE_MERGES, WATCHED_CHATS} from './data';
import {measureDisk} from './disk';
import {mergeAtOnce, mergeOneByOne, prepare} from './korund';
import {runLegendState} from './legendState';
import {runPlainMap} from './plainMap';
import {runTinyBase} from './tinyBase';

const ROUNDS = countRounds(7);

type Times = {loadTime: number; atOnce: number; oneByOne: number};

async function runKorund(): Promise<Times> {
    const {store, loadTime, audience} = await prepare();
    const times = {loadTime, atOnce: await mergeAtOnce(store, audience), oneByOne: await mergeOneByOne(store, audience)};
    await store.close();
    return times;
}

const name = ({loadTime, atOnce, oneByOne}: Times) => ({
    [`merge an answer with ${CHATS} chats and 100000 messages`]: loadTime,
    [`${MERGES} merges in one turn`]: atOnce,
    [`${SINGLE_MERGES} merges, each heard before the next`]: oneByOne,
});

async function main() {
    await compare(
        `Store in memory, ${WATCHED_CHATS} subscribers on single chats and one on all chats`,
        {
            Korund: async () => name(await runKorund()),
            TinyBase: async () => name(await runTinyBase()),
            'Legend-State': async () => name(await runLegendState()),
            'plain Map': async () => name(await runPlainMap()),
        },
        ROUNDS,
        [
            'An answer is laid over what is there, as the app does with each answer of the server.',
            'The subscriber of all chats keeps what it gets, so every library hands it a copy that later writes leave alone.',
        ],
    );
    await measureDisk();
}

void main();
