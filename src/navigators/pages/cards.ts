/*
 * Maps card screens to pages from three modules: company cards of a workspace, Ledgerra cards of a
 * workspace, and the cards a user opens from the wallet or a domain. A module is requested through
 * its own import function, so the three areas load apart from each other. Several components are
 * registered under two screens because they can be reached by two routes. The merged table in
 * index.tsx takes these entries in, and getPage calls an entry the first time its screen is asked
 * for.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Serves the company card list, its settings, the details of a card and the steps for assigning
 * one. Each assigning step is a screen of its own, but all of them share this import, so moving to
 * the next step needs no further module from this table.
 */
const companyCardPages = () => import('@/pages/workspace/companyCards');

/**
 * Used for two groups of keys: those in WORKSPACE and those in the separate LEDGERRA_CARD group.
 */
const ledgerraCardPages = () => import('@/pages/workspace/ledgerraCard');
/**
 * Used for the wallet, fraud, domain card, missing details and activation screens.
 */
const ownCardPages = () => import('@/pages/cards');

/**
 * LEDGERRA_CARD and DOMAIN_CARD here are groups of screens. WORKSPACE.LEDGERRA_CARD and
 * WALLET.DOMAIN_CARD are single screens with the same constant names, so dropping or adding the
 * prefix changes what a key means.
 */
const {CARD_ACTIVATION, DOMAIN_CARD, LEDGERRA_CARD, MISSING_PERSONAL_DETAILS, WORKSPACE} = SCREENS;
/**
 * Both groups sit under SETTINGS. The WALLET group is shared with money.ts, which registers the
 * wallet screens for balance and bank accounts, so a new wallet screen belongs in one of the two
 * tables, not in both.
 */
const {REPORT_FRAUD, WALLET} = SCREENS.SETTINGS;

/**
 * Details, limit, limit type and name each appear twice with the same component, for example
 * WorkspaceEditCardLimitPage under WORKSPACE.LEDGERRA_CARD_LIMIT and LEDGERRA_CARD.LIMIT. The
 * card, its verification, address, fraud report and activation pages are doubled in the same way.
 * Renaming such a component means changing both entries.
 */
export const CARD_PAGES = {
    [WORKSPACE.COMPANY_CARDS]: later(companyCardPages, 'WorkspaceCompanyCardsPage'),
    [WORKSPACE.COMPANY_CARDS_SELECT_FEED]: later(companyCardPages, 'WorkspaceCompanyCardFeedSelectorPage'),
    [WORKSPACE.COMPANY_CARDS_ADD_NEW]: later(companyCardPages, 'AddNewCardPage'),
    [WORKSPACE.COMPANY_CARDS_SETTINGS]: later(companyCardPages, 'WorkspaceCompanyCardsSettingsPage'),
    [WORKSPACE.COMPANY_CARDS_SETTINGS_FEED_NAME]: later(companyCardPages, 'WorkspaceCompanyCardsSettingsFeedNamePage'),
    [WORKSPACE.COMPANY_CARDS_SETTINGS_STATEMENT_CLOSE_DATE]: later(companyCardPages, 'WorkspaceCompanyCardStatementCloseDatePage'),
    [WORKSPACE.COMPANY_CARDS_BROKEN_CARD_FEED_CONNECTION]: later(companyCardPages, 'BrokenCardFeedConnectionPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_ASSIGNEE]: later(companyCardPages, 'AssigneeStepPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_INVITE_NEW_MEMBER]: later(companyCardPages, 'InviteNewMemberStepPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_CARD_SELECTION]: later(companyCardPages, 'CardSelectionStepPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_TRANSACTION_START_DATE]: later(companyCardPages, 'TransactionStartDateStepPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_CARD_NAME]: later(companyCardPages, 'CardNameStepPage'),
    [WORKSPACE.COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION]: later(companyCardPages, 'AssignCardConfirmationStepPage'),
    [WORKSPACE.COMPANY_CARD_DETAILS]: later(companyCardPages, 'WorkspaceCompanyCardDetailsPage'),
    [WORKSPACE.COMPANY_CARD_NAME]: later(companyCardPages, 'WorkspaceCompanyCardEditCardNamePage'),
    [WORKSPACE.COMPANY_CARD_EXPORT]: later(companyCardPages, 'WorkspaceCompanyCardAccountSelectCardPage'),
    [WORKSPACE.LEDGERRA_CARD]: later(ledgerraCardPages, 'WorkspaceLedgerraCardPage'),
    [WORKSPACE.LEDGERRA_CARD_DETAILS]: later(ledgerraCardPages, 'WorkspaceLedgerraCardDetailsPage'),
    [WORKSPACE.LEDGERRA_CARD_LIMIT]: later(ledgerraCardPages, 'WorkspaceEditCardLimitPage'),
    [WORKSPACE.LEDGERRA_CARD_LIMIT_TYPE]: later(ledgerraCardPages, 'WorkspaceEditCardLimitTypePage'),
    [WORKSPACE.LEDGERRA_CARD_NAME]: later(ledgerraCardPages, 'WorkspaceEditCardNamePage'),
    [WORKSPACE.LEDGERRA_CARD_ISSUE_NEW]: later(ledgerraCardPages, 'IssueNewCardPage'),
    [WORKSPACE.LEDGERRA_CARD_ISSUE_NEW_CONFIRM_MAGIC_CODE]: later(ledgerraCardPages, 'IssueNewCardConfirmMagicCodePage'),
    [WORKSPACE.LEDGERRA_CARD_BANK_ACCOUNT]: later(ledgerraCardPages, 'WorkspaceLedgerraCardBankAccounts'),
    [WORKSPACE.LEDGERRA_CARD_SETTINGS]: later(ledgerraCardPages, 'WorkspaceLedgerraCardSettingsPage'),
    [WORKSPACE.LEDGERRA_CARD_SETTINGS_ACCOUNT]: later(ledgerraCardPages, 'WorkspaceSettlementAccountPage'),
    [WORKSPACE.LEDGERRA_CARD_SETTINGS_FREQUENCY]: later(ledgerraCardPages, 'WorkspaceSettlementFrequencyPage'),
    [LEDGERRA_CARD.DETAILS]: later(ledgerraCardPages, 'WorkspaceLedgerraCardDetailsPage'),
    [LEDGERRA_CARD.LIMIT]: later(ledgerraCardPages, 'WorkspaceEditCardLimitPage'),
    [LEDGERRA_CARD.LIMIT_TYPE]: later(ledgerraCardPages, 'WorkspaceEditCardLimitTypePage'),
    [LEDGERRA_CARD.NAME]: later(ledgerraCardPages, 'WorkspaceEditCardNamePage'),
    [WALLET.DOMAIN_CARD]: later(ownCardPages, 'LedgerraCardPage'),
    [WALLET.DOMAIN_CARD_CONFIRM_MAGIC_CODE]: later(ownCardPages, 'LedgerraCardVerifyAccountPage'),
    [WALLET.CARD_DIGITAL_DETAILS_UPDATE_ADDRESS]: later(ownCardPages, 'CardAddressPage'),
    [WALLET.CARD_MISSING_DETAILS]: later(ownCardPages, 'LedgerraCardMissingDetailsPage'),
    [WALLET.CARD_MISSING_DETAILS_CONFIRM_MAGIC_CODE]: later(ownCardPages, 'LedgerraCardMissingDetailsMagicCodePage'),
    [WALLET.CARD_ACTIVATE]: later(ownCardPages, 'ActivatePhysicalCardPage'),
    [WALLET.REPORT_CARD_LOST_OR_DAMAGED]: later(ownCardPages, 'ReportCardLostPage'),
    [WALLET.REPORT_CARD_LOST_OR_DAMAGED_CONFIRM_MAGIC_CODE]: later(ownCardPages, 'ReportCardLostConfirmMagicCodePage'),
    [REPORT_FRAUD.ROOT]: later(ownCardPages, 'ReportVirtualCardFraudPage'),
    [REPORT_FRAUD.VERIFY_ACCOUNT]: later(ownCardPages, 'ReportVirtualCardFraudVerifyAccountPage'),
    [REPORT_FRAUD.CONFIRMATION]: later(ownCardPages, 'ReportVirtualCardFraudConfirmationPage'),
    [DOMAIN_CARD.DOMAIN_CARD_DETAIL]: later(ownCardPages, 'LedgerraCardPage'),
    [DOMAIN_CARD.DOMAIN_CARD_CONFIRM_MAGIC_CODE]: later(ownCardPages, 'LedgerraCardVerifyAccountPage'),
    [DOMAIN_CARD.DOMAIN_CARD_REPORT_FRAUD]: later(ownCardPages, 'ReportVirtualCardFraudPage'),
    [DOMAIN_CARD.DOMAIN_CARD_UPDATE_ADDRESS]: later(ownCardPages, 'CardAddressPage'),
    [MISSING_PERSONAL_DETAILS.ROOT]: later(ownCardPages, 'MissingPersonalDetails'),
    [MISSING_PERSONAL_DETAILS.CONFIRM_MAGIC_CODE]: later(ownCardPages, 'MissingPersonalDetailsMagicCodePage'),
    [CARD_ACTIVATION.ROOT]: later(ownCardPages, 'ActivatePhysicalCardPage'),
} satisfies PageTable;
