import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund/types';
import type {Account} from '../../accounts/Accounts';
import {describeDelegates, describeLogins} from '../../accounts/describeAccount';
import {isLogin} from '../../accounts/logins';
import {confirmLogin, createError, type DescribeError, signOutEverywhere} from '../../accounts/SignIn';
import {removeOwnWorkspace} from '../../records/people/ownWorkspace';
import {getSingleSignOn, leaveDomains} from '../../records/workspaces/domains';
import {getSubscription} from '../../records/workspaces/subscriptions';
import {type Call, command} from '../command';
import {number, optional, text} from '../parameters';
import {Refusal} from '../Refusal';
import {leaveEverything, leaveInvitations, listHoldings, requireNothingLeft} from './closing';
import {mergeRecords} from './mergeRecords';

type MergeStep = 'getValidateCodeForAccountMerge' | 'mergeWithValidateCode';

/** The app chooses the page to show by the number and words in these messages. */
function refuseMerge(step: MergeStep, message: string, keepsChanges = false): Refusal {
    const update: KorundUpdate = mergeUpdate(KORUNDKEYS.ACCOUNT, {[step]: {errors: createError(message)}});
    return new Refusal(message, {korundData: [update], keepsChanges});
}

function findAccountToMerge(call: Call, email: string, step: MergeStep): Account {
    const other = call.accounts.findByLogin(email);
    if (!other || other.isClosed) {
        throw refuseMerge(step, '404 Account does not exist');
    }
    if (other.accountID === call.accountID) {
        throw refuseMerge(step, '400 Cannot merge account into itself');
    }
    if (getSingleSignOn(call, other) === 'required') {
        throw refuseMerge(step, '401 Cannot merge an account whose primary login uses SAML');
    }
    return other;
}

/** Whoever has acted for this person, or was to be stood in for by them, sees that it has ended. */
function endDelegations({database, records}: Call, accountID: number): void {
    const others = database.all<{otherID: number}>(
        'SELECT delegateID AS otherID FROM delegates WHERE ownerID = ?1 UNION SELECT ownerID FROM delegates WHERE delegateID = ?1',
        accountID,
    );
    database.run('DELETE FROM delegates WHERE ownerID = ?1 OR delegateID = ?1', accountID);
    for (const {otherID} of others) {
        records.tell(otherID, mergeUpdate(KORUNDKEYS.ACCOUNT, {delegatedAccess: describeDelegates({database}, otherID)}));
    }
}

/** Nobody gets into the account any more, and its logins are free again. It keeps only a name that nobody can type. */
function closeAccount(call: Call, accountID: number, name: string): void {
    call.accounts.update(accountID, {isClosed: 1, login: `${name}:${accountID}`});
    call.database.run('DELETE FROM otherLogins WHERE accountID = ?', accountID);
    endDelegations(call, accountID);
    signOutEverywhere(call, accountID);
}

/** Moves everything over that the other account has, and closes it. */
function mergeAccounts(call: Call, other: Account): void {
    const inviteOther = leaveInvitations(call, other);
    mergeRecords(call, other);
    leaveDomains(call.records, other.accountID, call.accountID);
    const logins = [other, ...call.accounts.otherLogins(other.accountID).filter(({isValidated}) => isValidated)];
    closeAccount(call, other.accountID, 'merged');
    for (const {login, isValidated} of logins) {
        call.accounts.addOtherLogin(call.accountID, login, Boolean(isValidated));
    }
    inviteOther();
    // The devices have only parts of what has come: each loads everything anew.
    call.records.setOwn(KORUNDKEYS.NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE, call.now);
}

/** Others have named somebody by an address that now turns out to be this person's. All that has come of it is theirs. */
export function joinInvitation(call: Call, login: string, describeError: DescribeError): void {
    const invited = call.accounts.findByPrimaryLogin(login);
    if (invited?.isJoined) {
        throw new Refusal(`Somebody has signed in as "${login}" meanwhile. The two accounts can be merged.`, {
            korundData: [describeError('accessErrors.cannotAddContactMethod')],
        });
    }
    if (invited) {
        mergeAccounts(call, {...invited, isValidated: 1});
    }
}

/** Later on each change of the ways in needs a code from an address that the account has already. */
function requireFirstSteps({accountID, store}: Call): void {
    if (store.getOwn(accountID, KORUNDKEYS.NVP_ONBOARDING)?.hasCompletedGuidedSetupFlow) {
        throw Refusal.notAllowed('An address at work is asked for in the first steps only. Add it as a contact method.');
    }
}

function spendMergeCode(call: Call, other: Account, code: string): void {
    const purpose = `merge:${call.accountID}` as const;
    const result = call.codes.check(other.accountID, purpose, code);
    if (result === 'usedUp') {
        throw refuseMerge('mergeWithValidateCode', '403 Too many attempts', true);
    }
    if (result !== 'right') {
        throw refuseMerge('mergeWithValidateCode', 'Invalid validateCode', true);
    }
    call.codes.spend(other.accountID, purpose);
}

/** @param holdings what goes along with the other account, for its owner to see before they agree */
function sendMergeCode(call: Call, other: Account, holdings: readonly string[] = []): void {
    if (!call.codes.canCreate(other.accountID, `merge:${call.accountID}`)) {
        throw refuseMerge('getValidateCodeForAccountMerge', '403 Too many attempts');
    }
    const code = call.codes.create(other.accountID, `merge:${call.accountID}`);
    call.mailbox.send({
        recipient: other.login,
        subject: 'Your magic code',
        body: [
            `${call.account.login} wants to merge your account into theirs. Type this code there to allow it.`,
            ...(holdings.length > 0 ? [`These go with it: ${holdings.join(', ')}.`] : []),
        ].join(' '),
        code,
    });
}

export const accountSafetyCommands = [
    command({
        name: WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE,
        parameters: {email: text},
        isForOwnerOnly: true,
        run: (call, {email}) => {
            const other = findAccountToMerge(call, email, 'getValidateCodeForAccountMerge');
            sendMergeCode(call, other, listHoldings(call, other.accountID));
        },
    }),

    command({
        name: WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE,
        parameters: {email: text, validateCode: text},
        isForOwnerOnly: true,
        run: (call, {email, validateCode}) => {
            const step = 'mergeWithValidateCode';
            const other = findAccountToMerge(call, email, step);
            spendMergeCode(call, other, validateCode);
            if (other.isTwoFactorOn) {
                throw refuseMerge(step, '401 Cannot merge accounts - 2FA enabled', true);
            }
            if ([other.accountID, call.accountID].some((id) => getSubscription(call.store, id)?.type === CONST.SUBSCRIPTION.TYPE.INVOICING)) {
                throw refuseMerge(step, '405 Cannot merge account under invoicing', true);
            }
            if (other.isLocked || call.account.isLocked) {
                throw refuseMerge(step, '413 Account is locked', true);
            }
            if (!call.account.isValidated) {
                throw refuseMerge(step, '405 Cannot merge into unvalidated account', true);
            }
            // The code has reached its login.
            mergeAccounts(call, {...other, isValidated: 1});
        },
    }),

    /** Onboarding: an address of the person's company, which may have an account already. */
    command({
        name: WRITE_COMMANDS.ADD_WORK_EMAIL,
        parameters: {workEmail: text},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {workEmail}) => {
            requireFirstSteps(call);
            const other = call.accounts.findByLogin(workEmail);
            if (!isLogin(workEmail)) {
                throw new Refusal(`"${workEmail}" cannot be added.`);
            }
            if (other?.isJoined && other.accountID !== call.accountID) {
                sendMergeCode(call, other);
                call.records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {shouldValidate: true});
                return;
            }
            if (other?.accountID !== call.accountID) {
                call.accounts.addOtherLogin(call.accountID, workEmail, false);
            }
            call.records.tell(call.accountID, mergeUpdate(KORUNDKEYS.LOGIN_LIST, describeLogins(call, call.account)));
            call.records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {isMergeAccountStepCompleted: true, isMergeAccountStepSkipped: false});
        },
    }),

    /** The other way round: this account goes into the one of the work address, and the app goes on as that one. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN,
        parameters: {workEmail: text, validateCode: text, accountID: optional(number)},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call, {workEmail, validateCode}) => {
            requireFirstSteps(call);
            const other = call.accounts.findByLogin(workEmail);
            if (
                call.account.isTwoFactorOn ||
                !other?.isJoined ||
                other.accountID === call.accountID ||
                other.isTwoFactorOn ||
                other.isLocked ||
                getSingleSignOn(call, other) === 'required'
            ) {
                throw new Refusal(`This account cannot be merged into "${workEmail}".`, {jsonCode: CONST.JSON_CODE.LEDGERRA_ERROR});
            }
            const purpose = `merge:${call.accountID}` as const;
            if (call.codes.check(other.accountID, purpose, validateCode) !== 'right') {
                throw new Refusal(CONST.MERGE_ACCOUNT_INVALID_CODE_ERROR, {jsonCode: CONST.JSON_CODE.LEDGERRA_ERROR, keepsChanges: true});
            }
            call.codes.spend(other.accountID, purpose);
            const removals = removeOwnWorkspace(call.store, call.accountID);
            const asOther: Call = {...call, accountID: other.accountID, account: other, records: call.recordsOf(other.accountID)};
            mergeAccounts(asOther, call.account);
            // The login that the device had went with its account.
            const credentials = call.sessions.createDevice(confirmLogin(call, other).accountID);
            return {
                ...call.sessions.createTokens('session', other.accountID, other.accountID, credentials.autoGeneratedLogin),
                korundData: [...removals, mergeUpdate(KORUNDKEYS.CREDENTIALS, {login: other.login, accountID: other.accountID, ...credentials})],
            };
        },
    }),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT,
        parameters: {accountID: number},
        isForOwnerOnly: true,
        run: (call, {accountID}) => {
            if (accountID !== call.accountID) {
                throw Refusal.notAllowed('You may lock your own account only.');
            }
            call.accounts.update(accountID, {isLocked: 1});
            call.records.tell(accountID, mergeUpdate(KORUNDKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: true, lockedAt: call.now}));
        },
    }),

    command({
        name: WRITE_COMMANDS.CLOSE_ACCOUNT,
        parameters: {message: optional(text)},
        isForOwnerOnly: true,
        changesAccess: true,
        run: (call) => {
            requireNothingLeft(call);
            leaveEverything(call);
            closeAccount(call, call.accountID, 'closed');
            return {korundData: [mergeUpdate(KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM, {success: 'Your account is closed.', isLoading: false})]};
        },
    }),
];
