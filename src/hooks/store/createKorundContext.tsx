import {type ComponentType, type Context, createContext, type ReactNode, use} from 'react';
import {Str} from '@/common/Str';
import type {AnyKorundKey, StoredValue} from '@/korund';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

/** What a key holds; nothing while it is read or when nothing is stored; `null` outside its provider. */
export type KorundContextValue<Key> = StoredValue<Key> | undefined | null;

/**
 * For values that very many components read at a time: one provider reads the key and all of them share it.
 * Gives the provider, the context and the hook that reads it.
 */
export function createKorundContext<Key extends AnyKorundKey>(
    key: Key,
): [Provider: ComponentType<{children: ReactNode}>, Context: Context<KorundContextValue<Key>>, useKorundContext: () => StoredValue<Key> | undefined] {
    const KorundContext = createContext<KorundContextValue<Key>>(null);

    // biome-ignore lint/correctness/noComponentHookFactories: called once for each key when its module loads, never while something is drawn
    function Provider({children}: {children: ReactNode}) {
        const [value] = useKorundWithSnapshot<Key>(key);
        return <KorundContext value={value}>{children}</KorundContext>;
    }
    Provider.displayName = `${Str.UCFirst(key)}Provider`;

    // biome-ignore lint/correctness/noComponentHookFactories: called once for each key when its module loads, never while something is drawn
    function useKorundContext(): StoredValue<Key> | undefined {
        const value = use(KorundContext);
        if (value === null) {
            throw new Error(`useKorundContext must be used within a KorundListItemProvider [key: ${key}]`);
        }
        return value;
    }

    return [Provider, KorundContext, useKorundContext];
}
