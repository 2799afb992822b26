/*
 * Manages the logins by which a person can be reached: adding, confirming, deleting and choosing
 * the default. LOGIN_LIST is keyed by the login itself, and each request carries local updates for
 * the moment of sending and for its outcome. A new login starts with an empty validatedDate, gets
 * a code through requestContactMethodValidateCode and is confirmed by validateSecondaryLogin.
 * Changing the default touches far more than the list, so buildNewPrimaryLogin gathers those
 * updates for both functions that can cause it.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {createDisplayName} from '@/libs/model/PersonalDetailsUtils/facts/names';
import {renameMember} from '@/libs/model/PolicyUtils/facts/memberLogin';
import {Navigation} from '@/libs/Navigation';
import {write} from '@/libs/network/API';
import {getPersonalDetail} from '@/libs/records/people';
import {getSession} from '@/libs/records/SessionUtils';
import {joinUpdateLists, takenBack} from '@/libs/records/updateLists';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import {ROUTES} from '@/ROUTES';
import type {Login} from '@/types';
import {inContactMethod} from '../../settings/accountPlaces';
import {buildFieldUpdates, closeFieldErrors} from '../../settings/buildFieldUpdates';

const {ACCOUNT, LOGIN_LIST, PENDING_CONTACT_ACTION, VALIDATE_ACTION_CODE} = KORUNDKEYS;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type ErrorField = keyof NonNullable<Login['errorFields']>;

/**
 * Gives undefined both for an unknown login and while no list is stored.
 */
const findLogin = (login: string): Login | undefined => Korund.get(LOGIN_LIST)?.[login];

/** Remembers what is about to be added while the person looks for the code. */
export function addPendingContactMethod(contactMethod: string): void {
    Korund.merge(PENDING_CONTACT_ACTION, {contactMethod});
}

export function clearContactMethodErrors(contactMethod: string, field: ErrorField): void {
    closeFieldErrors(inContactMethod(contactMethod), field);
}

/** One that the server refused to add is only known here. */
export function forgetRefusedContactMethod(contactMethod: string): void {
    // Only the addedLogin error allows the removal. An entry whose sole error is validateLogin,
    // for instance, stays in the list.
    if (findLogin(contactMethod)?.errorFields?.addedLogin) {
        Korund.merge(LOGIN_LIST, {[contactMethod]: null});
    }
}

/** The code shows that it is the owner who wants this. The new login has to be confirmed with one of its own. */
export function addNewContactMethod(contactMethod: string, validateCode = ''): void {
    const place = inContactMethod(contactMethod);
    // The login is listed at once and stays listed after a refusal, now with the addedLogin error
    // that forgetRefusedContactMethod looks for. A new attempt clears that error first.
    // ACCOUNT.isLoading is set here and must be cleared in both outcomes, or it would stay true.
    write(
        WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD,
        {partnerUserID: contactMethod, validateCode},
        {
            optimisticData: [
                ...place({partnerUserID: contactMethod, validatedDate: ''}, {errorFields: {addedLogin: null}}),
                mergeUpdate(ACCOUNT, {isLoading: true}),
            ],
            successData: [
                mergeUpdate(PENDING_CONTACT_ACTION, {contactMethod: null, validateCodeSent: null, actionVerified: true, errorFields: {actionVerified: null}}),
                mergeUpdate(ACCOUNT, {isLoading: false}),
            ],
            failureData: [
                ...place({}, {errorFields: {addedLogin: getMicroSecondKorundErrorWithTranslationKey('contacts.failedNewContact')}}),
                mergeUpdate(ACCOUNT, {isLoading: false}),
                mergeUpdate(VALIDATE_ACTION_CODE, {validateCodeSent: null}),
            ],
        },
    );
}

export function deleteContactMethod(contactMethod: string, backTo?: string): void {
    // This has to be read before the write, whose optimistic update blanks partnerUserID and drops
    // the errors; failureData puts them back from this copy.
    const before = findLogin(contactMethod);
    const error = getMicroSecondKorundErrorWithTranslationKey('contacts.genericFailureMessages.deleteContactMethod');
    // The entry stays in the list with a pending mark until the server agrees. After a refusal,
    // earlier errors return beside the new one: an entry that had validateLogin then has
    // validateLogin and deletedLogin. The explicit fields follow the spread of before, so that
    // they win over its old values.
    write(
        WRITE_COMMANDS.DELETE_CONTACT_METHOD,
        {partnerUserID: contactMethod},
        {
            optimisticData: [mergeUpdate(LOGIN_LIST, {[contactMethod]: {partnerUserID: '', errorFields: null, pendingFields: {deletedLogin: DELETE}}})],
            successData: [mergeUpdate(LOGIN_LIST, {[contactMethod]: null})],
            failureData: [
                mergeUpdate(LOGIN_LIST, {
                    [contactMethod]: {...before, errorFields: {...before?.errorFields, deletedLogin: error}, pendingFields: {deletedLogin: null}},
                }),
            ],
        },
    );
    // The page is left without waiting for the answer, so a refusal shows up on the entry in the
    // list.
    Navigation.goBack(ROUTES.SETTINGS_CONTACT_METHODS.getRoute(backTo));
}

/**
 * Sends a code to the contact method itself, also by text message.
 *
 * @param shouldKeepLast sends none while the last one is still good: somebody may be fetching it from their mail
 */
export function requestContactMethodValidateCode(contactMethod: string, shouldKeepLast?: boolean): void {
    const {optimisticData, failureData, successData} = buildFieldUpdates(
        inContactMethod(contactMethod),
        {validateCodeSent: true},
        {error: 'contacts.genericFailureMessages.requestContactMethodValidateCode'},
    );
    const place = inContactMethod(contactMethod);
    // The appended updates come after those of buildFieldUpdates, so that validateCodeSent false
    // has the last word over the true given above, both while the request is under way and after a
    // failure. successData is passed on unchanged.
    write(
        WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE,
        {email: contactMethod, shouldKeepLast},
        {
            optimisticData: [...optimisticData, ...place({validateCodeSent: false}, {errorFields: {validateLogin: null}})],
            successData,
            failureData: [...failureData, ...place({validateCodeSent: false})],
        },
    );
}

/** All that names the person by their login, in their own records and in those of their workspaces. */
function buildNewPrimaryLogin(login: string): KorundUpdate[] {
    // The session must still hold the old login here, since renameMember needs it to find the
    // member. The list returned below changes that email, so it has to be built before it is
    // applied.
    const {accountID = CONST.DEFAULT_NUMBER_ID, email = ''} = getSession() ?? {};
    const workspaces = Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.POLICY)).flatMap((policy) => {
        const change = renameMember(policy, email, login);
        // Workspaces without a change yield an empty array, which flatMap drops: three workspaces
        // with one change give one update.
        return policy && change ? [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, policy.id), change)] : [];
    });
    // Nothing is stored here; the caller decides when the updates apply. The display name is
    // worked out anew because it is made with the login as one of its inputs.
    return [
        mergeUpdate(ACCOUNT, {primaryLogin: login}),
        mergeUpdate(KORUNDKEYS.SESSION, {email: login}),
        mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, {
            [accountID]: {login, displayName: createDisplayName(login, getPersonalDetail(accountID), formatPhoneNumber)},
        }),
        ...workspaces,
    ];
}

export function setContactMethodAsDefault(newDefault: string, backTo?: string): void {
    // No field of the login itself changes, hence the empty object; it only carries the pending
    // mark and a possible error.
    const marks = buildFieldUpdates(
        inContactMethod(newDefault),
        {},
        {marks: ['defaultLogin'], error: 'contacts.genericFailureMessages.setDefaultContactMethod'},
    );
    // The arguments are evaluated before write runs, so buildNewPrimaryLogin still sees the old
    // email in the session.
    write(WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT, {partnerUserID: newDefault}, joinUpdateLists(takenBack(buildNewPrimaryLogin(newDefault)), marks));
    Navigation.goBack(ROUTES.SETTINGS_CONTACT_METHODS.getRoute(backTo));
}

/** Confirms a contact method with the code that was sent to it. It becomes the default one when that is still unconfirmed. */
export function validateSecondaryLogin(contactMethod: string, validateCode: string): void {
    const place = inContactMethod(contactMethod);
    // An empty or absent validatedDate counts as unconfirmed, and success then also makes
    // contactMethod the primary login. With a date there, the default stays as it is.
    const isDefaultConfirmed = !!findLogin(getSession()?.email ?? '')?.validatedDate;
    // Shared by the optimistic and the success updates. Failure clears only validateCodeSent and
    // sets a new validateLogin error.
    const noErrors = {validateLogin: null, validateCodeSent: null};
    // All three lists are built now, not when the answer comes: validatedDate is the time of this
    // call, and the renaming covers the workspaces stored at this moment. In the account update
    // isLoading follows the defaults, so that true wins over any value among them.
    write(
        WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN,
        {partnerUserID: contactMethod, validateCode},
        {
            optimisticData: [
                ...place({}, {errorFields: noErrors, pendingFields: {validateLogin: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}),
                mergeUpdate(ACCOUNT, {...CONST.DEFAULT_ACCOUNT_DATA, isLoading: true}),
            ],
            successData: [
                ...place({validatedDate: getDBTime()}, {errorFields: noErrors, pendingFields: {validateLogin: null}}),
                mergeUpdate(ACCOUNT, {isLoading: false, validated: true}),
                ...(isDefaultConfirmed ? [] : buildNewPrimaryLogin(contactMethod)),
            ],
            failureData: [
                ...place(
                    {},
                    {
                        errorFields: {
                            validateLogin: getMicroSecondKorundErrorWithTranslationKey('contacts.genericFailureMessages.validateSecondaryLogin'),
                            validateCodeSent: null,
                        },
                        pendingFields: {validateLogin: null},
                    },
                ),
                mergeUpdate(ACCOUNT, {isLoading: false}),
            ],
        },
    );
}
