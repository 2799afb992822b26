import {CONST} from '@/CONST';
import {html} from '../../html';

export const domain = {
    accessRestricted: {
        accountCreationAndDeletion: 'Account creation and deletion',
        companyCardManagement: 'Company card management',
        samlSSO: 'SAML SSO',
        workspaceCreation: 'Workspace creation',
    },
    admins: {
        addAdmin: 'Add admin',
        addAdminError: "We couldn't add this member as an admin. Please try again.",
        consolidatedDomainBillingError: "We couldn't change consolidated domain billing. Please try again later.",
        setPrimaryContactError: "We couldn't set the primary contact. Please try again later.",
        settings: 'Settings',
    },
    consolidatedDomainBillingDescription: (domainName: string) =>
        html`<comment><muted-text-label>When enabled, the primary contact pays for all workspaces owned by <strong>${domainName}</strong> members and receives all billing receipts.</muted-text-label></comment>`,
    enhancedSecurity: {
        title: 'Enhanced security',
        subtitle: 'Require members of your domain to use single sign-on, restrict workspace creation, and more.',
        enable: 'Enable',
    },
    goToDomain: 'Go to domain',
    notVerified: 'Not verified',
    retry: 'Retry',
    samlConfigurationDetails: {
        fetchError: "We couldn't fetch the SAML configuration details.",
        revealToken: 'Reveal token',
        setMetadataGenericError: "We couldn't save the SAML metadata.",
    },
    samlLogin: {
        enableError: "We couldn't update the SAML setting.",
        requireWithEmptyMetadataError: 'Please add the metadata of your identity provider below before requiring SAML.',
    },
    subtitle: ({domainName}: {domainName: string}) =>
        html`<muted-text><a href="${CONST.SAML_HELP_URL}">SAML SSO</a> is a security feature that gives you more control over how members with <strong>${domainName}</strong> emails sign in to Ledgerra. To enable it, you'll need to verify yourself as an authorized company admin.</muted-text>`,
    verifyDomain: {
        title: 'Verify domain',
        codeFetchError: "We couldn't fetch the verification code.",
        genericError: "We couldn't verify your domain. Please try again, and reach out to Dovetta if the problem persists.",
    },
};
