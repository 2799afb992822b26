/*
 * Imports a table of tags in several levels on one device and reads it back after the server has
 * stored it, with quotes, commas, semicolons and letters of other scripts.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getTagLists} from '@/libs/model/PolicyUtils/facts/tags';
import {WORKSPACE_ID} from '../../server/demo/studio';
import {setUpTestWorld} from './testWorld';

const {POLICY, POLICY_TAGS} = KORUNDKEYS.COLLECTION;

const world = setUpTestWorld(() => require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding'));

test('levels of tags are stored as the page has shown them', async () => {
    const {store} = world.server.services;
    const policy = store.getPolicy(WORKSPACE_ID);
    store.set(memberKey(POLICY, WORKSPACE_ID), policy && {...policy, type: CONST.POLICY.TYPE.CORPORATE});
    const maya = await world.signIn('maya');
    // Each inner list is one level: its name first, because of `containsHeader`, then its tags.
    const data = [
        ['City', 'Łódź', '京都'],
        ['Place', 'Dom "A", 2', "L'Épée; B"],
    ];
    await maya.actions.importMultiLevelTags(WORKSPACE_ID, {data, columns: {}, containsHeader: true, isImportingIndependentMultiLevelTags: true});
    await world.settle();
    const lists = getTagLists(maya.app.Korund.get(memberKey(POLICY_TAGS, WORKSPACE_ID)));
    // Put back into the shape of `data`, so names, tags and their order must all have survived.
    expect(lists.map(({name, tags}) => [name, ...Object.keys(tags)])).toEqual(data);
});
