export const dateConstants = {
    /** Patterns of the date library. */
    DATE: {
        /** A day, as forms and the server write it. */
        FNS_FORMAT_STRING: 'yyyy-MM-dd',
        /** A moment in the store. Always as long, so that text order is time order. */
        FNS_DB_FORMAT_STRING: 'yyyy-MM-dd HH:mm:ss.SSS',
        FNS_DATE_TIME_FORMAT_STRING: 'yyyy-MM-dd HH:mm:ss',
        FNS_TIMEZONE_FORMAT_STRING: "yyyy-MM-dd'T'HH:mm:ssXXX",
        LOCAL_TIME_FORMAT: 'h:mm a',
        YEAR_MONTH_FORMAT: 'yyyyMM',
        MONTH_FORMAT: 'MMMM',
        MONTH_DAY_ABBR_FORMAT: 'MMM d',
        MONTH_DAY_YEAR_ABBR_FORMAT: 'MMM d, yyyy',
        MONTH_DAY_YEAR_FORMAT: 'MMMM d, yyyy',
        LONG_DATE_FORMAT_WITH_WEEKDAY: 'eeee, MMMM d, yyyy',
    },
    /** Monday. Sunday is 0. */
    WEEK_STARTS_ON: 1,
    CALENDAR_PICKER: {
        MIN_YEAR: 1900,
        MAX_YEAR: 2100,
        MIN_DATE: new Date(1900, 0, 1),
        MAX_DATE: new Date(2100, 11, 31),
    },
} as const;
