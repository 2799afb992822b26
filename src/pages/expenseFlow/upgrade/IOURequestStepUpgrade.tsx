import {useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {type ConfirmedWorkspace, WorkspaceConfirmationForm} from '@/components/workspace/confirmation';
import {UpgradeConfirmation, UpgradeIntro} from '@/components/workspace/upgrade';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {createNewReport} from '@/libs/actions/ExpenseReport';
import {changeTransactionsReport, setDraftsWorkspace} from '@/libs/actions/IOU';
import {createWorkspace} from '@/libs/actions/Policy';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {leaveStep, type StepParams} from '../frame';

const {CATEGORIES, DISTANCE_RATES, REPORTS} = CONST.UPGRADE_PATHS;
const FEATURES = CONST.UPGRADE_FEATURE_INTRO_MAPPING;

const PATHS = [
    {path: CATEGORIES, feature: FEATURES.categories, message: 'workspace.upgrade.completed.categorizeMessage'},
    {path: DISTANCE_RATES, feature: FEATURES.distanceRates, message: 'workspace.upgrade.completed.distanceRateMessage'},
    {path: REPORTS, feature: FEATURES.reports, message: 'confirmation.reportsUnlocked'},
] as const;

/** Makes a workspace for somebody who has come upon something that needs one, and takes their expense there. */
export function IOURequestStepUpgrade({route}: {route: {params: StepParams & {upgradePath?: string}}}) {
    const {action, iouType, transactionID, reportID, backTo, upgradePath} = route.params;
    const {translate} = useLocalize();
    const currentUser = useCurrentUserPersonalDetails();
    const {isRestrictedPolicyCreation} = usePreferredPolicy();
    const {showConfirmModal} = useConfirmModal();
    const [isFormOpen, setIsFormOpen] = useState(false);
    const [createdName, setCreatedName] = useState<string>();
    const isMade = useRef(false);
    const {feature, message} = PATHS.find(({path}) => path === upgradePath) ?? PATHS[0];

    const openForm = () => {
        if (!isRestrictedPolicyCreation) {
            setIsFormOpen(true);
            return;
        }
        showConfirmModal({
            title: translate('workspace.upgrade.commonFeatures.upgradeWorkspaceWarning'),
            prompt: translate('workspace.upgrade.commonFeatures.upgradeWorkspaceWarningForRestrictedPolicyCreationPrompt'),
            confirmText: translate('common.buttonConfirm'),
            shouldShowCancelButton: false,
        });
    };

    // The expense moves at once, so that it is in its workspace however the last panel is left.
    const create = ({name, currency, avatarFile, policyID}: ConfirmedWorkspace) => {
        if (isMade.current) {
            return;
        }
        isMade.current = true;
        const engagementChoice = CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE;
        const {expenseChatReportID} = createWorkspace({policyName: name, policyID, currency, file: avatarFile, engagementChoice});
        const policy = getPolicy(policyID);
        if (action !== CONST.IOU.ACTION.EDIT) {
            setDraftsWorkspace(transactionID, {reportID: expenseChatReportID, policyID});
        } else if (policy) {
            changeTransactionsReport([transactionID], createNewReport(currentUser, policy));
        }
        setCreatedName(name);
    };

    const goOn = () => {
        if (upgradePath === DISTANCE_RATES) {
            Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_DISTANCE_RATE.getRoute(action, iouType, transactionID, reportID, backTo), {forceReplace: true});
        } else if (upgradePath === CATEGORIES) {
            Navigation.navigate(backTo || ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(action, iouType, transactionID, reportID), {forceReplace: true});
        } else {
            leaveStep(route.params);
        }
    };

    const renderContent = () => {
        if (createdName !== undefined) {
            return (
                <>
                    <HeaderWithBackButton title={translate('confirmation.upgrade')} onBackButtonPress={goOn} />
                    <UpgradeConfirmation policyName={createdName} createdMessage={translate(message)} onConfirm={goOn} />
                </>
            );
        }
        if (isFormOpen) {
            return <WorkspaceConfirmationForm onSubmit={create} onBackButtonPress={() => setIsFormOpen(false)} />;
        }
        return (
            <>
                <HeaderWithBackButton title={translate('confirmation.upgrade')} />
                <ScrollView>
                    <UpgradeIntro feature={feature} onUpgrade={openForm} />
                </ScrollView>
            </>
        );
    };

    return (
        <ScreenWrapper testID="IOURequestStepUpgrade" shouldEnableMaxHeight>
            {renderContent()}
        </ScreenWrapper>
    );
}
