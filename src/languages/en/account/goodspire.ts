/**
 * Names the charity and describes it in one line.
 */
export const goodspire = {
    title: 'Goodspire',
    subtitle: 'Our charity. Its programme Classmend supports teachers.',
};
