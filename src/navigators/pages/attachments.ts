import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

const loadViewers = () => import('@/pages/attachments/viewer');
const loadReceipts = () => import('@/pages/attachments/receipt');

export const ATTACHMENT_PAGES: PageTable = {
    [SCREENS.REPORT_ATTACHMENTS]: later(async () => (await loadViewers()).ReportAttachmentModalContent),
    [SCREENS.REPORT_ADD_ATTACHMENT]: later(async () => (await loadViewers()).ReportAddAttachmentModalContent),
    [SCREENS.PROFILE_AVATAR]: later(async () => (await loadViewers()).ProfileAvatarModalContent),
    [SCREENS.REPORT_AVATAR]: later(async () => (await loadViewers()).ReportAvatarModalContent),
    [SCREENS.WORKSPACE_AVATAR]: later(async () => (await loadViewers()).WorkspaceAvatarModalContent),
    [SCREENS.TRANSACTION_RECEIPT]: later(async () => (await loadReceipts()).TransactionReceiptModalContent),
    [SCREENS.MONEY_REQUEST_RECEIPT_PREVIEW]: later(async () => (await loadReceipts()).TransactionReceiptModalContent),
    [SCREENS.ERECEIPT]: later(async () => (await loadReceipts()).EReceiptPage),
};
