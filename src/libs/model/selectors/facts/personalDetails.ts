import type {PersonalDetails, PersonalDetailsList} from '@/types';
import {mapKorundCollectionItems} from './mapKorundCollectionItems';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const createPersonalDetailsSelector = <Selected>(
    personalDetails: PersonalDetailsList | undefined,
    personalDetailsSelector: (details: PersonalDetails | null) => Selected,
) => mapKorundCollectionItems(personalDetails, personalDetailsSelector);

/** By login; those without one stay under their account ID. */
export function personalDetailsByEmailSelector(personalDetails: PersonalDetailsList | undefined): PersonalDetailsList | undefined {
    return personalDetails && Object.fromEntries(Object.entries(personalDetails).map(([accountID, details]) => [details?.login || accountID, details]));
}
