/*
 * Lets the person pick when the status ends, from preset periods or a time of their own. The
 * choice stays in this component until it is saved, while an own time lives in the store under its
 * own key, where the pages for date and time can share it. Saving writes the end time into the
 * draft of the status, and StatusPage sends it on with its own save. Nothing here changes the
 * published status.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updateDraftCustomStatus, updateStatusDraftCustomClearAfterDate} from '@/libs/actions/User/profile';
import {Navigation} from '@/libs/Navigation';
import {extractDate, formatWithUTCTimeZone, getDateFromStatusType, getOneHourFromNow} from '@/libs/text/DateUtils';
import {ChoiceList} from '@/pages/frames/ChoiceList';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';
import {getClearAfter, getSelectedStatusType, type StatusType} from './statusTimes';
import {useClearAfterText} from './useClearAfterText';
import {useValidateCustomDate} from './useValidateCustomDate';

const {CUSTOM} = CONST.CUSTOM_STATUS_TYPES;
const WAY_BACK = {backTo: ROUTES.SETTINGS_STATUS};
const TYPES: readonly StatusType[] = Object.values(CONST.CUSTOM_STATUS_TYPES);

/** When the status goes away by itself. */
export function StatusClearAfterPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const describeTime = useClearAfterText();
    const {status} = useCurrentUserPersonalDetails();
    const [draft] = useKorund(KORUNDKEYS.CUSTOM_STATUS_DRAFT);
    const [customTime = ''] = useKorund(KORUNDKEYS.STATUS_DRAFT_CUSTOM_CLEAR_AFTER_DATE);
    const leaveAfter = useLeaveAfter(WAY_BACK);
    const clearAfter = getClearAfter(draft, status);
    const [chosen, setChosen] = useState<StatusType>();
    // A choice made on this page wins. Until there is one, the type is worked out from the time in
    // the draft or the status.
    const type = chosen ?? getSelectedStatusType(clearAfter);
    // The stored own time comes first. Without one, the present end time serves if it is itself a
    // custom one; a preset such as "never" gives an empty text, so it does not pose as an own
    // time.
    const ownTime = customTime || (getSelectedStatusType(clearAfter) === CUSTOM ? clearAfter : '');
    // Own times alone are checked: for a preset the hook gets an empty text, so that a leftover
    // own time that has passed does not count against it.
    const {customDateError, customTimeError, validateCustomDate} = useValidateCustomDate(type === CUSTOM ? ownTime : '');

    // Selecting the custom type for the first time suggests one hour from now. A time set earlier
    // is kept, so switching to a preset and back does not lose it.
    const choose = (next: StatusType) => {
        setChosen(next);
        if (next === CUSTOM && !ownTime) {
            updateStatusDraftCustomClearAfterDate(getOneHourFromNow());
        }
    };
    // Checks again at the press, because a time that was fine when chosen may have passed since.
    // With an error in either part the page stays open and the draft is left alone.
    const save = () => {
        const {dateError, timeError} = validateCustomDate();
        if (!dateError && !timeError) {
            // A preset is turned into a date at this moment, so its period counts from the save
            // and not from the opening of the page. One hour from now stands in if a custom type
            // has no time yet.
            leaveAfter(() => updateDraftCustomStatus({clearAfter: type === CUSTOM ? ownTime || getOneHourFromNow() : getDateFromStatusType(type)}));
        }
    };
    // Stores the time before leaving, since ownTime may so far come from the draft or the status
    // alone. The page for one part then finds a full moment under the key: with 14:30 tomorrow,
    // changing the date has a time to go with it.
    const openPart = (route: string) => () => {
        updateStatusDraftCustomClearAfterDate(ownTime);
        Navigation.navigate(route);
    };

    return (
        <PanelPage {...WAY_BACK} testID="StatusClearAfterPage" title={translate('statusPage.clearAfter')}>
            <Text style={[styles.textSupportingNormal, styles.ph5, styles.pb3]}>{translate('statusPage.clearAfterText')}</Text>
            <ChoiceList
                choices={TYPES.map((one) => ({
                    value: one,
                    label: translate(`statusPage.timePeriods.${one}`),
                    description: describeTime(one === CUSTOM ? ownTime : getDateFromStatusType(one)),
                }))}
                value={type}
                onChoose={choose}
                footer={
                    type === CUSTOM && (
                        <>
                            <MenuItemWithTopDescription
                                description={translate('statusPage.date')}
                                title={formatWithUTCTimeZone(extractDate(ownTime), CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT)}
                                errorText={customDateError && translate(customDateError)}
                                shouldShowRightIcon
                                onPress={openPart(ROUTES.SETTINGS_STATUS_CLEAR_AFTER_DATE)}
                            />
                            <MenuItemWithTopDescription
                                description={translate('statusPage.time')}
                                title={formatWithUTCTimeZone(ownTime, CONST.DATE.LOCAL_TIME_FORMAT)}
                                errorText={customTimeError && translate(customTimeError)}
                                shouldShowRightIcon
                                onPress={openPart(ROUTES.SETTINGS_STATUS_CLEAR_AFTER_TIME)}
                            />
                        </>
                    )
                }
            />
            <FixedFooter>
                <Button success large text={translate('common.save')} onPress={save} />
            </FixedFooter>
        </PanelPage>
    );
}
