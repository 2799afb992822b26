/*
 * Lets the user pick one person for a card from a searchable list. The employees of the policy are
 * turned into rows once per change of policy or locale, and a text search over those rows answers
 * each search term. Everyone else comes from the search selector, which is told to leave the
 * members out, so that nobody is listed twice. Both kinds of row end in the same callback, which
 * gets a login and an account ID.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {createTextSearch} from '@/common/createTextSearch';
import {type ListItem, SelectionListWithSections, UserListItem} from '@/components/kit/lists/SelectionList';
import {useSearchSelector} from '@/hooks/chat/useSearchSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {getDisplayNameOrDefault, getPersonalDetailByEmail} from '@/libs/model/PersonalDetailsUtils';
import {isDeletedPolicyEmployee} from '@/libs/model/PolicyUtils';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import type {Policy} from '@/types';

type PersonRow = ListItem & {login: string};

/** The members by name, the user first. */
function listMemberRows(
    {employeeList = {}}: Policy,
    formatPhoneNumber: (login: string) => string,
    localeCompare: (one: string, other: string) => number,
): PersonRow[] {
    const ownLogin = getCurrentUserEmail();
    // The keys of `employeeList` are the logins. A policy without a list gives no rows, thanks to
    // the default in the parameters.
    const rows = Object.entries(employeeList)
        .filter(([, member]) => !isDeletedPolicyEmployee(member, false))
        .map(([login]): PersonRow => {
            const person = getPersonalDetailByEmail(login);
            // A member without known details is named after the login. The second line of the row
            // is then dropped, as it would only repeat the first.
            const text = formatPhoneNumber(getDisplayNameOrDefault(person, login));
            const shownLogin = formatPhoneNumber(login);
            return {
                keyForList: login,
                login,
                text,
                accountID: person?.accountID,
                alternateText: shownLogin === text ? undefined : shownLogin,
                icons: [{source: person?.avatar || FALLBACK_AVATAR_URL, name: shownLogin, type: CONST.ICON_TYPE_AVATAR, id: person?.accountID}],
            };
        });
    // The first part is -1 when `one` is the user (0 - 1), 1 when `other` is (1 - 0), and 0 for
    // two other people, who then go by name.
    return rows.sort((one, other) => Number(other.login === ownLogin) - Number(one.login === ownLogin) || localeCompare(one.text ?? '', other.text ?? ''));
}

type AssigneeListProps = {
    policy: Policy;
    /** Login of the person who was chosen before. */
    chosen: string | undefined;
    label: string;
    onChoose: (person: Pick<ListItem, 'accountID' | 'login'>) => void;
};

/** Who gets a card: the members of the workspace, and whoever else is searched for. */
export function AssigneeList({policy, chosen, label, onChoose}: AssigneeListProps) {
    const {formatPhoneNumber, localeCompare} = useLocalize();
    const members = useComputed(() => listMemberRows(policy, formatPhoneNumber, localeCompare), [policy, formatPhoneNumber, localeCompare]);
    const findMembers = useMemo(() => createTextSearch(members, ({text, login}) => `${text} ${login}`), [members]);
    const {listProps, searchTerm} = useSearchSelector({
        selectionMode: CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE,
        includeRecentReports: false,
        excludeLogins: {...CONST.LEDGERRA_EMAILS_OBJECT, ...Object.fromEntries(members.map(({login}) => [login, true]))},
        // A missing account ID may come as null here, while the callback's type knows only
        // undefined.
        onSingleSelect: ({login, accountID}) => onChoose({login, accountID: accountID ?? undefined}),
    });
    // The chosen row is copied rather than changed, because the rows in `members` are kept between
    // renders and would stay marked after another choice.
    const found = findMembers(searchTerm).map((row) => (row.login === chosen ? {...row, isSelected: true} : row));
    return (
        <SelectionListWithSections<ListItem>
            {...listProps}
            sections={[{data: found}, ...(searchTerm.trim() ? listProps.sections : [])]}
            ListItem={UserListItem}
            textInputLabel={label}
            headerMessage={found.length === 0 ? listProps.headerMessage : undefined}
            showLoadingPlaceholder={false}
            onSelectRow={onChoose}
        />
    );
}
