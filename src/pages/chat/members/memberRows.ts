/*
 * Turns the participants of a report into rows sorted by name, and works out what a press on
 * "select all" leaves ticked. For each account, `getParticipants` joins the personal details, the
 * report's own participant entry and the latest pending change from the report's metadata. Three
 * small predicates decide who has to stay, and their answer ends up in `isDisabledCheckbox`.
 * `toggleAllUsers` relies on that flag alone, so a new reason to keep somebody belongs in the rows
 * and not in the selection.
 */
import {CONST} from '@/CONST';
import {sortByText} from '@/common/sortByText';
import type {ListItem} from '@/components/kit/lists/SelectionList';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {isUserPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getParticipantsList, isInvoiceRoom, isPolicyExpenseChat, isReportParticipant, isRootGroupChat, isThread} from '@/libs/model/ReportUtils';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import type {PersonalDetails, Report} from '@/types';
import {getMembersKind} from './memberKinds';

export type MemberRow = ListItem & {accountID: number; text: string; person: PersonalDetails; isAdmin: boolean};

type Locale = Pick<LocaleContextValue, 'formatPhoneNumber' | 'localeCompare'>;

/** Whoever a room belongs to stays in it, and so do the admins in a chat for expenses. */
function belongsToRoom(report: Report, {accountID, login}: PersonalDetails): boolean {
    return accountID === report.ownerAccountID || (isPolicyExpenseChat(report) && isUserPolicyAdmin(getPolicy(report.policyID), login));
}

/** Whoever is in the chat above reads a thread anyway. Only its guests can be taken out. */
function readsFromAbove(report: Report, {accountID}: PersonalDetails): boolean {
    return isThread(report) && isReportParticipant(accountID, getReport(report.parentReportID));
}

/** A room for invoices is there for those who send them and for their customer. */
function isPartyToInvoices(report: Report, {accountID, login}: PersonalDetails): boolean {
    const {invoiceReceiver, policyID} = report;
    // The receiver of an invoice doesn't have to be a person. The `in` check comes first because
    // only some receivers carry an `accountID`; for the others nobody counts as the customer here,
    // and just the workspace's admins are held back.
    const isCustomer = !!invoiceReceiver && 'accountID' in invoiceReceiver && invoiceReceiver.accountID === accountID;
    // Threads are left out, so inside a thread of such a room `readsFromAbove` decides instead.
    return isInvoiceRoom(report) && !isThread(report) && (isCustomer || isUserPolicyAdmin(getPolicy(policyID), login));
}

/** The members of a report by name. A row with `isDisabledCheckbox` is somebody whom the user can neither remove nor give another role. */
export function getParticipants(report: Report, {formatPhoneNumber, localeCompare}: Locale): MemberRow[] {
    const isRoom = getMembersKind(report) === 'room';
    const hasRoles = isRootGroupChat(report);
    // Entries may hold the account ID as a string, and the lookup below uses numbers, hence
    // `Number`. A later entry for the same account overwrites an earlier one: DELETE followed by
    // ADD leaves ADD. Without metadata the map is empty.
    const latestChanges = new Map(getReportMetadata(report.reportID)?.pendingChatMembers?.map((entry) => [Number(entry.accountID), entry]));

    const toRow = (accountID: number, person: PersonalDetails): MemberRow => {
        const change = latestChanges.get(accountID);
        const participant = report.participants?.[accountID];
        const login = formatPhoneNumber(person.login ?? '');
        // Ownership counts in rooms only, so whoever made a group can still be removed from it.
        // The other two checks test the kind of report themselves.
        const isNeeded = (isRoom && belongsToRoom(report, person)) || isPartyToInvoices(report, person) || readsFromAbove(report, person);
        // Disables the whole row, for somebody already being removed or known only from optimistic
        // details. The checkbox below is disabled in more cases: after a failed change, for the
        // user and for those who must stay.
        const isDisabled = change?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE || !!person.isOptimisticPersonalDetail;
        return {
            keyForList: String(accountID),
            accountID,
            person,
            text: formatPhoneNumber(getDisplayNameOrDefault(person)),
            alternateText: login,
            icons: [{source: person.avatar || FALLBACK_AVATAR_URL, name: login, type: CONST.ICON_TYPE_AVATAR, id: accountID}],
            isAdmin: hasRoles && participant?.role === CONST.REPORT.ROLE.ADMIN,
            isDisabled,
            isDisabledCheckbox: isDisabled || !!change?.errors || accountID === getCurrentUserAccountID() || isNeeded,
            pendingAction: change?.pendingAction ?? participant?.pendingAction,
            errors: change?.errors,
        };
    };
    const sortText = ({text}: MemberRow) => (isRoom ? text : text.toLowerCase());
    // An account without personal details yields an empty array, so `flatMap` drops it instead of
    // showing a row without a name.
    const rows = getParticipantsList(report, undefined, isRoom).flatMap((accountID) => {
        const person = getPersonalDetail(accountID);
        return person ? [toRow(accountID, person)] : [];
    });
    return sortByText(rows, sortText, (a, b) => localeCompare(sortText(a), sortText(b)));
}

/** Some ticks are cleared, not completed. */
export function toggleAllUsers(rows: readonly MemberRow[], selection: readonly number[]): number[] {
    const selectable = rows.filter(({isDisabledCheckbox}) => !isDisabledCheckbox).map(({accountID}) => accountID);
    // Only ticks on selectable rows count. With 1 and 2 selectable, a selection of [2] gives [],
    // while [] or [9] gives [1, 2]. If no row is selectable, the result is empty either way.
    return selectable.some((accountID) => selection.includes(accountID)) ? [] : selectable;
}
