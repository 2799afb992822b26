import {useEffect, useEffectEvent, useState} from 'react';
import {View} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {requestWorkspaceOwnerChange, verifySetupIntentAndRequestPolicyOwnerChange} from '@/libs/actions/Policy/plan';
import {getOwnershipChecksDisplayText} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {CardConfirmation, findSetupIntent} from './CardConfirmation';
import {leaveOwnerChange, type OwnerChangeParams} from './leaveOwnerChange';
import {WorkspaceOwnerPaymentCardForm} from './WorkspaceOwnerPaymentCardForm';

const {FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS, NO_BILLING_CARD} = CONST.POLICY.OWNERSHIP_ERRORS;

/** Findings that can only be read: nobody can take over what they are about. */
const ENDS: readonly string[] = [FAILED_TO_CLEAR_BALANCE, HAS_FAILED_SETTLEMENTS];

type Question = {title: string; text: string; buttonText: string; onPress: () => void};

/** One thing that stands in the way, and the button that answers it. */
function WorkspaceOwnerChangeCheck({title, text, buttonText, onPress}: Question) {
    const styles = useThemeStyles();
    return (
        <>
            <ScrollView contentContainerStyle={styles.ph5}>
                <Text role="heading" aria-level={2} style={[styles.textHeadlineH1, styles.mv3]}>
                    {title}
                </Text>
                <Text style={styles.textNormal}>{text}</Text>
            </ScrollView>
            <FixedFooter>
                <Button success large pressOnEnter text={buttonText} onPress={onPress} />
            </FixedFooter>
        </>
    );
}

/** Answers lead on by themselves: to the next check, or to how it ended. */
function useOutcome(policy: Policy, params: OwnerChangeParams, check: string | undefined) {
    const {isLoading, isChangeOwnerFailed, isChangeOwnerSuccessful} = policy;
    const goOn = useEffectEvent(() => {
        const {policyID, accountID, backTo} = params;
        if (isLoading) {
            return;
        }
        if (check) {
            if (check !== params.error) {
                Navigation.setParams({error: check});
            }
        } else if (isChangeOwnerSuccessful) {
            Navigation.navigate(ROUTES.WORKSPACE_OWNER_CHANGE_SUCCESS.getRoute(policyID, accountID, backTo), {forceReplace: true});
        } else if (isChangeOwnerFailed) {
            Navigation.navigate(ROUTES.WORKSPACE_OWNER_CHANGE_ERROR.getRoute(policyID, accountID, backTo), {forceReplace: true});
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: these say that an answer has come
    useEffect(() => goOn(), [isLoading, isChangeOwnerFailed, isChangeOwnerSuccessful, check]);
}

function OwnerChange({policy, route}: WorkspacePageProps<{accountID: string; error?: string}>) {
    const {translate} = useLocalize();
    const {id, name, owner, isLoading = false} = policy;
    const [check] = Object.keys(policy.errorFields?.changeOwner ?? {});
    const [funds] = useKorund(KORUNDKEYS.FUND_LIST);
    const setupIntentID = check === NO_BILLING_CARD ? findSetupIntent(funds) : undefined;
    // Whoever doesn't confirm a card can give another one.
    const [leftIntentID, setLeftIntentID] = useState<string>();
    const isCardUnconfirmed = !!setupIntentID && setupIntentID !== leftIntentID;
    useOutcome(policy, route.params, check);
    // Each check has its button where the last one had it.
    useSceneChange(`${check}${isLoading}${isCardUnconfirmed}`);

    const leave = () => leaveOwnerChange(route.params);
    const request = () => requestWorkspaceOwnerChange(id, getCurrentUserAccountID(), getCurrentUserEmail());
    const verify = () => verifySetupIntentAndRequestPolicyOwnerChange(id);
    const getQuestion = (): Question => {
        if (isCardUnconfirmed) {
            return {
                title: translate('workspace.changeOwner.confirmCardTitle'),
                text: translate('workspace.changeOwner.confirmCardText'),
                buttonText: translate('workspace.changeOwner.confirmCardButtonText'),
                onPress: verify,
            };
        }
        if (check) {
            return {...getOwnershipChecksDisplayText(check, translate, policy, owner), onPress: ENDS.includes(check) ? leave : request};
        }
        // Loaded anew, or opened without a connection: nothing happens before somebody says so.
        return {
            title: translate('workspace.changeOwner.beginTitle', {workspaceName: name}),
            text: translate('workspace.changeOwner.beginText'),
            buttonText: translate('workspace.people.transferOwner'),
            onPress: request,
        };
    };
    const needsCard = check === NO_BILLING_CARD && !isCardUnconfirmed;
    const drawStep = () => {
        if (isCardUnconfirmed && CONFIG.CARD_CONFIRMATION_URL) {
            return <CardConfirmation setupIntentID={setupIntentID} onConfirmed={verify} onLeave={() => setLeftIntentID(setupIntentID)} />;
        }
        return needsCard ? <WorkspaceOwnerPaymentCardForm policy={policy} /> : <WorkspaceOwnerChangeCheck {...getQuestion()} />;
    };
    return (
        <PanelPage
            testID="WorkspaceOwnerChangeWrapperPage"
            title={translate('workspace.changeOwner.changeOwnerPageTitle')}
            needsConnection={!needsCard}
            onBackButtonPress={leave}
        >
            <View style={{flex: 1}}>{isLoading ? <FullScreenLoadingIndicator /> : drawStep()}</View>
        </PanelPage>
    );
}

export const WorkspaceOwnerChangeWrapperPage = withWorkspace(OwnerChange);
