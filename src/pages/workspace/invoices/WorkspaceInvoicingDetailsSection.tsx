/*
 * Shows the company name and website that go with the workspace's invoices, each as a row leading
 * to the page where it is edited. Values and pending changes come from the policy's invoice,
 * errors from the policy itself, and readMarks turns them into what a row shows.
 */
import {View} from 'react-native';
import {Section} from '@/components/kit/layout/Section';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {inWorkspace} from '@/libs/actions/settings';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {ROUTES} from '@/ROUTES';

/** What stands on each invoice beside its amount. */
export function WorkspaceInvoicingDetailsSection({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Both this and the invoice inside it may be missing, and each falls back to an empty object,
    // so the rows still appear, without a title, and can be opened to fill them in.
    const {invoice, errorFields} = usePolicy(policyID) ?? {};
    const {companyName, companyWebsite, pendingFields} = invoice ?? {};
    // The pieces are put together by hand because they lie at different levels: pendingFields
    // within invoice, errorFields beside it. The result is a function, called once for each row
    // with the name of its field.
    const marks = readMarks({pendingFields, errorFields}, inWorkspace(policyID));
    return (
        <Section
            isCentralPane
            subtitleMuted
            title={translate('workspace.invoices.invoicingDetails')}
            subtitle={translate('workspace.invoices.invoicingDetailsDescription')}
        >
            <View>
                <SettingRow
                    {...marks('companyName')}
                    description={translate('workspace.invoices.companyName')}
                    title={companyName}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_NAME.getRoute(policyID)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
                <SettingRow
                    {...marks('companyWebsite')}
                    description={translate('workspace.invoices.companyWebsite')}
                    title={companyWebsite}
                    route={ROUTES.WORKSPACE_INVOICES_COMPANY_WEBSITE.getRoute(policyID)}
                    wrapperStyle={styles.sectionMenuItemTopDescription}
                />
            </View>
        </Section>
    );
}
