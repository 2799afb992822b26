export {FormAlertWithSubmitButton, type FormAlertWithSubmitButtonProps} from './FormAlertWithSubmitButton';
