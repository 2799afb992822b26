export {NumberWithSymbolForm, type NumberWithSymbolFormHandle, type NumberWithSymbolFormProps} from './NumberWithSymbolForm';
