export {RadioButtons, type RadioButtonsProps, type RadioChoice} from './RadioButtons';
