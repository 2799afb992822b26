/**
 * Supplies the English texts for a receipt partner connection, including a label for each
 * invitation status. The uppercase keys are lookup values, so renaming one breaks any lookup by
 * that status.
 */
export const receiptPartners = {
    uber: {
        all: 'All',
        linked: 'Linked',
        outstanding: 'Outstanding',
        status: {
            CREATED: 'Created',
            DELETED: 'Deleted',
            INVITED: 'Invited',
            LINKED: 'Linked',
            LINKED_PENDING_APPROVAL: 'Pending',
            NONE: 'None',
            SUSPENDED: 'Suspended',
            invite: 'Invite',
            resend: 'Resend',
        },
        // An empty organization name gives the general invitation sentence, which avoids ending on
        // a bare "Connected to".
        subtitle: ({organizationName}: {organizationName: string}) =>
            organizationName ? `Connected to ${organizationName}` : 'Receive the receipts of rides and meals without lifting a finger.',
        invitationFailure: 'The invitation could not be sent. Please try again.',
    },
};
