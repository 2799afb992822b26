/**
 * Titles the security options and recommends two-factor authentication.
 */
export const securityPage = {
    title: 'Security options',
    subtitle: 'Enable two-factor authentication to keep your account safe.',
};
