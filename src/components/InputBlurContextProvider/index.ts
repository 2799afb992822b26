export {InputBlurContextProvider} from './InputBlurContextProvider';
