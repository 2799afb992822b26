/*
 * Checks the validators of forms: required fields, dates and ages, addresses, bank and card
 * numbers, phones and whole identities. Some answer with a boolean, others with an error text,
 * error keys or a map of failed fields. Dates that depend on the present are reckoned from today,
 * so the expectations do not age.
 */
import {addDays, format, subDays, subMonths, subYears} from 'date-fns';
import {IntlStore} from '@/languages';
import {
    getAgeRequirementError,
    getDatePassedError,
    getFieldRequiredErrors,
    isValidAddress,
    isValidDate,
    isValidDebitCard,
    isValidExpirationDate,
    isValidPhoneInternational,
    isValidRoutingNumber,
    isValidUSPhone,
    validateDateTimeIsAtLeastOneMinuteInFuture,
    validateIdentity,
} from '.';

// The messages expected below are English, so the language has to be there before the first test.
beforeAll(() => IntlStore.load('en'));

/**
 * Swedish dates are written as year-month-day. The day is the local one, whereas toISOString could
 * give its neighbour near midnight.
 */
const toDay = (date: Date) => date.toLocaleDateString('sv');

test('only what has been filled in needs no error', () => {
    const values = {name: ' ', street: 'Harbour Lane', day: new Date(), tags: [], address: {city: ''}};
    // A blank text, an empty list and an absent field count as missing. An object counts as filled
    // even when the text inside it is empty.
    expect(Object.keys(getFieldRequiredErrors(values, ['name', 'street', 'day', 'tags', 'address', 'missing']))).toEqual(['name', 'tags', 'missing']);
});

test('both ends of an age range belong to it', () => {
    const today = new Date();
    // Someone who turns 18 today is old enough; the limit itself passes, and so does 150 on the
    // next line.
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
    // "..." fails for having neither letter nor digit.
    expect(['12 Harbour Lane', 'P.O. Box 12', 'PO box 4', '...'].map(isValidAddress)).toEqual([true, false, false, false]);
});

test('a day that is over, and times that have passed', () => {
    const [today, yesterday] = [new Date(), subDays(new Date(), 1)];
    expect([toDay(today), toDay(yesterday), 'soon'].map(getDatePassedError)).toEqual(['', 'Please select a valid date.', 'Please select a valid date.']);
    // Reduces the two keys, one for the date and one for the time, to whether each reports an
    // error.
    const check = (time: Date) => Object.values(validateDateTimeIsAtLeastOneMinuteInFuture(time.toISOString())).map((key) => key !== '');
    expect([check(addDays(today, 1)), check(yesterday)]).toEqual([
        [false, false],
        [true, true],
    ]);
    // An empty value is no error here; that a field is required has to be checked elsewhere.
    expect(validateDateTimeIsAtLeastOneMinuteInFuture('')).toEqual({dateValidationErrorKey: '', timeValidationErrorKey: ''});
});

test('numbers of banks and cards have to be copied right', () => {
    // The digits are weighted 3, 7, 1 in turn and the sum has to divide by 10: 021000021 gives 14
    // + 1 + 14 + 1 = 30, while the swapped 021000012 gives 24. Nine zeros would pass that sum and
    // are refused all the same.
    expect(['021000021', '011401533', '021000012', '991000021', '000000000', '21000021'].map(isValidRoutingNumber)).toEqual([
        true,
        true,
        false,
        false,
        false,
        false,
    ]);
    // The Luhn sum of the first number is 30. One more in the last digit makes it 31, which does
    // not divide by 10.
    expect(['4111111111111111', '378282246310005', '4111111111111112', '4111 1111'].map(isValidDebitCard)).toEqual([true, true, false, false]);
});

test('a card is good until its month has ended', () => {
    const [now, last] = [new Date(), subMonths(new Date(), 1)].map((date) => format(date, 'MM/yy')) as [string, string];
    // The current month still passes, with or without the slash. A month needs two digits and has
    // to exist.
    expect([now, now.replace('/', ''), last, '13/40', '1/40'].map(isValidExpirationDate)).toEqual([true, true, false, false, false]);
});

test('phone numbers of the United States, and of anywhere', () => {
    // The second argument lets a number carry its usual marks: the first two have ten digits each,
    // but only the one with the flag passes.
    expect([
        isValidUSPhone('(415) 555-2671', true),
        isValidUSPhone('415 555 2671'),
        isValidUSPhone('+44 20 7946 0958', true),
        isValidUSPhone('call me', true),
        isValidUSPhone('555-0142', true),
    ]).toEqual([true, false, false, false, false]);
    expect(['+44 20 7946 0958', '020 7946 0958'].map(isValidPhoneInternational)).toEqual([true, false]);
});

test('a bank asks for all of an identity', () => {
    const ada = {
        firstName: 'Ada',
        lastName: 'Hall',
        street: '12 Harbour Lane',
        city: 'Boston',
        zipCode: '02110',
        state: 'MA',
        ssnLast4: '1234',
        dob: '1990-01-31',
    };
    // An empty object means no errors. The cases below change single fields of this person, so
    // whatever they report comes from the change.
    expect(validateIdentity(ada)).toEqual({});
    // Being too young is reported as dobAge, while the impossible birth year 1800 below is
    // reported as dob.
    expect(validateIdentity({...ada, dob: toDay(subYears(new Date(), 17)), ssnLast4: '12'})).toEqual({dobAge: true, ssnLast4: true});
    expect(validateIdentity({...ada, dob: '1800-01-01', street: 'PO box 4', zipCode: '021', city: ''})).toEqual({
        dob: true,
        street: true,
        zipCode: true,
        city: true,
    });
});
