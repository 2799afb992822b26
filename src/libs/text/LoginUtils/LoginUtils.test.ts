/*
 * Checks how typed phone numbers become logins and which addresses count as colleagues. Phone rows
 * run through getPhoneLogin, which strips marks and adds a country code, and then validateNumber,
 * which answers with the E.164 number plus the SMS domain, or with an empty text.
 */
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
    // Read as a number at home it would be +14915112345678, too long with 13 digits after the 1,
    // so the reading with a bare plus wins.
    expect(appendCountryCode('4915112345678', 1)).toBe('+4915112345678');
});

// What people type who leave the "+" out, and where they live
test.each([
    ['49 170 1234567', 49, '+491701234567'],
    ['0170 1234567', 49, '+491701234567'],
    ['31 6 12345678', 31, '+31612345678'],
    ['39 347 1234567', 39, '+393471234567'],
    ['391 2345678', 39, '+393912345678'],
    ['43 664 1234567', 43, '+436641234567'],
    ['81 90 1234 5678', 81, '+819012345678'],
    ['090 1234 5678', 81, '+819012345678'],
    ['1 415 555 0132', 1, '+14155550132'],
    ['44 7911 123456', 1, '+447911123456'],
])('"%s" in the country +%i is %s', (typed, countryCode, number) => {
    // 391 2345678 begins with 39 and still gets the code, because +3912345678 is not valid. The 0
    // of 0170 outlasts appendCountryCode and falls away in the E.164 form.
    expect(validateNumber(getPhoneLogin(typed, countryCode))).toBe(number + CONST.SMS.DOMAIN);
});

test.each([
    ['ann@Office.example', 'ben@office.example', true],
    ['ann@office.example', 'ben@shop.example', false],
    ['ann@gmail.com', 'ben@gmail.com', false],
    ['ann@seznam.cz', 'ben@seznam.cz', false],
    ['k8fz@privaterelay.appleid.com', 'w2qx@privaterelay.appleid.com', false],
    ['+15005550100@sms.ledgerra.com', '+15005550101@sms.ledgerra.com', false],
    ['ann@parrot.com', 'ben@parrot.com', true],
])('%s and %s are colleagues: %s', (first, second, areColleagues) => {
    // An equal domain is not enough: a public one, such as that of the SMS logins, joins nobody.
    expect(areEmailsFromSamePrivateDomain(first, second)).toBe(areColleagues);
});
