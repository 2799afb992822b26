import {type ReactNode, useState} from 'react';
import {type ScrolledRoute, ScrollOffsetContext, type ScrollOffsets} from '@/hooks/layout/useScrollOffset';

/** A page is the same when it shows the same. The key of its route is a new one with every visit. */
function getPageKey({name, params = {}}: ScrolledRoute): string {
    const shown = Object.entries(params).filter(([parameter, value]) => parameter !== 'backTo' && value !== undefined);
    return JSON.stringify([name, shown.sort()]);
}

function createScrollOffsets(): ScrollOffsets {
    const offsets = new Map<string, number>();
    return {
        saveScrollOffset: (route, offset) => void offsets.set(getPageKey(route), offset),
        getScrollOffset: (route) => offsets.get(getPageKey(route)),
    };
}

export function ScrollOffsetContextProvider({children}: {children: ReactNode}) {
    const [offsets] = useState(createScrollOffsets);
    return <ScrollOffsetContext value={offsets}>{children}</ScrollOffsetContext>;
}
