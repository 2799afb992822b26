/*
 * Shows what time it is for another person and keeps that up to date while it is on screen. The
 * text is worked out once for the first render and then every second. The state holds the finished
 * text, so a tick that gives the same text changes nothing on the screen.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {type LocaleContextValue, useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Timers} from '@/libs/base/Timers';
import {formatToDayOfWeek, formatToLocalTime} from '@/libs/text/DateUtils';
import type {PersonalDetails} from '@/types';

const TICK_MS = 1000;

/** With the weekday where that is not the user's own. */
function getLocalTime(timezone: string | undefined, getLocalDate: LocaleContextValue['getLocalDateFromDatetime']): string {
    // Both dates stand for the present moment, one in the other person's zone and one in the
    // user's. If it is Monday evening here and already Tuesday there, the weekday follows the
    // time.
    const theirs = getLocalDate(undefined, timezone);
    const day = formatToDayOfWeek(theirs);
    return day === formatToDayOfWeek(getLocalDate()) ? formatToLocalTime(theirs) : `${formatToLocalTime(theirs)} ${day}`;
}

export function ParticipantLocalTime({participant}: {participant: Pick<PersonalDetails, 'firstName' | 'displayName' | 'timezone'>}) {
    const styles = useThemeStyles();
    const {translate, getLocalDateFromDatetime} = useLocalize();
    // The default replaces a timezone that is missing altogether, not one that merely lacks a
    // selected zone.
    const timezone = (participant.timezone ?? CONST.DEFAULT_TIME_ZONE).selected;
    const [time, setTime] = useState(() => getLocalTime(timezone, getLocalDateFromDatetime));

    // The first tick runs at once, as after a change of zone the state would otherwise show the
    // old zone's time for another second. The cleanup stops the old interval before a new one
    // starts.
    useEffect(() => {
        const tick = () => setTime(getLocalTime(timezone, getLocalDateFromDatetime));
        tick();
        const interval = Timers.register(setInterval(tick, TICK_MS));
        return () => clearInterval(interval);
    }, [timezone, getLocalDateFromDatetime]);

    // An empty first name falls back to the display name. With neither, nothing is drawn.
    const user = participant.firstName || participant.displayName;
    return user ? (
        <Text numberOfLines={1} style={styles.chatItemComposeSecondaryRowSubText}>
            {translate('reportActionCompose.localTime', {user, time})}
        </Text>
    ) : null;
}
