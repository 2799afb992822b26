import {CONST} from '@/CONST';
import {accountingSystem} from './accountingSystem';

const {IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS, STARTING_IMPORT_XERO} = CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME;

export const xero = accountingSystem({
    name: CONST.POLICY.CONNECTIONS.NAME.XERO,
    stages: [STARTING_IMPORT_XERO, IMPORT_CATEGORIES, IMPORT_CUSTOMERS, IMPORT_TAGS],
    read: ({config}) => ({
        connection: {
            data: {
                tenants: [
                    {id: 'tidewater', name: 'Tidewater Festival'},
                    {id: 'tidewaterShop', name: 'Tidewater Shop'},
                ],
                bankAccounts: [
                    {id: 'operating', name: 'Operating account', currency: CONST.CURRENCY.USD},
                    {id: 'cards', name: 'Company cards', currency: CONST.CURRENCY.USD},
                ],
                trackingCategories: [
                    {id: 'region', name: 'Region'},
                    {id: 'stage', name: 'Stage'},
                ],
            },
        },
        categories: {names: ['Advertising', 'Artist fees', 'Insurance', 'Printing'], areEnabled: !!config.enableNewCategories},
    }),
});
