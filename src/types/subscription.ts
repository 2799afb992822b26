import type {CONST} from '@/CONST';
import type {Errors, OfflineFeedback} from './errors';
import type {ValueOf} from './utils';

export type Subscription = OfflineFeedback<'addNewUsersAutomatically' | 'autoRenew' | 'type' | 'userCount'> & {
    type?: ValueOf<typeof CONST.SUBSCRIPTION.TYPE>;
    userCount?: number;
    autoRenew?: boolean;
    addNewUsersAutomatically?: boolean;
    startDate?: string;
    /** "yyyy-MM-dd" */
    endDate?: string;
    /** The bills come without sales tax. */
    isTaxExempt?: boolean;
    /** The bills go to the contact of the company's domain. */
    isPaidByCompany?: boolean;
};

/** How the last payment went. Empty while nothing is wrong. */
export type BillingStatus = {
    action?: string;
    periodMonth?: string;
    declineReason?: string;
};

export type CardAuthentication = {
    paymentMethodID?: string;
    intentsID?: string;
    currency?: string;
    status?: string;
};

export type BillingReceiptDetails = {
    isLoading?: boolean;
    errors?: Errors | null;
    receipts?: {description: string; formattedAmount: string}[];
    /** The total. */
    formattedAmount?: string;
    /** "yyyy-MM" */
    billingMonth?: string;
};
