import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {getEligibleExistingBusinessBankAccounts} from '@/libs/model/BankAccountUtils';
import {generateFieldID, getOptimisticRateName, getTypeForInitialValue, isReportFieldNameExisting} from '@/libs/model/PolicyUtils';
import {toLocaleDigit} from '@/libs/text/LocaleDigitUtils';
import {translateLocal} from '@/libs/text/Localize';
import type {BankAccountList} from '@/types';
import {validateRateValue, validateTaxClaimableValue} from './distanceRateForms';
import {validateReportFieldListValueName} from './reportFieldForms';

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});

test.each([
    ['', 'valid'],
    ['.', 'valid'],
    ['-', 'valid'],
    ['0', 'greater'],
    ['-1', 'greater'],
    ['0,67', undefined],
    ['12345678.1234', undefined],
    ['123456789', 'valid'],
    ['1.12345', 'valid'],
    ['1e3', 'valid'],
])('the rate "%s"', (rate, error) => {
    const found = validateRateValue({rate}, (digit) => toLocaleDigit('en', digit), translateLocal);
    expect(found).toEqual(error ? {rate: expect.stringContaining(error)} : {});
});

test('what one gets back of a rate is less than the rate', () => {
    const isTooHigh = (taxClaimableValue: string, rate?: number) =>
        'taxClaimableValue' in validateTaxClaimableValue({taxClaimableValue}, rate === undefined ? undefined : {customUnitRateID: 'R', rate}, translateLocal);
    expect([isTooHigh('0.7', 70), isTooHigh('0,69', 70), isTooHigh('5', 0), isTooHigh('5')]).toEqual([true, false, false, false]);
});

test.each([
    [[], 'Default Rate'],
    [['Default Rate'], 'New Rate'],
    [['New Rate', 'New Rate 1'], 'New Rate 2'],
    // One between them has been deleted.
    [['New Rate', 'New Rate 2'], 'New Rate 3'],
])('beside %j a new rate is called "%s"', (names, expected) => {
    expect(getOptimisticRateName(Object.fromEntries(names.map((name, index) => [index, {customUnitRateID: String(index), name}])))).toBe(expected);
});

test('a field needs a name and a key that no other one has', () => {
    const fieldList = {[generateFieldID('Project code')]: {fieldID: 'field_id_PROJECT_CODE', name: 'Project code', type: 'text'}} as const;
    const isTaken = (name: string) => isReportFieldNameExisting(fieldList, name);
    expect(Object.keys(fieldList)).toEqual(['field_id_PROJECT_CODE']);
    expect(['PROJECT CODE', 'Project_code', 'Project'].map(isTaken)).toEqual([true, true, false]);
    expect([
        getTypeForInitialValue('text', '{report:id}'),
        getTypeForInitialValue('formula', 'Trip {x}'),
        getTypeForInitialValue('date', '{report:id}'),
    ]).toEqual(['formula', 'text', 'date']);
});

test.each([
    ['', undefined, 'enter'],
    ['Oslo', undefined, 'already exists'],
    ['Oslo', 'Oslo', undefined],
    ['oslo', undefined, undefined],
    ['😀'.repeat(CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH), undefined, undefined],
    ['a'.repeat(CONST.WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH + 1), undefined, '257'],
])('the list value "%s", which was %s', (name, ownName, error) => {
    expect(validateReportFieldListValueName(name, ownName, ['Oslo'], 'value')).toEqual(error ? {value: expect.stringContaining(error)} : {});
});

test('a workspace can pay from business accounts in its currency', () => {
    const {STATE, TYPE} = CONST.BANK_ACCOUNT;
    const account = (type: string, state: (typeof STATE)[keyof typeof STATE], bankCurrency = 'USD') => ({
        bankCurrency,
        bankCountry: 'US',
        accountData: {type, state},
    });
    const accounts: BankAccountList = {
        1: account(TYPE.BUSINESS, STATE.OPEN),
        2: account(TYPE.BUSINESS, STATE.VERIFYING),
        3: account(TYPE.PERSONAL, STATE.OPEN),
        4: account(TYPE.BUSINESS, STATE.OPEN, 'EUR'),
    };
    const find = (...parameters: [string | undefined, boolean?]) => getEligibleExistingBusinessBankAccounts(accounts, ...parameters);
    expect([find('USD'), find('USD', true), find(undefined), getEligibleExistingBusinessBankAccounts(undefined, 'USD')]).toEqual([
        [accounts[1]],
        [accounts[1], accounts[2]],
        [],
        [],
    ]);
});
