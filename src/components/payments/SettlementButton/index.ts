export {AnimatedSettlementButton} from './AnimatedSettlementButton';
export {ConfirmedStep} from './ConfirmedStep';
export {SettlementButton} from './SettlementButton';
export type {OnPay, PaymentOption, SettlementButtonProps} from './types';
export {usePaymentOptions} from './usePaymentOptions';
export {useSelectPayment} from './useSelectPayment';
