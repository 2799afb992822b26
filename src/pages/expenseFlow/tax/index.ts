export {IOURequestStepTaxAmountPage} from './IOURequestStepTaxAmountPage';
export {IOURequestStepTaxRatePage} from './IOURequestStepTaxRatePage';
