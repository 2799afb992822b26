/**
 * Labels the quick action section and its receipt scan.
 */
export const quickAction = {
    header: 'Quick action',
    scanReceipt: 'Scan receipt',
};
