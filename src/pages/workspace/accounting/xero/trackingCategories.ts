import {CONST} from '@/CONST';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import type {AccountingEntry, Maybe, Policy} from '@/types';

const {IMPORT_TRACKING_CATEGORIES, TRACKING_CATEGORY_OPTIONS, TRACKING_CATEGORY_PREFIX} = CONST.XERO_CONFIG;
export const TRACKING_OPTIONS = [TRACKING_CATEGORY_OPTIONS.DEFAULT, TRACKING_CATEGORY_OPTIONS.TAG, TRACKING_CATEGORY_OPTIONS.REPORT_FIELD] as const;

export type TrackingOption = (typeof TRACKING_OPTIONS)[number];

/** Under which name a category's mapping is stored, and marked. */
export const getMappingKey = (categoryID: string) => `${TRACKING_CATEGORY_PREFIX}${categoryID}`;

/** What a category becomes. Without a choice that is what its contact has in Xero. */
export const readTrackingOption = (value: string | undefined): TrackingOption =>
    TRACKING_OPTIONS.find((option) => option === value?.toUpperCase()) ?? TRACKING_CATEGORY_OPTIONS.DEFAULT;

/** The tracking categories of the connected organisation, each with its stored mapping. */
export function getTrackingCategories(policy: Maybe<Policy>): Array<AccountingEntry & {value: string}> {
    const {config, data} = policy?.connections?.xero ?? {};
    return (data?.trackingCategories ?? []).map((category) => ({...category, value: config?.mappings?.[getMappingKey(category.id)] ?? ''}));
}

/** All marks behind the import of tracking categories. */
export const listTrackingSettings = (policy: Policy): string[] => [
    IMPORT_TRACKING_CATEGORIES,
    ...getTrackingCategories(policy).map(({id}) => getMappingKey(id)),
];

/** Names come from Xero with character references. */
export const nameTrackingCategory = (name: string | undefined) => getDecodedCategoryName(name ?? '');
