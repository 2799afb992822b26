/*
 * Tells owners how to stop future charges, with a link to their workspaces.
 */
import {html} from '../html';

export const subscription = {
    requestEarlyCancellation: {
        // The route becomes the link's target, so the text has to be rendered as markup.
        preventFutureActivity: ({workspacesListRoute}: {workspacesListRoute: string}) =>
            html`If you'd like to prevent future activity and charges, you must <a href="${workspacesListRoute}">delete your workspace(s)</a>. Note that when you delete your workspace(s), you'll be charged for any outstanding activity that was incurred during the current calendar month.`,
    },
};
