/**
 * Holds the texts for settling expenses that look alike, with one question for each field whose
 * value has to be chosen. The two closing texts promise different outcomes, deletion now or a hold
 * until the submitter deletes, so the one shown must match the action taken.
 */
export const duplicateReview = {
    intro: 'These may be the same purchase. Keep one of them, or keep all if they are different.',
    someAreSettled: "These may be the same purchase. Those that are approved or paid already can't be changed.",
    keepAll: 'Keep all',
    questions: {
        merchant: 'Which merchant do you want to keep?',
        category: 'Which category do you want to keep?',
        tag: 'Which tag do you want to keep?',
        description: 'Which description do you want to keep?',
        taxCode: 'Which tax rate do you want to keep?',
        billable: 'Is this expense billable?',
        reimbursable: 'Is this expense reimbursable?',
    },
    confirmMerge: 'This expense will be kept, and its duplicates will be deleted.',
    confirmResolve: 'This expense will be kept. Its duplicates will be put on hold for the submitter to delete.',
};
