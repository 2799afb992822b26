import type {CONST} from '@/CONST';
import type {Errors} from './errors';
import type {ValueOf} from './utils';

export type OnboardingPurpose = ValueOf<typeof CONST.ONBOARDING_CHOICES>;
export type OnboardingCompanySize = ValueOf<typeof CONST.ONBOARDING_COMPANY_SIZE>;
export type OnboardingTaskType = ValueOf<typeof CONST.ONBOARDING_TASK_TYPE>;

export type Onboarding = {
    hasCompletedGuidedSetupFlow?: boolean;
    /** The chat with the tasks of the first days. */
    chatReportID?: string;
    /** `false` while the test drive is still to be offered. */
    testDriveModalDismissed?: boolean;
    selfTourViewed?: boolean;
    isLoading?: boolean;
    signupQualifier?: ValueOf<typeof CONST.ONBOARDING_SIGNUP_QUALIFIERS>;
    isMergeAccountStepCompleted?: boolean;
    isMergeAccountStepSkipped?: boolean;
    isMergingAccountBlocked?: boolean;
    shouldRedirectToClassicAfterMerge?: boolean;
    shouldValidate?: boolean;
};

/** Why somebody came, and by task type the ID of the report of each task that they were given. */
export type IntroSelected = Partial<Record<OnboardingTaskType, string>> & {
    choice?: OnboardingPurpose;
    inviteType?: ValueOf<typeof CONST.ONBOARDING_INVITE_TYPES>;
    isInviteOnboardingComplete?: boolean;
    companySize?: OnboardingCompanySize;
};

export type DismissedTraining = {
    timestamp: string;
    dismissedMethod: 'click' | 'x';
};

/** By the name of the hint or window. Older entries are only the time. */
export type DismissedProductTraining = Record<string, DismissedTraining | string>;

/** By the kind of referral. */
export type DismissedReferralBanners = Record<string, boolean>;

export type QuickAction = {
    action?: ValueOf<typeof CONST.QUICK_ACTIONS>;
    chatReportID?: string;
    targetAccountID?: number;
    isFirstQuickAction?: boolean;
    perDiemPolicyID?: string;
};

export type ScheduleCallDraft = {
    reportID?: string;
    timeSlot?: string;
    date?: string;
    guide?: {scheduleURL: string; accountID: number; email: string};
};

export type TravelSettings = {
    hasAcceptedTerms?: boolean;
    /** In milliseconds. */
    lastTravelSignupRequestTime?: number;
    testAccount?: boolean;
    /** Why the last request for access did not get through. */
    errors?: Errors | null;
};

export type TravelProvisioning = {
    isLoading?: boolean;
    errors?: Errors | null;
    /** A code of the server. */
    error?: string;
    spotnanaToken?: string;
    nextStepRoute?: string;
};
