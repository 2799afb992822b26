export const spreadsheet = {
    importMemberConfirmation: () => ({
        one: 'Please confirm the details below for a new workspace member that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.',
        other: (count: number) =>
            `Please confirm the details below for the ${count} new workspace members that will be added as part of this upload. Existing members won’t receive any role updates or invite messages.`,
    }),
    importMembersSuccessfulDescription: ({added, updated}: {added: number; updated: number}) => {
        if (!added && !updated) {
            return 'No members have been added or updated.';
        }
        if (added && updated) {
            return `${added} member${added > 1 ? 's' : ''} added, ${updated} member${updated > 1 ? 's' : ''} updated.`;
        }
        if (updated) {
            return updated > 1 ? `${updated} members have been updated.` : '1 member has been updated.';
        }
        return added > 1 ? `${added} members have been added.` : '1 member has been added.';
    },
};
