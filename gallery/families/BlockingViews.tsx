/*
 * Shows the views that take the place of a page's content: empty, not found, offline and loading.
 * Most are wrapped by page, which gives them a bounded height, while the last example opens a
 * not-found page from a button and closes it again.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView, FullPageNotFoundView, FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {StyleVariables} from '@/styles';
import type {Example, Family} from '../types';

const nothing = () => {};
/**
 * Takes a render function and returns another that puts its result in a View 460 high. Nothing is
 * rendered until the returned function is called, so page can be used while the family is being
 * built.
 */
const page =
    (render: Example['render']): Example['render'] =>
    () => <View style={{height: 460}}>{render()}</View>;

/**
 * A separate component, since the illustration comes from a hook. The hook is asked for it by
 * name, and the same name is then taken from the object it returns.
 */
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

/**
 * The not-found view wraps the button that triggers it. Pressing the button sets isShown, and the
 * back button clears it; without that handler there would be no way back, as the link is turned
 * off.
 */
function WholeWindow() {
    const [isShown, setIsShown] = useState(false);
    return (
        <View style={{height: 420}}>
            <FullPageNotFoundView shouldShow={isShown} shouldForceFullScreen shouldShowLink={false} onBackButtonPress={() => setIsShown(false)}>
                <Button text="Open a closed page" onPress={() => setIsShown(true)} />
            </FullPageNotFoundView>
        </View>
    );
}

/**
 * The offline mark is set for the family as a whole, though it is the Offline example that needs
 * it. Its child, "Connected", makes it plain which of the two states is showing.
 */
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
        {name: 'Not found, in the whole window', render: WholeWindow},
    ],
};
