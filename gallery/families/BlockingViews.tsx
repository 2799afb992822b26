import {View} from 'react-native';
import {BlockingView, FullPageNotFoundView, FullPageOfflineBlockingView} from '@/components/BlockingViews';
import {FullScreenLoadingIndicator} from '@/components/FullScreenLoadingIndicator';
import {Text} from '@/components/Text';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {StyleVariables} from '@/styles';
import type {Example, Family} from '../types';

const nothing = () => {};
const page =
    (render: Example['render']): Example['render'] =>
    () => <View style={{height: 460}}>{render()}</View>;

function EmptyList() {
    const {FolderOpen} = useMemoizedLazyIllustrations(['FolderOpen']);
    return (
        <BlockingView
            icon={FolderOpen}
            iconWidth={StyleVariables.emptyListIconWidth}
            iconHeight={StyleVariables.emptyListIconHeight}
            title="No categories yet"
            subtitle="Add one to keep spending in order, or write to help@example.com."
            linkTranslationKey="common.learnMore"
            onLinkPress={nothing}
        />
    );
}

export const blockingViews: Family = {
    name: 'BlockingViews',
    isOffline: true,
    examples: [
        {name: 'Empty', render: page(() => <EmptyList />)},
        {name: 'Not found', render: page(() => <FullPageNotFoundView shouldShow onBackButtonPress={nothing} onLinkPress={nothing} />)},
        {
            name: 'Offline',
            render: page(() => (
                <FullPageOfflineBlockingView>
                    <Text>Connected</Text>
                </FullPageOfflineBlockingView>
            )),
        },
        {name: 'Loading', render: page(() => <FullScreenLoadingIndicator />)},
    ],
};
