/**
 * Leads a member through opening, signing and uploading the bank's authorization form, including
 * the missing-upload error.
 */
export const docusignStep = {
    missing: 'Please upload the signed form.',
    openForm: 'Open the form',
    subheader: 'Docusign Form',
    uploadForm: 'Upload the signed form',
    whatToDo: 'Fill in the form and sign it. It opens in a page of its own. Then come back here and upload it.',
    whySigned: 'The bank needs a signed authorization form',
};
