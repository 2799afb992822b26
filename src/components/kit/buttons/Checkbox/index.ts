export {Checkbox, type CheckboxProps} from './Checkbox';
export {CheckboxMark, type CheckboxMarkProps} from './CheckboxMark';
