import type {CardFeedSettings} from './card';
import type {Errors, PendingAction} from './errors';

/** A company's e-mail domain. Each administrator has a field of their own, its value is their account ID. */
export type Domain = {
    accountID: number;
    email: string;
    validated?: boolean;
    pendingAction?: PendingAction | null;
    isValidateCodeLoading?: boolean;
    validateCode?: string;
    validateCodeError?: Errors | null;
    isValidationPending?: boolean;
    domainValidationError?: Errors | null;
    hasValidationSucceeded?: boolean;
    isSamlEnabledLoading?: boolean;
    samlEnabledError?: Errors | null;
    isSamlRequiredLoading?: boolean;
    samlRequiredError?: Errors | null;
    [adminAccess: `ledgerra_adminPermissions_${string}`]: number | string | null;
};

/** What a domain sets for its members, its company cards among it. */
export type DomainMember = {
    isLoading?: boolean;
    settings?: {
        samlEnabled?: boolean;
        samlRequired?: boolean;
        technicalContactEmail?: string;
        useTechnicalContactBillingCard?: boolean;
        /** By feed name. */
        companyCards?: Record<string, CardFeedSettings>;
        companyCardNicknames?: Record<string, string>;
        oAuthAccountDetails?: Record<string, OAuthAccountDetails>;
    };
};

/** Details of a feed that was connected by signing in to the bank. */
export type OAuthAccountDetails = {
    accountList?: string[];
    credentials?: string;
    /** Until when the bank lets the connection work, in seconds. */
    expiration?: number;
};

export type DomainErrors = {
    /** By account ID. */
    adminErrors?: Record<string, {errors?: Errors | null}>;
    technicalContactEmailErrors?: Errors | null;
    useTechnicalContactBillingCardErrors?: Errors | null;
};

export type DomainPendingActions = {
    /** By account ID. */
    admin?: Record<string, {pendingAction?: PendingAction | null}>;
    technicalContactEmail?: PendingAction | null;
    useTechnicalContactBillingCard?: PendingAction | null;
};

export type SamlMetadata = {
    metaIdentity?: string;
    isLoading?: boolean;
    samlMetadataError?: Errors | null;
    errors?: Errors | null;
};
