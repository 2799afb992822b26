/*
 * Maps the screens for attachments, avatars, receipts, sharing and share codes to pages that are
 * imported on demand. Four import functions split the pages into modules, so opening an avatar
 * does not ask for the sharing pages.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Avatars of profiles, reports and workspaces come from the same module as report attachments.
 */
const loadViewers = () => import('@/pages/attachments/viewer');
const loadReceipts = () => import('@/pages/attachments/receipt');
/**
 * Covers the whole SHARE group, including its attachment view.
 */
const loadSharing = () => import('@/pages/attachments/share');
const loadShareCodes = () => import('@/pages/attachments/shareCode');

/**
 * Both receipt screens name the same component, yet getPage keeps a guarded page per screen name,
 * so they remain two separate pages.
 */
export const ATTACHMENT_PAGES = {
    [SCREENS.REPORT_ATTACHMENTS]: later(loadViewers, 'ReportAttachmentModalContent'),
    [SCREENS.REPORT_ADD_ATTACHMENT]: later(loadViewers, 'ReportAddAttachmentModalContent'),
    [SCREENS.PROFILE_AVATAR]: later(loadViewers, 'ProfileAvatarModalContent'),
    [SCREENS.REPORT_AVATAR]: later(loadViewers, 'ReportAvatarModalContent'),
    [SCREENS.WORKSPACE_AVATAR]: later(loadViewers, 'WorkspaceAvatarModalContent'),
    [SCREENS.TRANSACTION_RECEIPT]: later(loadReceipts, 'TransactionReceiptModalContent'),
    [SCREENS.MONEY_REQUEST_RECEIPT_PREVIEW]: later(loadReceipts, 'TransactionReceiptModalContent'),
    [SCREENS.SHARE.ROOT]: later(loadSharing, 'ShareRootPage'),
    [SCREENS.SHARE.SHARE_DETAILS]: later(loadSharing, 'ShareDetailsPage'),
    [SCREENS.SHARE.SHARE_DETAILS_ATTACHMENT]: later(loadSharing, 'ShareDetailsAttachmentModalContent'),
    [SCREENS.SHARE.SUBMIT_DETAILS]: later(loadSharing, 'SubmitDetailsPage'),
    [SCREENS.SETTINGS.SHARE_CODE]: later(loadShareCodes, 'ShareCodePage'),
    [SCREENS.REPORT_DETAILS.SHARE_CODE]: later(loadShareCodes, 'ReportDetailsShareCodePage'),
    [SCREENS.ERECEIPT]: later(loadReceipts, 'EReceiptPage'),
} satisfies PageTable;
