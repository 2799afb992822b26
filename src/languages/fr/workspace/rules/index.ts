export {distanceRates} from './distanceRates';
export {invoices} from './invoices';
export {perDiem} from './perDiem';
export {receiptPartners} from './receiptPartners';
export {reportFields} from './reportFields';
export {reports} from './reports';
export {rules} from './rules';
