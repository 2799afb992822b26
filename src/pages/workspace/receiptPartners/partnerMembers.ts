/*
 * Joins the workspace's employees with what the partner says of them, and tells which tab a status
 * belongs to. The employee list decides who gets a row; the partner's record only adds status,
 * errors and pending action, so somebody known to the partner alone doesn't appear.
 */
import {CONST} from '@/CONST';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import {formatMemberForList, sortAlphabetically} from '@/libs/model/OptionsListUtils';
import {getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {isDeletedPolicyEmployee} from '@/libs/model/PolicyUtils';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import type {Policy, ValueOf} from '@/types';

const {UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;
const {ALL, LINKED, OUTSTANDING} = CONST.TAB.RECEIPT_PARTNERS;

export type PartnerStatus = ValueOf<typeof UBER_EMPLOYEE_STATUS>;
export type PartnerTab = typeof ALL | typeof LINKED | typeof OUTSTANDING;

/**
 * These three share the LINKED tab, and any other status counts as outstanding. The wide string
 * type lets includes take any PartnerStatus.
 */
const LINKED_STATUSES: readonly string[] = [UBER_EMPLOYEE_STATUS.LINKED, UBER_EMPLOYEE_STATUS.LINKED_PENDING_APPROVAL, UBER_EMPLOYEE_STATUS.SUSPENDED];

/** Somebody of whom the partner says nothing has never been invited. */
export const getPartnerStatus = ({receiptPartners}: Policy, login: string): PartnerStatus =>
    receiptPartners?.uber?.employees?.[login]?.status ?? UBER_EMPLOYEE_STATUS.NONE;

/**
 * Compares two booleans, which splits the statuses between LINKED and OUTSTANDING without overlap.
 * SUSPENDED in OUTSTANDING is true === false, so no; NONE in OUTSTANDING is false === false, so
 * yes.
 */
export const isInTab = (status: PartnerStatus, tab: PartnerTab) => tab === ALL || LINKED_STATUSES.includes(status) === (tab === LINKED);

/** The workspace's members by name, with their state at the partner. */
export function listPartnerMembers(
    policy: Policy,
    isOffline: boolean,
    {formatPhoneNumber, localeCompare}: Pick<LocaleContextValue, 'formatPhoneNumber' | 'localeCompare'>,
) {
    // Who counts as deleted is asked with isOffline, so a caller that keeps the result has to list
    // again when the network changes.
    const rows = Object.entries(policy.employeeList ?? {})
        .filter(([, member]) => !isDeletedPolicyEmployee(member, isOffline))
        .map(([login]) => {
            // There may be no details for a login. The formatted login then serves as the name and
            // the fallback picture as the avatar; an empty name or picture is replaced as well,
            // because || is used and not ??.
            const person = getPersonalDetailByEmail(login);
            const {pendingAction, errors} = policy.receiptPartners?.uber?.employees?.[login] ?? {};
            const shownLogin = formatPhoneNumber(login);
            const avatar = {source: person?.avatar || FALLBACK_AVATAR_URL, name: shownLogin, type: CONST.ICON_TYPE_AVATAR, id: person?.accountID};
            const row = formatMemberForList({
                text: person?.displayName || shownLogin,
                alternateText: shownLogin,
                login,
                keyForList: login,
                accountID: person?.accountID,
                icons: [avatar],
                reportID: '',
                pendingAction: pendingAction ?? undefined,
            });
            // Added after formatting, so that errors and status are on the row whatever
            // formatMemberForList returns.
            return {...row, errors, status: getPartnerStatus(policy, login)};
        });
    return sortAlphabetically(rows, 'text', localeCompare);
}

export type PartnerMember = ReturnType<typeof listPartnerMembers>[number];
