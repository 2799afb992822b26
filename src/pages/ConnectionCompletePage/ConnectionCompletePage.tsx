import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';

/** The end of a connection to another service that was set up in a browser window of its own. */
export function ConnectionCompletePage() {
    const {translate} = useLocalize();
    return (
        <ScreenWrapper testID="ConnectionCompletePage">
            <BlockingView
                icon="CheckmarkCircle"
                iconWidth={120}
                iconHeight={120}
                title={translate('connectionCompletePage.title')}
                titleLevel={1}
                subtitle={translate('connectionCompletePage.supportingText')}
            />
        </ScreenWrapper>
    );
}
