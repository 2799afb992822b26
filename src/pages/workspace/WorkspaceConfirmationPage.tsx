import {useRef, useState} from 'react';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {type ConfirmedWorkspace, WorkspaceConfirmationForm} from '@/components/workspace/confirmation';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createWorkspaceWithPolicyDraftAndNavigateToIt} from '@/libs/actions/App/workspaceHandOver';
import {getCurrentUrl} from '@/platform/launchURL/currentUrl';
import {ROUTES} from '@/ROUTES';

function readOwnerEmail(): string {
    const url = getCurrentUrl();
    return (url && new URL(url).searchParams.get('ownerEmail')) || '';
}

/** Makes a workspace. As long as it has no pages of its own, the inbox shows its chats afterwards. */
export function WorkspaceConfirmationPage() {
    const [ownerEmail] = useState(readOwnerEmail);
    const isMade = useRef(false);

    const create = ({name, currency, avatarFile, policyID}: ConfirmedWorkspace) => {
        if (isMade.current) {
            return;
        }
        isMade.current = true;
        createWorkspaceWithPolicyDraftAndNavigateToIt({
            ...{policyID, currency, policyName: name, file: avatarFile},
            introSelected: Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED),
            routeToNavigateAfterCreate: ROUTES.HOME,
        });
    };

    return (
        <ScreenWrapper testID="WorkspaceConfirmationPage" shouldEnableMaxHeight>
            <WorkspaceConfirmationForm policyOwnerEmail={ownerEmail} onSubmit={create} />
        </ScreenWrapper>
    );
}
