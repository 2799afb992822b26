import {createContext} from 'react';
import type {LinkPressHandler, RendererMap} from './types';

/** Who draws which tag. The renderers are made of controls that show HTML themselves, so they are handed down from the root of the app. */
export const HTMLRenderersContext = createContext<RendererMap>({});

/** What a press on a link does in place of opening it. */
export const LinkPressContext = createContext<LinkPressHandler | undefined>(undefined);
