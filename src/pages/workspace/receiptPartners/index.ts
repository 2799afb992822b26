export {ChangeReceiptBillingAccountPage} from './ChangeReceiptBillingAccountPage';
export {EditInviteReceiptPartnerPolicyPage} from './EditInviteReceiptPartnerPolicyPage';
export {InviteReceiptPartnerPolicyPage} from './InviteReceiptPartnerPolicyPage';
export {WorkspaceReceiptPartnersPage} from './WorkspaceReceiptPartnersPage';
