import {type ReactNode, useState} from 'react';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton, type HeaderWithBackButtonProps} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {Navigation} from '@/libs/Navigation';
import {NotFoundPage} from '@/pages/NotFoundPage';

export type PanelPageProps = Omit<HeaderWithBackButtonProps, 'children' | 'testID'> & {
    testID: string;
    /** The page that the arrow leads to; without one it goes back a single step. */
    backTo?: string;
    /** False: the user has no business here, and sees that there is no such page. */
    isAllowed?: boolean;
    /** Nothing on the page works without the server, so it says so while there is no connection. */
    needsConnection?: boolean;
    shouldShowOfflineIndicatorInWideScreen?: boolean;
    /** Buttons at the end of the header. */
    controls?: ReactNode;
    children: ReactNode;
};

/** What stands around each page of the right-hand panel. */
export function PanelPage({
    testID,
    backTo,
    isAllowed = true,
    needsConnection = false,
    shouldShowOfflineIndicatorInWideScreen,
    controls,
    children,
    onBackButtonPress,
    ...header
}: PanelPageProps) {
    const isFocused = useIsScreenFocused();
    const [isShown, setIsShown] = useState(isAllowed);
    // What was done on a page can take its reason away. It must not turn into "not found" while it leaves.
    if (isAllowed !== isShown && (isAllowed || isFocused)) {
        setIsShown(isAllowed);
    }
    if (!isShown) {
        // What this page belongs to may be gone as well, so its own arrow would lead from one missing page to the next
        return <NotFoundPage onBackButtonPress={onBackButtonPress} />;
    }
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen={shouldShowOfflineIndicatorInWideScreen} shouldEnableMaxHeight>
            <HeaderWithBackButton {...header} onBackButtonPress={onBackButtonPress ?? (() => Navigation.goBack(backTo))}>
                {controls}
            </HeaderWithBackButton>
            {needsConnection ? <FullPageOfflineBlockingView>{children}</FullPageOfflineBlockingView> : children}
        </ScreenWrapper>
    );
}
