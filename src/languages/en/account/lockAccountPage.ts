/**
 * Words both the locking and the unlocking of an account. The texts promise concrete effects, such
 * as blocked cards and continued reading, so they have to change whenever those effects do.
 */
export const lockAccountPage = {
    areYouSure: 'Are you sure you want to lock your account?',
    compromisedDescription:
        'Did you notice something off? Lock your account, and nobody can send or spend money with it: cards are blocked and no new payments go out.',
    lockAccount: 'Lock account',
    onceLocked: 'You can still read everything. To unlock your account, our team has to check first that it is safe.',
    reportSuspiciousActivity: 'Report suspicious activity',
    unlockAccount: 'Unlock account',
};
