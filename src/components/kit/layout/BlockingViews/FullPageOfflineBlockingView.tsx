import {type ReactNode, use, useLayoutEffect} from 'react';
import {OfflineLineContext} from '@/hooks/layout/OfflineLineContext';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useNetwork} from '@/hooks/store/useNetwork';
import {BlockingView} from './BlockingView';

const ICONS = ['OfflineCloud'] as const;

export type FullPageOfflineBlockingViewProps = {
    children: ReactNode;
    addBottomSafeAreaPadding?: boolean;
    addOfflineIndicatorBottomSafeAreaPadding?: boolean;
};

/** For pages that can do nothing without the server: shows them while there is a connection, and says so while there is none. */
export function FullPageOfflineBlockingView({
    children,
    addBottomSafeAreaPadding = true,
    addOfflineIndicatorBottomSafeAreaPadding = addBottomSafeAreaPadding,
}: FullPageOfflineBlockingViewProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const showOfflineLine = use(OfflineLineContext);
    useLayoutEffect(() => {
        if (isOffline) {
            showOfflineLine(false);
            return () => showOfflineLine(true);
        }
    }, [isOffline, showOfflineLine]);

    if (!isOffline) {
        return children;
    }
    return (
        <BlockingView
            icon={icons.OfflineCloud}
            iconColor={theme.offline}
            title={translate('common.youAppearToBeOffline')}
            subtitle={translate('common.thisFeatureRequiresInternet')}
            addBottomSafeAreaPadding={addBottomSafeAreaPadding}
            addOfflineIndicatorBottomSafeAreaPadding={addOfflineIndicatorBottomSafeAreaPadding}
        />
    );
}
