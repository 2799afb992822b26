export {RadioButtonWithLabel, type RadioButtonWithLabelProps} from './RadioButtonWithLabel';
