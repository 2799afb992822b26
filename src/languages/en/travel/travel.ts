import {html} from '../../html';

export const travel = {
    /** Stands in the middle of a sentence, after the number of days. */
    carRental: ' car rental',
    bookADemo: 'book a demo',
    errorMessage: 'Travel could not be set up. Please try again later.',
    flightTo: 'Flight to',
    header: 'Book travel',
    nightIn: 'night in',
    nightsIn: 'nights in',
    phoneError: ({phoneErrorMethodsRoute}: {phoneErrorMethodsRoute: string}) =>
        html`<rbr>Please <a href="${phoneErrorMethodsRoute}">add a work email to your account</a> to book travel.</rbr>`,
    subtitle: 'Use Ledgerra Travel to get the best travel offers and manage all your business expenses in one place. Have questions? You can',
    termsAndConditions: {
        defaultWorkspaceError:
            'You need to set a default workspace to enable Ledgerra Travel. Go to Settings > Workspaces > click the three vertical dots next to a workspace > Set as default workspace, then try again!',
    },
    toLearnMore: ' to learn more.',
    trainTo: 'Train to',
    verifyCompany: {
        dovettaMessage: ({domain}: {domain: string}) => `Travel enablement failed for domain ${domain}. Please review and enable travel for this domain.`,
    },
};
