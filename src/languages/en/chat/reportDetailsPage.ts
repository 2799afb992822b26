/**
 * Supplies two English texts for a report's details.
 */
export const reportDetailsPage = {
    generatingPDF: 'Report as PDF',
    deleteFieldConfirmation: 'Are you sure you want to delete this field from the report?',
};
