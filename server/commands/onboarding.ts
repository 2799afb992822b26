/*
 * Stores the answers of the guided setup, and later that somebody has seen the tour or dismissed a
 * training hint. The handlers merge fields into the caller's own records, so the setup flag and
 * the tour flag share one record.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {command} from './command';
import {anyText, oneOf, optional, text} from './parameters';

export const onboardingCommands = [
    command({
        name: WRITE_COMMANDS.COMPLETE_GUIDED_SETUP,
        parameters: {
            engagementChoice: oneOf(...Object.values(CONST.ONBOARDING_CHOICES)),
            firstName: optional(anyText),
            lastName: optional(anyText),
            companySize: optional(oneOf(...Object.values(CONST.ONBOARDING_COMPANY_SIZE))),
        },
        // Names left out become empty and are dropped before joining: "Ada" alone gives "Ada",
        // with no space after it. They are stored only while the account has no first name, so
        // running this again keeps an existing one. Without a company size that field isn't
        // written at all.
        run: ({accountID, records, store}, {engagementChoice, firstName = '', lastName = '', companySize}) => {
            records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {hasCompletedGuidedSetupFlow: true});
            records.mergeOwn(KORUNDKEYS.NVP_INTRO_SELECTED, {choice: engagementChoice, ...(companySize && {companySize})});
            const displayName = [firstName, lastName].filter(Boolean).join(' ');
            if (displayName && !store.getDetails(accountID).firstName) {
                records.mergePerson(accountID, {firstName, lastName, displayName});
            }
        },
    }),

    command({
        name: WRITE_COMMANDS.SELF_TOUR_VIEWED,
        parameters: {},
        run: ({records}) => records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {selfTourViewed: true}),
    }),

    command({
        name: WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING,
        parameters: {name: text, dismissedMethod: oneOf('click', 'x')},
        // Keyed by the hint's name: dismissing it again replaces its time and method.
        run: ({now, records}, {name, dismissedMethod}) =>
            records.mergeOwn(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING, {[name]: {timestamp: now, dismissedMethod}}),
    }),
];
