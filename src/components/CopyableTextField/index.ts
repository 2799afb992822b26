export {CopyableTextField, type CopyableTextFieldProps} from './CopyableTextField';
