/*
 * Turns the employees of a policy into sorted table rows. Both `list` and `prepare` go through
 * `findRow`, which keeps the row of each login together with what it was built from, so rows that
 * were prepared in slices are merely looked up when `list` runs. `list` also remembers its last
 * order and sorts only the rows that are new. All of this lives in the closure of one lister, so
 * the same lister has to be used for both calls.
 */
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {runAfterPaint} from '@/common/runAfterPaint';
import {mergeSorted, sortByText} from '@/common/sortByText';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import {runInSlices} from '@/korund/nextTask';
import {getDisplayNameOrDefault} from '@/libs/model/PersonalDetailsUtils';
import {getReasonToStay, isDeletedPolicyEmployee, isLedgerraTeam, isPolicyAdmin, type ReasonToStay} from '@/libs/model/PolicyUtils';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {createPersonFinder, getPersonalDetailByLogin} from '@/libs/records/people';
import {getLatestErrorMessageField} from '@/libs/text/ErrorUtils';
import type {TableRow} from '@/pages/frames/TablePage';
import type {PersonalDetails, Policy, PolicyEmployee} from '@/types';

const {ADMIN, AUDITOR} = CONST.POLICY.ROLE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The row's key is the member's login. */
export type MemberRow = TableRow & {accountID: number; role: PolicyEmployee['role']};

export type MemberList = {
    /** By name. */
    rows: MemberRow[];
    /** How many members can't be shown yet, because this device doesn't know who they are. */
    unknownCount: number;
};

type Viewer = {login: string; isOffline: boolean};
type Locale = Pick<LocaleContextValue, 'formatPhoneNumber' | 'localeCompare' | 'translate'>;
/**
 * Everything about a member that `buildRow` reads, apart from the login and the locale. Whatever
 * else a row comes to depend on belongs here and in the comparison in `findRow`, or rows would go
 * stale.
 */
type Basis = {member: PolicyEmployee; person: PersonalDetails; reason: ReasonToStay | undefined; isAdmin: boolean};

/** The people who look after the app itself are no news to a workspace that they help, unless it is theirs. */
function hidesTeam({owner}: Policy, ownLogin: string): boolean {
    // All four conditions have to hold. If the owner or the viewer's login is unknown, nobody is
    // hidden.
    return !!owner && !!ownLogin && !isLedgerraTeam(owner) && !isLedgerraTeam(ownLogin);
}

type MemberLister = {
    list: (policy: Policy, viewer: Viewer) => MemberList;
    /** Makes the rows beforehand, in slices between which the app draws. Returns what calls it off. */
    prepare: (policy: Policy, viewer: Viewer, onPrepared: () => void) => () => void;
};

/**
 * Lists the members of a workspace. Nobody can tick the owner or themselves, and only admins can tick anybody.
 * Among thousands, whoever hasn't changed keeps their row and their place.
 */
export function createMemberLister({formatPhoneNumber, localeCompare, translate}: Locale): MemberLister {
    // A plain member finds no entry here and so has no badge.
    const badges: Partial<Record<string, string>> = {[ADMIN]: translate('common.admin'), [AUDITOR]: translate('common.auditor')};
    // The owner has no words in the second line, because the badge names them already.
    const reasons = {payer: translate('workspace.people.staying.payer'), self: translate('workspace.people.staying.self'), owner: undefined};
    // Filled by `prepare` and `list` alike, by login.
    const known = new Map<string, Basis & {row: MemberRow}>();
    // The order of the last `list`. `prepare` leaves it alone, so the first `list` after it still
    // sorts all rows, though it needn't build them.
    let lastRows: MemberRow[] = [];

    const buildRow = (login: string, {member, person, reason, isAdmin}: Basis): MemberRow => {
        const text = formatPhoneNumber(getDisplayNameOrDefault(person));
        const shownLogin = formatPhoneNumber(login);
        const secondaryLogin = member.invitedSecondaryLogin && formatPhoneNumber(member.invitedSecondaryLogin);
        // Empty parts drop out before the rest is joined. Somebody whose name is just their login
        // has no login repeated here, and viewers who aren't admins see neither the reason nor the
        // secondary login.
        const secondLine = [
            shownLogin === text ? undefined : shownLogin,
            isAdmin && reason && reasons[reason],
            isAdmin && secondaryLogin && translate('workspace.people.invitedBySecondaryLogin', {secondaryLogin}),
        ];
        // The two values follow the order of the table's columns. If only the payroll ID is set,
        // the first is an empty text, so that the second stays in its column; if neither is set,
        // there are no values at all.
        return {
            keyForList: login,
            accountID: person.accountID,
            role: member.role,
            text,
            alternateText: secondLine.filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `),
            values: member.employeeUserID || member.employeePayrollID ? [member.employeeUserID ?? '', member.employeePayrollID ?? ''] : undefined,
            badge: reason === 'owner' ? translate('common.owner') : badges[member.role ?? ''],
            icons: [{source: person.avatar || FALLBACK_AVATAR_URL, name: shownLogin, type: CONST.ICON_TYPE_AVATAR, id: person.accountID}],
            // Whoever pays the reports can't be removed, but can get another role.
            isDisabledCheckbox: !isAdmin || reason === 'owner' || reason === 'self',
            isDisabled: isAdmin && (member.pendingAction === DELETE || !isEmptyObject(member.errors)),
            isInteractive: !person.isOptimisticPersonalDetail,
            pendingAction: member.pendingAction,
            errors: member.errors && getLatestErrorMessageField(member),
        };
    };
    const findRow = (login: string, member: PolicyEmployee, person: PersonalDetails, reason: ReasonToStay | undefined, isAdmin: boolean): MemberRow => {
        const last = known.get(login);
        // Compares objects by identity, which is quick but relies on a changed member or person
        // being a new object. One that was changed in place would keep its old row.
        if (last && last.member === member && last.person === person && last.reason === reason && last.isAdmin === isAdmin) {
            return last.row;
        }
        const basis = {member, person, reason, isAdmin};
        const row = buildRow(login, basis);
        known.set(login, {...basis, row});
        return row;
    };
    const byName = (a: MemberRow, b: MemberRow) => localeCompare(a.text, b.text);
    /** Rows that were there before are in order already, and cost next to nothing. */
    const sort = (rows: MemberRow[]): MemberRow[] => {
        // If the last order was Ada, Ben, Tom and Ben is now called Zoe, his row is a new object.
        // Ada and Tom stay as they were, Zoe is sorted alone, and merging gives Ada, Tom, Zoe.
        // Members who left aren't in `present` and drop out.
        const [present, before] = [new Set(rows), new Set(lastRows)];
        const added = rows.filter((row) => !before.has(row));
        return mergeSorted(
            lastRows.filter((row) => present.has(row)),
            sortByText(added, ({text}) => text, byName),
            byName,
        );
    };

    const prepare: MemberLister['prepare'] = (policy, {login: ownLogin}, onPrepared) => {
        const isAdmin = isPolicyAdmin(policy, ownLogin);
        // Each stage adds its own stop function when it is scheduled. The caller's cleanup reads
        // the array late and so reaches stages that began after `prepare` had returned.
        const steps: Array<() => void> = [];
        // Members without a known person are passed over; `list` counts them. Deleted or hidden
        // members may get a row here, but `list` leaves them out.
        const prepareRow = ([login, member]: [string, PolicyEmployee]) => {
            const person = getPersonalDetailByLogin(login);
            if (person) {
                findRow(login, member, person, getReasonToStay(policy, login, ownLogin), isAdmin);
            }
        };
        // `onPrepared` is handed on to the last stage, so a preparation that was called off
        // earlier never gets as far as scheduling it.
        const prepareRows = () => void steps.push(runInSlices(Object.entries(policy.employeeList ?? {}), prepareRow, onPrepared));
        // The first person would wait until all people are indexed by their logins.
        steps.push(runAfterPaint(() => void steps.push(runInSlices([ownLogin], (login) => void getPersonalDetailByLogin(login), prepareRows))));
        return () => {
            for (const stop of steps) {
                stop();
            }
        };
    };

    const list: MemberLister['list'] = (policy, {login: ownLogin, isOffline}) => {
        const isAdmin = isPolicyAdmin(policy, ownLogin);
        const isTeamHidden = hidesTeam(policy, ownLogin);
        // One finder serves the whole pass. A prepared row is used again only if it finds the same
        // person object.
        const findPerson = createPersonFinder();
        let unknownCount = 0;
        const rows: MemberRow[] = [];
        for (const [login, member] of Object.entries(policy.employeeList ?? {})) {
            // Whoever is skipped here counts neither as a row nor as unknown, so a workspace with
            // only such members has an empty list.
            if (isDeletedPolicyEmployee(member, isOffline) || (isTeamHidden && isLedgerraTeam(login))) {
                continue;
            }
            const person = findPerson(login);
            if (person) {
                rows.push(findRow(login, member, person, getReasonToStay(policy, login, ownLogin), isAdmin));
            } else {
                unknownCount++;
            }
        }
        // Must be stored, because the next call tells old rows from new ones by these very
        // objects.
        lastRows = sort(rows);
        return {rows: lastRows, unknownCount};
    };
    return {list, prepare};
}
