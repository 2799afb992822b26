import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {connect, disconnect} from '@/libs/actions/Delegate';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import type {Delegate, Errors, Maybe} from '@/types';

type AccountRow = Pick<Delegate, 'email'> & {errors?: Maybe<Errors>; role?: string; choose: () => unknown};

/** The accounts in which the person can go on, the present one among them. One row alone is no choice. */
export function useAccountRows(onOffline: () => void): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {email: ownEmail = '', login = ownEmail} = useCurrentUserPersonalDetails();
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorundWithSnapshot(KORUNDKEYS.CREDENTIALS);
    const [session] = useKorundWithSnapshot(KORUNDKEYS.SESSION);
    const [stashedCredentials] = useKorundWithSnapshot(KORUNDKEYS.STASHED_CREDENTIALS);
    const [stashedSession] = useKorundWithSnapshot(KORUNDKEYS.STASHED_SESSION);
    const [activePolicyID] = useKorundWithSnapshot(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const delegatedAccess = account?.delegatedAccess;
    const {delegate, delegators = [], errorFields} = delegatedAccess ?? {};

    const present: AccountRow = {email: login, choose: () => undefined};
    const back: AccountRow = {email: delegate ?? '', errors: errorFields?.disconnect?.error, choose: () => disconnect({stashedCredentials, stashedSession})};
    const others = delegators.map(
        ({email, role}): AccountRow => ({
            email,
            role,
            errors: errorFields?.connect?.[email],
            choose: () => connect({email, delegatedAccess, credentials, session, activePolicyID}),
        }),
    );
    const rows = (delegate ? [back, present] : [present, ...others]).filter((row) => row === present || row.email !== login);
    const logins = rows.map(({email}) => email).join(' ');
    const people = useComputed(() => logins.split(' ').map(getPersonalDetailByLogin), [logins]);

    return rows.map((row, index) => {
        const person = people[index];
        const isPresent = row === present;
        const errorText = getLatestErrorMessage({errors: row.errors});
        return {
            key: row.email,
            text: person?.displayName || Str.removeSMSDomain(row.email),
            description: Str.removeSMSDomain(row.email),
            numberOfLinesDescription: 1,
            avatarID: person?.accountID ?? CONST.DEFAULT_NUMBER_ID,
            icon: getAvatar({avatarSource: person?.avatar, accountID: person?.accountID, accountEmail: row.email}),
            iconType: CONST.ICON_TYPE_AVATAR,
            badgeText: row.role && translate('delegate.role', {role: row.role}),
            errorText,
            shouldShowRedDotIndicator: !!errorText,
            success: isPresent,
            isSelected: isPresent,
            shouldCallAfterModalHide: true,
            onSelected: () => (isPresent || !isOffline ? void row.choose() : onOffline()),
        } as PopoverMenuItem;
    });
}
