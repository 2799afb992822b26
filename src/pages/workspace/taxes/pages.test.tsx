/*
 * Drives the tax pages through testPages, with steps worded as a user would see them. A case gives
 * its title, the page, the steps, the expected calls, the expected address and, where it matters,
 * part of the record afterwards. The first group covers the table of rates, the second the pages
 * for one rate and for the settings, and the last repeats one step on the lower plan.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {
    NamePage,
    ValuePage,
    WorkspaceCreateTaxPage,
    WorkspaceEditTaxPage,
    WorkspaceTaxCodePage,
    WorkspaceTaxesPage,
    WorkspaceTaxesSettingsCustomTaxName,
    WorkspaceTaxesSettingsForeignCurrency,
    WorkspaceTaxesSettingsPage,
} from '.';

/**
 * The three rates play different parts: STANDARD is the default in each workspace below and so
 * resists switching and deleting, REDUCED is an ordinary rate that is on, and ZERO starts switched
 * off.
 */
const taxes = {
    STANDARD: {name: 'Standard', value: '20%'},
    REDUCED: {name: 'Reduced', value: '5%'},
    ZERO: {name: 'Zero', value: '0%', isDisabled: true},
};

// Select all ticks 2 of the 3 rates, as the default's box is disabled. Of these two REDUCED is
// already on, so the call is expected to name ZERO alone. A deletion is sent with the name
// "Reduced", while the record is marked under the code REDUCED and keeps the rate as pending.
testPages(
    {
        records: () => ({
            workspaces: [
                aWorkspace({tax: {trackingEnabled: true}, taxRates: {name: 'Tax', defaultExternalID: 'STANDARD', foreignTaxDefault: 'STANDARD', taxes}}),
            ],
        }),
        // Returns just the rates, so the records expected in this group are keyed directly by tax
        // code.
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

const withPlan = (type: 'corporate' | 'team') => () => ({
    workspaces: [
        aWorkspace({type, tax: {trackingEnabled: true}, taxRates: {name: 'Tax', defaultExternalID: 'STANDARD', foreignTaxDefault: 'STANDARD', taxes}}),
    ],
});
/**
 * Returns the whole of taxRates, since one case below checks foreignTaxDefault, which lies beside
 * the rates.
 */
const readWorkspace = () => Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID))?.taxRates;

// The taxID tells the pages about one rate to work on REDUCED. A new rate takes three saves: one
// for the name, one for the value and one for the form. Input that must be refused, such as the
// taken name Standard, the value 101 or an empty tax name, expects no call and an empty address.
testPages({records: withPlan('corporate'), read: readWorkspace, params: {taxID: 'REDUCED'}}, [
    [
        'a new rate',
        WorkspaceCreateTaxPage,
        ['button Name Required', 'textbox Name = Standard 2', 'button Save', 'button Value Required', 'textbox Value = 7.5', 'button Save', 'button Save'],
        [['CreatePolicyTax', {taxFields: '{"name":"Standard 2","value":"7.5%","enabled":true,"taxCode":"id_STANDARD_2"}'}]],
        /^back to .*taxes$/,
        {taxes: {id_STANDARD_2: {value: '7.5%', pendingAction: 'add'}}},
    ],
    ['a new name', NamePage, ['textbox Name = Low', 'button Save'], [['RenamePolicyTax', {newName: 'Low'}]], /^back to .*tax\/REDUCED$/],
    ['a taken name', NamePage, ['textbox Name = Standard', 'button Save'], [], ''],
    ['another percentage', ValuePage, ['textbox Value = 5.5', 'button Save'], [['UpdatePolicyTaxValue', {taxRate: '5.5%'}]], /REDUCED$/],
    ['more than everything', ValuePage, ['textbox Value = 101', 'button Save'], [], ''],
    [
        'a new code',
        WorkspaceTaxCodePage,
        ['textbox Tax code = a/b', 'button Save'],
        [['UpdatePolicyTaxCode', {newTaxCode: 'a/b'}]],
        /REDUCED$/,
        {taxes: {'a/b': {name: 'Reduced'}}},
    ],
    ['the code opens', WorkspaceEditTaxPage, ['button Tax code REDUCED'], [], /^workspaces\/.*tax-code$/],
    ['a rate is deleted', WorkspaceEditTaxPage, ['button Delete rate', 'button Delete'], ['DeletePolicyTaxes'], /^back to .*taxes$/],
    ['the default opens', WorkspaceTaxesSettingsPage, ['button Foreign currency default Standard'], [], /foreign-currency$/],
    [
        'another default',
        WorkspaceTaxesSettingsForeignCurrency,
        ['option Reduced'],
        [['SetPolicyTaxesForeignCurrencyDefault', {taxCode: 'REDUCED'}]],
        /^back to .*settings$/,
        {foreignTaxDefault: 'REDUCED'},
    ],
    ['the tax has a name', WorkspaceTaxesSettingsCustomTaxName, ['textbox Custom tax name = ', 'button Save'], [], ''],
]);

// The step is the same as in "the code opens" above and just the plan differs: team is led to the
// offer, with the code page in backTo. No read is passed, because the case checks no record.
testPages({records: withPlan('team'), params: {taxID: 'REDUCED'}}, [
    ['on the lower plan the offer comes before the code', WorkspaceEditTaxPage, ['button Tax code REDUCED'], [], /upgrade\/tax-codes\?backTo=.*tax-code$/],
]);
