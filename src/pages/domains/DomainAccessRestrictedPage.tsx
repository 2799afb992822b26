import {View} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {domainNameSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {LedgerraIcons} from '@/styles';
import {type DomainRoute, useDomain} from './DomainNotFoundPageWrapper';

const FEATURES = [
    'domain.accessRestricted.companyCardManagement',
    'domain.accessRestricted.accountCreationAndDeletion',
    'domain.accessRestricted.workspaceCreation',
    'domain.accessRestricted.samlSSO',
] as const;

/** What the admins of a domain look after, for the people who aren't among them. */
export function DomainAccessRestrictedPage({route}: DomainRoute) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const {domain, isLoading} = useDomain(Number(route.params.domainAccountID));
    if (isLoading) {
        return <FullScreenLoadingIndicator />;
    }
    const leave = () => Navigation.dismissModal();
    return (
        <PanelPage testID="DomainAccessRestrictedPage" title={translate('domain.accessRestricted.title')} isAllowed={!!domain} onBackButtonPress={leave}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap4]}>
                <Text role="heading" aria-level={2} style={styles.textHeadlineH1}>
                    {translate('domain.accessRestricted.heading')}
                </Text>
                <RenderHTML html={translate('domain.accessRestricted.subtitle', {domainName: domainNameSelector(domain) ?? ''})} />
                {FEATURES.map((feature) => (
                    <View key={feature} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                        <Icon src={LedgerraIcons.Checkmark} fill={theme.success} />
                        <Text style={styles.flex1}>{translate(feature)}</Text>
                    </View>
                ))}
            </ScrollView>
            <FixedFooter>
                <Button large success text={translate('common.buttonConfirm')} pressOnEnter onPress={leave} />
            </FixedFooter>
        </PanelPage>
    );
}
