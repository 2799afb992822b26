export {MoneyRequestAction} from './MoneyRequestAction';
export {MoneyRequestReportPreview} from './MoneyRequestReportPreview';
export {TransactionPreview} from './TransactionPreview';
