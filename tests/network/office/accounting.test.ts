/*
 * Plays the random sittings of runSitting once for each accounting system, on the festival
 * workspace. Before each run, connect puts the system back if a step has removed it, and findStep
 * then draws a change that suits the workspace as that device knows it. What the server leaves for
 * later is held in a queue, which finishWork empties both before the admins act and after they
 * have sent their changes.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {ConnectionName} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {connectSystem} from '../../../server/outside/accountingSystem';
import {findAccountingSystem} from '../../../server/outside/accountingSystems';
import {setUpTestWorld} from '../testWorld';
import {type Actions, listAccountingSteps, loadAccountingActions} from './accountingSteps';
import {type FindStep, runSitting, SITTINGS} from './runOffice';

const {NAME} = CONST.POLICY.CONNECTIONS;
const SETTINGS = {export: {exporter: 'maya@example.com'}, autoSync: {enabled: true}};

const world = setUpTestWorld(loadAccountingActions);

const findStep: FindStep<Actions> = ({actions, app: {Korund}}, dice) => {
    const policy = Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID));
    // With no workspace or no connection there are no entries, the pair stays empty, and the
    // device sits this step out.
    const [name, step] = dice.pick(Object.entries(policy ? listAccountingSteps(policy) : {})) ?? [];
    return policy && name && step ? {name, act: () => step({id: FESTIVAL_ID, actions, dice, policy})} : undefined;
};

/** A sync goes through its stages when it is told to, so that a seed always tells the same story. */
function takeOverClock(): () => Promise<void> {
    const {services} = world.server;
    // Taken before the spy is set. Through the mock, work would go back into the queue that is
    // being emptied, and the promise below would never resolve.
    const {later} = services;
    const waiting: Parameters<typeof later>[1][] = [];
    jest.spyOn(services, 'later').mockImplementation((_delay, work) => void waiting.push(work));
    return async () => {
        // Work may leave more work. splice(0) empties the queue first, so what is added meanwhile
        // gets a round of its own, whatever delay it asked for.
        while (waiting.length > 0) {
            for (const work of waiting.splice(0)) {
                later(0, work);
            }
            await new Promise<void>((resolve) => later(0, () => resolve()));
        }
    };
}

/** Somebody connects the workspace whenever it has been disconnected. */
function connect(name: ConnectionName): void {
    const {services} = world.server;
    const system = findAccountingSystem(name);
    if (system && !services.store.getPolicy(FESTIVAL_ID)?.connections?.[name]) {
        // NetSuite keeps its exporter apart from auto-sync, under options; the others have both in
        // one config.
        const connection = name === NAME.NETSUITE ? {config: {autoSync: SETTINGS.autoSync}, options: {config: SETTINGS.export}} : {config: SETTINGS};
        const mayaID = services.accounts.findByLogin('maya@example.com')?.accountID ?? 0;
        // What all systems have in common.
        services.later(0, (recordsOf) => connectSystem(services, recordsOf(mayaID), FESTIVAL_ID, system, connection as never));
    }
}

describe.each(Object.values(NAME))('%s', (name) => {
    // By default only seeds 1 to 10 are played for each system; with OFFICE=1000 it is 100
    // sittings of ten.
    test.each(process.env.OFFICE ? SITTINGS : SITTINGS.slice(0, 1))(
        'two admins change its settings at random, and all have the same in the end (from seed %d)',
        async (firstSeed) => {
            const {store} = world.server.services;
            const festival = store.getPolicy(FESTIVAL_ID);
            // A workspace has one system at a time.
            store.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID), festival && {...festival, connections: undefined});
            await runSitting({world, findStep, prepare: () => connect(name), finishWork: takeOverClock()}, firstSeed);
        },
        300_000,
    );
});
