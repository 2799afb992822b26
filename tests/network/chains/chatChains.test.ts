/*
 * Plays chains of offline writes in a chat of two, undisturbed and with the app killed, and
 * expects no lasting difference from the server beyond those that the play accepts.
 */
import {TestClient} from '../../../server/testing';
import {loadChatActions} from '../chatActions';
import {setUpTestWorld} from '../testWorld';
import {createChatPlay} from './chatPlay';
import {type Mishap, runChains} from './runChains';

/** As in `chains.test.ts`. */
const COUNT = Number(process.env.CHAINS ?? 40);

const world = setUpTestWorld(loadChatActions);

// By default 40 chains run undisturbed and 4 with a kill.
test.each<[Mishap, number]>([
    ['none', COUNT],
    ['killed', Math.ceil(COUNT / 10)],
])(
    'after partly refused writes in a chat the device has what the server has (mishap: %s)',
    async (mishap, count) => {
        const colleague = new TestClient(world.server.url);
        await colleague.signIn('tomas@example.com');
        expect(await runChains(world, await world.signIn('maya'), createChatPlay(world, colleague), {count, mishap})).toEqual([]);
    },
    COUNT * 3000 + 60_000,
);
