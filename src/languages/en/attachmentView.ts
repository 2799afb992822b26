/**
 * Words the prompt for a protected PDF. The sentence comes in three pieces, so that the middle one
 * can be a link.
 */
export const attachmentView = {
    pdfPasswordForm: {
        title: 'Password protected PDF',
        infoText: 'This PDF is password protected.',
        beforeLinkText: 'Please',
        linkText: 'enter the password',
        afterLinkText: 'to view it.',
    },
    unknownFilename: 'Unknown filename',
};
