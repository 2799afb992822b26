import {MenuItemList} from '@/components/MenuItem';
import {Text} from '@/components/Text';
import {useLocalize} from '@/hooks/useLocalize';
import {useNetwork} from '@/hooks/useNetwork';
import {useThemeStyles} from '@/hooks/useThemeStyles';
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
    const login = account?.delegatedAccess?.delegate ?? '';

    const row = {
        key: login,
        ...describe(login),
        numberOfLinesDescription: 1,
        shouldShowRightIcon: true,
        disabled: isOffline,
        error: account?.delegatedAccess?.errorFields?.disconnect?.error,
        onPress: () => disconnect({stashedCredentials, stashedSession}),
    };
    return (
        <>
            <Text style={[styles.textLabelSupporting, styles.mv2]}>{translate('delegate.switchAccount')}</Text>
            <MenuItemList menuItems={[row]} wrapperStyle={styles.sectionMenuItem} shouldUseSingleExecution />
        </>
    );
}
