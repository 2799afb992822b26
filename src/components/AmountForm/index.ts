export {AmountForm, type AmountFormProps} from './AmountForm';
