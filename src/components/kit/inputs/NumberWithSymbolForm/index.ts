export {isTextInputFocused} from './isTextInputFocused';
export {NumberWithSymbolForm, type NumberWithSymbolFormHandle, type NumberWithSymbolFormProps} from './NumberWithSymbolForm';
export {SymbolButton, type SymbolButtonProps} from './SymbolButton';
export {TextInputWithSymbol, type TextInputWithSymbolProps} from './TextInputWithSymbol';
