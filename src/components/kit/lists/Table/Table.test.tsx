/*
 * Checks a table through its real header and context, with a small component in place of the body
 * that prints the rows and the sorting as text. Presses on titles and texts change the view, and
 * the tests read the printed result. A separate table of cases checks the labels of the filter
 * buttons.
 */
import {cleanup, fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {type FilterConfig, useTableContext} from '@/hooks/lists/useTableContext';
import {IntlStore} from '@/languages';
import {buildFilterItems} from './buildFilterItems';
import {Table} from './Table';

const COLUMNS = [
    {key: 'name', label: 'Name'},
    {key: 'amount', label: 'Amount'},
];
/**
 * Beta before Alpha is ascending by neither name nor amount, so an ascending sort can be told from
 * none. Gamma is the only closed record, which the default filter hides.
 */
const ROWS = [
    {name: 'Beta', amount: 2, status: 'active'},
    {name: 'Alpha', amount: 1, status: 'active'},
    {name: 'Gamma', amount: 1, status: 'closed'},
];
const FILTERS: FilterConfig = {
    status: {
        default: 'active',
        options: [
            {label: 'Active', value: 'active'},
            {label: 'Closed', value: 'closed'},
        ],
    },
};

/**
 * The context does not know the type of the records, hence the cast. The two texts at the end call
 * the table's methods directly, without the parts that normally do so.
 */
function Names() {
    const {processedData, originalDataLength, activeSorting, tableMethods} = useTableContext();
    const rows = processedData as typeof ROWS;
    return (
        <>
            <Text testID="names">{rows.map(({name}) => name).join(' ')}</Text>
            <Text testID="sorting">{`${activeSorting.columnKey} ${activeSorting.order} ${originalDataLength}`}</Text>
            <Text onPress={() => tableMethods.updateFilter?.({key: 'status', value: null})}>all</Text>
            <Text onPress={() => tableMethods.updateSearchString?.('  gam ')}>search</Text>
        </>
    );
}

/**
 * The comparison applies the direction itself: by amount, descending, Beta against Alpha gives (2
 * - 1) * -1 = -1, which puts Beta first.
 */
function show() {
    render(
        <Table
            data={ROWS}
            columns={COLUMNS}
            filters={FILTERS}
            isItemInFilter={({status}, values) => values.includes(status)}
            isItemInSearch={({name}, text) => name.toLowerCase().startsWith(text)}
            compareItems={(a, b, {columnKey, order}) =>
                (columnKey === 'name' ? a.name.localeCompare(b.name) : a.amount - b.amount) * (order === 'asc' ? 1 : -1)
            }
        >
            <Table.Header />
            <Names />
        </Table>,
    );
}
const names = () => screen.getByTestId('names').textContent;
const press = (label: string) => fireEvent.click(screen.getByRole('button', {name: label}));

// The arrows lie in a chunk that is loaded on demand, which the tests have no loader for.
jest.mock('@/hooks/look/useLazyAsset', () => ({useMemoizedLazyLedgerraIcons: () => ({})}));

beforeAll(() => IntlStore.load('en'));
// Both tests that call show use the same test ids, and a table left standing would make
// getByTestId find two and throw.
beforeEach(cleanup);

test('a title sorts down, up and then not at all, each by its own count', () => {
    show();
    const steps = ['Name', 'Name', 'Name', 'Name', 'Amount', 'Name', 'Name'].map((label) => {
        press(label);
        return `${names()} | ${screen.getByTestId('sorting').textContent}`;
    });
    // Descending by name and unsorted both read 'Beta Alpha', so the sorting is printed too. The
    // order flips even when the column changes: Amount gets asc after Name's desc. Name starts
    // counting anew at the fourth press, so the seventh is its third and clears the sort, although
    // Amount came between.
    expect(steps).toEqual([
        'Beta Alpha | name desc 3',
        'Alpha Beta | name asc 3',
        'Beta Alpha | undefined asc 3',
        'Beta Alpha | name desc 3',
        'Alpha Beta | amount asc 3',
        'Beta Alpha | name desc 3',
        'Beta Alpha | undefined asc 3',
    ]);
});

test('filters start with their default; a search ignores the blanks around it', () => {
    show();
    expect(names()).toBe('Beta Alpha');
    // The filter has to go first: among the active records alone, 'gam' would find nothing.
    fireEvent.click(screen.getByText('all'));
    expect(names()).toBe('Beta Alpha Gamma');
    fireEvent.click(screen.getByText('search'));
    expect(names()).toBe('Gamma');
});

test('a part of a table cannot stand alone', () => {
    // React reports an error thrown while rendering to the console, which would clutter the output
    // of a passing test.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => render(<Table.Header />)).toThrow('useTableContext must be used within a Table provider');
    jest.restoreAllMocks();
});

// In the third case the default '9' matches no option, so the label falls back to the key under
// which the filter is passed, 'size'.
test.each<[string, FilterConfig[string], string | string[] | null, string]>([
    ['the chosen value', {options: [{label: 'One', value: '1'}]}, '1', 'One'],
    ['the default', {options: [{label: 'One', value: '1'}], default: '1'}, null, 'One'],
    ['its key', {options: [{label: 'One', value: '1'}], default: '9'}, null, 'size'],
    [
        'all chosen values in the order of the options',
        {
            filterType: 'multi-select',
            options: [
                {label: 'X', value: 'x'},
                {label: 'Y', value: 'y'},
                {label: 'Z', value: 'z'},
            ],
        },
        ['z', 'x'],
        'X, Z',
    ],
    ['the label for none', {filterType: 'multi-select', options: []}, [], 'All sizes'],
])('the button of a filter shows %s', (_name, filter, value, label) => {
    expect(buildFilterItems({size: filter}, {size: value}, () => {}, 'All sizes')[0]?.label).toBe(label);
});
