import {hasAction, isAvailableAsync, requestReview} from 'expo-store-review';

export type StoreReview = {
    hasAction?: () => Promise<boolean>;
    isAvailable?: () => Promise<boolean>;
    requestNativeReview?: () => Promise<void>;
};

/** The rating prompt of the store that the app came from. */
export const storeReview: StoreReview = {hasAction, isAvailable: isAvailableAsync, requestNativeReview: requestReview};
