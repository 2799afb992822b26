import {BaseValidateCodeForm, type ValidateCodeFormProps} from './BaseValidateCodeForm';

/** The form as most pages use it: the system may fill in a code that came as a text message. */
export function ValidateCodeForm(props: ValidateCodeFormProps) {
    return <BaseValidateCodeForm autoComplete="sms-otp" {...props} />;
}
