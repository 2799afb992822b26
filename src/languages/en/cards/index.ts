export {activateCardPage} from './activateCardPage';
export {cardPage} from './cardPage';
export {cardTransactions} from './cardTransactions';
export {reportCardLostOrDamaged} from './reportCardLostOrDamaged';
export {tendaraNoAccess} from './tendaraNoAccess';
