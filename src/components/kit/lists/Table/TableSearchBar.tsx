/*
 * A search field whose text lives in the table's context and not in the field. Typing and clearing
 * both go through updateSearchString, and the new text comes back as the value.
 */
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useTableContext} from '@/hooks/lists/useTableContext';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';

/**
 * Kept outside the component, so the hook gets the same array on every render.
 */
const ICONS = ['MagnifyingGlass'] as const;

export function TableSearchBar() {
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {activeSearchString, tableMethods} = useTableContext();
    // Looks at the text as typed, without trimming. A single space already swaps the magnifying
    // glass for the clear button, although useSearching lets every item pass for it.
    const isEmpty = activeSearchString === '';
    const label = translate('workspace.companyCards.findCard');
    const search = (text: string) => tableMethods.updateSearchString?.(text);
    return (
        <TextInput
            label={label}
            accessibilityLabel={label}
            value={activeSearchString}
            onChangeText={search}
            icon={isEmpty ? icons.MagnifyingGlass : undefined}
            shouldShowClearButton
            shouldHideClearButton={isEmpty}
            onClearInput={() => search('')}
            autoCapitalize="none"
            autoCorrect={false}
            spellCheck={false}
        />
    );
}
