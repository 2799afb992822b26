export {AnimatedSettlementButton} from './AnimatedSettlementButton';
export {ConfirmedStep} from './ConfirmedStep';
export {SettlementButton} from './SettlementButton';
export type {OnPay} from './types';
export {usePaymentOptions} from './usePaymentOptions';
export {useSelectPayment} from './useSelectPayment';
