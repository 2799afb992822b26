export {DeleteExpenseRow} from './DeleteExpenseRow';
export {MoneyRequestHeader} from './MoneyRequestHeader';
export {TrackedExpenseRows} from './TrackedExpenseRows';
