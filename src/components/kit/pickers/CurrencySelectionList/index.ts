export {CurrencySelectionList} from './CurrencySelectionList';
export {getMatchScore} from './getMatchScore';
