import {DatePicker} from '@/components/DatePicker';
import {InputWrapper} from '@/components/Form';
import {KORUNDKEYS} from '@/KORUNDKEYS';
export const probe = (
    <>
        <InputWrapper InputComponent={DatePicker} inputID="a" label="x" shouldSaveDraft minDate={new Date()} />
        <DatePicker formID={KORUNDKEYS.FORMS.PERSONAL_DETAILS_FORM} inputID="dob" />
    </>
);
