export const onfidoStep = {
    genericError: 'An error occurred while processing this step. Please try again.',
    verifyIdentity: 'Verify identity',
};
