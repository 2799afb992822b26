export {KeyboardDismissibleFlatListContextProvider} from './KeyboardDismissibleFlatListContextProvider';
