/*
 * Builds the paths of the domain pages, which all start with the domain's account ID; one shared
 * mapper serves every entry but the admin details, which need a second ID.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {byDomain} from './values';

/**
 * 'settings' and 'invite' stand in the position of `:accountID`, so an accountID of 'invite'
 * builds the same path as DOMAIN_ADD_ADMIN.
 */
export const DOMAINS_ROUTES = {
    DOMAIN_INITIAL: defineRoute('domain/:domainAccountID', byDomain),
    DOMAIN_SAML: defineRoute('domain/:domainAccountID/saml', byDomain),
    DOMAIN_ADMINS: defineRoute('domain/:domainAccountID/admins', byDomain),
    DOMAIN_VERIFY: defineRoute('domain/:domainAccountID/saml/verify', byDomain),
    DOMAIN_VERIFIED: defineRoute('domain/:domainAccountID/saml/verified', byDomain),
    DOMAIN_ADMIN_DETAILS: defineRoute('domain/:domainAccountID/admins/:accountID', (domainAccountID: PathValue, accountID: PathValue) => ({
        domainAccountID,
        accountID,
    })),
    DOMAIN_ADMINS_SETTINGS: defineRoute('domain/:domainAccountID/admins/settings', byDomain),
    DOMAIN_ADD_PRIMARY_CONTACT: defineRoute('domain/:domainAccountID/admins/settings/primary-contact', byDomain),
    DOMAIN_ADD_ADMIN: defineRoute('domain/:domainAccountID/admins/invite', byDomain),
} as const;
