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
            ...['textbox State = Devn', 'textbox City = Exter', 'textbox Zip code = ex1 1aa'],
            // A mended letter takes nothing away.
            ...['textbox State = Devon', 'textbox City = Exeter', 'button Save'],
        ],
        [['UpdatePolicyAddress', {'data[addressStreet]': '3 Wharf Road\n', 'data[country]': 'GB', 'data[zipCode]': 'EX1 1AA'}]],
        /^back to .*overview$/,
        {address: {city: 'Exeter'}},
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
