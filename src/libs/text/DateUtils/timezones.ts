import {tzName, tzOffset} from '@date-fns/tz';
import {CONST} from '@/CONST';
import {RENAMED_TIMEZONES, TIMEZONES} from './timezoneNames';

export {TIMEZONES} from './timezoneNames';

const hasSameClock = (zone: string, other: string) => {
    const year = new Date().getFullYear();
    // Two zones that agree in winter and in summer agree all year round.
    return [0, 6].every((month) => {
        const date = new Date(Date.UTC(year, month, 1));
        return tzOffset(zone, date) === tzOffset(other, date);
    });
};

/** Devices know names that the app does not offer ("Asia/Calcutta", "US/Pacific"). Those become a zone with the same clock. */
export function formatToSupportedTimezone<Timezone extends {selected?: string}>(timezone: Timezone): Timezone {
    const {selected} = timezone;
    if (!selected || TIMEZONES.includes(selected)) {
        return timezone;
    }
    const supported = RENAMED_TIMEZONES[selected] ?? TIMEZONES.find((zone) => hasSameClock(selected, zone)) ?? CONST.DEFAULT_TIME_ZONE.selected;
    return {...timezone, selected: supported};
}

const knownZones = new Map<string, boolean>();

/**
 * The zone, if this device knows it. People choose their zones on other devices, and an old phone has never heard of
 * "Europe/Kyiv": its formatters throw.
 */
export function getKnownTimezone(timezone: string | undefined): string | undefined {
    if (!timezone) {
        return undefined;
    }
    if (!knownZones.has(timezone)) {
        knownZones.set(timezone, !Number.isNaN(tzOffset(timezone, new Date())));
    }
    return knownZones.get(timezone) ? timezone : undefined;
}

/** The short name of a zone at a moment, with summer time: "PDT", "GMT+2". Empty for a zone that this device doesn't know. */
export function getZoneAbbreviation(date: Date, timezone: string): string {
    return getKnownTimezone(timezone) ? tzName(timezone, date, 'short') : '';
}
