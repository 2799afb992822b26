import {screen} from '@testing-library/react';
import {type ComponentProps, useEffect} from 'react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Policy} from '@/types';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceOverviewAddressPage, WorkspaceOverviewCurrencyPage} from '.';

const CURRENCIES = {USD: {symbol: '$', name: 'US Dollar'}, NOK: {symbol: 'kr', name: 'Norwegian Krone'}};

function CurrencyPage(props: ComponentProps<typeof WorkspaceOverviewCurrencyPage>) {
    useEffect(() => void Korund.merge(KORUNDKEYS.CURRENCY_LIST, CURRENCIES), []);
    return <WorkspaceOverviewCurrencyPage {...props} />;
}

const settings = (fields: Partial<Policy>) => ({
    records: () => ({workspaces: [aWorkspace(fields)]}),
    read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID)),
});
const address = {addressStreet: '1 Quay\nFloor 2', city: 'Boston', state: 'MA', zipCode: ' 02110 ', country: 'US'};

testPages(settings({address}), [
    [
        'another country takes away what belonged to the one before',
        WorkspaceOverviewAddressPage,
        ['button Country United States', 'option United Kingdom', 'button Save'],
        [],
        '',
        {address},
    ],
    [
        'an address abroad',
        WorkspaceOverviewAddressPage,
        [
            ...['textbox Street address = 3 Wharf Road', 'textbox Apartment, floor or company = ', 'button Country United States', 'option United Kingdom'],
            // People there write no state, and call the code otherwise.
            ...['textbox City = Exter', 'textbox Postal code = ex1 1aa'],
            // A mended letter takes nothing away.
            ...['textbox City = Exeter', 'button Save'],
        ],
        [['UpdatePolicyAddress', {'data[addressStreet]': '3 Wharf Road\n', 'data[country]': 'GB', 'data[zipCode]': 'EX1 1AA'}]],
        /^back to .*overview$/,
        {address: {city: 'Exeter'}},
    ],
    [
        'a province is part of every address in Canada',
        WorkspaceOverviewAddressPage,
        [
            ...[
                'button Country United States',
                'textbox Search = Canada',
                'option Canada',
                'textbox City = Ottawa',
                'textbox Postal code = K1A 0B1',
                'button Save',
            ],
            () => expect(screen.getByRole('textbox', {name: 'Province or territory'}).getAttribute('aria-invalid')).toBe('true'),
        ],
        [],
        '',
        {address},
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

describe('with a bank account', () => {
    testPages(settings({achAccount: {bankAccountID: 7, state: 'OPEN'}}), [['the currency stays', WorkspaceOverviewCurrencyPage, ['heading USD'], [], '']]);
});
