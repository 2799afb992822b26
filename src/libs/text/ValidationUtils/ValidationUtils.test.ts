import {subYears} from 'date-fns';
import {IntlStore} from '@/languages';
import {getAgeRequirementError, getFieldRequiredErrors, isValidABN, isValidACN, isValidAddress, isValidDate, isValidRegistrationNumber} from '.';

beforeAll(() => IntlStore.load('en'));

const toDay = (date: Date) => date.toLocaleDateString('sv');

test('only what has been filled in needs no error', () => {
    const values = {name: ' ', street: 'Harbour Lane', day: new Date(), tags: [], address: {city: ''}};
    expect(Object.keys(getFieldRequiredErrors(values, ['name', 'street', 'day', 'tags', 'address', 'missing']))).toEqual(['name', 'tags', 'missing']);
});

test.each([
    ['11 123 456 780', true],
    ['11_123_456_780', true],
    ['11 123 456 781', false],
    ['1112345678A', false],
    ['1112345678', false],
])('the Australian business number %s', (abn, isValid) => {
    expect(isValidABN(abn)).toBe(isValid);
});

test.each([
    ['123 456 780', true],
    ['000-000-019', true],
    ['123 456 781', false],
    ['12345678x', false],
])('the Australian company number %s', (acn, isValid) => {
    expect(isValidACN(acn)).toBe(isValid);
});

test.each([
    ['SC123456', 'GB', true],
    ['12-3456789', 'US', true],
    ['HRB 12345 B', 'DE', true],
    ['12', 'DE', false],
    ['anything', 'JP', true],
])('the registration number %s of %s', (registrationNumber, country, isValid) => {
    expect(isValidRegistrationNumber(registrationNumber, country)).toBe(isValid);
});

test('both ends of an age range belong to it', () => {
    const today = new Date();
    expect(getAgeRequirementError(toDay(subYears(today, 18)), 18, 150)).toBe('');
    expect(getAgeRequirementError(toDay(subYears(today, 150)), 18, 150)).toBe('');
    expect(getAgeRequirementError(toDay(subYears(today, 17)), 18, 150)).toBe(`The date should be before ${toDay(subYears(today, 18))}.`);
    expect(getAgeRequirementError(toDay(subYears(today, 151)), 18, 150)).toBe(`The date should be after ${toDay(subYears(today, 150))}.`);
    expect(getAgeRequirementError('1990-02-31', 18, 150)).toBe('Please select a valid date.');
});

test.each([
    ['2026-02-28', true],
    ['2026-02-30', false],
    ['0026-02-28', false],
    ['', false],
])('the date "%s"', (date, isValid) => {
    expect(isValidDate(date)).toBe(isValid);
});

test('a post office box is no house', () => {
    expect(['12 Harbour Lane', 'P.O. Box 12', 'PO box 4', '...'].map(isValidAddress)).toEqual([true, false, false, false]);
});
