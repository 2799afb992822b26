export {FormElement, type FormElementProps} from './FormElement';
