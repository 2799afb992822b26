/*
 * Shows the workspace's invoice balance as a large amount in its output currency, for reading
 * only. The policy is looked up by ID here, not handed in.
 */
import {Section} from '@/components/kit/layout/Section';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';

/** What customers have paid and what hasn't gone to the bank yet. */
export function WorkspaceInvoiceBalanceSection({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Without a policy there is nothing to take apart, so an empty object stands in for it. A
    // missing invoice, bank account or balance then ends up as an amount of 0, and the section
    // still shows.
    const {invoice, outputCurrency} = usePolicy(policyID) ?? {};
    return (
        <Section
            isCentralPane
            subtitleMuted
            title={translate('workspace.invoices.invoiceBalance')}
            subtitle={translate('workspace.invoices.invoiceBalanceSubtitle')}
        >
            <MenuItemWithTopDescription
                description={translate('walletPage.balance')}
                title={convertToDisplayString(invoice?.bankAccount?.stripeConnectAccountBalance ?? 0, outputCurrency)}
                titleStyle={styles.textHeadlineH1}
                interactive={false}
                wrapperStyle={styles.sectionMenuItemTopDescription}
            />
        </Section>
    );
}
