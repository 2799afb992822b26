/*
 * Checks the default tax of an expense and the rows of the rate picker against one workspace with
 * two enabled rates and a disabled one. The tax is contained in the amount, not added to it.
 */
import {IntlStore} from '@/languages/IntlStore';
import {transformedTaxRates} from '@/libs/model/TransactionUtils';
import {anExpense, aWorkspace} from '../../../../tests/builders';
import {getDefaultTaxAmount, getTaxRatesSection} from '.';

const taxes = {home: {name: 'Sales', value: '10%'}, abroad: {name: 'VAT', value: '25%'}, old: {name: 'Old', value: '3%', isDisabled: true}};
/**
 * Dollars are the workspace's currency, so an expense in dollars gets 10% by default and one in
 * another currency gets 25%.
 */
const policy = aWorkspace({outputCurrency: 'USD', taxRates: {name: 'Tax', defaultExternalID: 'home', foreignTaxDefault: 'abroad', taxes}});

beforeAll(() => IntlStore.load('en'));

// At 10%, 1100 contains 1000 plus 100 of tax, and the sign is dropped. For yen, 10100 at 25%
// contains 2020, which becomes 2000 because yen have no smaller unit.
test.each([
    ['the default rate', {amount: -1100, currency: 'USD'}, 100],
    ['the edited amount', {amount: 1, modifiedAmount: -2200, currency: 'USD'}, 200],
    ['the foreign rate in another currency', {amount: 1000, currency: 'EUR'}, 200],
    ['whole yen', {amount: 10_100, currency: 'JPY'}, 2000],
    ['its own rate', {amount: 1000, currency: 'USD', taxCode: 'abroad'}, 200],
    ['nothing without an amount', {amount: 0, currency: 'USD'}, undefined],
])('the tax of an expense: %s', (_name, fields, expected) => {
    expect(getDefaultTaxAmount(policy, anExpense(undefined, fields))).toBe(expected);
});

test.each([
    ['abroad', '', ['VAT (25%)', 'Sales (10%) • Default']],
    ['old', '', ['[Old (3%)]', 'Sales (10%) • Default', 'VAT (25%)']],
    ['abroad', 'default', ['Sales (10%) • Default']],
])('with "%s" chosen and "%s" typed', (code, searchValue, expected) => {
    // The choice is made from all rates, so the disabled one can be chosen too.
    const selectedOptions = Object.values(transformedTaxRates(policy)).filter((rate) => rate.code === code);
    const sections = getTaxRatesSection({policy, selectedOptions, searchValue, localeCompare: new Intl.Collator('en').compare});
    // Square brackets mark a disabled row, which lets one list of strings check order, text and
    // state together.
    expect(sections.map(({data}) => data.map(({text, isDisabled}) => (isDisabled ? `[${text}]` : text)))).toEqual([expected]);
});
