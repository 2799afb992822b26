/*
 * Shows one column of an imported spreadsheet in several conditions. Column wraps ImportColumn and
 * remembers the chosen role, so that picking another one shows; the last example skips the wrapper
 * and has no choice to remember.
 */
import {useState} from 'react';
import {ImportColumn} from '@/pages/workspace/import/ImportColumn';
import type {Family} from '../../types';

const CHOICES = [
    {role: 'name', text: 'Name'},
    {role: 'glCode', text: 'GL code'},
    {role: 'enabled', text: 'Enabled'},
    {role: '', text: 'Ignore this column'},
];
/**
 * Serves examples with and without a title, so those two differ in containsHeader alone. The long
 * entry shows how a cell copes with more text than fits.
 */
const NAMES = ['Category', 'Travel: flights, trains, taxis and whatever else gets people to a customer', 'Meals', '', 'Rent'];

type ColumnProps = {cells?: readonly string[]; firstRole?: string; containsHeader?: boolean; hasFault?: boolean};

/**
 * Defaults stand in for undefined only, so a role or a list of cells that is passed explicitly is
 * kept.
 */
function Column({cells = NAMES, firstRole = 'name', containsHeader = false, hasFault}: ColumnProps) {
    const [role, setRole] = useState(firstRole);
    return (
        <ImportColumn columnName="A" cells={cells} containsHeader={containsHeader} columnRole={role} choices={CHOICES} hasFault={hasFault} onChoose={setRole} />
    );
}

export const importColumns: Family = {
    name: 'ImportColumns',
    examples: [
        {name: 'with a title', render: () => <Column containsHeader />},
        {name: 'without one', render: () => <Column />},
        {name: 'left out', render: () => <Column firstRole="" containsHeader />},
        {name: 'with a fault', render: () => <Column containsHeader hasFault />},
        {name: 'only its title', render: () => <Column containsHeader cells={['Category']} />},
        {
            name: 'only to look at',
            // Without choices, a role or onChoose, the column has nothing to pick from.
            render: () => <ImportColumn columnName="AB" cells={['Site', 'Harbour', 'School']} containsHeader />,
        },
    ],
};
