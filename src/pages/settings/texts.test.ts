import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {getContactMethodsOptions} from '@/libs/model/UserUtils';
import {translateLocal} from '@/libs/text/Localize';
import {matchesLogin} from './CloseAccount/matchesLogin';
import {getDecodedContactMethodFromUriParam} from './ContactMethods/decodeContactMethod';

test.each([
    ['plain', 'ada@example.com', 'ada@example.com'],
    ['encoded once', 'ada%40example.com', 'ada@example.com'],
    ['encoded twice', 'ada%2540example.com', 'ada@example.com'],
    ['a number', '%2B12025550143', `+12025550143${CONST.SMS.DOMAIN}`],
    ['no encoding at all', '100%', undefined],
])('a contact method in an address: %s', (_name, parameter, expected) => {
    expect(getDecodedContactMethodFromUriParam(parameter)).toBe(expected);
});

test.each([
    [' Ada@Example.com ', 'ada@example.com', true],
    ['ben@example.com', 'ada@example.com', false],
    ['(202) 555-0143', `+12025550143${CONST.SMS.DOMAIN}`, true],
    ['me', `+12025550143${CONST.SMS.DOMAIN}`, false],
])('"%s" is the login %s: %s', (typed, login, expected) => {
    expect(matchesLogin(typed, login, 1)).toBe(expected);
});

test('each way to reach somebody tells what it needs', async () => {
    await IntlStore.load('en');
    const rows = getContactMethodsOptions(
        translateLocal,
        {
            'old@example.com': {partnerUserID: '', pendingFields: {deletedLogin: 'delete'}},
            'new@example.com': {partnerUserID: 'new@example.com'},
            'refused@example.com': {partnerUserID: 'refused@example.com', errorFields: {addedLogin: {1: 'No'}}},
            'gone@example.com': {partnerUserID: ''},
            'ada@example.com': {partnerUserID: 'ada@example.com', validatedDate: '2026-01-01'},
        },
        'ada@example.com',
    );
    expect(rows.map(({partnerUserID, indicator, pendingAction}) => [partnerUserID, indicator, pendingAction])).toEqual([
        ['ada@example.com', undefined, undefined],
        ['old@example.com', 'info', 'delete'],
        ['new@example.com', 'info', undefined],
        ['refused@example.com', 'error', undefined],
    ]);
});
