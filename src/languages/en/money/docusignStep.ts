export const docusignStep = {
    subheader: 'Docusign Form',
};
