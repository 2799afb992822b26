import {isSecretPath, maskPath, maskSecrets} from './maskSecrets';

describe('maskSecrets', () => {
    test('blanks secrets at every depth and leaves the input and the rest alone', () => {
        const input = {
            command: 'SignInUser',
            data: {email: 'ann@example.com', validateCode: 123456, authToken: null, bankAccounts: [{accountNumber: '000123', bankName: 'First'}]},
            draft: {beneficialOwner_2_ssnLast4: '1234', beneficialOwner_2_city: 'Oslo'},
            successData: [
                {korundMethod: 'set', key: 'plaidLinkToken', value: 'link-1'},
                {korundMethod: 'merge', key: 'session', value: {authToken: 'abc', accountID: 7}},
            ],
            answers: '{"ssn":"123456789","question":"q"}',
        };
        const before = structuredClone(input);
        expect(maskSecrets(input)).toEqual({
            command: 'SignInUser',
            data: {email: 'ann@example.com', validateCode: '<masked>', authToken: null, bankAccounts: [{accountNumber: '<masked>', bankName: 'First'}]},
            draft: {beneficialOwner_2_ssnLast4: '<masked>', beneficialOwner_2_city: 'Oslo'},
            successData: [
                {korundMethod: 'set', key: 'plaidLinkToken', value: '<masked>'},
                {korundMethod: 'merge', key: 'session', value: {authToken: '<masked>', accountID: 7}},
            ],
            answers: '{"ssn":"<masked>","question":"q"}',
        });
        expect(input).toEqual(before);
    });

    test('comes to an end with records that hold themselves', () => {
        const record: Record<string, unknown> = {password: 'x'};
        record.self = record;
        const masked = maskSecrets(record);
        expect(masked.self).toBe(masked);
        expect(masked.password).toBe('<masked>');
    });
});

describe('paths', () => {
    test.each([
        ['/v/12/987654', '/v/12/<masked>', true],
        ['u/12/987654?exitTo=home', 'u/12/<masked>?exitTo=home', true],
        ['https://app.example/v/12/987654', 'https://app.example/v/12/<masked>', true],
        [
            'transition?email=a%40b.c&shortLivedAuthToken=abc&exitTo=v%2F1%2F222222',
            'transition?email=a%40b.c&shortLivedAuthToken=<masked>&exitTo=v%2F1%2F%3Cmasked%3E',
            true,
        ],
        ['travel/link?token=abc&isTestAccount=true', 'travel/link?token=<masked>&isTestAccount=true', true],
        ['r/12/345?backTo=%2Fhome&countryCode=NO', 'r/12/345?backTo=%2Fhome&countryCode=NO', false],
        ['attachment?source=x&isAuthTokenRequired=true', 'attachment?source=x&isAuthTokenRequired=true', false],
        ['workspaces/v/12/3', 'workspaces/v/12/3', false],
        ['', '', false],
    ])('%s', (path, masked, isSecret) => {
        expect(maskPath(path)).toBe(masked);
        expect(isSecretPath(path)).toBe(isSecret);
    });
});
