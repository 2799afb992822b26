export {BaseTextInput} from './BaseTextInput';
export {TextInput, type TextInputProps} from './TextInput';
export {TextInputClearButton, type TextInputClearButtonProps} from './TextInputClearButton';
export {TextInputLabel, type TextInputLabelProps} from './TextInputLabel';
export type {BaseTextInputProps, TextInputKind, TextInputRef} from './types';
