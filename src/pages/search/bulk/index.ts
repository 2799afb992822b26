export {SearchHoldReasonPage, SearchRejectReasonPage} from './reasonPages';
export {SearchTransactionsChangeReport} from './SearchTransactionsChangeReport';
