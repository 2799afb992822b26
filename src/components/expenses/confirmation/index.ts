export {MoneyRequestConfirmationList} from './MoneyRequestConfirmationList';
export type {MoneyRequestConfirmationListProps, PaymentType} from './types';
