/*
 * Plays random sittings with the general steps of a workspace. findStep gives each step the
 * policy, categories and tags as the device has them, and runSitting compares these same three
 * records, its default, in the end.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {setUpTestWorld} from '../testWorld';
import {type FindStep, runSitting, SITTINGS} from './runOffice';
import {type Actions, loadOfficeActions, OFFICE_STEPS} from './steps';

const {POLICY, POLICY_CATEGORIES, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

const world = setUpTestWorld(loadOfficeActions);

const findStep: FindStep<Actions> = ({actions, app: {Korund}}, dice) => {
    const policy = Korund.get(memberKey(POLICY, FESTIVAL_ID));
    const [categories = {}, tags = {}] = [Korund.get(memberKey(POLICY_CATEGORIES, FESTIVAL_ID)), Korund.get(memberKey(POLICY_TAGS, FESTIVAL_ID))];
    const [name, step] = dice.pick(Object.entries(OFFICE_STEPS)) ?? [];
    // The accounting test lets a device without a workspace do nothing; here that counts as a
    // failure and ends the run.
    if (!policy || !step || !name) {
        throw new Error('The device has lost its workspace.');
    }
    return {name, act: () => step({id: FESTIVAL_ID, actions, dice, policy, categories, tags})};
};

// All sittings are played here even without OFFICE: the default of 20 runs gives two, from seeds 1
// and 11.
test.each(SITTINGS)(
    'two admins, one with two devices, change a workspace at random, and all have the same in the end (from seed %d)',
    async (firstSeed) => {
        const {store} = world.server.services;
        const festival = store.getPolicy(FESTIVAL_ID);
        // What an accounting system brings can't be changed here.
        store.set(memberKey(POLICY, FESTIVAL_ID), festival && {...festival, connections: undefined});
        await runSitting({world, findStep}, firstSeed);
    },
    300_000,
);
