import {CONST} from '@/CONST';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {inPersonalDetails} from '@/libs/actions/settings';
import {updatePronouns} from '@/libs/actions/User/profile';
import {readMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {ROUTES} from '@/ROUTES';

const KEYS = ['heHimHis', 'sheHerHers', 'theyThemTheirs', 'eyEmEirs', 'xeXemXyrs', 'zeHirHirs', 'useMyName'] as const;

export function PronounsPage() {
    const {translate} = useLocalize();
    const details = useCurrentUserPersonalDetails();
    const {accountID, pronouns = ''} = details;
    return (
        <SelectionScreen
            {...readMarks(details, inPersonalDetails(accountID))('pronouns')}
            testID="PronounsPage"
            title={translate('profilePage.pronouns')}
            text={translate('profilePage.pronounsText')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
            choices={KEYS.map((key) => ({value: `${CONST.PRONOUNS.PREFIX}${key}`, label: translate(`pronouns.${key}`)}))}
            value={pronouns}
            // The marked ones can be pressed too: that takes them away
            isDefault
            onChoose={(chosen) => updatePronouns(chosen === pronouns ? '' : chosen)}
        />
    );
}
