import {getDisplayNameError} from '@/components/account/nameRules';
import {LoadingPage} from '@/components/kit/layout/LoadingPage';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {inPersonalDetails} from '@/libs/actions/settings';
import {updateDisplayName} from '@/libs/actions/User/profile';
import {extractFirstAndLastNameFromAvailableDetails} from '@/libs/model/PersonalDetailsUtils';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {ROUTES} from '@/ROUTES';
import {DisplayNameFormInputIDs as INPUT_IDS} from '@/types/form';
import {NamePage} from './NamePage';

export function DisplayNamePage() {
    const {translate} = useLocalize();
    const details = useCurrentUserPersonalDetails();
    const [isLoadingApp = true] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const {firstName, lastName} = extractFirstAndLastNameFromAvailableDetails(details);
    const title = translate('profilePage.displayName');
    const backTo = ROUTES.SETTINGS_PROFILE.getRoute();
    // Both names are saved together, so one that isn't known yet would be lost.
    if (!details.login && isLoadingApp) {
        return <LoadingPage title={title} onBackButtonPress={() => Navigation.goBack(backTo)} />;
    }
    return (
        <NamePage
            {...readMarks(details, inPersonalDetails(details.accountID))('displayName')}
            testID="DisplayNamePage"
            title={title}
            backTo={backTo}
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
