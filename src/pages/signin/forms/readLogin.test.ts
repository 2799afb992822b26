/*
 * Each row pairs a typed text with the whole reading expected for it, covering emails, phone
 * numbers, blank input and both kinds of malformed login.
 */
import {readLogin} from './readLogin';

const US = 1;

test.each([
    ['ann@example.com', {login: 'ann@example.com'}],
    ['  ann@example.com\u200B ', {login: 'ann@example.com'}],
    ['(415) 555-0132', {login: '+14155550132'}],
    ['+49 30 901820', {login: '+4930901820'}],
    [' \u200B ', {error: 'common.pleaseEnterEmailOrPhoneNumber'}],
    ['12-34', {error: 'common.error.phoneNumber'}],
    ['ann at example', {error: 'loginForm.error.invalidFormatEmailLogin'}],
])('"%s"', (text, reading) => {
    expect(readLogin(text, US)).toEqual(reading);
});
