import {useIsAnonymousUser} from '@/hooks/account/useIsAnonymousUser';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Onboarding, SidePanelState} from '@/types';

/** Accounts without the record were there before the guided set-up. */
const HAS_COMPLETED_SETUP = {selector: (onboarding: Onboarding | undefined) => onboarding?.hasCompletedGuidedSetupFlow ?? true};

type DisplayInput = {
    sidePanelNVP: SidePanelState | undefined;
    isExtraLargeScreenWidth: boolean;
    shouldUseNarrowLayout: boolean;
    hasCompletedSetup: boolean;
    isAnonymous: boolean;
};

export function getSidePanelDisplayStatus({sidePanelNVP, isExtraLargeScreenWidth, shouldUseNarrowLayout, hasCompletedSetup, isAnonymous}: DisplayInput) {
    const isOpen = !!(isExtraLargeScreenWidth ? sidePanelNVP?.open : sidePanelNVP?.openNarrowScreen);
    const shouldHideSidePanel = !isOpen || !hasCompletedSetup;
    return {
        shouldHideSidePanel,
        isSidePanelHiddenOrLargeScreen: !isOpen || isExtraLargeScreenWidth,
        shouldHideHelpButton: !shouldHideSidePanel || !hasCompletedSetup || isAnonymous,
        // Beside the content there is nothing to dim, and on a phone the panel covers all of it.
        shouldHideSidePanelBackdrop: shouldHideSidePanel || isExtraLargeScreenWidth || shouldUseNarrowLayout,
    };
}

/** Whether the help panel, what dims the page behind it, and the button that opens it are shown. */
export function useSidePanelDisplayStatus() {
    const {isExtraLargeScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    const [sidePanelNVP] = useKorundWithSnapshot(KORUNDKEYS.NVP_SIDE_PANEL);
    const [hasCompletedSetup = false] = useKorundWithSnapshot(KORUNDKEYS.NVP_ONBOARDING, HAS_COMPLETED_SETUP);
    const isAnonymous = useIsAnonymousUser();
    return {
        sidePanelNVP,
        ...getSidePanelDisplayStatus({sidePanelNVP, isExtraLargeScreenWidth, shouldUseNarrowLayout, hasCompletedSetup, isAnonymous}),
    };
}
