import {CONST} from '@/CONST';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {updateAutomaticTimezone} from '@/libs/actions/PersonalDetails';
import {inPersonalDetails} from '@/libs/actions/settings';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ROUTES} from '@/ROUTES';

export function TimezoneInitialPage() {
    const {translate} = useLocalize();
    const details = useCurrentUserPersonalDetails();
    const {accountID, timezone = CONST.DEFAULT_TIME_ZONE} = details;
    const ownZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone || timezone.selected;
    return (
        <ConnectionLayout
            testID="TimezoneInitialPage"
            title={translate('timezonePage.timezone')}
            text={translate('timezonePage.text')}
            backTo={ROUTES.SETTINGS_PROFILE.getRoute()}
        >
            <SettingSwitch
                title={translate('timezonePage.automatic')}
                subtitle={translate('timezonePage.automaticText')}
                isActive={!!timezone.automatic}
                onToggle={(automatic) => updateAutomaticTimezone({automatic, selected: automatic ? ownZone() : timezone.selected}, accountID)}
            />
            <SettingRow
                {...readMarks(details, inPersonalDetails(accountID))('timezone')}
                description={translate('timezonePage.timezone')}
                title={timezone.selected}
                route={ROUTES.SETTINGS_TIMEZONE_SELECT}
            />
        </ConnectionLayout>
    );
}
