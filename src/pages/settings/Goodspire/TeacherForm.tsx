import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {type FormInputErrors, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {FormKey} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage, type PanelPageProps} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {type IKnowATeacherForm, TeacherFormInputIDs as INPUT_IDS} from '@/types/form';

type TeacherFormProps = Pick<PanelPageProps, 'testID' | 'title' | 'needsConnection'> & {
    formID: FormKey<IKnowATeacherForm>;
    text: string;
    /** Of the three fields. */
    labels: Record<'firstName' | 'lastName' | 'partnerUserID', string>;
    submitText: string;
    /** All that is wrong with a field. */
    listErrors: (inputID: keyof IKnowATeacherForm & string, value: string, translate: Translate) => ReadonlyArray<string | false | undefined>;
    onSubmit: (person: Record<'firstName' | 'lastName' | 'partnerUserID', string>) => void;
};

const FIELDS = Object.values(INPUT_IDS);

export const getLengthError = (name: string, translate: Translate) =>
    name.length > CONST.NAME.MAX_LENGTH && translate('common.error.characterLimitExceedCounter', name.length, CONST.NAME.MAX_LENGTH);

/** Tells the charity of a person: their name, and how to reach them. */
export function TeacherForm({formID, text, labels, submitText, listErrors, onSubmit, ...page}: TeacherFormProps) {
    const styles = useThemeStyles();
    const {inputCallbackRef} = useAutoFocusInput();
    return (
        <PanelPage {...page} backTo={ROUTES.SETTINGS_GOODSPIRE}>
            <EditForm<IKnowATeacherForm>
                formID={formID}
                submitButtonText={submitText}
                validate={(values, translate) => {
                    const errors: FormInputErrors<IKnowATeacherForm> = {};
                    for (const inputID of FIELDS) {
                        errors[inputID] = listErrors(inputID, values[inputID]?.trim() ?? '', translate)
                            .filter(Boolean)
                            .join('\n');
                    }
                    return errors;
                }}
                onSubmit={({firstName = '', lastName = '', partnerUserID = ''}) =>
                    onSubmit({firstName: firstName.trim(), lastName: lastName.trim(), partnerUserID: partnerUserID.trim()})
                }
            >
                <Text style={[styles.textSupportingNormal, styles.pb5]}>{text}</Text>
                {FIELDS.map((inputID, index) => (
                    <InputWrapper
                        key={inputID}
                        ref={index === 0 ? inputCallbackRef : undefined}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={labels[inputID]}
                        containerStyles={styles.pb5}
                        {...(inputID === INPUT_IDS.PARTNER_USER_ID
                            ? {inputMode: CONST.INPUT_MODE.EMAIL, autoCapitalize: 'none', autoCorrect: false}
                            : {autoCapitalize: 'words'})}
                    />
                ))}
            </EditForm>
        </PanelPage>
    );
}
