/**
 * Supplies the English texts for viewing an attachment, including the password form of a PDF. That
 * form's sentence is cut in three around its link, and the pieces carry no spaces at their edges.
 */
export const attachmentView = {
    pdfPasswordForm: {
        title: 'Password protected PDF',
        infoText: 'This PDF is password protected.',
        beforeLinkText: 'Please',
        linkText: 'enter the password',
        afterLinkText: 'to view it.',
    },
    failedToLoad: "This file can't be shown.",
    notFound: 'It may have been deleted, or you may not have access to it.',
    notFoundTitle: "It's not here",
    passwordIncorrect: 'Incorrect password. Please try again.',
    // Both numbers are printed unchanged, so pages must count from 1: page 2 of 5 gives "2 of 5".
    position: ({page, total}: {page: number; total: number}) => `${page} of ${total}`,
    tryAgain: 'Try again',
    unknownFilename: 'Unknown filename',
};
