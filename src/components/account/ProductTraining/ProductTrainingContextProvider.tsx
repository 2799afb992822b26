/*
 * Keeps the list of hints that mounted controls have registered and works out which of them is
 * active. Controls add and remove their name through the context and ask shouldRenderTooltip
 * whether it is their turn; every change of the list, or of the layout, leads to a new choice by
 * getActiveTooltip.
 */
import {type ReactNode, useCallback, useMemo, useState} from 'react';
import {type ProductTrainingTooltipName as Name, ProductTrainingContext} from '@/hooks/account/ProductTrainingContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useComputed} from '@/hooks/store/useComputed';
import {getActiveTooltip} from './activeTooltip';

/** Knows which hints have their control on screen, and lets one of them show. */
export function ProductTrainingContextProvider({children}: {children: ReactNode}) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // A name stands here once for each control that wants it.
    const [registered, setRegistered] = useState<readonly Name[]>([]);
    const active = useComputed(() => getActiveTooltip(registered, shouldUseNarrowLayout), [registered, shouldUseNarrowLayout]);

    // Works on the latest list, so several controls can register in one pass without losing a
    // name, and the function itself stays the same between renders.
    const registerTooltip = useCallback((name: Name) => setRegistered((names) => [...names, name]), []);
    // Takes away one occurrence only: [a, b, a] without a becomes [b, a], so the other control
    // keeps its claim. A name that isn't there changes nothing.
    const unregisterTooltip = useCallback((name: Name) => setRegistered((names) => names.filter((_name, index) => index !== names.indexOf(name))), []);
    const value = useMemo(
        () => ({shouldRenderTooltip: (name: Name) => name === active, registerTooltip, unregisterTooltip}),
        [active, registerTooltip, unregisterTooltip],
    );
    return <ProductTrainingContext value={value}>{children}</ProductTrainingContext>;
}
