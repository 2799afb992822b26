export {AssignedCardList, PaymentMethodList} from './PaymentMethodList';
export {PaymentMethodListItem} from './PaymentMethodListItem';
export type {AssignedCardPress, PaymentMethodPress} from './types';
