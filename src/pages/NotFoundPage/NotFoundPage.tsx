import {useState} from 'react';
import {FullPageNotFoundView, type FullPageNotFoundViewProps} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {toMemberID} from '@/libs/base/toMemberID';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {isFullScreenName} from '@/libs/Navigation/relations';

export type NotFoundPageProps = FullPageNotFoundViewProps & {
    /** The page stands for a report or a part of one. */
    isReportRelatedPage?: boolean;
    shouldShowOfflineIndicator?: boolean;
};

/** Shown when what a route names does not exist, or not for this person. */
export function NotFoundPage({
    onBackButtonPress = () => Navigation.goBack(),
    isReportRelatedPage = false,
    shouldShowOfflineIndicator,
    ...viewProps
}: NotFoundPageProps) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [topmostReportID] = useState(() => Navigation.getTopmostReportId());
    const [report] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.REPORT, toMemberID(topmostReportID)));

    const goBack = () => {
        const isReportThere = !topmostReportID || (!!report && !report.errorFields?.notFound);
        const isInModal = navigationRef.isReady() && !isFullScreenName(navigationRef.getRootState()?.routes.at(-1)?.name);
        if (isReportRelatedPage && isSmallScreenWidth && !isReportThere && isInModal) {
            // One step back would show the same missing report
            Navigation.dismissModal();
            return;
        }
        onBackButtonPress();
    };

    return (
        <ScreenWrapper testID="NotFoundPage" shouldShowOfflineIndicator={shouldShowOfflineIndicator}>
            <FullPageNotFoundView shouldShow onBackButtonPress={goBack} {...viewProps} />
        </ScreenWrapper>
    );
}

/** For an address that names no page. */
export function UnknownAddressPage() {
    return <NotFoundPage shouldForceFullScreen />;
}
