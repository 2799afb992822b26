/** The phones' script engine formats dates, but it doesn't tell how far a time zone is from UTC. */

const MINUTE_MS = 60_000;
const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "-05:00", worked out from what a clock in the zone shows. */
function readOffset(clock: Intl.DateTimeFormat, date: Date): string {
    const [month = 1, day = 1, year = 0, hour = 0, minute = 0, second = 0] = (clock.format(date).match(/\d+/g) ?? []).map(Number);
    // Some engines call midnight 24 o'clock.
    const shown = Date.UTC(year, month - 1, day, hour % 24, minute, second);
    const offset = Math.round((shown - date.getTime()) / MINUTE_MS);
    const distance = Math.abs(offset);
    return `${offset < 0 ? '-' : '+'}${twoDigits(Math.floor(distance / 60))}:${twoDigits(distance % 60)}`;
}

/** The platform's date formatter, which also understands `timeZoneName: 'longOffset'`. The library of time zones lives on it. */
export function withZoneOffsets(PlatformFormat: typeof Intl.DateTimeFormat): typeof Intl.DateTimeFormat {
    return new Proxy(PlatformFormat, {
        construct(target, [locales, options]: [string | undefined, Intl.DateTimeFormatOptions | undefined]) {
            if (options?.timeZoneName !== 'longOffset') {
                return new target(locales, options);
            }
            const clock = new target('en-US', {
                timeZone: options.timeZone,
                hour12: false,
                year: 'numeric',
                month: 'numeric',
                day: 'numeric',
                hour: 'numeric',
                minute: 'numeric',
                second: 'numeric',
            });
            return {format: (date: Date) => `GMT${readOffset(clock, date)}`};
        },
    });
}

function canTellZoneOffsets(): boolean {
    // Every browser can. Its first formatter takes so long that even this question would hold up the start.
    if (typeof document !== 'undefined') {
        return true;
    }
    try {
        const format = new Intl.DateTimeFormat('en-US', {timeZone: 'America/New_York', timeZoneName: 'longOffset'});
        return format.format(new Date(Date.UTC(2026, 0, 1))).endsWith('GMT-05:00');
    } catch {
        return false;
    }
}

/** Adds the locale formatting that the platform lacks, and leaves alone what it has. */
export function intlPolyfill(): void {
    if (!canTellZoneOffsets()) {
        Intl.DateTimeFormat = withZoneOffsets(Intl.DateTimeFormat);
    }
}
