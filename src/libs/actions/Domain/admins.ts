/*
 * Changes who administers a domain, its primary contact and who pays for it. Adding an admin
 * touches separate records for the domain, its pending marks and its errors, so the helpers here
 * build those updates together. The other two changes are single fields of the domain and leave
 * their updates to buildFieldUpdates. An error stays in the errors record until its clear function
 * is called.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {inDomain} from '@/libs/actions/settings/accountPlaces';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {getPersonalDetailsKorundDataForOptimisticUsers} from '@/libs/model/PersonalDetailsUtils';
import {write} from '@/libs/network/API';
import {getPersonalDetail} from '@/libs/records/people';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Errors, PendingAction} from '@/types';

const {DOMAIN, DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS, LEDGERRA_ADMIN_ACCESS_PREFIX} = KORUNDKEYS.COLLECTION;

/** Where somebody stands among the admins until the server has answered with an entry of its own. */
const setAccess = (domainAccountID: number, accountID: number, value: number | null) =>
    mergeUpdate(memberKey(DOMAIN, domainAccountID), {[`${LEDGERRA_ADMIN_ACCESS_PREFIX}${accountID}`]: value});

/**
 * A null pendingAction puts null in place of the whole mark, not an object with null inside.
 * Errors are always wrapped, so null clears the errors under the account.
 */
const setMarks = (domainAccountID: number, accountID: number, pendingAction: PendingAction | null, errors: Errors | null): KorundUpdate[] => [
    mergeUpdate(memberKey(DOMAIN_PENDING_ACTIONS, domainAccountID), {admin: {[accountID]: pendingAction && {pendingAction}}}),
    mergeUpdate(memberKey(DOMAIN_ERRORS, domainAccountID), {adminErrors: {[accountID]: {errors}}}),
];

/**
 * Shows the new admin at once, before the server knows of them. The accountID is the key for the
 * access entry and the marks, while the request names the person by email alone.
 */
export function addAdminToDomain(domainAccountID: number, accountID: number, targetEmail: string, domainName: string): void {
    const isStranger = !getPersonalDetail(accountID);
    const standIn = getPersonalDetailsKorundDataForOptimisticUsers(isStranger ? [targetEmail] : [], isStranger ? [accountID] : [], formatPhoneNumber);
    // For account 7, the domain record gets the prefix followed by 7 as key and 7 as value.
    // Success sets that key to null, as the server's own entry takes over. Failure leaves it in
    // place, so the person stays in the list with the error until clearAddAdminError runs.
    write(
        WRITE_COMMANDS.ADD_DOMAIN_ADMIN,
        {domainName, targetEmail},
        {
            optimisticData: [
                ...standIn.optimisticData,
                setAccess(domainAccountID, accountID, accountID),
                ...setMarks(domainAccountID, accountID, CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, null),
            ],
            successData: [setAccess(domainAccountID, accountID, null), ...setMarks(domainAccountID, accountID, null, null), ...standIn.finallyData],
            failureData: setMarks(domainAccountID, accountID, null, getMicroSecondKorundErrorWithTranslationKey('domain.admins.addAdminError')),
        },
    );
}

/** Whoever could not be added goes with the error. */
export function clearAddAdminError(domainAccountID: number, accountID: number): void {
    // All three go in one update: the access entry that failure left behind, the error and the
    // pending mark. Leaving out the first would keep a refused person among the admins.
    Korund.update([
        setAccess(domainAccountID, accountID, null),
        mergeUpdate(memberKey(DOMAIN_ERRORS, domainAccountID), {adminErrors: {[accountID]: null}}),
        mergeUpdate(memberKey(DOMAIN_PENDING_ACTIONS, domainAccountID), {admin: {[accountID]: null}}),
    ]);
}

export function setPrimaryContact(domainAccountID: number, technicalContactAccountID: number, technicalContactEmail: string): void {
    // The email is what the domain record shows, while the request identifies the contact by
    // account ID. Both must belong to the same person, and this isn't checked here.
    const lists = buildFieldUpdates(inDomain(domainAccountID), {technicalContactEmail}, {error: 'domain.admins.setPrimaryContactError'});
    write(WRITE_COMMANDS.SET_TECHNICAL_CONTACT_EMAIL, {domainAccountID, technicalContactAccountID}, lists);
}

export function clearSetPrimaryContactError(domainAccountID: number): void {
    // Only the error goes. The contact itself isn't changed by closing the message.
    Korund.merge(memberKey(DOMAIN_ERRORS, domainAccountID), {technicalContactEmailErrors: null});
}

/** Has the primary contact pay for all workspaces of the domain's people. */
export function toggleConsolidatedDomainBilling(domainAccountID: number, domainName: string, useTechnicalContactBillingCard: boolean): void {
    // The same boolean is the field's new value in the record and the enabled flag of the request,
    // so turning off takes the same path as turning on.
    const lists = buildFieldUpdates(inDomain(domainAccountID), {useTechnicalContactBillingCard}, {error: 'domain.admins.consolidatedDomainBillingError'});
    write(WRITE_COMMANDS.TOGGLE_CONSOLIDATED_DOMAIN_BILLING, {domainAccountID, domainName, enabled: useTechnicalContactBillingCard}, lists);
}

export function clearToggleConsolidatedDomainBillingErrors(domainAccountID: number): void {
    Korund.merge(memberKey(DOMAIN_ERRORS, domainAccountID), {useTechnicalContactBillingCardErrors: null});
}
