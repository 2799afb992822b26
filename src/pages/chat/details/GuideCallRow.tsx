import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {cancelBooking, rescheduleBooking} from '@/libs/actions/OnboardingFlow/guideCall';
import {isAdminRoom} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {datetimeToCalendarTime, getDBTime} from '@/libs/text/DateUtils';
import {ROUTES} from '@/ROUTES';
import type {Report, ReportNameValuePairs} from '@/types';

const ICONS = ['CalendarSolid', 'Trashcan', 'Phone'] as const;

/** The next call that was booked here and not called off. */
const NEXT_CALL = {
    selector: (pairs: ReportNameValuePairs | undefined) =>
        pairs?.calendlyCalls?.findLast(({eventTime, status}) => status !== 'cancelled' && eventTime > getDBTime()),
};

/** A call with the specialist who helps to set up the workspace. */
export function GuideCallRow({report}: {report: Report}) {
    const {translate} = useLocalize();
    const {timezone} = useCurrentUserPersonalDetails();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const [account] = useKorundWithSnapshot(KORUNDKEYS.ACCOUNT);
    const [call] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, report.reportID), NEXT_CALL);
    if (!isAdminRoom(report) || !account?.guideDetails?.email) {
        return null;
    }
    if (!call) {
        return (
            <MenuItem
                icon={icons.Phone}
                title={translate('scheduledCall.book.title')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.SCHEDULE_CALL_BOOK.getRoute(report.reportID))}
            />
        );
    }
    return (
        <MenuItem
            icon={icons.Phone}
            title={translate('scheduledCall.callScheduled')}
            description={datetimeToCalendarTime(call.eventTime, timezone?.selected, true)}
            interactive={false}
            shouldShowRightComponent
            rightComponent={
                <ThreeDotsMenu
                    shouldSelfPosition
                    menuItems={[
                        {icon: icons.CalendarSolid, text: translate('scheduledCall.reschedule'), onSelected: () => rescheduleBooking(call)},
                        {icon: icons.Trashcan, text: translate('scheduledCall.cancel'), onSelected: () => cancelBooking(call)},
                    ]}
                />
            }
        />
    );
}
