import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isCategoryMissing} from '@/libs/model/CategoryUtils/facts/categories';
import {hasEnabledOptions} from '@/libs/model/OptionsListUtils/facts/listGuards';
import {getCategory} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isManagedCardTransaction, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {getMember} from '@/libs/records/getMember';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {Transaction, TransactionParticipant} from '@/types';
import type {Way} from '../facts/operation';
import {tracksTax} from '../relations/completeDraft';
import {getPolicyForMovingExpenses} from '../relations/movingPolicy';
import {findDraftPlace} from '../relations/place';

const {ACTION, TYPE} = CONST.IOU;

export type FormQuestion = Pick<Way, 'action' | 'iouType'> & {
    transaction: Transaction;
    participants: TransactionParticipant[];
    reportID: string;
    /** False while a scan is still to bring amount, merchant and date. */
    shouldShowLumireadFields: boolean;
};

/** Where an expense goes, and which rows its confirmation has. */
export function describeConfirmationForm({action, iouType, transaction, participants, reportID, shouldShowLumireadFields}: FormQuestion) {
    const place = findDraftPlace({participants, reportID: transaction.reportID}, reportID);
    const {policy, workspaceChat} = place;
    const isSplit = iouType === TYPE.SPLIT;
    const isInvoice = iouType === TYPE.INVOICE;
    const hasOwnPrice = isDistanceRequest(transaction) || isPerDiemRequest(transaction);
    // In one's own space an expense may borrow the categories of a workspace, or ask for one.
    const lender = place.isOwnSpace ? getPolicyForMovingExpenses() : undefined;
    const categoriesID = policy?.id ?? lender?.policyForMovingExpensesID;
    const policyCategories = getPolicyCategories(categoriesID) ?? getMember(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES_DRAFT, categoriesID);
    const hasCategories = hasEnabledOptions(policyCategories) && (policy ?? lender?.policyForMovingExpenses)?.areCategoriesEnabled !== false;
    const shouldShowMerchant = shouldShowLumireadFields && !hasOwnPrice;
    const isForWorkspace = !!workspaceChat && !isSplit;
    return {
        ...place,
        policyCategories,
        shouldShowLumireadFields,
        shouldShowMerchant,
        hasOwnPrice,
        policyTags: getPolicyTags(policy?.id),
        isMerchantRequired: shouldShowMerchant && !!workspaceChat && !place.isKeptBack,
        shouldShowCategories: hasCategories || (!!lender && !categoriesID) || (!!policy && !isCategoryMissing(getCategory(transaction))),
        isCategoryRequired: !!policy?.requiresCategory && !isInvoice && !place.isKeptBack,
        shouldSelectPolicy: !!lender?.shouldSelectPolicy,
        needsWorkspace: !!lender && !categoriesID && !lender.shouldSelectPolicy,
        shouldShowTax: (isInvoice || !!workspaceChat) && tracksTax(policy, transaction),
        shouldShowAttendees: isForWorkspace && !!policy?.isAttendeeTrackingEnabled,
        shouldShowBillable: !!workspaceChat && policy?.disabledFields?.defaultBillable === false,
        shouldShowReimbursable: isForWorkspace && !!policy && !policy.disabledFields?.reimbursable && !isManagedCardTransaction(transaction),
        shouldShowReport: isForWorkspace && !place.isDraftPolicy && action !== ACTION.EDIT,
    };
}

export type ConfirmationForm = ReturnType<typeof describeConfirmationForm>;
