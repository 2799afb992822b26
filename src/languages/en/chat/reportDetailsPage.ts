export const reportDetailsPage = {
    generatingPDF: 'Generating PDF',
    deleteFieldConfirmation: 'Are you sure you want to delete this field from the report?',
};
