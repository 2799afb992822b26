import type {ReactNode} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ImageAsset} from '@/styles';

const PICTURES = ['EmptyShelf'] as const;
const PICTURE_SIZE = 120;

export type EmptyPageProps = {
    title: string;
    /** Why there is nothing, and where to add something. */
    subtitle?: string;
    picture?: ImageAsset;
    /** The one that helps. */
    button?: {text: string; onPress: () => unknown; isDisabled?: boolean};
    children?: ReactNode;
};

/** In place of a list that has no entries yet. */
export function EmptyPage({title, subtitle, picture, button, children}: EmptyPageProps) {
    const {EmptyShelf} = useMemoizedLazyIllustrations(PICTURES);
    const styles = useThemeStyles();
    return (
        <BlockingView icon={picture ?? EmptyShelf} iconWidth={PICTURE_SIZE} iconHeight={PICTURE_SIZE} title={title} subtitle={subtitle}>
            {!!button && <Button success text={button.text} isDisabled={button.isDisabled} onPress={() => button.onPress()} style={styles.mt5} />}
            {children}
        </BlockingView>
    );
}
