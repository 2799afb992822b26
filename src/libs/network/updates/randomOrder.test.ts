/*
 * Plays a server whose numbered changes reach the device late, twice, out of order or not at all,
 * and compares where both end. A log of the changes is the truth: pushes, answers and the fetch of
 * missing updates all draw on it. Each request that makes a change is also answered with a note
 * that stands in no log, so a lost answer shows even when its change came another way. One last
 * change that surely arrives uncovers the remaining gaps before the comparison.
 */
import '../../../../tests/network/serverAddress';
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {applyToRecord} from '@/libs/records/updatesByRecord';
import {renaming} from '../../../../tests/network/parameters';
import {LAST_UPDATE_ID, read, server, settle, setUpTestApp} from '../../../../tests/network/testApp';
import {waitUntil} from '../../../../tests/network/waitUntil';
import {makeRequestWithSideEffects, write} from '../API';
import {TYPE} from '../Pusher';
import {subscribeToMultiEvent} from '../Pusher/PusherUtils';
import {isPaused} from '../queue/SequentialQueue';
import {applyKorundUpdatesReliably} from './applyKorundUpdatesReliably';
import {getLastUpdateIDAppliedToClient} from './lastUpdateID';
import {applyInTurn, applyPushedUpdates} from './updateOrder';

const {ACCEPT_SPOTNANA_TERMS, GET_MISSING_KORUND_MESSAGES} = SIDE_EFFECT_REQUEST_COMMANDS;
const REPORT_IDS = ['1', '2', '3'];

/** More of them find rarer orders: `RUNS=200 jest randomOrder`. */
const RUNS = Number(process.env.RUNS ?? 3);
const reportKey = (reportID: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID);
const noteKey = (name: string) => memberKey(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, name);

setUpTestApp({reconnectApp: jest.fn()});

beforeAll(() => {
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, (data) => applyPushedUpdates(data as KorundUpdate[]));
});

function createRandom(seed: number) {
    // The largest product, 2147483646 * 48271, is about 1.04e14 and stays below 2 ** 53, so the
    // remainder is exact. Seed 1 starts at 7920 and gives 382306320 as its first state.
    let state = seed * 7919 + 1;
    return (below: number) => {
        state = (state * 48271) % 2147483647;
        return state % below;
    };
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

test.each(Array.from({length: RUNS}, (_, run) => run + 1))(
    'whatever order answers and pushes come in, the device ends as the server is, and every answer has told what it alone knew (%d)',
    async (seed) => {
        // A seed fixes the row of numbers, but the timers decide who draws next, so a failing run
        // need not repeat exactly.
        const random = createRandom(seed);
        const log = new Map<number, KorundUpdate[]>();
        const deliveries: Promise<unknown>[] = [];
        let lastID = LAST_UPDATE_ID;
        const change = () => {
            lastID += 1;
            const field = ['reportName', 'description'][random(2)] ?? '';
            // The value is the change's own number, so a stale one left in a report can be told
            // from the right one.
            log.set(lastID, [mergeUpdate(reportKey(REPORT_IDS[random(3)] ?? ''), {[field]: `${lastID}`})]);
            return lastID;
        };
        const tell = (id: number) =>
            applyKorundUpdatesReliably({
                type: CONST.KORUND_UPDATE_TYPES.PUSHER,
                lastUpdateID: id,
                previousUpdateID: id - 1,
                updates: [{eventType: TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, data: log.get(id)}],
            });
        /** Some come late, and some never. */
        const push = async (id: number) => {
            await pause(random(12));
            if (random(5) > 0) {
                await tell(id);
            }
        };
        server.answer(async ({command, parameters}) => {
            if (command === GET_MISSING_KORUND_MESSAGES) {
                const [from, to] = [Number(parameters.updateIDFrom), Math.min(Number(parameters.updateIDTo ?? lastID), lastID)];
                // Leaves out `from` and includes `to`: from 10 to 12 gives 11 and 12. The map
                // keeps the order of insertion, which is that of the numbers.
                const korundData = [...log].flatMap(([id, updates]) => (id > from && id <= to ? updates : []));
                await pause(random(6));
                return {jsonCode: 200, lastUpdateID: to, previousUpdateID: from, korundData};
            }
            // Numbered on arrival, before the pause, so other changes can get higher numbers and
            // reach the device before this answer does.
            const id = change();
            const own = mergeUpdate(noteKey(String(parameters.domain ?? parameters.policyRoomName)), 'told');
            // The change of a write is not pushed: it reaches the device with its answer or as a
            // missing update.
            if (command === ACCEPT_SPOTNANA_TERMS) {
                deliveries.push(push(id));
            }
            await pause(random(15));
            return {jsonCode: 200, lastUpdateID: id, previousUpdateID: id - 1, korundData: [own, ...(log.get(id) ?? [])]};
        });

        const requests: Promise<unknown>[] = [];
        const names: string[] = [];
        for (let step = 0; step < 25; step += 1) {
            const name = `${seed}-${step}`;
            const kind = random(3);
            if (kind === 0) {
                names.push(name);
                requests.push(makeRequestWithSideEffects(ACCEPT_SPOTNANA_TERMS, {domain: name}));
            } else if (kind === 1) {
                names.push(name);
                write(WRITE_COMMANDS.UPDATE_POLICY_ROOM_NAME, renaming('9', name));
            } else {
                deliveries.push(push(change()));
            }
            await pause(random(8));
        }
        await Promise.all(requests);
        await settle();
        await Promise.all(deliveries);
        // A push lost at the very end leaves no gap to notice. One more change, told for certain,
        // turns the lost numbers before it into a gap.
        const last = change();
        await tell(last);
        await waitUntil('all updates are there', () => !isPaused() && getLastUpdateIDAppliedToClient() === last);
        await settle();
        // Whatever still waits for its turn is done before this.
        await applyInTurn(async () => {});

        // The log is in the order of the numbers, so laying it over an empty record gives the
        // server's state, whatever the device received first.
        const updates = [...log.values()].flat();
        const expected = REPORT_IDS.map((id) =>
            applyToRecord(
                undefined,
                updates.filter(({key}) => key === reportKey(id)),
            ),
        );
        expect(await Promise.all(REPORT_IDS.map((id) => read(reportKey(id))))).toEqual(expected);
        expect(await Promise.all(names.map((name) => read(noteKey(name))))).toEqual(names.map(() => 'told'));
    },
    30_000,
);
