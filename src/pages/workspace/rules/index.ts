export {RulesMaxExpenseAgePage} from './RulesMaxExpenseAgePage';
