import {CONFIG} from '@/CONFIG';

/** The main web domain. Addresses of people and pages are built on it. */
export const LEDGERRA_DOMAIN = 'ledgerra.com';

const CLASSIC_SITE = `https://www.${LEDGERRA_DOMAIN}`;
export const HELP_SITE = `https://help.${LEDGERRA_DOMAIN}`;
const USE_SITE = `https://use.${LEDGERRA_DOMAIN}`;
export const CLOUDFRONT_URL = `https://assets.${LEDGERRA_DOMAIN}`;
/** The outside service that hosts the guided tours. */
const TOUR_SITE = CONFIG.TOUR_SITE_URL || 'https://app.storylane.io/share';

const TERMS_URL = `${CLASSIC_SITE}/terms`;
const PRIVACY_URL = `${CLASSIC_SITE}/privacy`;

export const urlConstants = {
    // Sites by environment, without "/" at the end: links add "/r/..." and "/policy?..."
    NEW_LEDGERRA_URL: `https://app.${LEDGERRA_DOMAIN}`,
    STAGING_NEW_LEDGERRA_URL: `https://staging.app.${LEDGERRA_DOMAIN}`,
    /** Builds of pull requests. */
    PR_TESTING_NEW_LEDGERRA_URL: `https://pr.app.${LEDGERRA_DOMAIN}`,
    /** The port follows. */
    DEV_NEW_LEDGERRA_URL: 'http://localhost:',
    LEDGERRA_URL: CLASSIC_SITE,
    STAGING_LEDGERRA_URL: `https://staging.${LEDGERRA_DOMAIN}`,
    /** The local server stands in for the classic site too. */
    INTERNAL_DEV_LEDGERRA_URL: CONFIG.LEDGERRA.LEDGERRA_URL.replace(/\/$/, ''),
    /** Pictures, videos and other files, without "/" at the end. */
    CLOUDFRONT_URL,
    GITHUB_RELEASE_URL: `https://releases.${LEDGERRA_DOMAIN}/app/latest.json`,
    /** Pages of this app's site that open in the browser. */
    PATHS_TO_TREAT_AS_EXTERNAL: ['appleauth', 'docs/', 'receipts/', 'statement.php', 'travel-terms'],

    /** Paths of the classic site. They open with a sign-in token. */
    VETUS_URLS: {
        INBOX: 'inbox',
        SIGN_OUT: 'signout',
        TENDARA_RESTORE_STASHED_LOGIN: 'support/restoreStashedLogin',
    },
    /** Pages of the classic site for everybody. They open without a token, and a link is compared with them whole. */
    VETUS_PUBLIC_URLS: {
        TERMS_URL,
        PRIVACY_URL,
        LICENSES_URL: `${USE_SITE}/licenses`,
        ACH_TERMS_URL: `${CLASSIC_SITE}/ach-terms`,
        WALLET_AGREEMENT_URL: `${CLASSIC_SITE}/wallet-agreement`,
        BANCORP_WALLET_AGREEMENT_URL: `${CLASSIC_SITE}/bancorp-wallet-agreement`,
        TRAVEL_TERMS_URL: `${CLASSIC_SITE}/travel-terms`,
    },
    TERMS: {
        FDIC_PREPAID: 'fdic.gov/deposit/deposits/prepaid.html',
        CFPB_PREPAID: 'cfpb.gov/prepaid',
        CFPB_COMPLAINT: 'cfpb.gov/complaint',
    },

    // Help pages
    NEWHELP_URL: HELP_SITE,
    HELP_LINK_URL: `${HELP_SITE}/account/identity-verification`,
    SAML_HELP_URL: `${HELP_SITE}/domains/saml-single-sign-on`,
    BULK_UPLOAD_HELP_URL: `${HELP_SITE}/expenses/add-many-receipts`,
    COPILOT_HELP_URL: `${HELP_SITE}/account/copilots`,
    DELEGATE_ROLE_AUXORA_ARTICLE_LINK: `${HELP_SITE}/account/copilots#access-levels`,
    CUSTOM_REPORT_NAME_HELP_URL: `${HELP_SITE}/workspaces/report-title-formulas`,
    CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL: `${HELP_SITE}/payments/connect-a-business-bank-account`,
    HOW_TO_CONNECT_TO_SAGE_INTACCT: `${HELP_SITE}/connections/sage-intacct/connect`,
    SAGE_INTACCT_DIMENSIONS_HELP_URL: `${HELP_SITE}/connections/sage-intacct/user-defined-dimensions`,
    /** What an admin of Sage Intacct installs there, so that it lets the app in. */
    SAGE_INTACCT_PACKAGE_URL: `${CONFIG.LEDGERRA.LEDGERRA_URL}connections/ledgerra-for-sage-intacct.xml`,
    NETSUITE_CUSTOM_LISTS_HELP_URL: `${HELP_SITE}/connections/netsuite/custom-lists`,
    NETSUITE_CUSTOM_SEGMENTS_HELP_URL: `${HELP_SITE}/connections/netsuite/custom-segments`,
    LIST_OF_RESTRICTED_BUSINESSES: `${HELP_SITE}/payments/restricted-businesses`,
    /** Help about what each accounting system does with an exported report, by the system's display name. */
    HELP_DOC_LINKS: {
        'QuickBooks Online': `${HELP_SITE}/connections/quickbooks-online/export`,
        'QuickBooks Desktop': `${HELP_SITE}/connections/quickbooks-desktop/export`,
        Xero: `${HELP_SITE}/connections/xero/export`,
        NetSuite: `${HELP_SITE}/connections/netsuite/export`,
        'Sage Intacct': `${HELP_SITE}/connections/sage-intacct/export`,
    },

    // The product's public pages
    PRICING: `${CLASSIC_SITE}/pricing`,
    WHATS_NEW_URL: `${USE_SITE}/whats-new`,
    PERSONAL_DATA_PROTECTION_INFO_URL: `${CLASSIC_SITE}/security`,
    BOOK_TRAVEL_DEMO_URL: `${USE_SITE}/travel-demo`,
    FOOTER: {
        EXPENSE_MANAGEMENT_URL: `${USE_SITE}/expense-management`,
        SPEND_MANAGEMENT_URL: `${USE_SITE}/spend-management`,
        EXPENSE_REPORTS_URL: `${USE_SITE}/expense-reports`,
        COMPANY_CARD_URL: `${USE_SITE}/company-credit-card`,
        RECEIPT_SCANNING_URL: `${USE_SITE}/receipt-scanning`,
        BILL_PAY_URL: `${USE_SITE}/bill-pay`,
        INVOICES_URL: `${USE_SITE}/invoices`,
        PAYROLL_URL: `${USE_SITE}/payroll`,
        TRAVEL_URL: `${USE_SITE}/travel`,
        LEDGERRA_APPROVED_URL: `${USE_SITE}/accountants`,
        PRESS_KIT_URL: `${USE_SITE}/press-kit`,
        SUPPORT_URL: `${USE_SITE}/support`,
        TERMS_URL,
        PRIVACY_URL,
        ABOUT_URL: `${USE_SITE}/about`,
        BLOG_URL: `${USE_SITE}/blog`,
        JOBS_URL: `${USE_SITE}/jobs`,
        ORG_URL: 'https://www.ledgerra.org',
        INVESTOR_RELATIONS_URL: `${USE_SITE}/investors`,
    },
    SOCIALS: {
        PODCAST: `${USE_SITE}/podcast`,
        TWITTER: 'https://www.twitter.com/ledgerra',
        INSTAGRAM: 'https://www.instagram.com/ledgerra',
        FACEBOOK: 'https://www.facebook.com/ledgerra',
        LINKEDIN: 'https://www.linkedin.com/company/ledgerra',
    },
    DOVETTA_ICON_URL: `${CLOUDFRONT_URL}/images/icons/dovetta.png`,

    // Videos and tours
    WELCOME_VIDEO_URL: `${CLOUDFRONT_URL}/videos/intro.mp4`,
    /** Paths on the file server, by the integration's display name. */
    connectionsVideoPaths: {
        'QuickBooks Online': 'videos/walkthrough-connect_to_qbo.mp4',
        Xero: 'videos/walkthrough-connect_to_xero.mp4',
        NetSuite: 'videos/walkthrough-connect_to_netsuite.mp4',
    },
    /** Where calls with a specialist are booked. */
    CALENDLY_URL: CONFIG.CALLS_SITE_URL || 'https://calendly.com/',
    STORYLANE: {
        ADMIN_TOUR: `${TOUR_SITE}/ledgerra-admin`,
        ADMIN_TOUR_MOBILE: `${TOUR_SITE}/ledgerra-admin-mobile`,
        EMPLOYEE_TOUR: `${TOUR_SITE}/ledgerra-employee`,
        EMPLOYEE_TOUR_MOBILE: `${TOUR_SITE}/ledgerra-employee-mobile`,
        TRACK_WORKSPACE_TOUR: `${TOUR_SITE}/ledgerra-track`,
        TRACK_WORKSPACE_TOUR_MOBILE: `${TOUR_SITE}/ledgerra-track-mobile`,
        ADMIN_MIGRATED: `${TOUR_SITE}/ledgerra-admin-migrated`,
        ADMIN_MIGRATED_MOBILE: `${TOUR_SITE}/ledgerra-admin-migrated-mobile`,
        EMPLOYEE_MIGRATED: `${TOUR_SITE}/ledgerra-employee-migrated`,
        EMPLOYEE_MIGRATED_MOBILE: `${TOUR_SITE}/ledgerra-employee-migrated-mobile`,
    },

    // The travel booking site and our company's number there
    VOYARO_URL: `https://travel.${LEDGERRA_DOMAIN}`,
    STAGING_VOYARO_URL: `https://staging.travel.${LEDGERRA_DOMAIN}`,
    SPOTNANA_TMC_ID: 'ledgerra',
    STAGING_SPOTNANA_TMC_ID: 'ledgerra-staging',
} as const;
