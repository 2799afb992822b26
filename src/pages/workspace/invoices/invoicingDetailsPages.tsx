/*
 * Holds the pages for editing the company name and website on invoices, and the one for confirming
 * an account before a bank account is added. The two editing pages share a pattern: ValuePage
 * starts with the value from the policy's invoice, findError judges what was typed, and onSave
 * sends it off. Both return to the invoices page and are wrapped by withWorkspace, which supplies
 * their policy.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateInvoiceCompanyName, updateInvoiceCompanyWebsite} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {getCompanyErrors, toWebsite} from '@/pages/expenseFlow/invoice/companyRules';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, type WorkspaceRoute, withWorkspace} from '@/pages/guards';
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';
import {
    type WorkspaceInvoicesCompanyNameForm,
    WorkspaceInvoicesCompanyNameFormInputIDs,
    type WorkspaceInvoicesCompanyWebsiteForm,
    WorkspaceInvoicesCompanyWebsiteFormInputIDs,
} from '@/types/form';

/**
 * Shared by both editing pages, so that they are open under the same condition as the invoices
 * page.
 */
const RULES = {feature: CONST.POLICY.MORE_FEATURES.ARE_INVOICES_ENABLED} as const;
const {COMPANY_NAME} = WorkspaceInvoicesCompanyNameFormInputIDs;
const {COMPANY_WEBSITE} = WorkspaceInvoicesCompanyWebsiteFormInputIDs;

function CompanyName({policy}: WorkspacePageProps) {
    const {id, invoice} = policy;
    const {translate} = useLocalize();
    // The length is checked before the company rules, and its message tells both the length and
    // the limit. A name of exactly the limit passes. The company rules take name and website
    // together, so only the answer for the name is read from them.
    const limit = CONST.TITLE_CHARACTER_LIMIT;
    return (
        <ValuePage<WorkspaceInvoicesCompanyNameForm>
            {...readMarks(policy, inWorkspace(id))('companyName')}
            testID="WorkspaceInvoicingDetailsName"
            title={translate('workspace.invoices.companyName')}
            backTo={ROUTES.WORKSPACE_INVOICES.getRoute(id)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_INVOICES_COMPANY_NAME_FORM}
            inputID={COMPANY_NAME}
            label={translate('workspace.invoices.companyName')}
            value={invoice?.companyName ?? ''}
            findError={(companyName) =>
                companyName.length > limit
                    ? translate('common.error.characterLimitExceedCounter', companyName.length, limit)
                    : getCompanyErrors({companyName, companyWebsite: ''}, translate).companyName
            }
            onSave={(companyName) => updateInvoiceCompanyName(id, companyName)}
        />
    );
}

/** People leave out how an address begins, but customers get it whole. */
function CompanyWebsite({policy}: WorkspacePageProps) {
    const {id, invoice} = policy;
    const {translate} = useLocalize();
    return (
        <ValuePage<WorkspaceInvoicesCompanyWebsiteForm>
            {...readMarks(policy, inWorkspace(id))('companyWebsite')}
            testID="WorkspaceInvoicingDetailsWebsite"
            title={translate('workspace.invoices.companyWebsite')}
            backTo={ROUTES.WORKSPACE_INVOICES.getRoute(id)}
            formID={KORUNDKEYS.FORMS.WORKSPACE_INVOICES_COMPANY_WEBSITE_FORM}
            inputID={COMPANY_WEBSITE}
            label={translate('workspace.invoices.companyWebsite')}
            hint={translate('common.websiteExample')}
            value={invoice?.companyWebsite ?? ''}
            inputProps={{inputMode: CONST.INPUT_MODE.URL}}
            findError={(companyWebsite) => getCompanyErrors({companyName: '', companyWebsite}, translate).companyWebsite}
            onSave={(companyWebsite) => updateInvoiceCompanyWebsite(id, toWebsite(companyWebsite))}
        />
    );
}

/** An account without a confirmed address can't receive money yet. */
export function WorkspaceInvoicesVerifyAccountPage({route}: WorkspaceRoute) {
    // Used twice: as the way back, and as the argument of the route for adding a bank account,
    // which comes next once the account is confirmed. The ID comes from the route, as this page
    // needs nothing else of the workspace.
    const invoices = ROUTES.WORKSPACE_INVOICES.getRoute(route.params.policyID);
    return <VerifyAccountPageBase navigateBackTo={invoices} navigateForwardTo={ROUTES.SETTINGS_ADD_BANK_ACCOUNT.getRoute(invoices)} />;
}

export const WorkspaceInvoicingDetailsName = withWorkspace(CompanyName, RULES);
export const WorkspaceInvoicingDetailsWebsite = withWorkspace(CompanyWebsite, RULES);
