/*
 * Maps the bank account, wallet and payment screens to pages from two modules imported on demand.
 * The group of a screen does not decide its module, so check the import function when adding an
 * entry.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Also serves ENABLE_GLOBAL_REIMBURSEMENTS, though its key is in the wallet group.
 */
const bankAccountPages = () => import('@/pages/bankAccount');
/**
 * Also serves the workspace screen for connecting an existing bank account.
 */
const walletPages = () => import('@/pages/wallet');

/**
 * EnablePaymentsPage is registered twice, under ENABLE_PAYMENTS.ROOT and under the wallet
 * settings. The wallet screens for cards, such as CARD_ACTIVATE, are in cards.ts.
 */
export const MONEY_PAGES = {
    [SCREENS.BANK_ACCOUNT.ROOT]: later(bankAccountPages, 'ReimbursementAccountPage'),
    [SCREENS.BANK_ACCOUNT.VERIFY_ACCOUNT]: later(bankAccountPages, 'ReimbursementAccountVerifyAccountPage'),
    [SCREENS.BANK_ACCOUNT.ENTER_SIGNER_INFO]: later(bankAccountPages, 'EnterSignerInfo'),
    [SCREENS.ENABLE_PAYMENTS.ROOT]: later(walletPages, 'EnablePaymentsPage'),
    [SCREENS.WALLET_STATEMENT.ROOT]: later(walletPages, 'WalletStatementPage'),
    [SCREENS.WORKSPACE.WORKFLOWS_CONNECT_EXISTING_BANK_ACCOUNT]: later(walletPages, 'WorkspaceWorkflowsConnectExistingBankAccountPage'),
    [SCREENS.SETTINGS.WALLET.ROOT]: later(walletPages, 'WalletPage'),
    [SCREENS.SETTINGS.WALLET.VERIFY_ACCOUNT]: later(walletPages, 'VerifyAccountPage'),
    [SCREENS.SETTINGS.WALLET.ENABLE_PAYMENTS]: later(walletPages, 'EnablePaymentsPage'),
    [SCREENS.SETTINGS.WALLET.TRANSFER_BALANCE]: later(walletPages, 'TransferBalancePage'),
    [SCREENS.SETTINGS.WALLET.CHOOSE_TRANSFER_ACCOUNT]: later(walletPages, 'ChooseTransferAccountPage'),
    [SCREENS.SETTINGS.WALLET.ADD_DEBIT_CARD]: later(walletPages, 'DebitCardPage'),
    [SCREENS.SETTINGS.WALLET.ADD_BANK_ACCOUNT]: later(walletPages, 'InternationalDepositAccount'),
    [SCREENS.SETTINGS.WALLET.ADD_BANK_ACCOUNT_SELECT_COUNTRY_VERIFY_ACCOUNT]: later(walletPages, 'CountrySelectionVerifyAccountPage'),
    [SCREENS.SETTINGS.WALLET.ADD_BANK_ACCOUNT_VERIFY_ACCOUNT]: later(walletPages, 'NewBankAccountVerifyAccountPage'),
    [SCREENS.SETTINGS.WALLET.SHARE_BANK_ACCOUNT]: later(walletPages, 'ShareBankAccount'),
    [SCREENS.SETTINGS.WALLET.ENABLE_GLOBAL_REIMBURSEMENTS]: later(bankAccountPages, 'EnableGlobalReimbursements'),
    [SCREENS.SETTINGS.WALLET.ADD_US_BANK_ACCOUNT]: later(walletPages, 'AddPersonalBankAccountPage'),
} satisfies PageTable;
