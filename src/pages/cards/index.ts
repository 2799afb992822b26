export {ActivatePhysicalCardPage} from './ActivatePhysicalCardPage';
export {CardAddressPage} from './CardAddressPage';
export {LedgerraCardPage} from './card/LedgerraCardPage';
export {LedgerraCardVerifyAccountPage} from './card/LedgerraCardVerifyAccountPage';
export {ReportVirtualCardFraudConfirmationPage, ReportVirtualCardFraudPage, ReportVirtualCardFraudVerifyAccountPage} from './fraud/fraudPages';
export {
    LedgerraCardMissingDetailsMagicCodePage,
    LedgerraCardMissingDetailsPage,
    MissingPersonalDetails,
    MissingPersonalDetailsMagicCodePage,
} from './holder/missingDetailsPages';
export {ReportCardLostConfirmMagicCodePage, ReportCardLostPage} from './lost/lostPages';
