export {AssignedCardList, PaymentMethodList} from './PaymentMethodList';
export {dismissError, isAccountInSetupState, PaymentMethodListItem} from './PaymentMethodListItem';
export type {AssignedCardPress, PaymentMethodPress} from './types';
