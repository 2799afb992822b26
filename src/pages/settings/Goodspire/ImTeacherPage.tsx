import {useEffect, useEffectEvent, useState} from 'react';
import {Str} from '@/common/Str';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {addSchoolPrincipal} from '@/libs/actions/User/profile';
import {generateReportID} from '@/libs/model/ReportUtils';
import {emailSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {isEmailPublicDomain} from '@/libs/text/LoginUtils';
import {isValidPersonName} from '@/libs/text/ValidationUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import {TeacherFormInputIDs as INPUT_IDS} from '@/types/form';
import {getLengthError, TeacherForm} from './TeacherForm';
import {useClassmendIDs} from './useClassmendIDs';

const READ_EMAIL = {selector: emailSelector};
const PICTURES = ['Mailbox'] as const;

/** Only an address of their school tells that somebody teaches there. */
export function ImTeacherUpdateEmailPage() {
    const {translate} = useLocalize();
    const {Mailbox} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <PanelPage testID="ImTeacherUpdateEmailPage" title={translate('classmendPage.iAmATeacher')} backTo={ROUTES.SETTINGS_GOODSPIRE}>
            <ConfirmationPage
                illustration={Mailbox}
                heading={translate('classmendPage.addSchoolEmail')}
                description={translate('classmendPage.addSchoolEmailText')}
                shouldShowButton
                buttonText={translate('classmendPage.contactMethods')}
                onButtonPress={() => Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHODS.getRoute(Navigation.getActiveRoute()))}
            />
        </PanelPage>
    );
}

export function IntroSchoolPrincipalPage() {
    const {translate} = useLocalize();
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [form] = useKorund(KORUNDKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM);
    const {policyID} = useClassmendIDs();
    const [reportID] = useState(generateReportID);
    const [isSubmitted, setIsSubmitted] = useState(false);
    const isLoading = !!form?.isLoading;
    const hasErrors = !!form?.errors;

    const openChat = useEffectEvent(() => {
        if (isSubmitted && !hasErrors) {
            Navigation.dismissModalWithReport({reportID});
        }
    });
    useEffect(() => {
        if (!isLoading) {
            openChat();
        }
    }, [isLoading]);

    return (
        <TeacherForm
            testID="IntroSchoolPrincipalPage"
            title={translate('classmendPage.introducePrincipal')}
            needsConnection
            formID={KORUNDKEYS.FORMS.INTRO_SCHOOL_PRINCIPAL_FORM}
            text={translate('classmendPage.introducePrincipalText')}
            submitText={translate('common.submit')}
            labels={{
                firstName: translate('classmendPage.principalFirstName'),
                lastName: translate('classmendPage.principalLastName'),
                partnerUserID: translate('classmendPage.principalEmail'),
            }}
            listErrors={(inputID, value) => {
                if (inputID !== INPUT_IDS.PARTNER_USER_ID) {
                    const key = inputID === INPUT_IDS.FIRST_NAME ? 'bankAccount.error.firstName' : 'bankAccount.error.lastName';
                    return [isValidPersonName(value) ? getLengthError(value, translate) : translate(key)];
                }
                if (!value) {
                    return [translate('classmendPage.error.enterEmail')];
                }
                return [
                    (!!loginList?.[value.toLowerCase()] || isEmailPublicDomain(value)) && translate('classmendPage.error.tryDifferentEmail'),
                    !Str.isValidEmail(value) && translate('classmendPage.error.enterValidEmail'),
                ];
            }}
            onSubmit={(principal) => {
                setIsSubmitted(true);
                addSchoolPrincipal(principal, policyID, reportID);
            }}
        />
    );
}

/** Teachers introduce their principal, once the app knows their school. */
export function ImTeacherPage() {
    const [email = ''] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    return isEmailPublicDomain(email) ? <ImTeacherUpdateEmailPage /> : <IntroSchoolPrincipalPage />;
}
