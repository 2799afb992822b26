/*
 * Holds one table entry for each training hint: its text, its rank, the condition for showing it
 * and what hiding it does. `useProductTrainingContext` looks an entry up by name and calls its
 * `onHideTooltip` when an open hint is hidden, which ends in `dismissProductTraining`. The
 * conditions are plain functions of the values handed to them, so nothing here reads the store.
 * Because the table is a `Record` over `ProductTrainingTooltipName`, a new name without an entry
 * does not compile.
 */
import {CONST} from '@/CONST';
import type {ProductTrainingTooltipName} from '@/hooks/account/ProductTrainingContext';
import type {PlainTranslationKey} from '@/languages';
import {dismissProductTraining} from '@/libs/actions/ProductTraining';

const NAMES = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;

export type TooltipConditions = {
    shouldUseNarrowLayout: boolean;
    isUserPolicyEmployee: boolean;
    isUserPolicyAdmin: boolean;
    isUserInPaidPolicy: boolean;
    /** The user was moved over from the classic app. */
    hasBeenAddedToNudgeMigration: boolean;
};

type TrainingTooltip = {
    name: ProductTrainingTooltipName;
    content: PlainTranslationKey;
    /** The higher one shows first. */
    priority: number;
    shouldShow: (conditions: TooltipConditions) => boolean;
    onHideTooltip: (isDismissedUsingCloseButton?: boolean) => void;
    /**
     * Left out means no. `SCAN_TEST_TOOLTIP` is the one entry that sets it.
     */
    shouldRenderActionButtons?: boolean;
};

const always = () => true;
const isNotMigrated = ({hasBeenAddedToNudgeMigration}: TooltipConditions) => !hasBeenAddedToNudgeMigration;

/**
 * Passes on how the hint was closed; a call without an argument counts as `false`. The result is
 * spread into an entry, so that `name` and the name sent with the dismissal come from one argument
 * and cannot differ.
 */
const dismissedAsDone = (name: ProductTrainingTooltipName) => ({name, onHideTooltip: (isByClose = false) => dismissProductTraining(name, isByClose)});
/**
 * Takes no flag, so the close button and the use of the control lead to the same call with the
 * name alone.
 */
const dismissedAsClick = (name: ProductTrainingTooltipName) => ({name, onHideTooltip: () => dismissProductTraining(name)});

export const TRAINING_TOOLTIP_TABLE: Readonly<Record<ProductTrainingTooltipName, TrainingTooltip>> = {
    [NAMES.DOVETTA_LHN_GBR]: {
        ...dismissedAsDone(NAMES.DOVETTA_LHN_GBR),
        content: 'productTrainingTooltip.dovettaLHNGBR',
        priority: 1300,
        shouldShow: () => false,
    },
    [NAMES.RENAME_SAVED_SEARCH]: {
        ...dismissedAsDone(NAMES.RENAME_SAVED_SEARCH),
        content: 'productTrainingTooltip.saveSearchTooltip',
        priority: 1250,
        shouldShow: ({shouldUseNarrowLayout}) => !shouldUseNarrowLayout,
    },
    [NAMES.ACCOUNT_SWITCHER]: {
        ...dismissedAsClick(NAMES.ACCOUNT_SWITCHER),
        content: 'productTrainingTooltip.accountSwitcher',
        priority: 1600,
        shouldShow: always,
    },
    [NAMES.SCAN_TEST_TOOLTIP]: {
        ...dismissedAsClick(NAMES.SCAN_TEST_TOOLTIP),
        content: 'productTrainingTooltip.scanTestTooltip.main',
        priority: 900,
        // Both parts must hold. Somebody outside a paid policy who was moved over gives `true &&
        // false`, so the hint stays away.
        shouldShow: (conditions) => !conditions.isUserInPaidPolicy && isNotMigrated(conditions),
        shouldRenderActionButtons: true,
    },
    [NAMES.SCAN_TEST_TOOLTIP_MANAGER]: {
        ...dismissedAsDone(NAMES.SCAN_TEST_TOOLTIP_MANAGER),
        content: 'productTrainingTooltip.scanTestTooltip.manager',
        priority: 1000,
        shouldShow: isNotMigrated,
    },
    [NAMES.SCAN_TEST_CONFIRMATION]: {
        ...dismissedAsDone(NAMES.SCAN_TEST_CONFIRMATION),
        content: 'productTrainingTooltip.scanTestTooltip.confirmation',
        priority: 1100,
        shouldShow: isNotMigrated,
    },
    [NAMES.OUTSTANDING_FILTER]: {
        ...dismissedAsClick(NAMES.OUTSTANDING_FILTER),
        content: 'productTrainingTooltip.outstandingFilter',
        priority: 1925,
        shouldShow: ({isUserPolicyAdmin}) => isUserPolicyAdmin,
    },
    [NAMES.SCAN_TEST_DRIVE_CONFIRMATION]: {
        ...dismissedAsDone(NAMES.SCAN_TEST_DRIVE_CONFIRMATION),
        content: 'productTrainingTooltip.scanTestDriveTooltip',
        priority: 1200,
        shouldShow: always,
    },
};

/** Hints whose controls stand in a panel themselves. */
export const SCAN_TEST_TOOLTIPS: readonly ProductTrainingTooltipName[] = [
    NAMES.SCAN_TEST_TOOLTIP,
    NAMES.SCAN_TEST_TOOLTIP_MANAGER,
    NAMES.SCAN_TEST_CONFIRMATION,
    NAMES.SCAN_TEST_DRIVE_CONFIRMATION,
];
