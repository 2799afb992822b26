/**
 * Reports how a spreadsheet import went, from columns that are mapped wrongly to the number of
 * rows added. The functions that take a count word the singular themselves.
 */
export const spreadsheet = {
    // For a required field that has no column. The opposite case, one field with several columns,
    // is singleFieldMultipleColumns.
    fieldNotMapped: ({fieldName}: {fieldName: string}) => `Oops! You haven't mapped a required field ("${fieldName}"). Please check it and try again.`,
    // Anything but 1 takes the plural, so 0 reads "0 categories have been added."
    importCategoriesSuccessfulDescription: ({categories}: {categories: number}) =>
        categories === 1 ? '1 category has been added.' : `${categories} categories have been added.`,
    importFailedDescription: 'Please make sure that all fields are filled in correctly and try again. If the problem stays, please reach out to Dovetta.',
    importFailedTitle: 'Import failed',
    importMultiLevelTagsSuccessfulDescription: 'Multi-level tags have been added.',
    importPerDiemRatesSuccessfulDescription: ({rates}: {rates: number}) =>
        rates === 1 ? '1 per diem rate has been added.' : `${rates} per diem rates have been added.`,
    importSuccessfulTitle: 'Import successful',
    importTagsSuccessfulDescription: ({tags}: {tags: number}) => (tags === 1 ? '1 tag has been added.' : `${tags} tags have been added.`),
    singleFieldMultipleColumns: ({fieldName}: {fieldName: string}) =>
        `Oops! You've mapped a single field ("${fieldName}") to several columns. Please check it and try again.`,
    // The caller picks the form and passes the count to `other`; `one` is a finished string.
    importMemberConfirmation: () => ({
        one: 'Please confirm the details below for a new workspace member that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.',
        other: (count: number) =>
            `Please confirm the details below for the ${count} new workspace members that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.`,
    }),
    // Two counts give four cases, and the order of the checks matters: none, both, then whichever
    // is left. 2 added and 1 updated give "2 members added, 1 member updated."
    importMembersSuccessfulDescription: ({added, updated}: {added: number; updated: number}) => {
        if (!added && !updated) {
            return 'No members have been added or updated.';
        }
        if (added && updated) {
            return `${added} member${added > 1 ? 's' : ''} added, ${updated} member${updated > 1 ? 's' : ''} updated.`;
        }
        // From here on exactly one of the counts isn't zero.
        if (updated) {
            return updated > 1 ? `${updated} members have been updated.` : '1 member has been updated.';
        }
        // Reached only with members added and none updated.
        return added > 1 ? `${added} members have been added.` : '1 member has been added.';
    },
};
