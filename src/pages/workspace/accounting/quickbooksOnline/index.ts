export {QuickbooksAutoSyncPage} from './QuickbooksAutoSyncPage';
export {QuickbooksOutOfPocketExpenseAccountSelectPage} from './QuickbooksOutOfPocketExpenseAccountSelectPage';
