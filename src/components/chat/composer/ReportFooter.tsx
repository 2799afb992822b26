/*
 * Decides whether a chat's foot holds the composer or a banner. `getFooterReason` turns the chat,
 * the anonymous state and the ban into a reason; any reason brings the banner with the offline
 * line, none brings the composer. An effect also repairs the stored flag that hides the composer.
 */
import {memo, useEffect} from 'react';
import {OfflineIndicator} from '@/components/kit/status/OfflineIndicator';
import {useIsAnonymousUser} from '@/hooks/account/useIsAnonymousUser';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setShouldShowComposeInput} from '@/libs/actions/Composer';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import {FooterBanner} from './banners/FooterBanner';
import {getFooterReason, isBlockedFromChatSelector} from './banners/footerReason';
import {StrandedDraft} from './banners/StrandedDraft';
import {ReportActionCompose} from './ReportActionCompose';

/**
 * Kept outside the component so that each render passes the same options object.
 */
const IS_BLOCKED = {selector: isBlockedFromChatSelector};

/** The foot of a chat: the composer, or why there is none. It shows the chat's offline line. */
export const ReportFooter = memo(function ReportFooter({reportID}: {reportID: string}) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const isAnonymous = useIsAnonymousUser();
    const [isBlocked = false] = useKorundWithSnapshot(KORUNDKEYS.NVP_BLOCKED_FROM_CHAT, IS_BLOCKED);
    const [shouldShowComposeInput = true] = useKorundWithSnapshot(KORUNDKEYS.SHOULD_SHOW_COMPOSE_INPUT);
    const reason = useComputed(() => getFooterReason(reportID, {isAnonymous, isBlocked}), [reportID, isAnonymous, isBlocked]);

    // The flag outlives an app that ended in the middle of an edit.
    useEffect(() => {
        // A false flag is left alone while an edit composer is registered; with none, nothing else
        // here would bring the composer back.
        if (!shouldShowComposeInput && !ComposerFocusController.editComposerRef.current) {
            setShouldShowComposeInput(true);
        }
    }, [shouldShowComposeInput]);

    if (reason) {
        return (
            <>
                {reason !== 'unavailable' && <StrandedDraft reportID={reportID} />}
                <FooterBanner reportID={reportID} reason={reason} />
                <OfflineIndicator />
            </>
        );
    }
    // The key remounts the composer for another chat, so no local state carries over. The flag
    // hides it on small screens only.
    return <ReportActionCompose key={reportID} reportID={reportID} isHidden={isSmallScreenWidth && !shouldShowComposeInput} />;
});
