import {Text} from '@/components/kit/basics/Text';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage, type PanelPageProps} from '@/pages/frames/PanelPage';
import type {FieldMarks} from '@/pages/frames/readMarks';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';

type Field<Values> = {inputID: keyof Values & string; label: string; value: string; autoComplete: 'given-name' | 'family-name'};

type NamePageProps<Values extends object> = Omit<PanelPageProps, 'children'> &
    Pick<FieldMarks, 'errors' | 'onCloseError'> & {
        formID: FormKey<Values>;
        text: string;
        fields: readonly [first: Field<Values>, last: Field<Values>];
        findError: (name: string, translate: Translate) => string | undefined;
        onSave: (firstName: string, lastName: string) => void;
    };

/** A first and a last name. */
export function NamePage<Values extends object>({formID, text, fields, findError, errors, onCloseError, onSave, ...page}: NamePageProps<Values>) {
    const styles = useThemeStyles();
    const {inputCallbackRef} = useAutoFocusInput();
    const leaveAfter = useLeaveAfter(page);
    const read = (values: Partial<Values>, inputID: keyof Values) => String(values[inputID] ?? '').trim();
    return (
        <PanelPage {...page}>
            <ErrorMessageRow errors={errors} onDismiss={onCloseError} errorRowStyles={[styles.ph5, styles.pb3]} />
            <EditForm<Values>
                formID={formID}
                validate={(values, translate) =>
                    Object.fromEntries(fields.map(({inputID}) => [inputID, findError(read(values, inputID), translate)])) as FormInputErrors<Values>
                }
                onSubmit={(values) => {
                    const [first, last] = fields.map(({inputID}) => read(values, inputID)) as [string, string];
                    const isChanged = first !== fields[0].value || last !== fields[1].value;
                    leaveAfter(() => (isChanged ? onSave(first, last) : undefined));
                }}
            >
                <Text style={[styles.textSupportingNormal, styles.pb5]}>{text}</Text>
                {fields.map(({inputID, label, value, autoComplete}, index) => (
                    <InputWrapper
                        key={inputID}
                        ref={index === 0 ? inputCallbackRef : undefined}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={label}
                        defaultValue={value}
                        autoComplete={autoComplete}
                        autoCapitalize="words"
                        spellCheck={false}
                        containerStyles={styles.pb5}
                    />
                ))}
            </EditForm>
        </PanelPage>
    );
}
