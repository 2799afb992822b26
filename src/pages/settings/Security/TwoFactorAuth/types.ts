export type TwoFactorAuthPageProps = {
    route: {
        params?: {
            /** Where the person came from. */
            backTo?: string;
            /** Where they go once two-factor authentication is on. */
            forwardTo?: string;
        };
    };
};
