/*
 * Runs the tax actions against the local store and checks the helpers of the tax forms on plain
 * values. One workspace with three rates and one distance rate is the starting point: its setup
 * goes to `testWriters` with a table that pairs a write command with a call and the places where
 * its errors are expected. The two store tests after the table set nothing themselves, so they
 * rely on that setup. They call an action and read the result under `key` straight away, without
 * waiting for a server.
 */
import '../../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aWorkspace, WORKSPACE_ID} from '../../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../../tests/network/refusals/testWriters';
import {createPolicyTax, deletePolicyTaxes, renamePolicyTax, setPolicyTaxCode, setPolicyTaxesEnabled, updatePolicyTaxValue} from './taxes';
import {getNextTaxCode, validateTaxCode, validateTaxName, validateTaxValue} from './taxForms';

const {CREATE_POLICY_TAX, DELETE_POLICY_TAXES, RENAME_POLICY_TAX, SET_POLICY_TAXES_ENABLED, UPDATE_POLICY_TAX_CODE, UPDATE_POLICY_TAX_VALUE} = WRITE_COMMANDS;

/** Hotels are taxed by default abroad, and one distance rate has the reduced tax. */
const workspace = aWorkspace({
    taxRates: {
        name: 'Tax',
        defaultExternalID: 'A',
        foreignTaxDefault: 'C',
        taxes: {A: {name: 'Standard', value: '20%'}, B: {name: 'Reduced', value: '5%', isDisabled: true}, C: {name: 'Hotel', value: '7%'}},
    },
    customUnits: {
        U: {
            customUnitID: 'U',
            name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
            rates: {R: {customUnitRateID: 'R', rate: 70, attributes: {taxRateExternalID: 'B', taxClaimablePercentage: 0.5}}},
        },
    },
});
const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID);
/**
 * The language is fixed, so the order of the codes does not hang on the machine that runs the
 * tests.
 */
const compare = (a: string, b: string) => a.localeCompare(b, 'en');
const errorAt = (place: string) => `policy_#.${place}`;

testWriters(
    () => Korund.set(key, workspace),
    [
        [SET_POLICY_TAXES_ENABLED, () => setPolicyTaxesEnabled(workspace, ['B'], true), errorAt('taxRates.taxes.B.errorFields.isDisabled')],
        [CREATE_POLICY_TAX, () => createPolicyTax(WORKSPACE_ID, {name: 'Zero', value: '0%', code: 'Z'}), errorAt('taxRates.taxes.Z.errors')],
        [RENAME_POLICY_TAX, () => renamePolicyTax(WORKSPACE_ID, 'A', 'Full'), errorAt('taxRates.taxes.A.errorFields.name')],
        [UPDATE_POLICY_TAX_VALUE, () => updatePolicyTaxValue(WORKSPACE_ID, 'A', '19,5'), errorAt('taxRates.taxes.A.errorFields.value')],
        ...['A', 'B', 'C'].map(
            (code): Writer => [UPDATE_POLICY_TAX_CODE, () => setPolicyTaxCode(WORKSPACE_ID, code, 'N'), errorAt(`taxRates.taxes.${code}.errorFields.code`)],
        ),
        [
            DELETE_POLICY_TAXES,
            () => deletePolicyTaxes(workspace, ['B', 'C'], compare),
            errorAt('taxRates.errorFields.foreignTaxDefault'),
            errorAt('taxRates.taxes.B.errors'),
            errorAt('taxRates.taxes.C.errors'),
            errorAt('customUnits.U.rates.R.errorFields.taxRateExternalID'),
            errorAt('customUnits.U.rates.R.errorFields.taxClaimablePercentage'),
        ],
    ],
);

test('another tax becomes the default for foreign currencies, and the distance rate has none', () => {
    // B and C go, which leaves A as the only candidate. C was the default for foreign currencies,
    // so A takes its place.
    deletePolicyTaxes(workspace, ['B', 'C'], compare);
    const {taxRates, customUnits} = Korund.get(key) ?? {};
    // R had tax B. Both of its tax attributes are merged as null, which removes the keys and
    // leaves an empty object, not a missing one.
    expect([taxRates?.foreignTaxDefault, customUnits?.U?.rates.R?.attributes]).toEqual(['A', {}]);
});

test('defaults and distance rates go along with a new code', () => {
    setPolicyTaxCode(WORKSPACE_ID, 'A', 'N');
    // This call looks the workspace up again, so it works on the rates as the first call left
    // them. R points to B and therefore moves to O.
    setPolicyTaxCode(WORKSPACE_ID, 'B', 'O');
    const {taxRates, customUnits} = Korund.get(key) ?? {};
    // The foreign default was C and stays C, because only places that held the old code change.
    // The keys are sorted since their order in the object does not matter here.
    expect([taxRates?.defaultExternalID, taxRates?.foreignTaxDefault, Object.keys(taxRates?.taxes ?? {}).sort()]).toEqual(['N', 'C', ['C', 'N', 'O']]);
    // The claimable part survives, as only the tax's code is merged into the attributes.
    expect(customUnits?.U?.rates.R?.attributes).toEqual({taxRateExternalID: 'O', taxClaimablePercentage: 0.5});
});

test('the code of a new rate is made from its name', () => {
    const taken = Object.fromEntries(['id_VAT', 'id_VAT_1', 'id_A__B'].map((code) => [code, {name: code, value: '1%'}]));
    // `Vat` finds both `id_VAT` and `id_VAT_1` taken and gets 2. Each of the two blanks in `a  b`
    // becomes an underscore of its own, so it meets `id_A__B` and gets 1.
    expect(['Sales tax 2', 'Vat', 'a  b', 'constructor'].map((name) => getNextTaxCode(name, taken))).toEqual([
        'id_SALES_TAX_2',
        'id_VAT_2',
        'id_A__B_1',
        'id_CONSTRUCTOR',
    ]);
});

test('tax forms take what no other rate has', () => {
    const isValid = (errors: object) => Object.keys(errors).length === 0;
    // Fifty characters are the most that a name may have. `Hotel` already belongs to rate C, and
    // an empty name is refused.
    const names = ['New', 'x'.repeat(50), 'x'.repeat(51), 'Hotel', ''].map((name) => isValid(validateTaxName(workspace, {name})));
    // The third argument is the name that the rate has now, so saving it unchanged is no clash
    // with itself.
    expect([...names, isValid(validateTaxName(workspace, {name: 'Hotel'}, 'Hotel'))]).toEqual([true, true, false, false, false, true]);
    // Every plain object inherits a `constructor`, so this code is free only if the check looks at
    // the rates' own keys.
    expect(['constructor', 'A', ''].map((taxCode) => isValid(validateTaxCode(workspace, {taxCode})))).toEqual([true, false, false]);
    // Both ends of the range from 0 to 100 are allowed, and the decimal sign may be a point or a
    // comma. The last four are too high, negative, empty and no number.
    expect(['0', '7.5', '7,5', '100', '100.1', '-1', '', 'x'].map((value) => isValid(validateTaxValue({value})))).toEqual([
        ...Array(4).fill(true),
        ...Array(4).fill(false),
    ]);
});
