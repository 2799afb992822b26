import type {ReactNode} from 'react';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';

const PICTURES = ['FolderOpen'] as const;
const PICTURE_SIZE = 112;

/** Stands for a list without rows. */
export function NothingToChoose({title, subtitle, children}: {title: string; subtitle: string; children?: ReactNode}) {
    const {FolderOpen} = useMemoizedLazyIllustrations(PICTURES);
    return (
        <BlockingView icon={FolderOpen} iconWidth={PICTURE_SIZE} iconHeight={PICTURE_SIZE} title={title} subtitle={subtitle}>
            {children}
        </BlockingView>
    );
}
