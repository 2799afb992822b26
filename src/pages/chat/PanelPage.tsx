import {type ReactNode, useState} from 'react';
import {HeaderWithBackButton, type HeaderWithBackButtonProps} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {NotFoundPage} from '@/pages/NotFoundPage';

type PanelPageProps = Omit<HeaderWithBackButtonProps, 'children'> & {
    testID: string;
    /** False: the user has no business here, and sees that there is no such page. */
    isAllowed?: boolean;
    shouldShowOfflineIndicatorInWideScreen?: boolean;
    children: ReactNode;
};

/** What stands around each page beside a chat. */
export function PanelPage({testID, isAllowed = true, shouldShowOfflineIndicatorInWideScreen, children, ...header}: PanelPageProps) {
    const isFocused = useIsScreenFocused();
    const [isShown, setIsShown] = useState(isAllowed);
    // What was done on a page can take its reason away. It must not turn into "not found" while it leaves.
    if (isAllowed !== isShown && (isAllowed || isFocused)) {
        setIsShown(isAllowed);
    }
    if (!isShown) {
        return <NotFoundPage onBackButtonPress={header.onBackButtonPress} />;
    }
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen={shouldShowOfflineIndicatorInWideScreen} shouldEnableMaxHeight>
            <HeaderWithBackButton {...header} />
            {children}
        </ScreenWrapper>
    );
}
