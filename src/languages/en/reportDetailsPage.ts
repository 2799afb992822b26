/**
 * A single English text shown while a PDF is being made.
 */
export const reportDetailsPage = {
    generatingPDF: 'Generating PDF',
};
