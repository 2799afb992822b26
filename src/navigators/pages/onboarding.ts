/*
 * Maps the onboarding steps, and the modals and pages that introduce features, to components from
 * one module. That module is imported on demand, so somebody who meets none of these screens does
 * not load it through this table.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * All entries share this import, so once the first step has loaded, the following steps need no
 * further module from this table.
 */
const loadPages = () => import('@/pages/onboarding');

/**
 * WORKSPACES and WORKSPACE differ by one letter but lead to different components,
 * OnboardingWorkspaces and OnboardingWorkspace. The entries after the gap have keys outside the
 * ONBOARDING group, yet their components must still be exported by the onboarding module.
 */
export const ONBOARDING_PAGES = {
    [SCREENS.ONBOARDING.PURPOSE]: later(loadPages, 'OnboardingPurpose'),
    [SCREENS.ONBOARDING.PERSONAL_DETAILS]: later(loadPages, 'OnboardingPersonalDetails'),
    [SCREENS.ONBOARDING.PRIVATE_DOMAIN]: later(loadPages, 'OnboardingPrivateDomain'),
    [SCREENS.ONBOARDING.WORK_EMAIL]: later(loadPages, 'OnboardingWorkEmail'),
    [SCREENS.ONBOARDING.WORK_EMAIL_VALIDATION]: later(loadPages, 'OnboardingWorkEmailValidation'),
    [SCREENS.ONBOARDING.WORKSPACES]: later(loadPages, 'OnboardingWorkspaces'),
    [SCREENS.ONBOARDING.EMPLOYEES]: later(loadPages, 'OnboardingEmployees'),
    [SCREENS.ONBOARDING.ACCOUNTING]: later(loadPages, 'OnboardingAccounting'),
    [SCREENS.ONBOARDING.INTERESTED_FEATURES]: later(loadPages, 'OnboardingInterestedFeatures'),
    [SCREENS.ONBOARDING.WORKSPACE]: later(loadPages, 'OnboardingWorkspace'),
    [SCREENS.ONBOARDING.WORKSPACE_CONFIRMATION]: later(loadPages, 'OnboardingWorkspaceConfirmation'),
    [SCREENS.ONBOARDING.WORKSPACE_CURRENCY]: later(loadPages, 'OnboardingWorkspaceCurrency'),
    [SCREENS.ONBOARDING.WORKSPACE_INVITE]: later(loadPages, 'OnboardingWorkspaceInvite'),
    [SCREENS.ONBOARDING.WORKSPACE_OPTIONAL]: later(loadPages, 'OnboardingWorkspaceOptional'),

    [SCREENS.TEST_DRIVE_MODAL.ROOT]: later(loadPages, 'TestDriveModal'),
    [SCREENS.TEST_DRIVE_DEMO.ROOT]: later(loadPages, 'TestDriveDemo'),
    [SCREENS.EXPLANATION_MODAL.ROOT]: later(loadPages, 'ExplanationModal'),
    [SCREENS.MIGRATED_USER_WELCOME_MODAL.ROOT]: later(loadPages, 'MigratedUserWelcomeModal'),
    [SCREENS.FEATURE_TRAINING_ROOT]: later(loadPages, 'TrackTrainingPage'),
    [SCREENS.SCHEDULE_CALL.BOOK]: later(loadPages, 'ScheduleCallPage'),
    [SCREENS.SCHEDULE_CALL.CONFIRMATION]: later(loadPages, 'ScheduleCallConfirmationPage'),
    [SCREENS.AUTO_SUBMIT_ROOT]: later(loadPages, 'AutoSubmitModal'),
} satisfies PageTable;
