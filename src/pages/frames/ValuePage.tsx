import type {ReactNode} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {type FormInputComponent, InputWrapper, type InputWrapperProps} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {EditForm} from './EditForm';
import {PanelPage, type PanelPageProps} from './PanelPage';
import type {FieldMarks} from './readMarks';
import {useLeaveAfter} from './useLeaveAfter';

type ValuePageProps<Values extends object, Input extends FormInputComponent> = Omit<PanelPageProps, 'children'> &
    Omit<FieldMarks, 'pendingAction'> & {
        formID: FormKey<Values>;
        inputID: keyof Values & string;
        label: string;
        /** As it stands in the field. Empty for a setting that is off. */
        value: string;
        /** What the value is for, above the field. */
        text?: string;
        /** What an emptied field means, for example. */
        hint?: string;
        /** Below the field, such as examples. */
        footer?: ReactNode;
        /** `AmountForm`, `PercentageForm` or `LongTextInput`, where a line of text won't do. */
        InputComponent?: Input;
        inputProps?: Partial<Omit<InputWrapperProps<Input>, 'InputComponent' | 'inputID'>>;
        findError?: (value: string, translate: Translate) => string | undefined;
        /** The value is saved again when nobody has changed it. */
        shouldSaveUnchanged?: boolean;
        /** Gets the text without blanks around it. `false` keeps the page open. */
        onSave: (value: string) => unknown;
    };

/** Types the value of one setting, and leads back. */
export function ValuePage<Values extends object, Input extends FormInputComponent = typeof TextInput>({
    formID,
    inputID,
    label,
    value,
    text,
    hint,
    footer,
    InputComponent,
    inputProps,
    findError,
    shouldSaveUnchanged = false,
    errors,
    onCloseError,
    onSave,
    ...page
}: ValuePageProps<Values, Input>) {
    const styles = useThemeStyles();
    const {inputCallbackRef} = useAutoFocusInput();
    const leaveAfter = useLeaveAfter(page);
    const readValue = (values: Values) => String(values[inputID] ?? '');
    // Whatever the field is, it takes what every field of a form takes.
    const field = {InputComponent: InputComponent ?? TextInput, inputID, label, defaultValue: value, hint, ref: inputCallbackRef, ...inputProps};
    return (
        <PanelPage {...page}>
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <EditForm<Values>
                formID={formID}
                validate={(values, translate) => {
                    const error = findError?.(readValue(values), translate);
                    return error ? ({[inputID]: error} as Partial<Record<keyof Values & string, string>>) : {};
                }}
                onSubmit={(values) => {
                    const typed = readValue(values);
                    leaveAfter(() => (typed === value && !shouldSaveUnchanged ? undefined : onSave(typed)));
                }}
            >
                {!!text && <Text style={[styles.textSupportingNormal, styles.pb5]}>{text}</Text>}
                <InputWrapper {...(field as unknown as InputWrapperProps<typeof TextInput>)} />
                {footer}
            </EditForm>
        </PanelPage>
    );
}
