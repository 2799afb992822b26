/*
 * Asks about one field in which duplicate expenses differ, and provides a page for each such
 * field. The choices come from the review as raw values and are turned into readable text, while
 * the raw value is what gets stored. An answer goes into the shared review, and then the
 * navigation moves to the next step. The confirmation page reads that same review later.
 */
import {StringUtils} from '@/common/StringUtils';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {setReviewDuplicatesKey} from '@/libs/actions/Transaction';
import {getDecodedCategoryName} from '@/libs/model/CategoryUtils';
import {getCommaSeparatedTagNameWithSanitizedColons} from '@/libs/model/PolicyUtils';
import {getAmount, getCurrency, getIncludedTax, type ReviewField, transformedTaxRates} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {Parser} from '@/libs/text/Parser';
import type {Maybe, Transaction} from '@/types';
import {ChorePage} from '../parts';
import {ReviewFields} from './ReviewFields';
import {type ReviewRoute, useReview} from './useDuplicates';
import {useReviewDuplicatesNavigation} from './useReviewDuplicatesNavigation';

/**
 * Gives a rate as its name and the tax it means for the expense. The amount is that of the one
 * expense passed in, so the codes offered can be compared on equal terms. A code that the
 * workspace doesn't know is shown as it is.
 */
function describeTax(code: string, transaction: Maybe<Transaction>): string {
    const policy = getPolicy(getReport(transaction?.reportID)?.policyID);
    const rate = transformedTaxRates(policy, transaction)[code];
    if (!rate) {
        return code;
    }
    const currency = getCurrency(transaction);
    return `${rate.modifiedName}, ${convertToDisplayString(getIncludedTax(rate.value, getAmount(transaction, true), currency), currency)}`;
}

/**
 * Fields that aren't listed here, such as the merchant, show their value unchanged.
 */
const DESCRIBE_TEXT: Partial<Record<ReviewField, (value: string, transaction: Maybe<Transaction>) => string>> = {
    category: getDecodedCategoryName,
    tag: getCommaSeparatedTagNameWithSanitizedColons,
    // The description is stored as HTML. It is turned into plain text first and then put on one
    // line, so that it reads well as a row.
    description: (html) => StringUtils.lineBreaksToSpaces(Parser.htmlToText(html)),
    taxCode: describeTax,
};

function ReviewFieldPage({field, route}: ReviewRoute & {field: ReviewField}) {
    const {threadReportID, backTo} = route.params;
    const {translate} = useLocalize();
    const {review, transaction, choices, isLoading} = useReview(threadReportID);
    const {stepNames, index, navigateToNextScreen, goBack} = useReviewDuplicatesNavigation(choices, field, threadReportID, backTo);
    const options = useComputed(() => {
        // Booleans are handled first, because false is a real answer and must read as no. In the
        // check for a missing value below, it would come out as none.
        const describe = (value: string | boolean) => {
            if (typeof value === 'boolean') {
                return translate(value ? 'common.yes' : 'common.no');
            }
            return value ? (DESCRIBE_TEXT[field]?.(value, transaction) ?? value) : translate('violations.none');
        };
        // The default gives a missing value a defined one. Otherwise choosing none would store
        // undefined, which the confirmation takes for a question not yet answered. A field without
        // choices yields no options.
        return (choices[field] ?? []).map((value = '') => ({value, text: describe(value)}));
    }, [choices, field, transaction, translate]);

    // A negative index means that the field is not among the steps of this review, so there is
    // nothing to ask and the page counts as not found.
    return (
        <ChorePage
            testID={`ReviewDuplicates-${field}`}
            title={translate('iou.reviewDuplicates')}
            onBackButtonPress={goBack}
            isLoading={isLoading}
            isNotFound={!review || index < 0}
        >
            <ReviewFields
                stepNames={stepNames}
                index={index}
                label={translate(`duplicateReview.questions.${field}`)}
                options={options}
                onSelectRow={({value}) => {
                    // Stored before moving on, so that the next page, which may be the
                    // confirmation, finds the answer in the review.
                    setReviewDuplicatesKey({[field]: value});
                    navigateToNextScreen();
                }}
            />
        </ChorePage>
    );
}

/**
 * These pages differ in their field alone, which selects the choices, the question, the way values
 * are described and the key of the stored answer.
 */
export const ReviewMerchant = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="merchant" />;
export const ReviewCategory = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="category" />;
export const ReviewTag = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="tag" />;
export const ReviewDescription = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="description" />;
export const ReviewTaxRate = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="taxCode" />;
export const ReviewBillable = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="billable" />;
export const ReviewReimbursable = ({route}: ReviewRoute) => <ReviewFieldPage route={route} field="reimbursable" />;
