import {getLegalNameError} from '@/components/account/nameRules';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateLegalName} from '@/libs/actions/User/profile';
import {ROUTES} from '@/ROUTES';
import {LegalNameFormInputIDs as INPUT_IDS} from '@/types/form';
import {NamePage} from './NamePage';
import {type PrivatePageProps, withPrivateDetails} from './privatePages';

function LegalName({details: {legalFirstName = '', legalLastName = ''}, marks}: PrivatePageProps) {
    const {translate} = useLocalize();
    return (
        <NamePage
            {...marks('legalFirstName', 'legalLastName')}
            testID="LegalNamePage"
            title={translate('profilePage.legalName')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
            formID={KORUNDKEYS.FORMS.LEGAL_NAME_FORM}
            text={translate('profilePage.legalNameText')}
            fields={[
                {
                    inputID: INPUT_IDS.LEGAL_FIRST_NAME,
                    label: translate('privatePersonalDetails.legalFirstName'),
                    value: legalFirstName,
                    autoComplete: 'given-name',
                },
                {
                    inputID: INPUT_IDS.LEGAL_LAST_NAME,
                    label: translate('privatePersonalDetails.legalLastName'),
                    value: legalLastName,
                    autoComplete: 'family-name',
                },
            ]}
            findError={getLegalNameError}
            onSave={updateLegalName}
        />
    );
}

export const LegalNamePage = withPrivateDetails(LegalName);
