export {SplitExpenseEditPage} from './SplitExpenseEditPage';
export {SplitExpensePage} from './SplitExpensePage';
