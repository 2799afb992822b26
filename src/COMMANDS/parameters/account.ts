/*
 * Maps account commands to the parameters that a request for each must carry. The keys are
 * constants from the read, write and side-effect command tables, imported as types, so nothing
 * here exists at run time. A command with a shape of its own gets its own entry, while commands
 * with a common shape are grouped in a Record over their names. Both maps are then intersected
 * into the one type that is exported.
 */
import type {DelegateRole, FileObject, Locale} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {JsonText, NoParameters, Read, SideEffect, Write} from './shared';

/** Sign-in, sign-out, codes and people who act for the account. The sign-in token is added when a request is sent. */
type SignInParameters = {
    [READ_COMMANDS.BEGIN_SIGNIN]: {email: string};
    /**
     * Callers have to state skipReauthentication here, whereas the support variant below lets them
     * leave it out.
     */
    [READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN]: {authToken: string; skipReauthentication: boolean};
    [READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN]: {authToken: string; skipReauthentication?: boolean};
    /**
     * Only validateCode may be missing. Somebody without a second factor still needs some string
     * in twoFactorAuthCode, and a locale that is not known is passed as null, not left out.
     */
    [WRITE_COMMANDS.SIGN_IN_USER]: {
        email: string;
        validateCode?: string;
        twoFactorAuthCode: string;
        preferredLocale: Locale | null;
        deviceInfo: JsonText;
    };
    /**
     * The same fields as SIGN_IN_USER, except that a numeric account ID stands in place of the
     * email. A field added to one is not added to the other by itself.
     */
    [WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK]: {
        accountID: number;
        validateCode?: string;
        twoFactorAuthCode: string;
        preferredLocale: Locale | null;
        deviceInfo: JsonText;
    };
    [WRITE_COMMANDS.SIGN_UP_USER]: {email?: string; preferredLocale: Locale | null};
    [SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT]: {
        /** The token that is to end. It may be another than the one in use. */
        authToken: string | null;
        partnerUserID: string;
        partnerName: string;
        partnerPassword: string;
        shouldRetry: boolean;
        skipReauthentication: boolean;
    };
    [WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE]: {email?: string};
    [WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK]: {email?: string};
    /**
     * Needs both the account and a code, unlike the two requests above, which carry at most an
     * email.
     */
    [WRITE_COMMANDS.UNLINK_LOGIN]: {accountID: number; validateCode: string};
    [WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS]: {login: string};
    [WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH]: {twoFactorAuthCode: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE]: {twoFactorAuthCode: string};
    /**
     * Adding a delegate and changing the role both need a code. Removing one takes the email
     * alone.
     */
    [WRITE_COMMANDS.ADD_DELEGATE]: {delegateEmail: string; role: DelegateRole; validateCode: string};
    [WRITE_COMMANDS.UPDATE_DELEGATE_ROLE]: {delegateEmail: string; role: DelegateRole; validateCode: string};
    [WRITE_COMMANDS.REMOVE_DELEGATE]: {delegateEmail: string};
    /**
     * The way back, DISCONNECT_AS_DELEGATE, has no parameters and is listed at the end of this
     * type.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE]: {to: string};
    [WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE]: {email: string};
    [WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE]: {email: string; validateCode: string};
    [WRITE_COMMANDS.ADD_WORK_EMAIL]: {workEmail: string};
    /**
     * The code is the one field that is sure to be there. Whoever handles this must expect
     * workEmail, accountID or both to be absent.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN]: {workEmail?: string; validateCode: string; accountID?: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT]: {accountID: number};
    [WRITE_COMMANDS.CLOSE_ACCOUNT]: {message: string};
} & Record<Write<'SIGN_IN_WITH_APPLE' | 'SIGN_IN_WITH_GOOGLE'>, {idToken: string | null | undefined; preferredLocale: Locale | null; deviceInfo?: JsonText}> &
    Record<Write<'ENABLE_TWO_FACTOR_AUTH' | 'REQUEST_UNLOCK_ACCOUNT' | 'RESEND_VALIDATE_CODE'>, NoParameters> &
    Record<Read<'OPEN_SECURITY_SETTINGS_PAGE'> | SideEffect<'DISCONNECT_AS_DELEGATE'>, NoParameters>;

/**
 * Contact methods, personal details, avatar, status and the like. Commands that only clear or open
 * something are grouped at the end with NoParameters.
 */
type ProfileParameters = {
    [WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD]: {partnerUserID: string; validateCode: string};
    [WRITE_COMMANDS.DELETE_CONTACT_METHOD]: {partnerUserID: string};
    [WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE]: {email: string; shouldKeepLast?: boolean};
    [WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT]: {partnerUserID: string};
    [WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN]: {partnerUserID: string; validateCode: string};

    [WRITE_COMMANDS.UPDATE_DISPLAY_NAME]: {firstName: string; lastName: string};
    [WRITE_COMMANDS.UPDATE_LEGAL_NAME]: {legalFirstName: string; legalLastName: string};
    [WRITE_COMMANDS.UPDATE_PRONOUNS]: {pronouns: string};
    [WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH]: {dob?: string};
    [WRITE_COMMANDS.UPDATE_PHONE_NUMBER]: {phoneNumber: string};
    /**
     * The address travels whole: six parts are required, so even an address without a second
     * street line needs a string for addressStreet2.
     */
    [WRITE_COMMANDS.UPDATE_HOME_ADDRESS]: {
        homeAddressStreet: string;
        addressStreet2: string;
        homeAddressCity: string;
        addressState: string;
        addressZipCode: string;
        addressCountry: string;
        /** Outside the home country, where states have no codes. */
        addressStateLong?: string;
    };
    /**
     * The emoji is required, the text and the time of clearing are not. Removing a status
     * altogether is CLEAR_STATUS, which takes nothing.
     */
    [WRITE_COMMANDS.UPDATE_STATUS]: {text?: string; emojiCode: string; clearAfter?: string};
    /** A picture of one's own, or one of those that the app offers. */
    [WRITE_COMMANDS.UPDATE_USER_AVATAR]: {file?: FileObject; customLedgerraAvatarID?: string};
    [WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION]: {isSubscribed: boolean};
    [READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE]: {accountID: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE]: {
        creator: string;
        vacationDelegateEmail: string;
        overridePolicyDiffWarning: boolean;
    };
    [WRITE_COMMANDS.SWITCH_TO_VETUS]: {surveyResponse?: string};

    [WRITE_COMMANDS.REFER_CLASSMEND_VOLUNTEER]: {reportID: string; firstName: string; lastName: string; partnerUserID: string};
    [WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL]: {
        firstName: string;
        lastName: string;
        partnerUserID: string;
        policyID: string;
        reportCreationData: JsonText;
    };
} & /** {automatic?, selected} */ Record<Write<'UPDATE_AUTOMATIC_TIMEZONE' | 'UPDATE_SELECTED_TIMEZONE'>, {timezone: JsonText}> &
    Record<Write<'CLEAR_STATUS' | 'DELETE_USER_AVATAR' | 'DELETE_VACATION_DELEGATE'> | Read<'OPEN_PERSONAL_DETAILS'>, NoParameters>;

/**
 * An intersection has the keys of both maps. A command listed in both would have to satisfy both
 * shapes at once, so each belongs in one place.
 */
export type AccountParameters = SignInParameters & ProfileParameters;
