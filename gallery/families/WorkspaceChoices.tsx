/*
 * Shows the pickers for categories, tags, tax rates and destinations, backed by sample workspaces
 * in the store. choice builds each example: it derives a policy ID from the name and wraps the
 * picker in WithWorkspace, which writes the workspace data under that ID and mounts the picker
 * once it is stored. The pickers that take a policyID find their data through it, while TaxPicker
 * is given a policy object.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {CategoryPicker} from '@/components/workspace/CategoryPicker';
import {TagPicker} from '@/components/workspace/TagPicker';
import {TaxPicker} from '@/components/workspace/TaxPicker';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {DestinationPicker} from '@/pages/expenseFlow/perDiem/DestinationPicker';
import type {PendingAction, Policy, PolicyCategories, PolicyTagLists} from '@/types';
import {aWorkspace} from '../../tests/builders/workspaces';
import type {Example, Family} from '../types';

const {COLLECTION} = KORUNDKEYS;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const nothing = () => {};

/**
 * Makes a collection keyed by name, with each category enabled unless the fields say otherwise:
 * categories(['Car'], {enabled: false}) gives one entry, Car, that is switched off. The same
 * fields go to all the names of a call.
 */
const categories = (names: readonly string[], fields: {enabled?: boolean; pendingAction?: PendingAction} = {}): PolicyCategories =>
    Object.fromEntries(names.map((name) => [name, {name, enabled: true, ...fields}]));

/**
 * Two calls are merged because only 'Old props' is waiting to be deleted.
 */
const FEW = {...categories(['Travel', 'Travel: Flights', 'Production: Stage: Rigging']), ...categories(['Old props'], {pendingAction: DELETE})};
/**
 * These twelve include 'Travel: Hotels' and 'Car', which WithWorkspace stores as recently used,
 * and 'Equipment', which the example selects. Keep those names when changing the list.
 */
const MANY = categories([
    'Advertising',
    'Benefits',
    'Car',
    'Equipment',
    'Fees',
    'Insurance',
    'Labour',
    'Materials',
    'Rent',
    'Taxes',
    'Travel',
    'Travel: Hotels',
]);
/**
 * The category still exists but is disabled, and the example has it selected.
 */
const GONE = categories(['Car'], {enabled: false});

/**
 * Every tag is enabled except 'Closed depot', the one that the tags example has selected.
 */
const tags = (...names: string[]) => Object.fromEntries(names.map((name) => [name, {name, enabled: name !== 'Closed depot'}]));
const TAGS: PolicyTagLists = {Venue: {name: 'Venue', orderWeight: 0, required: false, tags: tags('Dock Hall', 'Park Stage', 'Closed depot')}};

/**
 * defaultExternalID and foreignTaxDefault have to be keys of taxes. OLD is disabled and yet
 * selected in the tax example, so a rate that is no longer offered is covered too. The
 * destinations are the perDiem rates, and PT is the one selected.
 */
const POLICY: Partial<Policy> = {
    tax: {trackingEnabled: true},
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'SALES',
        foreignTaxDefault: 'VAT',
        taxes: {SALES: {name: 'Sales tax', value: '8%'}, VAT: {name: 'VAT', value: '23%'}, OLD: {name: 'Former rate', value: '19%', isDisabled: true}},
    },
    customUnits: {
        perDiem: {
            customUnitID: 'perDiem',
            name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL,
            enabled: true,
            rates: {
                PT: {customUnitRateID: 'PT', name: 'Portugal', currency: 'EUR', enabled: true, rate: 0},
                US: {customUnitRateID: 'US', name: 'United States', currency: 'USD', enabled: true, rate: 0},
            },
        },
    },
};

/**
 * Children are mounted only after all four writes have resolved, so a picker finds its data on its
 * first render. Mounted earlier, it could start from an empty store.
 */
function WithWorkspace({id, choices, children}: {id: string; choices: PolicyCategories; children: ReactNode}) {
    const [isStored, setIsStored] = useState(false);
    // choices is compared by identity. The examples pass constants of the module, so the writes
    // run once per mount; an object built anew on each render would repeat them each time.
    useEffect(() => {
        Promise.all([
            Korund.set(memberKey(COLLECTION.POLICY, id), aWorkspace({...POLICY, id})),
            Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, id), choices),
            Korund.set(memberKey(COLLECTION.POLICY_TAGS, id), TAGS),
            Korund.set(memberKey(COLLECTION.POLICY_RECENTLY_USED_CATEGORIES, id), ['Travel: Hotels', 'Car']),
        ]).then(() => setIsStored(true));
    }, [id, choices]);
    return <View style={{height: 360, marginHorizontal: -20}}>{isStored && children}</View>;
}

/**
 * draw receives the ID under which the data is stored, so the picker and the store can't disagree.
 * FEW is the default, for examples that are not about categories as well.
 */
function choice(name: string, draw: (policyID: string) => ReactNode, choices: PolicyCategories = FEW): Example {
    // Names must differ between examples, since 'Few categories' becomes the ID 'choice Few
    // categories' and two equal names would write over each other's workspace.
    const id = `choice ${name}`;
    return {
        name,
        render: () => (
            <WithWorkspace id={id} choices={choices}>
                {draw(id)}
            </WithWorkspace>
        ),
    };
}

export const workspaceChoices: Family = {
    name: 'WorkspaceChoices',
    examples: [
        choice('Few categories', (policyID) => <CategoryPicker policyID={policyID} onSubmit={nothing} />),
        choice('Many categories, one chosen', (policyID) => <CategoryPicker policyID={policyID} selectedCategory="Equipment" onSubmit={nothing} />, MANY),
        choice('A chosen category that has gone', (policyID) => <CategoryPicker policyID={policyID} selectedCategory="Car" onSubmit={nothing} />, GONE),
        choice('Tags', (policyID) => <TagPicker policyID={policyID} tagListIndex={0} selectedTag="Closed depot" onSubmit={nothing} />),
        choice('Tax rates', () => <TaxPicker policy={aWorkspace(POLICY)} selectedTaxCode="OLD" onSubmit={nothing} />),
        choice('Destinations', (policyID) => <DestinationPicker policyID={policyID} selectedDestination="PT" onSubmit={nothing} />),
    ],
};
