/*
 * Runs the fraud protection against a fake library that records what it is told and answers with
 * errors. The stored session goes through sign-in, token renewal and clearing, and the test
 * compares what reached the library and the log.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {FraudSDK} from '@/platform/fraudSDK';
import {pause} from '../../../../tests/setup/pause';
import {FraudProtection} from '.';

test('the library learns of each sign-in once, and its errors are logged without the values', async () => {
    Korund.init({keys: KORUNDKEYS});
    const warn = jest.spyOn(Log, 'warn').mockImplementation(() => {});
    const sessionIDs: string[] = [];
    const attributes = new Map<string, string>();
    const sdk: FraudSDK = {
        enableDebugLogs: jest.fn(),
        setCustomerId: jest.fn(),
        setTargetURL: jest.fn(),
        setGlobalIdURL: jest.fn(),
        enableCapabilities: jest.fn(),
        run: (onError) => onError('No licence'),
        // Only a filled email fails. The empty error of the other calls stands for success and
        // must not be logged.
        setAttribute: (name, value, _format, _isSent, onError) => {
            attributes.set(name, value);
            onError(name === 'email' && value ? 'Too long' : '');
        },
        setSessionId: (sessionID) => void sessionIDs.push(sessionID),
    };
    await Korund.multiSet({
        [KORUNDKEYS.SESSION]: {accountID: 5, authToken: 'first'},
        [KORUNDKEYS.ACCOUNT]: {primaryLogin: 'anna@example.com', requiresTwoFactorAuth: true},
    });

    await FraudProtection.init(sdk);
    // Same account, other token: this must not start a second session.
    await Korund.merge(KORUNDKEYS.SESSION, {authToken: 'renewed'});
    // Lets the calls that wait for the library's promise run before the checks.
    await pause(0);
    expect(Object.fromEntries(attributes)).toEqual({user_id: '5', email: 'anna@example.com', mfa: '2fa_enabled', is_validated: 'false'});
    expect(warn.mock.calls).toEqual([
        ['[Fraud Protection] run error: No licence'],
        ['[Fraud Protection] setAttributeTitle(email, [REDACTED], FPAttributeFormat.ClearText) error: Too long'],
    ]);

    await Korund.clear();
    await pause(0);
    expect(attributes.get('user_id')).toBe('');
    // One made-up ID for the sign-in and an empty one for the sign-out; the renewal added none.
    expect(sessionIDs).toEqual([expect.stringMatching(/.+/), '']);
});
