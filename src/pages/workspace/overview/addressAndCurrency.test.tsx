/*
 * Drives the address and currency pages through tables of cases. Each case gives a name, the page,
 * the steps to take, the requests expected, the route expected at the end and, in some, the fields
 * the stored policy should then have. Steps are either short texts naming a control or functions
 * that act or check in between. The shared settings helper supplies the starting workspace and the
 * way to read it back.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {act, screen} from '@testing-library/react';
import {type ComponentProps, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceOverviewAddressPage, WorkspaceOverviewCurrencyPage} from '.';

const CURRENCIES = {USD: {symbol: '$', name: 'US Dollar'}, NOK: {symbol: 'kr', name: 'Norwegian Krone'}};

/**
 * The settings below supply workspaces but no currencies, so this wrapper stores the list on
 * mounting. Without it there would be no NOK option to choose.
 */
function CurrencyPage(props: ComponentProps<typeof WorkspaceOverviewCurrencyPage>) {
    useEffect(() => void Korund.merge(KORUNDKEYS.CURRENCY_LIST, CURRENCIES), []);
    return <WorkspaceOverviewCurrencyPage {...props} />;
}

/**
 * Replaced when the address page mounts. Steps must call it inside an arrow function: passing it
 * directly would capture this empty version when the table is built.
 */
let returnCountry = (_country: string) => {};

/** The page with what the one for choosing a country gives back. */
function AddressPage(props: ComponentProps<typeof WorkspaceOverviewAddressPage>) {
    const [params, setParams] = useState({});
    // Stands in for coming back from the country page by putting the country into the route's
    // params. The update is wrapped in act so that the page has drawn it before the next step
    // runs.
    useEffect(() => {
        returnCountry = (country) => act(() => setParams({country}));
    }, []);
    return (
        <NavigationRouteContext value={{key: 'address', name: 'Address', params}}>
            <WorkspaceOverviewAddressPage {...props} />
        </NavigationRouteContext>
    );
}

const settings = (fields: Partial<Policy>) => ({
    records: () => ({workspaces: [aWorkspace(fields)]}),
    read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
});
/**
 * The spaces around the postal code are deliberate input: the page trims what it shows.
 */
const address = {addressStreet: '1 Quay\nFloor 2', city: 'Boston', state: 'MA', zipCode: ' 02110 ', country: 'US'};

// In the first case the new country clears the old fields, so Save sends no request and the stored
// address stays as it was. The address abroad leaves the second street line empty, hence the line
// break at the end of the expected street, and its lower-case postal code is expected in capitals.
testPages(settings({address}), [
    ['another country takes away what belonged to the one before', AddressPage, [() => returnCountry('GB'), 'button Save'], [], '', {address}],
    ['the country is chosen on a page of its own', AddressPage, ['button Country United States'], [], /country\?country=US/],
    [
        'an address abroad',
        AddressPage,
        [
            ...['textbox Street address = 3 Wharf Road', 'textbox Apartment, floor or company = ', () => returnCountry('GB')],
            ...['textbox City = Exter', 'textbox Postal code = ex1 1aa', 'textbox State or region = Devon'],
            // A mended letter takes nothing away.
            ...['textbox City = Exeter', 'button Save'],
        ],
        [['UpdatePolicyAddress', {'data[addressStreet]': '3 Wharf Road\n', 'data[country]': 'GB', 'data[zipCode]': 'EX1 1AA'}]],
        /^back to .*overview$/,
        {address: {city: 'Exeter'}},
    ],
    [
        'a province is part of every address in Canada',
        AddressPage,
        [
            ...[() => returnCountry('CA'), 'textbox City = Ottawa', 'textbox Postal code = K1A 0B1', 'button Save'],
            () => expect(screen.getByRole('textbox', {name: 'Province or territory'}).getAttribute('aria-invalid')).toBe('true'),
        ],
        [],
        '',
        {address},
    ],
    [
        'a city that is a country has no states',
        AddressPage,
        [() => returnCountry('SG'), 'textbox City = Singapore', 'textbox Postal code = 018956', 'button Save'],
        [['UpdatePolicyAddress', {'data[country]': 'SG', 'data[state]': ''}]],
        /^back to .*overview$/,
    ],
    [
        'another currency',
        CurrencyPage,
        ['option NOK - kr'],
        [['UpdateWorkspaceGeneralSettings', {currency: 'NOK', workspaceName: 'Studio'}]],
        /^back to .*overview$/,
        {outputCurrency: 'NOK'},
    ],
]);

// An open account locks the currency, so the page shows it as a heading. No list is drawn, which
// is why the page is used here without the wrapper that stores currencies.
describe('with a bank account', () => {
    testPages(settings({achAccount: {bankAccountID: 7, state: 'OPEN'}}), [['the currency stays', WorkspaceOverviewCurrencyPage, ['heading USD'], [], '']]);
});

describe('with limits and distance rates', () => {
    // Rates are in hundredths of the currency unit: 6800 is expected to read as 68.00.
    const rate = {customUnitRateID: 'R', name: 'Standard', rate: 6800, currency: 'USD', enabled: true};
    // Amounts are in hundredths too, so 1,000,000 reads as 10,000.00 and 1,500,000 as 15,000.00.
    // The maximum expense is set to the disabled value and is absent from the expected text.
    const fields: Partial<Policy> = {
        type: 'corporate',
        areRulesEnabled: true,
        maxExpenseAmountNoReceipt: 1_000_000,
        maxExpenseAmount: CONST.DISABLED_MAX_EXPENSE_VALUE,
        shouldShowAutoApprovalOptions: true,
        autoApproval: {limit: 1_500_000},
        areDistanceRatesEnabled: true,
        customUnits: {U: {customUnitID: 'U', name: CONST.CUSTOM_UNITS.NAME_DISTANCE, attributes: {unit: 'km'}, rates: {R: rate}}},
    };
    // Returns a function so that the check runs at its place among the steps, while the dialog is
    // open. The dot after NOK in the pattern accepts whatever single space character the formatter
    // puts there. Choosing Later afterwards asks for no other page, so the route ends at the
    // overview.
    const hasText = (text: RegExp) => () => expect(screen.getByText(text)).toBeTruthy();
    testPages(settings(fields), [
        [
            'another currency names the amounts that have kept their numbers',
            CurrencyPage,
            [
                'option NOK - kr',
                hasText(
                    /Require a receipt: Over NOK.10,000.00 Approve compliant reports automatically: Under NOK.15,000.00 Distance rates: NOK.68.00 \/ kilometer$/,
                ),
                'button Later',
            ],
            [['UpdateWorkspaceGeneralSettings', {currency: 'NOK'}]],
            /^back to .*overview$/,
            {outputCurrency: 'NOK'},
        ],
    ]);
});
