import type {ReactNode} from 'react';
import {BlockingView} from '@/components/kit/layout/BlockingViews';

const PICTURE_SIZE = 112;

/** Stands for a list without rows. */
export function NothingToChoose({title, subtitle, children}: {title: string; subtitle: string; children?: ReactNode}) {
    return (
        <BlockingView icon="FolderOpen" iconWidth={PICTURE_SIZE} iconHeight={PICTURE_SIZE} title={title} subtitle={subtitle}>
            {children}
        </BlockingView>
    );
}
