export {PaymentCardForm} from './PaymentCardForm';
