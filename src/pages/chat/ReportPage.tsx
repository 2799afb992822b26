/*
 * Chooses by the report ID in the route: with one it hands over to another page, without one it
 * draws a mailbox picture with a title and subtitle that say no chat is open.
 */
import {useRoute} from '@react-navigation/core';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {UnbuiltPage} from '@/pages/UnbuiltPage';

/**
 * Defined once for all renders, with a literal type that makes the picture readable by name.
 */
const PICTURES = ['Mailbox'] as const;

/** The chat that is open. Beside the inbox there may be none. */
export function ReportPage() {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    // A missing ID and an empty one are treated alike. The hooks stand above the early return,
    // because React needs the same hooks in each render.
    const reportID = getTextParam(useRoute(), 'reportID');
    if (reportID) {
        return <UnbuiltPage />;
    }
    return (
        <ScreenWrapper testID="ReportPage" shouldShowOfflineIndicatorInWideScreen>
            <BlockingView
                icon={illustrations.Mailbox}
                iconWidth={120}
                iconHeight={120}
                title={translate('emptyAreas.noChat.title')}
                subtitle={translate('emptyAreas.noChat.subtitle')}
            />
        </ScreenWrapper>
    );
}
