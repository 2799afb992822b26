import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {isOwnContactMethod, isPhoneNumber, normalizeContactMethod} from '@/components/account/contactMethodRules';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {referClassmendVolunteer} from '@/libs/actions/User/profile';
import {isValidDisplayName} from '@/libs/text/ValidationUtils';
import {TeacherFormInputIDs as INPUT_IDS} from '@/types/form';
import {getLengthError, TeacherForm} from './TeacherForm';
import {useClassmendIDs} from './useClassmendIDs';

/** Tells the charity of a teacher. */
export function KnowATeacherPage() {
    const {translate} = useLocalize();
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    const {policyID, publicRoomID} = useClassmendIDs();
    return (
        <TeacherForm
            testID="KnowATeacherPage"
            title={translate('classmendPage.iKnowATeacher')}
            formID={KORUNDKEYS.FORMS.I_KNOW_A_TEACHER_FORM}
            text={translate('classmendPage.tellUsWho')}
            submitText={translate('common.submit')}
            labels={{
                firstName: translate('profilePage.firstName'),
                lastName: translate('profilePage.lastName'),
                partnerUserID: translate('classmendPage.emailOrPhone'),
            }}
            listErrors={(inputID, value) => {
                if (inputID !== INPUT_IDS.PARTNER_USER_ID) {
                    return [
                        !value && translate('common.error.fieldRequired'),
                        isValidDisplayName(value) ? getLengthError(value, translate) : translate('personalDetails.error.hasInvalidCharacter'),
                    ];
                }
                if (!value) {
                    return [translate('classmendPage.error.enterPhoneEmail')];
                }
                return [
                    isOwnContactMethod(value, loginList, countryCode) && translate('classmendPage.error.tryDifferentEmail'),
                    !isPhoneNumber(value, countryCode) && !Str.isValidEmail(value) && translate('contacts.genericFailureMessages.invalidContactMethod'),
                ];
            }}
            onSubmit={({partnerUserID, ...names}) =>
                referClassmendVolunteer({...names, partnerUserID: normalizeContactMethod(partnerUserID, countryCode)}, policyID, publicRoomID)
            }
        />
    );
}
