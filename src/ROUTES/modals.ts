/*
 * Maps keys to the addresses of the onboarding steps, the one-off modals, the test tools and the
 * share flow. A page without parameters is a plain string, while the others pair a path with a
 * function that names the arguments of `getRoute`. The table is spread into `ROUTES`, after the
 * other areas but before the debug routes, so a key repeated in two tables would silently keep
 * only the later entry.
 */
import {defineRoute} from './defineRoute';
import {withBackTo} from './values';

/**
 * A value whose name stands in the pattern as `:name` fills that segment, and other values go into
 * the query: ONBOARDING_PURPOSE with `r/2` gives `onboarding/purpose?backTo=r%2F2`.
 * `shouldOpenSearch || undefined` turns false into undefined, so the parameter is there only when
 * it is true. `share/details/attachment` also fits the pattern of SHARE_DETAILS, so the word
 * `attachment` can't serve as an ID there.
 */
export const MODAL_ROUTES = {
    // The onboarding flow recognises its own pages by their paths: they all begin with that of ONBOARDING_ROOT, and no other path does.
    ONBOARDING_ROOT: defineRoute('onboarding', withBackTo),
    ONBOARDING_PURPOSE: defineRoute('onboarding/purpose', withBackTo),
    ONBOARDING_PERSONAL_DETAILS: defineRoute('onboarding/personal-details', withBackTo),
    ONBOARDING_PRIVATE_DOMAIN: defineRoute('onboarding/private-domain', withBackTo),
    ONBOARDING_WORK_EMAIL: defineRoute('onboarding/work-email', withBackTo),
    ONBOARDING_WORK_EMAIL_VALIDATION: defineRoute('onboarding/work-email-validation', withBackTo),
    ONBOARDING_WORKSPACES: defineRoute('onboarding/join-workspaces', withBackTo),
    ONBOARDING_EMPLOYEES: defineRoute('onboarding/employees', withBackTo),
    ONBOARDING_ACCOUNTING: defineRoute('onboarding/accounting', withBackTo),
    ONBOARDING_INTERESTED_FEATURES: defineRoute('onboarding/interested-features', withBackTo),
    ONBOARDING_WORKSPACE: defineRoute('onboarding/workspace', withBackTo),
    ONBOARDING_WORKSPACE_CONFIRMATION: defineRoute('onboarding/workspace-confirmation', withBackTo),
    ONBOARDING_WORKSPACE_CURRENCY: defineRoute('onboarding/workspace-currency', withBackTo),
    ONBOARDING_WORKSPACE_INVITE: defineRoute('onboarding/workspace-invite', withBackTo),
    ONBOARDING_WORKSPACE_OPTIONAL: defineRoute('onboarding/workspace-optional', withBackTo),

    EXPLANATION_MODAL_ROOT: 'explanation',
    MIGRATED_USER_WELCOME_MODAL: defineRoute('migrated-user-welcome', (shouldOpenSearch?: boolean) => ({shouldOpenSearch: shouldOpenSearch || undefined})),
    TRACK_TRAINING_MODAL: 'track-training',
    AUTO_SUBMIT_MODAL: 'auto-submit',
    CHANGE_POLICY_EDUCATIONAL_MODAL: 'change-workspace-educational',
    TEST_DRIVE_MODAL_ROOT: defineRoute('test-drive', (bossEmail?: string) => ({bossEmail})),
    TEST_DRIVE_DEMO_ROOT: 'test-drive/demo',
    TEST_TOOLS_MODAL: defineRoute('test-tools', withBackTo),

    SHARE_ROOT: 'share/root',
    SHARE_ROOT_SHARE: 'share/root/share',
    SHARE_ROOT_SUBMIT: 'share/root/submit',
    SHARE_DETAILS: defineRoute('share/details/:reportOrAccountID', (reportOrAccountID: string) => ({reportOrAccountID})),
    SHARE_DETAILS_ATTACHMENT: 'share/details/attachment',
    SHARE_SUBMIT_DETAILS: defineRoute('share/submit-details/:reportOrAccountID', (reportOrAccountID: string) => ({reportOrAccountID})),
} as const;
