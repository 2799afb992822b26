/*
 * Renders one table of categories wide, in the panel, without entries and before its rows have
 * come. Categories holds the rows in state so that switches work, and lets an example replace any
 * prop of the page. The marks for waiting and refused rows come from Frames, and the example named
 * "table on its way" is picked up by FramesOffline as well.
 */
import {useState} from 'react';
import {TablePage, type TablePageProps, type TableRow} from '@/pages/frames/TablePage';
import {PageBox} from '../../PageBox';
import type {Family} from '../../types';
import {CHANGING, REFUSED} from './Frames';

const NAMES = [
    'Advertising',
    'Benefits',
    'Car',
    'Equipment',
    'Fees',
    'Home office',
    'Insurance',
    'Meals',
    'Professional services',
    'Rent',
    'Travel',
    'Utilities',
];
/**
 * One list covers several row states. Codes rise by ten, from 6000 for Advertising to 6110 for
 * Utilities. The remainder test turns off indexes 2, 5, 8 and 11, so Car is the first one off.
 * Benefits waits for a change, Equipment has an error and Fees is locked; for other rows the
 * condition is false, and spreading false adds nothing.
 */
const CATEGORIES: readonly TableRow[] = NAMES.map((text, index) => ({
    keyForList: text,
    text,
    values: [`${6000 + index * 10}`],
    isOn: index % 3 !== 2,
    ...(index === 1 && CHANGING),
    ...(index === 3 && {errors: REFUSED.errors}),
    ...(index === 4 && {isDisabledCheckbox: true, isSwitchLocked: true}),
}));

function Categories(props: Partial<TablePageProps<TableRow>>) {
    const [rows, setRows] = useState(CATEGORIES);
    // The caller's props come last and win, even when undefined. Passing rows={undefined}
    // therefore hides the rows in state and hands the page undefined, whereas leaving the prop out
    // shows CATEGORIES. Defaults moved below the spread could no longer be replaced.
    return (
        <TablePage
            testID="Categories"
            title="Categories"
            text="Get a better overview of where money is being spent."
            rows={rows}
            columns={[{title: 'GL code'}]}
            switches={{
                label: 'Enable category',
                // The count decides the noun: true with 1 gives "Enable category", false with 3
                // gives "Disable categories".
                getText: (isOn, count) => `${isOn ? 'Enable' : 'Disable'} ${count === 1 ? 'category' : 'categories'}`,
                // Handles one key or many alike. Rows not named in keys keep their identity, and
                // changed ones are copied, so CATEGORIES is not altered.
                onChange: (keys, isOn) => setRows(rows.map((row) => (keys.includes(row.keyForList) ? {...row, isOn} : row))),
            }}
            searchLabel="Find category"
            empty={{title: 'No categories yet', subtitle: 'Add a category to organise your spend.'}}
            add={{text: 'Add category', route: 'new'}}
            more={[
                {text: 'Settings', icon: 'Gear', onSelect: () => {}},
                {text: 'Import spreadsheet', icon: 'Table', onSelect: () => {}},
            ]}
            listBulkActions={() => [{text: 'Delete', icon: 'Trashcan', onSelect: () => {}}]}
            onOpen={() => {}}
            onCloseError={() => {}}
            {...props}
        />
    );
}

const examples = [
    {
        name: 'table',
        isWide: true,
        render: () => (
            <PageBox isWide height={720}>
                <Categories />
            </PageBox>
        ),
    },
    {
        name: 'table in the panel',
        render: () => (
            <PageBox>
                <Categories />
            </PageBox>
        ),
    },
    {
        name: 'table without entries',
        render: () => (
            <PageBox>
                <Categories rows={[]} />
            </PageBox>
        ),
    },
    {
        name: 'table on its way',
        render: () => (
            <PageBox>
                <Categories rows={undefined} />
            </PageBox>
        ),
    },
];

export const tableFrames: Family = {name: 'TableFrames', examples};
