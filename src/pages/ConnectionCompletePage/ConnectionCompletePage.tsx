import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';

const PICTURES = ['CheckmarkCircle'] as const;

/** The end of a connection to another service that was set up in a browser window of its own. */
export function ConnectionCompletePage() {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    return (
        <ScreenWrapper testID="ConnectionCompletePage">
            <BlockingView
                icon={illustrations.CheckmarkCircle}
                iconWidth={120}
                iconHeight={120}
                title={translate('connectionCompletePage.title')}
                subtitle={translate('connectionCompletePage.supportingText')}
            />
        </ScreenWrapper>
    );
}
