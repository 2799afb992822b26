export {BigNumberPad, type BigNumberPadProps} from './BigNumberPad';
