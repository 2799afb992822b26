import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {describeAccountError, readTwoFactorSecret, requireTwoFactorCode, sealTwoFactorSecret} from '../../accounts/SignIn';
import {createTwoFactorSecret} from '../../accounts/twoFactor';
import {createToken} from '../../storage/Secrets';
import {command} from '../command';
import {text} from '../parameters';
import {Refusal} from '../Refusal';

const RECOVERY_CODES = 10;
const RECOVERY_CODE_LENGTH = 8;

/** People copy them by hand, so no two signs in them look alike. */
function createRecoveryCode(): string {
    return createToken()
        .toLowerCase()
        .replace(/[^a-z2-9]|[ilo]/g, '')
        .slice(0, RECOVERY_CODE_LENGTH);
}

export const twoFactorCommands = [
    /** Hands out the secret. It counts once a first code has shown that the person's app has it. */
    command({
        name: WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH,
        parameters: {},
        isForOwnerOnly: true,
        changesAccess: true,
        run: ({account, accountID, accounts, database, secrets, token}) => {
            if (account.isTwoFactorOn) {
                throw new Refusal('Two-factor authentication is on already.');
            }
            if (!account.isValidated) {
                // Whoever signed up with a stranger's address could keep its owner out for good.
                throw Refusal.notAllowed('Two-factor authentication needs a confirmed login.');
            }
            const secret = createTwoFactorSecret();
            const recoveryCodes = Array.from({length: RECOVERY_CODES}, createRecoveryCode);
            accounts.update(accountID, {twoFactorSecret: sealTwoFactorSecret({secrets}, secret, token.partnerUserID), lastTwoFactorStep: 0});
            database.run('DELETE FROM recoveryCodes WHERE accountID = ?', accountID);
            for (const code of recoveryCodes) {
                database.run('INSERT INTO recoveryCodes (accountID, hash) VALUES (?, ?)', accountID, secrets.hash(code));
            }
            return {korundData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {recoveryCodes: recoveryCodes.join(', '), twoFactorAuthSecretKey: secret})]};
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE,
        parameters: {twoFactorAuthCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {twoFactorAuthCode}) => {
            const {device} = readTwoFactorSecret(call, call.account);
            if (!call.account.isTwoFactorOn && device && device !== call.token.partnerUserID) {
                throw new Refusal('The set-up was begun anew on another device.', {
                    korundData: [
                        mergeUpdate(KORUNDKEYS.ACCOUNT, {recoveryCodes: null, twoFactorAuthSecretKey: null, codesAreCopied: false}),
                        describeAccountError('accessErrors.setUpElsewhere'),
                    ],
                });
            }
            requireTwoFactorCode(call, call.account, twoFactorAuthCode);
            call.accounts.update(call.accountID, {isTwoFactorOn: 1});
            call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.ACCOUNT, {requiresTwoFactorAuth: true}));
            return call.sessions.createTokens('session', call.accountID, call.accountID, call.token.partnerUserID);
        },
    }),

    command({
        name: WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH,
        parameters: {twoFactorAuthCode: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {twoFactorAuthCode}) => {
            requireTwoFactorCode(call, call.account, twoFactorAuthCode);
            call.accounts.update(call.accountID, {isTwoFactorOn: 0, twoFactorSecret: null});
            call.database.run('DELETE FROM recoveryCodes WHERE accountID = ?', call.accountID);
            call.records.tell(
                call.accountID,
                mergeUpdate(KORUNDKEYS.ACCOUNT, {requiresTwoFactorAuth: false, recoveryCodes: null, twoFactorAuthSecretKey: null}),
            );
        },
    }),
];
