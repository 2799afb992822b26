/*
 * Creates the festival workspace and switches on distance and per diem rates, tags on three
 * levels, categories and taxes. `addFestival` first creates the workspace and its members, then
 * merges what the builders return into the policy and into the collections for categories and
 * tags. `buildUnit` and `buildDestination` turn short descriptions into the nested units and rates
 * that a policy keeps.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {CustomUnit, CustomUnitRate, Policy, PolicyCategories, PolicyTagList, PolicyTagLists} from '@/types';
import type {Records} from '../records/Records';
import {addMembers, createWorkspace, type Person} from '../records/workspaces/workspace';

const {COLLECTION} = KORUNDKEYS;
const {CUSTOM_UNITS, POLICY} = CONST;
const {EUR, USD} = CONST.CURRENCY;

export const FESTIVAL_ID = 'F0E1D2C3B4A59687';
/**
 * Given to `createWorkspace` and used again as a key in `buildSettings`, so that the settings are
 * meant for the unit the workspace was created with. The same goes for `STANDARD_RATE_ID`.
 */
const DISTANCE_UNIT_ID = 'F0E1D2C3B4A50001';
const PER_DIEM_UNIT_ID = 'F0E1D2C3B4A50002';
const STANDARD_RATE_ID = 'F0E1D2C3B4A50011';

const CATEGORIES = [
    'Production',
    'Production: Lighting',
    'Production: Sound',
    'Production: Stage: Hire',
    'Production: Stage: Rigging',
    'Travel: Flights',
    'Travel: Lodging',
    'Travel: Trains',
];

/** Each tag with the levels above it. A tag with only one below it brings that along. */
const TAGS_BY_LIST: Record<string, Record<string, string | undefined>> = {
    Region: {'East Coast': undefined, Europe: undefined, 'West Coast': undefined},
    City: {Boston: '^East Coast$', 'New York': '^East Coast$', Lisbon: '^Europe$', Portland: '^West Coast$', 'San Francisco': '^West Coast$'},
    Venue: {
        'Dock Hall': '^East Coast:(Boston|New York)$',
        'Park Stage': '^East Coast:New York$',
        'Old Tram Depot': '^Europe:Lisbon$',
        'Pier Nine': '^West Coast:',
    },
};

function buildCategories(): PolicyCategories {
    return Object.fromEntries(CATEGORIES.map((name) => [name, {name, enabled: true}]));
}

function buildTagLists(): PolicyTagLists {
    // The order of the entries sets `orderWeight`: Region 0, City 1, Venue 2. It has to stay that
    // way, as a filter describes the tags of the levels above, joined by colons: 'Dock Hall' fits
    // 'East Coast:Boston' but not 'Europe:Lisbon'.
    const lists = Object.entries(TAGS_BY_LIST).map(([listName, filters], orderWeight): PolicyTagList => {
        const tags = Object.entries(filters).map(([name, filter]) => [name, {name, enabled: true, ...(filter && {rules: {parentTagsFilter: filter}})}]);
        return {name: listName, orderWeight, required: false, tags: Object.fromEntries(tags)};
    });
    return Object.fromEntries(lists.map((list) => [list.name, list]));
}

export function buildUnit(unit: Omit<CustomUnit, 'rates'>, rates: CustomUnitRate[]): CustomUnit {
    // `enabled` and `index` stand before the spread, so a rate can bring its own; the unit's
    // `enabled` stands after it and is true in any case. Of two rates with the same ID, just the
    // later one would remain.
    return {...unit, enabled: true, rates: Object.fromEntries(rates.map((rate, index) => [rate.customUnitRateID, {enabled: true, index, ...rate}]))};
}

/**
 * The amounts lie in `subRates`, while the destination's own `rate` is 0. A full day of 5000 gives
 * 2500 for a half day and 10000 for 'Overnight'; an odd amount would leave a fraction. The ID of
 * each part is the destination's with 0, 1 or 2 added.
 */
export function buildDestination(customUnitRateID: string, name: string, currency: string, fullDay: number): CustomUnitRate {
    const parts = {'Full day': fullDay, 'Half day': fullDay / 2, Overnight: fullDay * 2};
    const subRates = Object.entries(parts).map(([part, rate], index) => ({id: `${customUnitRateID}${index}`, name: part, rate}));
    return {customUnitRateID, name, currency, rate: 0, subRates};
}

function buildSettings(): Partial<Policy> {
    // Shared by car and van, while the bicycle is exempt. The tax IDs in the rates and in the two
    // defaults must be keys of `taxes` below.
    const taxed = {taxRateExternalID: 'id_SALES', taxClaimablePercentage: 0.5};
    return {
        type: POLICY.TYPE.CORPORATE,
        areTagsEnabled: true,
        hasMultipleTagLists: true,
        areDistanceRatesEnabled: true,
        arePerDiemRatesEnabled: true,
        areInvoicesEnabled: true,
        isAttendeeTrackingEnabled: true,
        disabledFields: {defaultBillable: false, reimbursable: false},
        approvalMode: POLICY.APPROVAL_MODE.ADVANCED,
        tax: {trackingEnabled: true},
        taxRates: {
            name: 'Tax',
            defaultExternalID: 'id_SALES',
            foreignTaxDefault: 'id_VAT',
            taxes: {
                id_SALES: {name: 'Sales tax', value: '8%'},
                id_REDUCED: {name: 'Reduced', value: '5%'},
                id_VAT: {name: 'VAT', value: '23%'},
                id_EXEMPT: {name: 'Exempt', value: '0%'},
            },
        },
        customUnits: {
            [DISTANCE_UNIT_ID]: buildUnit(
                {customUnitID: DISTANCE_UNIT_ID, name: CUSTOM_UNITS.NAME_DISTANCE, attributes: {unit: CUSTOM_UNITS.DISTANCE_UNIT_MILES, taxEnabled: true}},
                [
                    {customUnitRateID: STANDARD_RATE_ID, name: 'Car', rate: 70, currency: USD, attributes: taxed},
                    {customUnitRateID: 'F0E1D2C3B4A50012', name: 'Van', rate: 110, currency: USD, attributes: taxed},
                    {customUnitRateID: 'F0E1D2C3B4A50013', name: 'Bicycle', rate: 20, currency: USD, attributes: {taxRateExternalID: 'id_EXEMPT'}},
                ],
            ),
            [PER_DIEM_UNIT_ID]: buildUnit({customUnitID: PER_DIEM_UNIT_ID, name: CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, defaultCategory: 'Travel'}, [
                buildDestination('F0E1D2C3B4A50021', 'Portugal', EUR, 5000),
                buildDestination('F0E1D2C3B4A50022', 'United States', USD, 6800),
            ]),
        },
    };
}

/** A second workspace, with all that an expense can have switched on. Priya's reports go to Tomas and then to Maya. */
export function addFestival(records: Records, {maya, tomas, priya}: Record<'maya' | 'priya' | 'tomas', Person>, created: string): Policy {
    const policy = createWorkspace(
        records,
        {policyID: FESTIVAL_ID, name: 'Tidewater Festival', currency: USD, owner: maya, customUnitID: DISTANCE_UNIT_ID, customUnitRateID: STANDARD_RATE_ID},
        created,
    );
    // `submitsTo` is the first link of the approval chain. The second, `forwardsTo`, is merged in
    // below under Tomas's login, once he is a member.
    addMembers(
        records,
        policy,
        [
            {...tomas, role: POLICY.ROLE.ADMIN},
            {...priya, submitsTo: tomas.login},
        ],
        created,
    );
    records.merge(memberKey(COLLECTION.POLICY, FESTIVAL_ID), {...buildSettings(), employeeList: {[tomas.login]: {forwardsTo: maya.login}}});
    records.merge(memberKey(COLLECTION.POLICY_CATEGORIES, FESTIVAL_ID), buildCategories());
    records.merge(memberKey(COLLECTION.POLICY_TAGS, FESTIVAL_ID), buildTagLists());
    // This is the policy as `createWorkspace` returned it. Code that needs the settings merged
    // since then reads it from the store, as `addFestivalTrip` does.
    return policy;
}
