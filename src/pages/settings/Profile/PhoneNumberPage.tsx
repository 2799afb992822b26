import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updatePhoneNumber} from '@/libs/actions/User/profile';
import {formatE164PhoneNumber, getPhoneLogin, getPhoneNumberWithoutSpecialChars, validateNumber} from '@/libs/text/LoginUtils';
import {ValuePage} from '@/pages/frames/ValuePage';
import {ROUTES} from '@/ROUTES';
import {PERSONAL_DETAILS_FORM_INPUT_IDS as INPUT_IDS} from '@/types/form';
import {type PrivatePageProps, withPrivateDetails} from './privatePages';

function PhoneNumber({details: {phoneNumber = ''}, marks}: PrivatePageProps) {
    const {translate} = useLocalize();
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    return (
        <ValuePage
            {...marks('phoneNumber')}
            testID="PhoneNumberPage"
            title={translate('common.phoneNumber')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
            formID={KORUNDKEYS.FORMS.PHONE_NUMBER_FORM}
            inputID={INPUT_IDS.PHONE_NUMBER}
            label={translate('common.phoneNumber')}
            value={phoneNumber}
            inputProps={{inputMode: 'tel', autoComplete: 'tel'}}
            findError={(typed) => {
                if (!typed) {
                    return translate('common.error.fieldRequired');
                }
                return validateNumber(getPhoneLogin(typed, countryCode)) ? undefined : translate('common.error.phoneNumber');
            }}
            onSave={(typed) => updatePhoneNumber(formatE164PhoneNumber(getPhoneNumberWithoutSpecialChars(typed), countryCode) ?? typed)}
        />
    );
}

export const PhoneNumberPage = withPrivateDetails(PhoneNumber);
