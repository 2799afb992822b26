export {activateCardPage} from './activateCardPage';
export {cardHolderPage} from './cardHolderPage';
export {cardPage} from './cardPage';
export {cardTransactions} from './cardTransactions';
export {reportCardLostOrDamaged} from './reportCardLostOrDamaged';
export {reportFraudPage} from './reportFraudPage';
export {tendaraNoAccess} from './tendaraNoAccess';
