import {View} from 'react-native';
import {Section} from '@/components/kit/layout/Section';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';

/** What stands on each invoice beside its amount. */
export function WorkspaceInvoicingDetailsSection({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {invoice} = usePolicy(policyID) ?? {};
    const {companyName, companyWebsite, pendingFields} = invoice ?? {};
    return (
        <Section
            isCentralPane
            subtitleMuted
            title={translate('workspace.invoices.invoicingDetails')}
            subtitle={translate('workspace.invoices.invoicingDetailsDescription')}
        >
            <View>
                <SettingRow
                    pendingAction={pendingFields?.companyName}
                    description={translate('workspace.invoices.companyName')}
                    title={companyName}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_NAME.getRoute(policyID)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
                <SettingRow
                    pendingAction={pendingFields?.companyWebsite}
                    description={translate('workspace.invoices.companyWebsite')}
                    title={companyWebsite}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_WEBSITE.getRoute(policyID)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            </View>
        </Section>
    );
}
