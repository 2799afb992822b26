/*
 * Finds an industry by browsing or by searching, with one text field for both. The text and
 * whether it came from a row decide together which industries are listed. Each change is reported
 * at once, so the form holds even half-typed text.
 */
import {useMemo, useState} from 'react';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {ALL_NAICS, findIndustry, type Industry, NAICS, NAICS_MAPPING_WITH_ID} from '@/libs/model/IndustryCodes';

type IndustryCodeSelectorProps = {
    value?: string;
    errorText?: string;
    onInputChange?: (code: string) => void;
};

/** From sectors down to single trades. Whoever knows the beginning of the code types it, and everybody else a word of the name. */
function listIndustries(typed: string, isChosen: boolean): readonly Industry[] {
    // An empty field shows the top level.
    if (!typed) {
        return NAICS;
    }
    // A pressed row lists what lies directly under its code; a code with nothing below gives an
    // empty list, and the header then shows its name.
    if (isChosen) {
        return NAICS_MAPPING_WITH_ID[typed] ?? [];
    }
    const wanted = typed.trim().toLowerCase();
    // Codes win over names. Spaces alone are trimmed to nothing, which every code begins with, so
    // the full list appears.
    const byCode = ALL_NAICS.filter(({id}) => id.toLowerCase().startsWith(wanted));
    // The space put before both texts ties the match to the start of a word: "baker" finds
    // "Commercial Bakeries", since " commercial bakeries" contains " baker".
    return byCode.length > 0 ? byCode : ALL_NAICS.filter(({value}) => ` ${value.toLowerCase()}`.includes(` ${wanted}`));
}

export function IndustryCodeSelector({value = '', errorText, onInputChange}: IndustryCodeSelectorProps) {
    const {translate} = useLocalize();
    const [code, setCode] = useState(value);
    const [isChosen, setIsChosen] = useState(false);
    const [shownValue, setShownValue] = useState(value);
    // Follows a value set from outside, during render and without an effect. Storing shownValue
    // first ends the repetition. isChosen is left alone, because a pressed row comes back this way
    // too and must go on listing its branch.
    if (value !== shownValue) {
        setShownValue(value);
        setCode(value);
    }

    const rows = useMemo(
        () => listIndustries(code, isChosen).map((industry) => ({value: industry.id, keyForList: industry.id, text: `${industry.id} - ${industry.value}`})),
        [code, isChosen],
    );
    // Both ways of changing the text pass through here, so text, origin and reported value stay in
    // step.
    const change = (next: string, isRow: boolean) => {
        setCode(next);
        setIsChosen(isRow);
        onInputChange?.(next);
    };

    return (
        <SelectionList
            data={rows}
            ListItem={RadioListItem}
            onSelectRow={(row) => change(row.value, true)}
            shouldShowTextInput
            textInputOptions={{
                label: translate('companyStep.industryClassificationCodePlaceholder'),
                value: code,
                onChangeText: (text) => change(text, false),
                errorText,
                // A single trade has nothing below it any more.
                headerMessage: rows.length === 0 ? (findIndustry(code)?.value ?? translate('common.noResultsFound')) : '',
            }}
            addBottomSafeAreaPadding
        />
    );
}
