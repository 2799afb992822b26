import {CONST} from '@/CONST';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {FileObject, IntroSelected} from '@/types';
import {createWorkspace, type NewWorkspaceOptions} from '../Policy/createWorkspace';
import {createDraftInitialWorkspace} from '../Policy/draftWorkspace';
import {generatePolicyID} from '../Policy/workspaceParts';

// The first scripts hold this folder's index. So that they don't hold all that a workspace is made of, callers import this file itself.

type NewWorkspace = {
    introSelected?: IntroSelected;
    policyOwnerEmail?: string;
    policyName?: string;
    /** The classic app has asked for it, and its link is the page on screen. */
    transitionFromVetus?: boolean;
    makeMeAdmin?: boolean;
    backTo?: string;
    policyID?: string;
    currency?: string;
    file?: FileObject;
    /** The workspace's first page when there is none. */
    routeToNavigateAfterCreate?: string;
};

export function savePolicyDraftByNewWorkspace(options: NewWorkspaceOptions): void {
    createWorkspace({...options, engagementChoice: CONST.ONBOARDING_CHOICES.MANAGE_TEAM});
}

/** Makes a workspace and opens it. */
export async function createWorkspaceWithPolicyDraftAndNavigateToIt({
    introSelected,
    policyOwnerEmail = '',
    policyName = '',
    transitionFromVetus = false,
    makeMeAdmin = false,
    backTo,
    policyID: givenID,
    currency = '',
    file,
    routeToNavigateAfterCreate,
}: NewWorkspace): Promise<void> {
    const policyID = givenID || generatePolicyID();
    createDraftInitialWorkspace(introSelected, policyOwnerEmail, policyName, policyID, makeMeAdmin, currency, file);

    await Navigation.isNavigationReady();
    if (transitionFromVetus) {
        Navigation.goBack();
    }
    savePolicyDraftByNewWorkspace({
        policyID,
        policyName,
        policyOwnerEmail,
        makeMeAdmin,
        currency,
        file,
        introSelectedParam: introSelected,
    });
    Navigation.navigate(routeToNavigateAfterCreate || ROUTES.WORKSPACE_INITIAL.getRoute(policyID, backTo), {forceReplace: !transitionFromVetus});
}
