/*
 * Shows a single row for the login in delegatedAccess.delegate and calls disconnect when it is
 * pressed. The row is built like those in DelegatorRows, but being offline is all that disables
 * it, because a set delegate is the normal case here.
 */
import {Text} from '@/components/kit/basics/Text';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {disconnect} from '@/libs/actions/Delegate';
import {useDelegateDetails} from './useDelegateDetails';

/** The way back for somebody who acts for another person. */
export function OwnAccountRow() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const describe = useDelegateDetails();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [stashedCredentials] = useKorund(KORUNDKEYS.STASHED_CREDENTIALS);
    const [stashedSession] = useKorund(KORUNDKEYS.STASHED_SESSION);
    // The empty string stands in while the account hasn't loaded or names no delegate, so that the
    // key and describe still get a string.
    const login = account?.delegatedAccess?.delegate ?? '';

    const row = {
        key: login,
        ...describe(login),
        numberOfLinesDescription: 1,
        shouldShowRightIcon: true,
        disabled: isOffline,
        error: account?.delegatedAccess?.errorFields?.disconnect?.error,
        // Takes the stashed pair, not the current credentials and session that DelegatorRows gives
        // to connect.
        onPress: () => disconnect({stashedCredentials, stashedSession}),
    };
    return (
        <>
            <Text style={[styles.textLabelSupporting, styles.mv2]}>{translate('delegate.switchAccount')}</Text>
            <MenuItemList menuItems={[row]} wrapperStyle={styles.sectionMenuItemTopDescription} shouldUseSingleExecution />
        </>
    );
}
