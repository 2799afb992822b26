export {bankAccount} from './bankAccount';
export {card} from './card';
export {companyCards} from './companyCards';
export {ledgerraCard} from './ledgerraCard';
