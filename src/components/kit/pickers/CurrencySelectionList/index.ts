export {CurrencySelectionList, type CurrencySelectionListProps} from './CurrencySelectionList';
export type {CurrencyListItem} from './currencyOptions';
export {getMatchScore} from './getMatchScore';
