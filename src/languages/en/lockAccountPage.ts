/**
 * Fixed English labels for locking, unlocking and reporting an account.
 */
export const lockAccountPage = {
    lockAccount: 'Lock account',
    reportSuspiciousActivity: 'Report suspicious activity',
    unlockAccount: 'Unlock account',
};
