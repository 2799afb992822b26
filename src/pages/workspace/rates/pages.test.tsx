/*
 * Runs the pages of distance rates and per diem rates against one workspace that holds both custom
 * units, with tax and both features on. Two tables of rows feed testPages: a row names a case and
 * its page, lists the steps on the screen, then the requests expected, the place where it ends
 * and, where given, the part of the stored units that must match. The fixtures are chosen so that
 * one short row reaches an edge, such as the last usable rate or the last amount of a destination.
 * Rows with an empty list of requests show that a refused or purely local step sends nothing.
 */
import {screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {CustomUnit} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    EditPerDiemAmountPage,
    EditPerDiemCurrencyPage,
    EditPerDiemDestinationPage,
    PolicyDistanceRateDetailsPage,
    PolicyDistanceRateEditPage,
    PolicyDistanceRateNameEditPage,
    PolicyDistanceRatesPage,
    PolicyDistanceRatesSettingsPage,
    PolicyDistanceRateTaxReclaimableEditPage,
    WorkspacePerDiemDetailsPage,
    WorkspacePerDiemPage,
} from '.';

/**
 * Car is the only enabled rate, so it can't be disabled, while Van can go because Car stays. Rates
 * are in hundredths: 70 shows as $0.70. The tax switch on the unit belongs to the case that sets a
 * reclaimable part.
 */
const distance: CustomUnit = {
    customUnitID: 'D',
    name: 'Distance',
    attributes: {unit: 'mi', taxEnabled: true},
    rates: {
        car: {customUnitRateID: 'car', name: 'Car', rate: 70, currency: 'USD', enabled: true},
        van: {customUnitRateID: 'van', name: 'Van', rate: 110, currency: 'USD', enabled: false},
    },
};
/**
 * Norway has two amounts and Iceland one, which separates the two ways of deleting: without n1
 * Norway keeps n2, but without i1 nothing is left of Iceland. The amounts are in hundredths too,
 * so 80_000 stands for 800.00.
 */
const days: CustomUnit = {
    customUnitID: 'P',
    name: 'Per Diem International',
    rates: {
        no: {
            customUnitRateID: 'no',
            name: 'Norway',
            currency: 'NOK',
            subRates: [
                {id: 'n1', name: 'Full day', rate: 80_000},
                {id: 'n2', name: 'Half day', rate: 40_000},
            ],
        },
        is: {customUnitRateID: 'is', name: 'Iceland', currency: 'ISK', subRates: [{id: 'i1', name: 'Full day', rate: 900_000}]},
    },
};
/**
 * Reads the store at the moment of the call, so a row compares the units as its steps left them.
 * Without the workspace it gives undefined.
 */
const readUnits = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.customUnits;
/**
 * Builds a new workspace whenever records is called, but around the same distance and days
 * objects. Nothing may change these in place, or a later row would start from altered rates. The
 * params are shared by a whole table, also by list pages that need no ID.
 */
const settings = (params?: object) => ({
    records: () => ({
        workspaces: [
            aWorkspace({
                type: 'corporate',
                areDistanceRatesEnabled: true,
                arePerDiemRatesEnabled: true,
                tax: {trackingEnabled: true},
                customUnits: {D: distance, P: days},
            }),
        ],
    }),
    read: readUnits,
    params,
});

describe('distances', () => {
    testPages(settings({rateID: 'car'}), [
        [
            'the only rate that can be used stays, and says why',
            PolicyDistanceRatesPage,
            ['tick Car', 'button 1 selected', 'menuitem Disable rate', 'button Got it'],
            [],
            '',
            {D: {rates: {car: {enabled: true}}}},
        ],
        [
            'a rate is deleted after a question',
            PolicyDistanceRatesPage,
            ['tick Van', 'button 1 selected', 'menuitem Delete rate', 'button Delete'],
            [['DeletePolicyDistanceRates', {customUnitRateID: ['van']}]],
            '',
            {D: {rates: {van: {pendingAction: 'delete'}}}},
        ],
        ['from its own page the last rate stays too', PolicyDistanceRateDetailsPage, ['switch Enable rate', 'button Got it'], [], ''],
        [
            'a rate with a comma',
            PolicyDistanceRateEditPage,
            ['textbox Rate = 0,675', 'button Save'],
            ['UpdatePolicyDistanceRateValue'],
            /^back to .*distance-rate\/car$/,
            {D: {rates: {car: {rate: 67.5}}}},
        ],
        ['a rate of nothing', PolicyDistanceRateEditPage, ['textbox Rate = 0', 'button Save'], [], ''],
        ['a name that another rate has', PolicyDistanceRateNameEditPage, ['textbox Name = Van', 'button Save'], [], ''],
        [
            'the part with tax follows the rate',
            PolicyDistanceRateTaxReclaimableEditPage,
            ['textbox Tax reclaimable on = 0.35', 'button Save'],
            ['UpdateDistanceTaxClaimableValue'],
            /^back/,
            {D: {rates: {car: {attributes: {taxClaimablePercentage: 0.5}}}}},
        ],
        [
            'kilometers in place of miles, at the same number, which leads to the rates',
            PolicyDistanceRatesSettingsPage,
            ['button Unit Miles', 'option Kilometers', () => screen.getByText(/you now pay \$0\.70 \/ kilometer/), 'button Show rates'],
            ['SetPolicyDistanceRatesUnit'],
            /^back to .*distance-rates$/,
            {D: {attributes: {unit: 'km', taxEnabled: true}}},
        ],
    ]);
});

// The IDs point to the full day in Norway. Deleting Iceland's only amount must leave Norway
// exactly as in the fixture, whereas deleting n1 leaves n2 inside Norway. The spaces around
// Svalbard are typed on purpose, as the stored name has none, and 850,5 must arrive as 85_050
// without touching the half day's 40_000.
describe('days', () => {
    testPages(settings({rateID: 'no', subRateID: 'n1'}), [
        ['a rate opens', WorkspacePerDiemPage, ['option Iceland'], [], /per-diem\/details\/is\/i1$/],
        [
            'a destination goes with its last rate',
            WorkspacePerDiemPage,
            ['tick Iceland', 'button 1 selected', 'menuitem Delete rate', 'button Delete'],
            ['UpdateWorkspaceCustomUnit'],
            '',
            {P: {rates: {no: days.rates.no}}},
        ],
        [
            'one of two rates goes',
            WorkspacePerDiemDetailsPage,
            ['button Delete rate', 'button Delete'],
            ['UpdateWorkspaceCustomUnit'],
            /^back to .*per-diem$/,
            {P: {rates: {no: {subRates: [{id: 'n2'}]}}}},
        ],
        [
            'another name of the destination',
            EditPerDiemDestinationPage,
            ['textbox Destination =  Svalbard ', 'button Save'],
            ['UpdateWorkspaceCustomUnit'],
            /^back/,
            {P: {rates: {no: {name: 'Svalbard'}}}},
        ],
        ['an amount of nothing is refused', EditPerDiemAmountPage, ['textbox Amount = 0', 'button Save'], [], ''],
        [
            'an amount',
            EditPerDiemAmountPage,
            ['textbox Amount = 850,5', 'button Save'],
            ['UpdateWorkspaceCustomUnit'],
            /^back/,
            {P: {rates: {no: {subRates: [{rate: 85_050}, {rate: 40_000}]}}}},
        ],
        ['a currency needs the list of them', EditPerDiemCurrencyPage, [], [], ''],
    ]);
});
