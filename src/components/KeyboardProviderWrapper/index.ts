export {KeyboardProviderWrapper} from './KeyboardProviderWrapper';
