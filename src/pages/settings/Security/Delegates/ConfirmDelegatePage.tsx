import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {type DelegatePageProps, readRole} from './types';
import {useDelegateDetails} from './useDelegateDetails';

/** Shows once more who gets which access. */
export function ConfirmDelegatePage({route}: DelegatePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const describe = useDelegateDetails();
    const {login} = route.params;
    const role = readRole(route.params.role);

    return (
        <ScreenWrapper testID="ConfirmDelegatePage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('delegate.addCopilot')} />
            <View style={styles.flex1}>
                <Text style={[styles.textSupportingNormal, styles.ph5, styles.mb3]}>{translate('delegate.confirmCopilot')}</Text>
                <MenuItem {...describe(login)} interactive={false} />
                <MenuItemWithTopDescription
                    description={translate('delegate.accessLevel')}
                    title={translate('delegate.role', {role})}
                    helperText={translate('delegate.roleDescription', {role})}
                    shouldShowRightIcon
                    onPress={() => Navigation.goBack(ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(login, role))}
                />
            </View>
            <FixedFooter>
                <Button
                    success
                    large
                    pressOnEnter
                    text={translate('delegate.addCopilot')}
                    isDisabled={isOffline}
                    onPress={() => Navigation.navigate(ROUTES.SETTINGS_DELEGATE_CONFIRM_MAGIC_CODE.getRoute(login, role))}
                />
            </FixedFooter>
        </ScreenWrapper>
    );
}
