export {isTextInputFocused} from './isTextInputFocused';
export {NumberWithSymbolForm, type NumberWithSymbolFormHandle, type NumberWithSymbolFormProps} from './NumberWithSymbolForm';
export {SymbolButton} from './SymbolButton';
export {TextInputWithSymbol} from './TextInputWithSymbol';
