import {getDisplayNameError} from '@/components/account/nameRules';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {inPersonalDetails} from '@/libs/actions/settings';
import {updateDisplayName} from '@/libs/actions/User/profile';
import {extractFirstAndLastNameFromAvailableDetails} from '@/libs/model/PersonalDetailsUtils';
import {readMarks} from '@/pages/frames/readMarks';
import {ROUTES} from '@/ROUTES';
import {DisplayNameFormInputIDs as INPUT_IDS} from '@/types/form';
import {NamePage} from './NamePage';

export function DisplayNamePage() {
    const {translate} = useLocalize();
    const details = useCurrentUserPersonalDetails();
    const {firstName, lastName} = extractFirstAndLastNameFromAvailableDetails(details);
    return (
        <NamePage
            {...readMarks(details, inPersonalDetails(details.accountID))('displayName')}
            testID="DisplayNamePage"
            title={translate('profilePage.displayName')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
            formID={KORUNDKEYS.FORMS.DISPLAY_NAME_FORM}
            text={translate('profilePage.displayNameText')}
            fields={[
                {inputID: INPUT_IDS.FIRST_NAME, label: translate('profilePage.firstName'), value: firstName, autoComplete: 'given-name'},
                {inputID: INPUT_IDS.LAST_NAME, label: translate('profilePage.lastName'), value: lastName, autoComplete: 'family-name'},
            ]}
            findError={getDisplayNameError}
            onSave={updateDisplayName}
        />
    );
}
