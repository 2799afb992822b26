import {getReviewStepRoute} from '@/libs/actions/IOU';
import {DUPLICATE_REVIEW_FIELDS, type ReviewChoices, type ReviewField} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';

/** The steps of a review are the fields that differ. @param field none on the confirmation, which comes after them all */
export function useReviewDuplicatesNavigation(choices: ReviewChoices, field: ReviewField | undefined, threadReportID: string, backTo?: string) {
    const steps = DUPLICATE_REVIEW_FIELDS.filter((one) => choices[one]);
    const index = field ? steps.indexOf(field) : steps.length;
    return {
        stepNames: steps.map((_, place) => String(place + 1)),
        index,
        navigateToNextScreen: () => Navigation.navigate(getReviewStepRoute(steps[index + 1], threadReportID, backTo)),
        goBack: () => Navigation.goBack(index > 0 ? getReviewStepRoute(steps[index - 1], threadReportID, backTo) : backTo),
    };
}
