import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {testRefusals} from './refusals/testRefusals';
import {setUpTestWorld} from './testWorld';

const world = setUpTestWorld(() => require('@/libs/actions/Search') as typeof import('@/libs/actions/Search'));

const queryJSON = readSearchQuery('type:expense merchant:"A&B #1"');
const {hash, inputQuery: query} = queryJSON;

test('a search is saved, renamed and deleted on all devices of its owner, and on none of a colleague', async () => {
    const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
    maya.actions.saveSearch({queryJSON});
    await world.settle();
    expect((await maya.read(KORUNDKEYS.SAVED_SEARCHES))?.[hash]).toEqual({name: query, query});

    maya.actions.saveSearch({queryJSON, newName: 'Suppliers'});
    await world.settle();
    const other = await world.signIn('maya');
    expect(await other.read(KORUNDKEYS.SAVED_SEARCHES)).toEqual({[hash]: {name: 'Suppliers', query}});
    expect(await priya.read(KORUNDKEYS.SAVED_SEARCHES)).toBeFalsy();

    other.actions.deleteSavedSearch(hash);
    await world.settle();
    expect((await maya.read(KORUNDKEYS.SAVED_SEARCHES))?.[hash]).toBeUndefined();
});

test('nothing stays of a search that was saved and renamed offline, when both are refused', async () => {
    const maya = await world.signIn('maya');
    await maya.goOffline();
    maya.actions.saveSearch({queryJSON});
    maya.actions.saveSearch({queryJSON, newName: 'Suppliers'});
    await world.order({do: 'refuse', command: WRITE_COMMANDS.SAVE_SEARCH, times: 2});
    await maya.goOnline();
    await world.settle();
    expect((await maya.read(KORUNDKEYS.SAVED_SEARCHES))?.[hash]).toBeUndefined();
});

test('a search that was deleted and saved anew offline is as it was before, when both are refused', async () => {
    const maya = await world.signIn('maya');
    maya.actions.saveSearch({queryJSON, newName: 'Suppliers'});
    await world.settle();
    await maya.goOffline();
    maya.actions.deleteSavedSearch(hash);
    maya.actions.saveSearch({queryJSON, newName: 'Vendors'});
    await world.order({do: 'refuse', command: WRITE_COMMANDS.DELETE_SAVED_SEARCH, times: 1});
    await world.order({do: 'refuse', command: WRITE_COMMANDS.SAVE_SEARCH, times: 1});
    await maya.goOnline();
    await world.settle();
    expect(await maya.read(KORUNDKEYS.SAVED_SEARCHES)).toEqual({[hash]: {name: 'Suppliers', query}});
});

test("a page's choice replaces what was typed for its filter, and the reset keeps only grouping and columns", async () => {
    const {actions, read} = await world
        .signIn('maya')
        .then((device) => ({actions: device.actions, read: () => device.read(KORUNDKEYS.FORMS.SEARCH_ADVANCED_FILTERS_FORM)}));
    actions.setAdvancedFiltersFromQuery(readSearchQuery('type:invoice group-by:card columns:date merchant:A,B amount>=5 report-field-x:y'));
    actions.updateAdvancedFilters({merchant: 'C'});
    expect(await read()).toMatchObject({merchant: 'C', amountRest: 'amount>=5'});
    expect(await read()).not.toHaveProperty('merchantRest');
    actions.clearAdvancedFilters();
    expect(await read()).toEqual({type: 'expense', status: 'all', groupBy: 'card', columns: ['date']});
});

testRefusals(world, [
    {
        command: WRITE_COMMANDS.SAVE_SEARCH,
        what: 'a new one',
        prepare:
            ({actions}) =>
            () =>
                actions.saveSearch({queryJSON}),
    },
    {
        command: WRITE_COMMANDS.SAVE_SEARCH,
        what: 'a new name',
        prepare: ({actions}) => {
            actions.saveSearch({queryJSON, newName: 'Suppliers'});
            return () => actions.saveSearch({queryJSON, newName: 'Vendors'});
        },
    },
    {
        command: WRITE_COMMANDS.DELETE_SAVED_SEARCH,
        prepare: ({actions}) => {
            actions.saveSearch({queryJSON});
            return () => actions.deleteSavedSearch(hash);
        },
    },
]);
