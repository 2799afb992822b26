export {type Choice, RadioButtons, type RadioButtonsProps} from './RadioButtons';
