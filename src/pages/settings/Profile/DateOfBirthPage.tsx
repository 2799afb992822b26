import {subYears} from 'date-fns/subYears';
import {DatePicker} from '@/components/kit/pickers/DatePicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Translate} from '@/languages';
import {updateDateOfBirth} from '@/libs/actions/User/profile';
import {formatWithUTCTimeZone} from '@/libs/text/DateUtils';
import {getAgeRequirementError, isValidPastDate, MAXIMUM_AGE} from '@/libs/text/ValidationUtils';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import {DateOfBirthFormInputIDs as INPUT_IDS} from '@/types/form';
import {type PrivatePageProps, withPrivateDetails} from './privatePages';

/** Few have to go far from here. */
const USUAL_AGE = 35;

function findError(day: string, translate: Translate): string | undefined {
    if (!day) {
        return translate('common.error.fieldRequired');
    }
    return isValidPastDate(day) ? getAgeRequirementError(day, 0, MAXIMUM_AGE) : translate('profilePage.birthdayInFuture');
}

function DateOfBirth({details: {dob = ''}, marks}: PrivatePageProps) {
    const {translate} = useLocalize();
    const today = new Date();
    return (
        <ValuePage
            {...marks('dob')}
            testID="DateOfBirthPage"
            title={translate('privatePersonalDetails.dateOfBirth')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
            formID={KORUNDKEYS.FORMS.DATE_OF_BIRTH_FORM}
            inputID={INPUT_IDS.DOB}
            label={translate('privatePersonalDetails.dateOfBirth')}
            value={dob}
            InputComponent={DatePicker}
            inputProps={{minDate: subYears(today, MAXIMUM_AGE), maxDate: today, opensAt: formatWithUTCTimeZone(subYears(today, USUAL_AGE).toISOString())}}
            findError={findError}
            onSave={updateDateOfBirth}
        />
    );
}

export const DateOfBirthPage = withPrivateDetails(DateOfBirth);
