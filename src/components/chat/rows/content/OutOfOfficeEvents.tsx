/*
 * Lists out-of-office events, each as a sentence with a button to remove it. The sentence depends
 * on whether the event has times or just dates, and on how many calendar days it spans. Removal
 * passes the event's id together with the whole list, and goes through interceptAnonymousUser
 * first.
 */
import {differenceInCalendarDays} from 'date-fns';
import {View} from 'react-native';
import {joinTexts} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Translate} from '@/languages';
import {removeEvent} from '@/libs/actions/Report';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {formatToLocalTime, formatToLongDateWithWeekday, getLocalDateFromDatetime} from '@/libs/text/DateUtils';
import type {OOOEvent} from '@/types';

const DATE_LENGTH = 'yyyy-MM-dd'.length;

/**
 * An event without an end counts as ending when it starts. Without a start there is nothing to
 * date, and the bare summary is returned.
 */
export function describeEvent({summary = '', start, end = start}: OOOEvent, timezone: string | undefined, translate: Translate): string {
    if (!start || !end) {
        return summary;
    }
    // A start of ten characters, such as "2030-05-03", is a date alone; anything longer carries a
    // time.
    const isTimed = start.length > DATE_LENGTH;
    // Whole days are read in UTC and not in the user's zone, since midnight UTC is still the day
    // before in zones west of it.
    const [from, to] = [start, end].map((time) => getLocalDateFromDatetime(time, isTimed ? timezone : 'UTC')) as [Date, Date];
    // Both ends count: from 3 May to 5 May the difference is 2, which makes 3 days, and an event
    // within one day gives 1.
    const dayCount = differenceInCalendarDays(to, from) + 1;
    const date = formatToLongDateWithWeekday(to);
    // Only a timed event within a single day shows its hours. One from 22:00 to 02:00 has a
    // dayCount of 2 and gets the wording for full days. In both texts the date is that of the end.
    return isTimed && dayCount === 1
        ? translate('horavel.oooEventSummaryPartialDay', {summary, timePeriod: `${formatToLocalTime(from)} - ${formatToLocalTime(to)}`, date})
        : translate('horavel.oooEventSummaryFullDay', {summary, dayCount, date});
}

export type OutOfOfficeEventsProps = {reportID: string; reportActionID: string; events: readonly OOOEvent[]};

/** When the user is away, as the calendar bot has found it. What is wrong can be taken off the list. */
export function OutOfOfficeEvents({reportID, reportActionID, events}: OutOfOfficeEventsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {timezone} = useCurrentUserPersonalDetails();
    return events.map((event) => {
        // The same sentence is used in the button's accessibility label, so that several remove
        // buttons can be told apart.
        const text = describeEvent(event, timezone?.selected, translate);
        return (
            <View key={event.id} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mt2]}>
                <Text style={styles.flexShrink1}>{text}</Text>
                <Button
                    small
                    text={translate('common.remove')}
                    accessibilityLabel={joinTexts(translate('common.remove'), text)}
                    onPress={() => interceptAnonymousUser(() => removeEvent(reportID, reportActionID, event.id, events))}
                />
            </View>
        );
    });
}
