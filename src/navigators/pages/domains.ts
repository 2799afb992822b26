/*
 * Maps the domain screens to pages from a single module that is imported on demand, so the first
 * domain page opened brings in the code of the others.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const loadPages = () => import('@/pages/domains');

/**
 * Verifying a domain exists twice, with different components: SamlVerifyDomainPage in the DOMAIN
 * group and WorkspacesVerifyDomainPage for the WORKSPACES names. The same holds for the page shown
 * once it is verified, so a change to one flow does not reach the other.
 */
export const DOMAIN_PAGES = {
    [SCREENS.DOMAIN.INITIAL]: later(loadPages, 'DomainInitialPage'),
    [SCREENS.DOMAIN.SAML]: later(loadPages, 'DomainSamlPage'),
    [SCREENS.DOMAIN.VERIFY]: later(loadPages, 'SamlVerifyDomainPage'),
    [SCREENS.DOMAIN.VERIFIED]: later(loadPages, 'SamlDomainVerifiedPage'),
    [SCREENS.DOMAIN.ADMINS]: later(loadPages, 'DomainAdminsPage'),
    [SCREENS.DOMAIN.ADMIN_DETAILS]: later(loadPages, 'DomainAdminDetailsPage'),
    [SCREENS.DOMAIN.ADMINS_SETTINGS]: later(loadPages, 'DomainAdminsSettingsPage'),
    [SCREENS.DOMAIN.ADD_PRIMARY_CONTACT]: later(loadPages, 'DomainAddPrimaryContactPage'),
    [SCREENS.DOMAIN.ADD_ADMIN]: later(loadPages, 'DomainAddAdminPage'),

    [SCREENS.WORKSPACES_ADD_DOMAIN]: later(loadPages, 'AddDomainPage'),
    [SCREENS.WORKSPACES_ADD_DOMAIN_VERIFY_ACCOUNT]: later(loadPages, 'AddDomainVerifyAccountPage'),
    [SCREENS.WORKSPACES_DOMAIN_ADDED]: later(loadPages, 'DomainAddedPage'),
    [SCREENS.WORKSPACES_VERIFY_DOMAIN]: later(loadPages, 'WorkspacesVerifyDomainPage'),
    [SCREENS.WORKSPACES_DOMAIN_VERIFIED]: later(loadPages, 'WorkspacesDomainVerifiedPage'),
    [SCREENS.WORKSPACES_DOMAIN_ACCESS_RESTRICTED]: later(loadPages, 'DomainAccessRestrictedPage'),
} satisfies PageTable;
