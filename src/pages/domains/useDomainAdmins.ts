import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {adminAccountIDsSelector} from '@/libs/model/selectors';
import {FALLBACK_AVATAR_URL} from '@/libs/model/UserAvatarUtils';
import {getPersonalDetail} from '@/libs/records/people';
import {getLatestErrorMessageField} from '@/libs/text/ErrorUtils';
import type {TableRow} from '@/pages/frames/TablePage';
import type {Domain} from '@/types';

export type AdminRow = TableRow & {accountID: number; login: string};

const {DOMAIN_ERRORS, DOMAIN_PENDING_ACTIONS} = KORUNDKEYS.COLLECTION;

/** The admins of a domain by name, with those who are being added or could not be. */
export function useDomainAdmins(domain: Domain, domainAccountID: number): AdminRow[] {
    const {formatPhoneNumber, localeCompare} = useLocalize();
    const [errors] = useKorund(memberKey(DOMAIN_ERRORS, domainAccountID));
    const [pendingActions] = useKorund(memberKey(DOMAIN_PENDING_ACTIONS, domainAccountID));
    const accountIDs = useMemo(() => [...new Set(adminAccountIDsSelector(domain))], [domain]);
    const people = useComputed(() => accountIDs.map((accountID) => ({accountID, person: getPersonalDetail(accountID)})), [accountIDs]);
    return people
        .map(({accountID, person}): AdminRow => {
            const login = person?.login ?? '';
            const shownLogin = formatPhoneNumber(login);
            const text = person?.displayName || shownLogin;
            return {
                keyForList: String(accountID),
                accountID,
                login,
                text,
                alternateText: shownLogin === text ? '' : shownLogin,
                icons: [{source: person?.avatar || FALLBACK_AVATAR_URL, name: shownLogin, type: CONST.ICON_TYPE_AVATAR, id: accountID}],
                pendingAction: pendingActions?.admin?.[accountID]?.pendingAction ?? undefined,
                errors: getLatestErrorMessageField(errors?.adminErrors?.[accountID] ?? {}),
            };
        })
        .sort((left, right) => localeCompare(left.text, right.text) || left.accountID - right.accountID);
}
