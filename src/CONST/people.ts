import {LEDGERRA_DOMAIN} from './urls';

/** Accounts of the system itself. The server creates them with these IDs. */
const ACCOUNT_ID = {
    /** The support assistant. */
    DOVETTA: 1,
    NOTIFICATIONS: 2,
    RECEIPTS: 3,
    /** Receives the expenses of the guided test drive. */
    PROBEWICK: 4,
    GUIDES: 5,
    QA: 6,
} as const;

const SYSTEM_EMAIL = {
    DOVETTA: `dovetta@${LEDGERRA_DOMAIN}`,
    NOTIFICATIONS: `notifications@${LEDGERRA_DOMAIN}`,
    RECEIPTS: `receipts@${LEDGERRA_DOMAIN}`,
    PROBEWICK: `probewick@${LEDGERRA_DOMAIN}`,
    GUIDES: `guides@${LEDGERRA_DOMAIN}`,
    QA: `qa@${LEDGERRA_DOMAIN}`,
} as const;

/** The calendar bot. It has an ordinary account. */
const HORAVEL = `horavel@${LEDGERRA_DOMAIN}`;

/** Nobody behind them could be paid, invited or given work. */
const SERVICE_EMAILS: readonly string[] = [...Object.values(SYSTEM_EMAIL), HORAVEL];

export const peopleConstants = {
    /** The creatures for people without a picture. There is a drawing for each in styles/avatars. */
    PRESET_AVATAR: {PREFIX: 'default-avatar_', COUNT: 24},
    ACCOUNT_ID,
    LEDGERRA_ACCOUNT_IDS: Object.values(ACCOUNT_ID),
    /** Nobody can mention these. */
    RESTRICTED_ACCOUNT_IDS: [ACCOUNT_ID.NOTIFICATIONS],

    EMAIL: {
        ...SYSTEM_EMAIL,
        HORAVEL,
        LEDGERRA_EMAIL_DOMAIN: `@${LEDGERRA_DOMAIN}`,
        GUIDES_DOMAIN: `team.${LEDGERRA_DOMAIN}`,
        /** End of the addresses of test accounts. */
        QA_DOMAIN: `@qa.${LEDGERRA_DOMAIN}`,
    },
    LEDGERRA_EMAILS: SERVICE_EMAILS,
    /** The system's addresses as keys, as the people pickers want logins to leave out. */
    LEDGERRA_EMAILS_OBJECT: Object.fromEntries(SERVICE_EMAILS.map((email) => [email, true])) as Readonly<Record<string, true>>,
    RESTRICTED_EMAILS: [SYSTEM_EMAIL.NOTIFICATIONS],
    /** The mail domain of our own people. */
    LEDGERRA_PARTNER_NAME: LEDGERRA_DOMAIN,

    SMS: {
        /** A phone number becomes a login with this after it. */
        DOMAIN: `@sms.${LEDGERRA_DOMAIN}`,
        /** Receipts can be texted to this number in the US. */
        RECEIPT_SHORT_CODE: '73742',
    },
    /** Telephone code for numbers that are typed without one. */
    DEFAULT_COUNTRY_CODE: 1,

    DOVETTA_DISPLAY_NAME: 'Dovetta',
    DISPLAY_NAME: {
        MAX_LENGTH: 50,
        /** Nobody may pass for the system. */
        RESERVED_NAMES: ['Ledgerra', 'Dovetta'],
        LEDGERRA_DOVETTA: 'Ledgerra Dovetta',
    },
    PRONOUNS: {
        /** Stored pronouns that begin with this end with a translation key. */
        PREFIX: '__predefined_',
    },
    DEFAULT_TIME_ZONE: {automatic: true, selected: 'America/Los_Angeles'},

    /** When a status goes away by itself. */
    CUSTOM_STATUS_TYPES: {
        NEVER: 'never',
        THIRTY_MINUTES: 'thirtyMinutes',
        ONE_HOUR: 'oneHour',
        AFTER_TODAY: 'afterToday',
        AFTER_WEEK: 'afterWeek',
        CUSTOM: 'custom',
    },

    /** A charity whose teachers can ask for help in a public room. */
    CLASSMEND: {
        POLICY_NAME: 'Classmend',
        PUBLIC_ROOM_NAME: '#classmend',
        PROD_POLICY_ID: 'C1A55E0D0000001A',
        TEST_POLICY_ID: 'C1A55E0D0000002B',
        PROD_PUBLIC_ROOM_ID: '7265000000000001',
        TEST_PUBLIC_ROOM_ID: '7265000000000002',
    },

    REFERRAL_PROGRAM: {
        CONTENT_TYPES: {
            SUBMIT_EXPENSE: 'submitExpense',
            START_CHAT: 'startChat',
            PAY_SOMEONE: 'paySomeone',
            REFER_FRIEND: 'referralFriend',
            SHARE_CODE: 'shareCode',
        },
        LEARN_MORE_LINK: `https://help.${LEDGERRA_DOMAIN}/account/referral-program`,
    },
} as const;
