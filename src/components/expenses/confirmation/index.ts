export {MoneyRequestConfirmationList} from './MoneyRequestConfirmationList';
export type {MoneyRequestConfirmationListProps} from './types';
