import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {WorkspaceTaxesPage} from '.';

const taxes = {
    STANDARD: {name: 'Standard', value: '20%'},
    REDUCED: {name: 'Reduced', value: '5%'},
    ZERO: {name: 'Zero', value: '0%', isDisabled: true},
};

testPages(
    {
        records: () => ({
            workspaces: [
                aWorkspace({tax: {trackingEnabled: true}, taxRates: {name: 'Tax', defaultExternalID: 'STANDARD', foreignTaxDefault: 'STANDARD', taxes}}),
            ],
        }),
        read: () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.taxRates?.taxes,
    },
    [
        ['a rate opens', WorkspaceTaxesPage, ['button Reduced'], [], /tax\/REDUCED$/],
        [
            'each ticked rate is switched over, but the default one stays',
            WorkspaceTaxesPage,
            ['checkbox Select all', 'button 2 selected', 'menuitem Enable rate'],
            [['SetPolicyTaxesEnabled', {taxFieldsArray: '[{"taxCode":"ZERO","enabled":true}]'}]],
            '',
            {ZERO: {isDisabled: false, pendingAction: 'update'}, STANDARD: taxes.STANDARD},
        ],
        [
            'a rate is deleted after a question',
            WorkspaceTaxesPage,
            ['tick Reduced', 'button 1 selected', 'menuitem Delete rate', 'button Delete'],
            [['DeletePolicyTaxes', {taxNames: '["Reduced"]'}]],
            '',
            {REDUCED: {pendingAction: 'delete'}},
        ],
        [
            'no deletion without the answer',
            WorkspaceTaxesPage,
            ['tick Reduced', 'button 1 selected', 'menuitem Delete rate', 'button Cancel'],
            [],
            '',
            {REDUCED: taxes.REDUCED},
        ],
    ],
);
