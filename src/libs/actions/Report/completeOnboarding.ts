import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {type GuidedSetup, prepareOnboardingKorundData} from '@/libs/model/OnboardingUtils';
import {write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';

const {NVP_INTRO_SELECTED, NVP_ONBOARDING} = KORUNDKEYS;

type OnboardingRequest = Omit<GuidedSetup, 'introSelected'> & {
    firstName?: string;
    lastName?: string;
    paymentSelected?: string;
    shouldSkipTestDriveModal?: boolean;
};

/** Ends the way in: tells the server what was chosen, and shows the assistant's welcome with the first tasks. */
export function completeOnboarding({
    firstName = '',
    lastName = '',
    paymentSelected,
    shouldSkipTestDriveModal,
    selectedInterestedFeatures = [],
    ...setup
}: OnboardingRequest): void {
    const data = prepareOnboardingKorundData({...setup, selectedInterestedFeatures, introSelected: Korund.get(NVP_INTRO_SELECTED)});
    if (!data) {
        return;
    }
    const isTestDriveDue = !shouldSkipTestDriveModal && !Korund.get(NVP_ONBOARDING)?.testDriveModalDismissed;
    // Not with the answer: somebody may have declined by then.
    const testDrive = {
        optimisticData: [mergeUpdate(NVP_ONBOARDING, {testDriveModalDismissed: false})],
        successData: [],
        failureData: [mergeUpdate(NVP_ONBOARDING, {testDriveModalDismissed: null})],
    };
    write(
        WRITE_COMMANDS.COMPLETE_GUIDED_SETUP,
        {
            engagementChoice: setup.engagementChoice,
            firstName,
            lastName,
            actorAccountID: data.actorAccountID,
            guidedSetupData: JSON.stringify(data.guidedSetupData),
            paymentSelected,
            companySize: setup.companySize,
            userReportedIntegration: setup.userReportedIntegration,
            policyID: setup.onboardingPolicyID,
            selfDMReportID: data.selfDMParameters.reportID,
            selfDMCreatedReportActionID: data.selfDMParameters.createdReportActionID,
        },
        joinUpdateLists(data, isTestDriveDue ? testDrive : undefined),
    );
}
