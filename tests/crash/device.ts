// The app's write road as a program of its own, so that it can be killed. It writes numbered comments into one chat for as long as it lives.
// `queueCrash.test.ts` starts it with a line on its standard input, and it ends when that is closed.
import {once} from 'node:events';
import {writeSync} from 'node:fs';
import {parseArgs} from 'node:util';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundKey, memberKey, mergeUpdate} from '@/korund';
import {createNodeSqliteStorage} from '@/korund/storage/nodeSqlite';
import {startNetwork} from '@/libs/network';
import {write} from '@/libs/network/API';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {readCollectionOnce, readOnce} from '@/libs/records/readOnce';

/** Stands in the store beside the comments, so that a number is used up exactly when its comment is on disk. */
const NEXT_NUMBER = 'crashTestNextNumber' as KorundKey<number>;

/** Faster, and the queue would grow with each life, so that hardly any write were caught on its way. */
const MAX_PAUSE_MS = 60;

const {values} = parseArgs({
    options: {
        store: {type: 'string', default: ''},
        reportID: {type: 'string', default: ''},
        session: {type: 'string', default: '{}'},
        catchUp: {type: 'boolean', default: false},
        finish: {type: 'boolean', default: false},
    },
});
const actionsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, values.reportID);

/** Said at once and not by the stream, which would speak only after what follows. */
function say(line: string): void {
    writeSync(1, `${line}\n`);
}

function writeComment(number: number): void {
    const reportActionID = String(number);
    const pending = {reportActionID, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
    write(
        WRITE_COMMANDS.ADD_COMMENT,
        {reportID: values.reportID, reportActionID, reportComment: `Comment ${number}`},
        {
            optimisticData: [mergeUpdate(actionsKey, {[reportActionID]: pending}), mergeUpdate(NEXT_NUMBER, number + 1)],
            successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null}})],
            failureData: [mergeUpdate(actionsKey, {[reportActionID]: {errors: {1: 'refused'}}})],
        },
    );
}

function pause(): Promise<void> {
    return new Promise((resolve) => {
        setTimeout(resolve, Math.random() * MAX_PAUSE_MS);
    });
}

async function main(): Promise<void> {
    process.stdin.once('end', () => process.exit());
    await once(process.stdin, 'data');
    Korund.init({
        keys: KORUNDKEYS,
        storage: createNodeSqliteStorage(values.store),
        memoryOnlyKeys: getKeysWithRule('inMemoryOnly'),
        initialKeyStates: {[KORUNDKEYS.NETWORK]: CONST.DEFAULT_NETWORK_DATA},
    });
    await Korund.set(KORUNDKEYS.SESSION, JSON.parse(values.session));
    await startNetwork();
    const firstNumber = (await readOnce(NEXT_NUMBER)) ?? 1;
    if (values.catchUp) {
        await waitForIdle();
    }
    say('ready');

    for (let number = firstNumber; !values.finish; number++) {
        writeComment(number);
        say(`writing ${number}`);
        await pause();
    }

    await waitForIdle();
    const actions = Object.values((await readOnce(actionsKey)) ?? {});
    const deferred = await readOnce(KORUNDKEYS.DEFERRED_KORUND_UPDATES);
    const lists = await Promise.all([
        readCollectionOnce<unknown>(KORUNDKEYS.COLLECTION.QUEUED_WRITE),
        readCollectionOnce<unknown>(KORUNDKEYS.COLLECTION.HELD_BACK_KORUND_UPDATES),
        readCollectionOnce<unknown>(KORUNDKEYS.COLLECTION.CHAIN_NOTE),
    ]);
    await Korund.close();
    say(
        JSON.stringify({
            written: firstNumber - 1,
            // The time of a comment comes with the server's answer alone.
            pending: actions.filter((action) => action?.pendingAction || action?.errors || !action?.created).map((action) => action?.reportActionID),
            leftovers: (deferred?.length ?? 0) + lists.flatMap(Object.keys).length,
        }),
    );
    process.exit(0);
}

main().catch((error: unknown) => {
    console.error(error);
    process.exit(1);
});
