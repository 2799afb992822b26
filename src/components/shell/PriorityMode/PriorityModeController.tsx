import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useInitialURL} from '@/hooks/navigation/useInitialURL';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {updateChatPriorityMode} from '@/libs/actions/User';
import {Log} from '@/libs/base/Log';
import {getReportIDFromLink, isReportParticipant, isValidReport} from '@/libs/model/ReportUtils';
import {isInFocusMode} from '@/libs/model/SidebarUtils';
import {navigationRef} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {SCREENS} from '@/SCREENS';
import {FocusModeNotification} from './FocusModeNotification';
import {usePriorityMode} from './usePriorityMode';

type Place = {
    currentRouteName: string;
    /** Of the first chat that was shown. */
    firstChatKey?: string;
    hasGoneOn?: boolean;
};

function usePlace(): Place {
    const [place, setPlace] = useState<Place>({currentRouteName: ''});
    useEffect(() => {
        const update = () => {
            const {name = '', key} = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
            setPlace(({firstChatKey = name === SCREENS.REPORT ? key : undefined, hasGoneOn}) => ({
                currentRouteName: name,
                firstChatKey,
                hasGoneOn: hasGoneOn || (!!firstChatKey && key !== firstChatKey),
            }));
        };
        update();
        return navigationRef.addListener('state', update);
    }, []);
    return place;
}

/**
 * Whether somebody looks at their inbox and nothing else. The wide layout has a chat beside it, which must be the one that the app has opened
 * by itself: whoever has followed a link or has gone to another page is busy there, and so is whoever comes back from one.
 */
function useIsAtInbox({currentRouteName, firstChatKey, hasGoneOn}: Place): boolean {
    const hasFollowedLink = !!getReportIDFromLink(useInitialURL().initialURL);
    if (getIsNarrowLayout()) {
        // The page of a link comes a moment after a sign-in.
        return currentRouteName === SCREENS.HOME && (!hasFollowedLink || !!firstChatKey);
    }
    return currentRouteName === SCREENS.REPORT && !hasFollowedLink && !hasGoneOn;
}

const isCandidate = () =>
    !!getCurrentUserAccountID() &&
    Korund.get(KORUNDKEYS.IS_LOADING_REPORT_DATA) === false &&
    Korund.get(KORUNDKEYS.NVP_TRY_FOCUS_MODE) === false &&
    !isInFocusMode();

function countReports(): number {
    const accountID = getCurrentUserAccountID();
    return Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).filter((report) => isValidReport(report) && isReportParticipant(accountID, report))
        .length;
}

/** Switches somebody with many chats to focus mode, once, and tells them. */
export function PriorityModeController() {
    usePriorityMode();
    const place = usePlace();
    const {currentRouteName} = place;
    const isAtInbox = useIsAtInbox(place);
    const canBeSwitched = useComputed(isCandidate, []);
    // Whoever has many is switched at once, so the reports are never counted again and again in a large account.
    const validReportCount = useComputed(() => (canBeSwitched && isAtInbox ? countReports() : 0), [canBeSwitched, isAtInbox]);
    const hasSwitched = useRef(false);
    const [isNoticeShown, setIsNoticeShown] = useState(false);

    useEffect(() => {
        if (!canBeSwitched || hasSwitched.current) {
            return;
        }
        if (!isAtInbox) {
            Log.info("[PriorityModeController] Not switching user to focus mode as they aren't on the home screen", false, {currentRouteName});
            return;
        }
        if (validReportCount < CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE) {
            Log.info('[PriorityModeController] Not switching user to focus mode as they do not have enough reports', false, {validReportCount});
            return;
        }
        Log.info('[PriorityModeController] Switching user to focus mode', false, {
            validReportCount,
            hasTriedFocusMode: false,
            isInFocusMode: false,
            currentRouteName,
        });
        hasSwitched.current = true;
        updateChatPriorityMode(CONST.PRIORITY_MODE.GSD, true);
        requestAnimationFrame(() => setIsNoticeShown(true));
    }, [canBeSwitched, validReportCount, currentRouteName, isAtInbox]);

    if (isNoticeShown && currentRouteName === SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE) {
        setIsNoticeShown(false);
    }
    return isNoticeShown ? <FocusModeNotification onClose={() => setIsNoticeShown(false)} /> : null;
}
