export type {ValidateCodeFormHandle, ValidateCodeFormProps} from './BaseValidateCodeForm';
export {RequestCodeLink} from './RequestCodeLink';
/** `ValidateCodeActionForm` is the form inside a page that has more on it. */
export {ValidateCodeForm, ValidateCodeForm as ValidateCodeActionForm} from './ValidateCodeForm';
