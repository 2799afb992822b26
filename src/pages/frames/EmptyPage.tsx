import type {ReactNode} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import type {ImageAsset} from '@/styles';

const PICTURES = ['EmptyShelf'] as const;
const PICTURE_SIZE = 120;

export type EmptyPageProps = {
    /** The text, or the key under which the reason was stored. */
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
    const {translate} = useLocalize();
    const heading = isPlainTranslationKey(title) ? translate(title) : title;
    return (
        <BlockingView icon={picture ?? EmptyShelf} iconWidth={PICTURE_SIZE} iconHeight={PICTURE_SIZE} title={heading} subtitle={subtitle}>
            {!!button && <Button success text={button.text} isDisabled={button.isDisabled} onPress={() => button.onPress()} style={styles.mt5} />}
            {children}
        </BlockingView>
    );
}
