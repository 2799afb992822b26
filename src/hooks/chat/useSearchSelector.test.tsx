/*
 * Runs the picker hooks inside the real list provider, with the module of report actions mocked.
 * Components that render nothing call the hooks and note the results in `seen`, where the tests
 * read them and call their functions. A test opens or closes a picker by rendering `page` with or
 * without a config, waits until the options are ready, and compares the sections as short texts.
 */
import {act, waitFor} from '@testing-library/react';
import {CONST} from '@/CONST';
import {OptionsListContextProvider} from '@/components/providers/OptionsListContextProvider';
import {searchInServer} from '@/libs/actions/Report';
import {aDM, anExpenseChat, aPerson, aWorkspace, BEN, putRecords, signInWith} from '../../../tests/builders';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {useOptionPicker} from './useOptionPicker';
import {useOptionsList} from './useOptionsList';
import {type SearchSelectorConfig, useSearchSelectorBase} from './useSearchSelector';

jest.mock('@/libs/actions/Report', () => ({searchInServer: jest.fn()}));

/**
 * An entry outlives its component: after a picker closes, `selector` is still its last result
 * until another picker renders.
 */
const seen: {
    selector?: ReturnType<typeof useSearchSelectorBase>;
    list?: ReturnType<typeof useOptionsList>;
    receivers?: ReturnType<typeof useOptionPicker>;
} = {};
const note = (values: typeof seen) => void Object.assign(seen, values);

function Picker(config: Partial<SearchSelectorConfig>) {
    note({selector: useSearchSelectorBase({selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_MULTI, ...config})});
    return null;
}

/**
 * Looks at the shared list without asking for it, and so shows what the provider holds while no
 * picker is open.
 */
function Bystander() {
    note({list: useOptionsList({shouldInitialize: false})});
    return null;
}

const RECEIVERS = {shouldSeparateWorkspaceChat: true, includeOwnedWorkspaceChats: true};

function Receivers() {
    const {options, areOptionsInitialized} = useOptionsList();
    note({receivers: useOptionPicker(areOptionsInitialized ? options : null, CONST.EMPTY_ARRAY, RECEIVERS)});
    return null;
}

const page = (config?: Partial<SearchSelectorConfig>) => (
    <OptionsListContextProvider>
        <Bystander />
        {config && <Picker {...config} />}
    </OptionsListContextProvider>
);

/**
 * A section without a title begins with ': ', as do the chosen rows on top and a typed address.
 */
const sections = () => seen.selector?.sections.map(({title = '', data}) => `${title}: ${data.map(({text}) => text).join(', ')}`);
const countRows = () => seen.selector?.sections.flatMap(({data}) => data).length;
const whenReady = () => waitFor(() => expect(seen.selector?.areOptionsInitialized).toBe(true));

beforeEach(async () => {
    await startTestApp();
    await signInWith({reports: [aDM()]});
});

test('there is a list only while a picker is open, and the next one sees what has changed since', async () => {
    const {rerender} = await renderInApp(page());
    expect(seen.list?.options.personalDetails).toHaveLength(0);
    rerender(page({}));
    expect(seen.selector?.listProps.showLoadingPlaceholder).toBe(true);
    await whenReady();
    expect(sections()).toEqual(['Recents: Ben Okafor', 'Contacts: Ada Novak, Tom Reyes']);

    rerender(page());
    expect(seen.list).toMatchObject({areOptionsInitialized: false, options: {reports: []}});
    // The name changes while there is no list. Finding 'jamin', which is no part of 'Ben', proves
    // that the next list is built from the new records.
    await act(() => putRecords({people: [{...BEN, displayName: 'Benjamin'}]}));
    rerender(page({}));
    await whenReady();
    act(() => seen.selector?.setSearchTerm('jamin'));
    expect(sections()).toEqual(['Recents: Benjamin']);
});

test('a typed address is offered at once, and gives way to whom the server finds', async () => {
    await renderInApp(page({}));
    await whenReady();
    act(() => seen.selector?.setSearchTerm('sa'));
    act(() => seen.selector?.setSearchTerm('Sam@example.com'));
    expect(sections()).toEqual([': sam@example.com']);
    // There is a single call because 'sa' was replaced before the typing pause ended, which
    // cleared its timer. The address is sent in lower case.
    await waitFor(() => expect(jest.mocked(searchInServer).mock.calls).toEqual([['sam@example.com']]));

    // Plays the server's answer, which reaches the picker through the store while the typed text
    // stays.
    await act(() => putRecords({people: [aPerson(300, 'Sam', 'Stone')]}));
    expect(sections()).toEqual(['Contacts: Sam Stone']);
});

test('a row keeps its place while it is ticked and unticked, and the chosen ones come first when the list is another one', async () => {
    await renderInApp(page({}));
    await whenReady();
    const toggle = (name: string) => {
        const row = seen.selector?.sections.flatMap(({data}) => data).find(({text}) => text === name);
        act(() => row && seen.selector?.toggleSelection(row));
    };
    const ticked = () => seen.selector?.sections.flatMap(({data}) => data.filter(({isSelected}) => isSelected).map(({text}) => text));
    toggle('Tom Reyes');
    toggle('Ben Okafor');
    expect(sections()).toEqual(['Recents: Ben Okafor', 'Contacts: Ada Novak, Tom Reyes']);
    // The order is that of the list, although Tom was ticked first.
    expect(ticked()).toEqual(['Ben Okafor', 'Tom Reyes']);

    act(() => seen.selector?.setSearchTerm('new@example.com'));
    toggle('new@example.com');
    expect([sections(), ticked()]).toEqual([[': new@example.com'], ['new@example.com']]);
    act(() => seen.selector?.setSearchTerm(''));
    // Clearing the text made another list, with the three chosen rows on top in the order of their
    // choice. Ben, unticked only now, keeps his place there and loses just the tick.
    toggle('Ben Okafor');
    expect(sections()).toEqual([': Tom Reyes, Ben Okafor, new@example.com', 'Contacts: Ada Novak']);
    expect(ticked()).toEqual(['Tom Reyes', 'new@example.com']);
});

test('a long list grows as it is scrolled, and contacts join it unless the app knows them', async () => {
    await putRecords({people: Array.from({length: 60}, (_, index) => aPerson(400 + index, `Zed${index}`, 'Many'))});
    // The first contact has Ben's login and must be dropped; the second is unknown to the app and
    // must be added.
    const contactOptions = [
        {reportID: '', accountID: 1, text: 'Benny', login: BEN.login},
        {reportID: '', accountID: 2, text: 'Aunt May', login: 'may@example.org'},
    ];
    await renderInApp(page({contactOptions}));
    await whenReady();
    expect(countRows()).toBe(40);
    // Aunt May is sorted in among the people, not appended after them.
    expect(sections()?.[1]).toMatch(/^Contacts: Ada Novak, Aunt May, Tom Reyes, Zed/);
    act(() => seen.selector?.onListEndReached());
    // These are the 60 added people, Ada, Tom, Aunt May and the chat with Ben. The second page
    // allows up to 80.
    expect(countRows()).toBe(64);
});

test('whoever types a name gets that person first, and then the workspace whose reports go to them', async () => {
    // With Ben as approver, the workspace row is found by his name too, though not by its own
    // name. That is why its section moves behind his below.
    await signInWith({workspaces: [aWorkspace({approver: BEN.login})], reports: [aDM(), anExpenseChat()]});
    await renderInApp(
        <OptionsListContextProvider>
            <Receivers />
        </OptionsListContextProvider>,
    );
    const titles = () => seen.receivers?.sections.map(({title}) => title);
    await waitFor(() => expect(titles()).toEqual(['Workspace', 'Recents', 'Contacts']));
    act(() => seen.receivers?.setSearchTerm('okafor'));
    expect(titles()).toEqual(['Recents', 'Workspace']);
});
