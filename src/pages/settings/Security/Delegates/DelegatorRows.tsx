/*
 * Builds one menu row for each delegator and calls connect for that account when the row is
 * pressed. A row joins the name and avatar fields from useDelegateDetails with a role badge and
 * the state of delegated access. The credentials, session and active policy are read from the
 * store here and handed to connect as arguments.
 */
import {Text} from '@/components/kit/basics/Text';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {connect} from '@/libs/actions/Delegate';
import type {Delegate} from '@/types';
import {useDelegateDetails} from './useDelegateDetails';

/** The accounts that the person can go on in as their copilot. */
export function DelegatorRows({delegators}: {delegators: readonly Delegate[]}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const describe = useDelegateDetails();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [credentials] = useKorund(KORUNDKEYS.CREDENTIALS);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [activePolicyID] = useKorund(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const delegatedAccess = account?.delegatedAccess;

    // Rows are disabled offline, and also while delegatedAccess.delegate is set, so somebody who
    // already acts for another person can't connect onwards from here. Errors are looked up by
    // email, which keeps one account's failure off the other rows.
    const rows = delegators.map(({email, role}) => ({
        key: email,
        ...describe(email),
        badgeText: translate('delegate.role', {role}),
        numberOfLinesDescription: 1,
        shouldShowRightIcon: true,
        disabled: isOffline || !!delegatedAccess?.delegate,
        error: delegatedAccess?.errorFields?.connect?.[email],
        onPress: () => connect({email, delegatedAccess, credentials, session, activePolicyID}),
    }));
    return (
        <>
            <Text style={[styles.textLabelSupporting, styles.mv2]}>{translate('delegate.youCanAccessTheseAccounts')}</Text>
            <MenuItemList menuItems={rows} wrapperStyle={styles.sectionMenuItemTopDescription} shouldUseSingleExecution />
        </>
    );
}
