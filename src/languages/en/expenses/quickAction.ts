/**
 * Fixed English labels for quick actions such as scanning or splitting a receipt.
 */
export const quickAction = {
    header: 'Quick action',
    scanReceipt: 'Scan receipt',
    splitScan: 'Split receipt',
    splitDistance: 'Split distance',
    perDiem: 'Create per diem',
};
