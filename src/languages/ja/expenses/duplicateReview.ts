/*
 * Supplies the Japanese wording for resolving possible duplicate expenses: which field values to
 * keep, then what happens to the rest. The merge text says duplicates are deleted; the resolve
 * text says they are put on hold.
 */
import type {TranslationTable} from '../../types';

export const duplicateReview: TranslationTable['duplicateReview'] = {
    intro: '同じ購入の可能性があります。1件だけを残すか、別の購入であればすべて残してください。',
    someAreSettled: '同じ購入の可能性があります。承認済みまたは支払い済みのものは変更できません。',
    keepAll: 'すべて残す',
    questions: {
        merchant: 'どの支払先を残しますか？',
        category: 'どのカテゴリを残しますか？',
        tag: 'どのタグを残しますか？',
        description: 'どの説明を残しますか？',
        taxCode: 'どの税率を残しますか？',
        billable: 'この経費は請求可能ですか？',
        reimbursable: 'この経費は精算対象ですか？',
    },
    confirmMerge: 'この経費を残し、重複している経費は削除します。',
    confirmResolve: 'この経費を残します。重複している経費は保留となり、提出者が削除できます。',
};
