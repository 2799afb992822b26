export {WideRHPContextProvider} from './WideRHPContextProvider';
