/*
 * Books a call with a guide in two steps: one page picks a day and time, the other shows the
 * choice and confirms it. The first loads a report's schedule, groups its slots by day in the
 * user's time zone and saves the pick as a draft. The second reads that stored draft instead of
 * receiving the slot through its route, so the draft has to be saved before navigating. Both pages
 * use the same time zone rule, which keeps the displayed times consistent.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {isEmptyObject} from '@/common/isEmptyObject';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem, MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {CalendarPicker, formatDay} from '@/components/kit/pickers/CalendarPicker';
import {ErrorMessageRow} from '@/components/kit/status/ErrorMessageRow';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, useKorund} from '@/korund';
import {confirmBooking, getGuideCallAvailabilitySchedule, saveBookingDraft} from '@/libs/actions/OnboardingFlow/guideCall';
import {getAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {formatToLocalTime, formatToLongDateWithWeekday, getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {ROUTES} from '@/ROUTES';
import type {CallSchedule, ReportNameValuePairs} from '@/types';
import {AvailableBookingDay} from './AvailableBookingDay';

type CallPageProps = {route: {params: {reportID: string}}};

/**
 * Narrows the report's name-value pairs to the schedule, the one part the page reads. Being a
 * module constant, it passes the same selector object on every render.
 */
const SCHEDULE = {selector: (pairs: ReportNameValuePairs | undefined) => pairs?.calendlySchedule};

/**
 * The zone selected in the user's details comes first; if it is missing, the device's own zone is
 * used, so callers always have a zone to format with.
 */
function useOwnTimezone(): string {
    const {timezone} = useCurrentUserPersonalDetails();
    return timezone?.selected ?? Intl.DateTimeFormat().resolvedOptions().timeZone;
}

/** The free times by the day on which they are where the user is. */
function groupByDay(schedule: CallSchedule | undefined, timezone: string) {
    // Each slot gets a copy of its guide's other fields, so a time button has everything needed
    // for the draft. Two guides with three slots each become six entries.
    const slots = (schedule?.guides ?? []).flatMap(({timeSlots, ...guide}) => timeSlots.map((slot) => ({...slot, ...guide})));
    // Compares the start times as text, which is chronological as long as they share one format
    // and offset. flatMap has built a new array, so sorting in place leaves the stored schedule
    // untouched.
    slots.sort((a, b) => a.startTime.localeCompare(b.startTime));
    const slotsByDay = new Map<string, typeof slots>();
    for (const slot of slots) {
        // The day depends on the viewer's zone: a slot at 23:30 UTC on Monday is 01:30 on Tuesday
        // for someone two hours ahead, and is listed under Tuesday.
        const day = formatDay(getLocalDateFromDatetime(slot.startTime, timezone));
        // Appending keeps the sorted order within the day, and slots of different guides end up in
        // the same list.
        slotsByDay.set(day, [...(slotsByDay.get(day) ?? []), slot]);
    }
    return slotsByDay;
}

/** Chooses when to talk to a specialist. */
export function ScheduleCallPage({route}: CallPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = route.params;
    const timezone = useOwnTimezone();
    const [schedule] = useKorund(memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID), SCHEDULE);
    const [draft] = useKorund(KORUNDKEYS.SCHEDULE_CALL_DRAFT);
    // Requests the schedule again when the page is reused for another report.
    useEffect(() => getGuideCallAvailabilitySchedule(reportID), [reportID]);

    const slotsByDay = groupByDay(schedule, timezone);
    const days = [...slotsByDay.keys()];
    // The drafted day counts only if it belongs to this report and still has free slots; otherwise
    // the earliest day is taken. With Tuesday in the draft but slots left on Wednesday and
    // Thursday, Wednesday is shown. Without any slots this is undefined.
    const day = draft?.reportID === reportID && draft.date && slotsByDay.has(draft.date) ? draft.date : days[0];
    // The time part makes JavaScript read the text as local midnight. A bare date would be read as
    // UTC midnight and fall on the previous day west of Greenwich.
    const toDate = (text: string) => new Date(`${text}T00:00:00`);

    // A schedule that is missing, or has no explicit isLoading of false, counts as still loading
    // while no day is known. After loading, the message about no times appears only if there are
    // no errors either, so a failed request is not presented as a full calendar.
    return (
        <PanelPage
            testID="ScheduleCallPage"
            title={translate('scheduledCall.book.title')}
            backTo={ROUTES.REPORT_WITH_ID_DETAILS.getRoute(reportID)}
            needsConnection
        >
            {!day && schedule?.isLoading !== false ? (
                <FullScreenLoadingIndicator />
            ) : (
                <ScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap4]}>
                    <ErrorMessageRow errors={schedule?.errors} />
                    {day ? (
                        <>
                            <Text style={styles.textSupporting}>{translate('scheduledCall.book.description')}</Text>
                            <View style={styles.mhn5}>
                                <CalendarPicker
                                    value={day}
                                    minDate={toDate(days[0] ?? day)}
                                    maxDate={toDate(days.at(-1) ?? day)}
                                    selectableDates={days}
                                    DayComponent={AvailableBookingDay}
                                    onSelected={(date) => saveBookingDraft({reportID, date})}
                                />
                            </View>
                            <RenderHTML html={translate('scheduledCall.book.slots', {date: formatToLongDateWithWeekday(toDate(day))})} />
                            <View style={[styles.flexRow, styles.flexWrap, styles.gap2]}>
                                {slotsByDay.get(day)?.map(({startTime, scheduleURL, accountID, email}) => (
                                    <Button
                                        key={scheduleURL}
                                        text={formatToLocalTime(getLocalDateFromDatetime(startTime, timezone))}
                                        onPress={() => {
                                            // Stores day and not the drafted date, since day may
                                            // be the fallback. The draft now holds the guide and
                                            // time slot without which the confirmation page is not
                                            // allowed.
                                            saveBookingDraft({reportID, date: day, timeSlot: startTime, guide: {scheduleURL, accountID, email}});
                                            Navigation.navigate(ROUTES.SCHEDULE_CALL_CONFIRMATION.getRoute(reportID));
                                        }}
                                    />
                                ))}
                            </View>
                            <Text style={styles.textLabelSupporting}>{translate('scheduledCall.timezone', {timezone})}</Text>
                        </>
                    ) : (
                        isEmptyObject(schedule?.errors) && <Text style={styles.textSupporting}>{translate('scheduledCall.noTimes')}</Text>
                    )}
                </ScrollView>
            )}
        </PanelPage>
    );
}

/**
 * Shows the drafted call and books it on confirmation, together with the user's own details and
 * time zone. Access requires both a guide and a time slot in the draft, so opening this page
 * without having picked a time is not allowed.
 */
export function ScheduleCallConfirmationPage({route}: CallPageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {reportID} = route.params;
    const timezone = useOwnTimezone();
    const ownDetails = useCurrentUserPersonalDetails();
    const [draft] = useKorund(KORUNDKEYS.SCHEDULE_CALL_DRAFT);
    // A missing draft leaves both values undefined, which the optional accesses below and the
    // access check rely on.
    const {guide, timeSlot} = draft ?? {};
    // Looked up again when the guide's account changes. If no display name is found, the email
    // becomes the title and the description stays empty, so the address is not shown twice.
    const guideDetails = useComputed(() => getPersonalDetail(guide?.accountID), [guide?.accountID]);
    // Converted with the same zone as on the previous page, so the time shown matches the button
    // that was pressed.
    const time = timeSlot ? getLocalDateFromDatetime(timeSlot, timezone) : undefined;
    return (
        <PanelPage
            testID="ScheduleCallConfirmationPage"
            title={translate('scheduledCall.confirmation.title')}
            backTo={ROUTES.SCHEDULE_CALL_BOOK.getRoute(reportID)}
            isAllowed={!!guide && !!time}
        >
            <ScrollView>
                <Text style={[styles.textSupporting, styles.ph5, styles.pb3]}>{translate('scheduledCall.confirmation.description')}</Text>
                <MenuItem
                    label={translate('scheduledCall.confirmation.setupSpecialist')}
                    title={guideDetails?.displayName ?? guide?.email}
                    description={guideDetails?.displayName ? guide?.email : undefined}
                    icon={getAvatar({accountID: guide?.accountID, avatarSource: guideDetails?.avatar})}
                    iconType="avatar"
                    interactive={false}
                />
                <MenuItemWithTopDescription
                    description={translate('scheduledCall.confirmation.dateTime')}
                    title={time && `${formatToLongDateWithWeekday(time)}, ${formatToLocalTime(time)}`}
                    helperText={translate('scheduledCall.timezone', {timezone})}
                    interactive={false}
                />
                <MenuItemWithTopDescription
                    description={translate('scheduledCall.confirmation.meetingLength')}
                    title={translate('scheduledCall.confirmation.minutes')}
                    interactive={false}
                />
            </ScrollView>
            <FixedFooter>
                <Button
                    success
                    large
                    pressOnEnter
                    text={translate('scheduledCall.confirm')}
                    onPress={() => draft && confirmBooking(draft, ownDetails, timezone)}
                />
            </FixedFooter>
        </PanelPage>
    );
}
