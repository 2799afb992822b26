export {DeleteExpenseRow} from './DeleteExpenseRow';
export {MoneyRequestHeader} from './MoneyRequestHeader';
