export {Checkbox, type CheckboxProps} from './Checkbox';
export {CheckboxMark} from './CheckboxMark';
