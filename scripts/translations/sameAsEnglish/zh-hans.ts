/** Names, and what Chinese writes in Latin letters too. */
export const SAME_AS_ENGLISH: readonly string[] = [
    '(xxx) xxx-xxxx',
    'BILLCOM',
    'Ctrl',
    'Ey / em / eirs',
    'Goodspire',
    'Ledgerra.org',
    'LedgerraApproved!',
    'LedgerraHelp',
    'Microsoft Dynamics',
    'Oracle',
    'Shift',
    'ui.interaction.click, navigation, ui.load',
    'Xe / xem / xyrs',
    'Ze / hir / hirs',
    'Zoom',
];
