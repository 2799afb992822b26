import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback} from './errors';
import type {ValueOf} from './utils';

export type Timezone = {
    selected?: string;
    /** The device's own time zone is taken when it changes. */
    automatic?: boolean;
};

export type Status = {
    emojiCode?: string;
    text?: string;
    clearAfter?: string;
};

export type PersonalDetails = OfflineFeedback & {
    accountID: number;
    login?: string;
    displayName?: string;
    firstName?: string;
    lastName?: string;
    avatar?: string;
    avatarThumbnail?: string;
    originalFileName?: string;
    fallbackIcon?: string;
    phoneNumber?: string;
    pronouns?: string;
    timezone?: Timezone;
    status?: Status | null;
    localCurrencyCode?: string;
    validated?: boolean;
    /** Made on the device for somebody whom the server has not told about yet. */
    isOptimisticPersonalDetail?: boolean;
};

/** By account ID. */
export type PersonalDetailsList = Record<string, PersonalDetails | null>;

/** By account ID, the state of loading a profile. */
export type PersonalDetailsMetadata = Record<string, {isLoading?: boolean}>;

export type Address = {
    street?: string;
    street2?: string;
    city?: string;
    state?: string;
    zip?: string;
    country?: string;
    addressLine1?: string;
    addressLine2?: string;
    zipPostCode?: string;
    /** The one in use. */
    current?: boolean;
};

/** What only the person and their payers know. */
export type PrivatePersonalDetails = OfflineFeedback & {
    legalFirstName?: string;
    legalLastName?: string;
    dob?: string;
    phoneNumber?: string;
    addresses?: Address[];
    isLoading?: boolean;
    isValidated?: boolean;
};

/** An address typed to bring somebody in, and the account behind it. */
export type InvitedEmailsToAccountIDs = Record<string, number>;

export type VacationDelegate = OfflineFeedback & {
    creator?: string;
    delegate?: string;
    previousDelegate?: string;
};

/** Has a code, a name or both. */
export type EmojiUsage = {
    code?: string;
    name?: string;
    types?: string[];
    count: number;
    lastUpdatedAt: number;
    keywords?: string[];
};

export type ThemePreference = ValueOf<typeof CONST.THEME>;
export type Locale = ValueOf<typeof CONST.LOCALES>;

/** Where the person was last seen by the map, in degrees. */
export type UserLocation = {
    longitude: number;
    latitude: number;
};

export type UserMetadata = {
    planType?: string;
    role?: string;
    freeTrial?: boolean;
    accountID?: number;
    email?: string;
    errors?: Errors;
};
