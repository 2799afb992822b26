/*
 * Puts the invoices page together from three sections: the balance, the bank accounts and the
 * details that go on an invoice. The guard supplies the policy. The bank account section gets it
 * whole, while the other two get its ID and look it up themselves.
 */
import {CONST} from '@/CONST';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {WorkspaceInvoiceBalanceSection} from './WorkspaceInvoiceBalanceSection';
import {WorkspaceInvoiceVBASection} from './WorkspaceInvoiceVBASection';
import {WorkspaceInvoicingDetailsSection} from './WorkspaceInvoicingDetailsSection';

/**
 * Kept outside the component, so that each render passes the same array to the hook.
 */
const PICTURES = ['InvoiceBlue'] as const;

/** How the workspace's customers pay it. */
function Invoices({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {InvoiceBlue} = useMemoizedLazyIllustrations(PICTURES);
    const {id} = policy;
    return (
        <WorkspacePageWithSections testID="WorkspaceInvoicesPage" policyID={id} title={translate('workspace.common.invoices')} icon={InvoiceBlue}>
            <WorkspaceInvoiceBalanceSection policyID={id} />
            <WorkspaceInvoiceVBASection policy={policy} />
            <WorkspaceInvoicingDetailsSection policyID={id} />
        </WorkspacePageWithSections>
    );
}

/**
 * The guard is told which feature the page belongs to, the same one that brings its row into the
 * workspace menu.
 */
export const WorkspaceInvoicesPage = withWorkspace(Invoices, {feature: CONST.POLICY.MORE_FEATURES.ARE_INVOICES_ENABLED});
