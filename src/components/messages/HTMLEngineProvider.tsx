import type {ReactNode} from 'react';
import {HTMLRenderersContext} from '@/components/kit/basics/RenderHTML';
import {htmlRendererMap} from './htmlRendererMap';

/** Gives every `RenderHTML` below it the renderers of the app's own tags. */
export function HTMLEngineProvider({children}: {children: ReactNode}) {
    return <HTMLRenderersContext value={htmlRendererMap}>{children}</HTMLRenderersContext>;
}
