import type {RefusalReason} from '@/types';

export const refusals = {
    notAllowed: "You don't have permission to do this.",
    gone: "This doesn't exist anymore, or you can no longer see it.",
    noMember: "You're no longer a member of this workspace.",
    limitedAccess: "Your access to this account doesn't include this.",
    accountLocked: 'This account is locked. It has to be unlocked first.',
    amountChanged: 'The amount has changed in the meantime. Please check it again.',
    noAccount: "There's no bank account or wallet yet to pay from. Please set one up first.",
    onHold: 'Some expenses are on hold. Please decide about them on the report itself.',
    receiptScanning: 'A receipt is still being scanned. Please wait until that has finished.',
    reportOpen: "This report hasn't been submitted, or has been taken back.",
    reportSubmitted: "This report hasn't been approved yet.",
    reportForwarded: 'This report is already with the next approver.',
    reportApproved: 'This report has already been approved.',
    reportPaid: 'This report has already been paid.',
    reportClosed: 'This report is already closed.',
    domainTaken: 'Another company has already verified this domain.',
    domainNotVerified: 'Please verify the domain first.',
    noDomainRecord: "We can't find the TXT record yet. A new record can take up to a day to show, so please try again later.",
    wrongDomainRecord: "The domain has a verification record, but with another code. Please copy the code above, and replace the record's value with it.",
    wrongSAMLMetadata: "This isn't the metadata of an identity provider. Please paste the whole XML file that it gives you.",
} satisfies Record<RefusalReason, string>;
