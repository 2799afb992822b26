import {CONST} from '@/CONST';
import {appendCountryCode, areEmailsFromSamePrivateDomain, getPhoneLogin, validateNumber} from '.';

test.each([
    ['415-555-0132', `+14155550132${CONST.SMS.DOMAIN}`],
    ['+49 30 901820', `+4930901820${CONST.SMS.DOMAIN}`],
    ['12', ''],
    ['', ''],
])('the phone number "%s" becomes the login "%s"', (typed, login) => {
    expect(validateNumber(getPhoneLogin(typed, 1))).toBe(login);
});

test('a number that is impossible at home is taken for one with its country code', () => {
    expect(appendCountryCode('4915112345678', 1)).toBe('+4915112345678');
});

test.each([
    ['ann@Office.example', 'ben@office.example', true],
    ['ann@office.example', 'ben@shop.example', false],
    ['ann@gmail.com', 'ben@gmail.com', false],
])('%s and %s are colleagues: %s', (first, second, areColleagues) => {
    expect(areEmailsFromSamePrivateDomain(first, second)).toBe(areColleagues);
});
