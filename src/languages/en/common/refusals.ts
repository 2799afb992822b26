import type {RefusalReason} from '@/types';

export const refusals = {
    notAllowed: "You don't have permission to do this.",
    gone: "This doesn't exist anymore, or you can no longer see it.",
    noMember: "You're no longer a member of this workspace.",
    limitedAccess: "Your access to this account doesn't include this.",
    accountLocked: 'This account is locked. It has to be unlocked first.',
    amountChanged: 'The amount has changed in the meantime. Please check it again.',
    onHold: 'Some expenses are on hold. Please decide about them on the report itself.',
    receiptScanning: 'A receipt is still being scanned. Please wait until that has finished.',
    reportOpen: "This report hasn't been submitted, or has been taken back.",
    reportSubmitted: "This report hasn't been approved yet.",
    reportForwarded: 'This report is already with the next approver.',
    reportApproved: 'This report has already been approved.',
    reportPaid: 'This report has already been paid.',
    reportClosed: 'This report is already closed.',
} satisfies Record<RefusalReason, string>;
