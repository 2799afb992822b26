import {useRef, useState} from 'react';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {type ConfirmedWorkspace, WorkspaceConfirmationForm} from '@/components/workspace/confirmation';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createWorkspaceWithPolicyDraftAndNavigateToIt} from '@/libs/actions/App/workspaceHandOver';
import {generatePolicyID} from '@/libs/actions/Policy';
import {getCurrentUrl} from '@/platform/launchURL/currentUrl';
import {ROUTES} from '@/ROUTES';

function readOwnerEmail(): string {
    const url = getCurrentUrl();
    return (url && new URL(url).searchParams.get('ownerEmail')) || '';
}

/** Makes a workspace and opens it. */
export function WorkspaceConfirmationPage() {
    const [ownerEmail] = useState(readOwnerEmail);
    const isMade = useRef(false);
    // The panel that the page stands in is narrow on a wide window too.
    const {isSmallScreenWidth} = useResponsiveLayout();

    const create = ({name, currency, avatarFile, policyID: givenID}: ConfirmedWorkspace) => {
        if (isMade.current) {
            return;
        }
        isMade.current = true;
        const policyID = givenID || generatePolicyID();
        createWorkspaceWithPolicyDraftAndNavigateToIt({
            policyID,
            currency,
            policyName: name,
            file: avatarFile,
            introSelected: Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED),
            routeToNavigateAfterCreate: (isSmallScreenWidth ? ROUTES.WORKSPACE_INITIAL : ROUTES.WORKSPACE_OVERVIEW).getRoute(policyID),
        });
    };

    return (
        <ScreenWrapper testID="WorkspaceConfirmationPage" shouldEnableMaxHeight>
            <WorkspaceConfirmationForm policyOwnerEmail={ownerEmail} onSubmit={create} />
        </ScreenWrapper>
    );
}
