/*
 * Starts the set-up of NetSuite as soon as it is mounted: either straight to the token page, or
 * through a menu that offers to reuse a connection. The menu is placed at the button registered in
 * the accounting context. The component stays useful after that first step, since it also watches
 * the stored policy and leads to the subsidiary page when the first list arrives.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {useComputed} from '@/hooks/store/useComputed';
import {isAuthenticationError} from '@/libs/actions/connections';
import {getAdminPoliciesConnectedToNetSuite} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import {getPolicy} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {useAccountingContext} from '../AccountingContext';
import type {ConnectFlowProps} from './types';

const {NETSUITE} = CONST.POLICY.CONNECTIONS.NAME;
/**
 * One object for both the calculation and the menu, so the two can't disagree on the alignment.
 */
const ALIGNMENT = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};

/** The workspace belongs to one of the company's subsidiaries. It is asked for once, when the first lists tell which there are. */
function useSubsidiaryQuestion(policyID: string): void {
    const isFocused = useIsScreenFocused();
    // True when at least one subsidiary is listed and none is chosen. Before the connection
    // exists, the empty fallback makes it false.
    const isMissing = useComputed(() => {
        const {config, data} = getPolicy(policyID)?.connections?.netsuite?.options ?? {};
        return !!data?.subsidiaryList?.length && !config?.subsidiaryID;
    }, [policyID]);
    // Starts as true if the choice was already missing on mounting, so an old gap doesn't pull
    // anybody away; only a list that arrives later does.
    const isAsked = useRef(isMissing);
    useEffect(() => {
        if (isMissing && isFocused && !isAsked.current) {
            // Set before navigating, and never reset: a list that empties and fills again doesn't
            // ask twice. Without focus nothing is marked, so the question waits until the screen
            // is back in front.
            isAsked.current = true;
            Navigation.navigate(ROUTES.POLICY_ACCOUNTING_NETSUITE_SUBSIDIARY_SELECTOR.getRoute(policyID));
        }
    }, [isMissing, isFocused, policyID]);
}

/** Whoever has NetSuite in another workspace can take that connection. */
export function ConnectToNetSuiteFlow({policyID}: ConnectFlowProps) {
    const {translate} = useLocalize();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {calculatePopoverPosition} = usePopoverPosition();
    const {popoverAnchorRefs} = useAccountingContext();
    // An authentication error on this workspace's own connection rules out the menu, even if other
    // connections could be reused.
    const hasChoice = useComputed(() => !isAuthenticationError(getPolicy(policyID), NETSUITE) && getAdminPoliciesConnectedToNetSuite().length > 0, [policyID]);
    const [isMenuVisible, setIsMenuVisible] = useState(false);
    useSubsidiaryQuestion(policyID);
    const [position, setPosition] = useState<AnchorPosition>({horizontal: 0, vertical: 0});
    const openTokenInput = () => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT.getRoute(policyID));

    const start = useEffectEvent(() => (hasChoice ? setIsMenuVisible(true) : openTokenInput()));
    // Runs on mounting alone. If hasChoice changes later, the step already taken stands.
    useEffect(() => start(), []);

    // Holds a ref object, not a view. Without an entry for NetSuite the menu is not rendered at
    // all.
    const anchor = popoverAnchorRefs?.current?.[NETSUITE];
    // The position arrives asynchronously and stays at 0, 0 until then; on a small screen it isn't
    // calculated.
    useEffect(() => {
        if (isMenuVisible && anchor && !isSmallScreenWidth) {
            calculatePopoverPosition(anchor, ALIGNMENT).then(setPosition);
        }
    }, [isMenuVisible, anchor, isSmallScreenWidth, calculatePopoverPosition]);

    return (
        !!anchor && (
            <PopoverMenu
                isVisible={isMenuVisible}
                onClose={() => setIsMenuVisible(false)}
                anchorRef={anchor}
                anchorPosition={position}
                anchorAlignment={ALIGNMENT}
                menuItems={[
                    {
                        text: translate('workspace.common.createNewConnection'),
                        icon: 'LinkCopy',
                        shouldCallAfterModalHide: true,
                        onSelected: openTokenInput,
                    },
                    {
                        text: translate('workspace.common.reuseExistingConnection'),
                        icon: 'Copy',
                        shouldCallAfterModalHide: true,
                        onSelected: () => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS.getRoute(policyID)),
                    },
                ]}
            />
        )
    );
}
