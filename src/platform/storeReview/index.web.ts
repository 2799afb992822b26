export type StoreReview = {
    hasAction?: () => Promise<boolean>;
    isAvailable?: () => Promise<boolean>;
    requestNativeReview?: () => Promise<void>;
};

/** A page comes from no store. */
export const storeReview: StoreReview = {};
