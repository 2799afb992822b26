export {MoneyRequestReceiptView} from './MoneyRequestReceiptView';
export {MoneyRequestView} from './MoneyRequestView';
export {MoneyRequestViewReportFields} from './MoneyRequestViewReportFields';
export {ViolationMessages} from './ViolationMessages';
