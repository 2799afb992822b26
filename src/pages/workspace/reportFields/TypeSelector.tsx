/*
 * Offers the report field types as choices, each with a translated label and description, and
 * reports the chosen one through two callbacks. The choices come straight from
 * CONST.REPORT_FIELD_TYPES, so a type added there shows up here as well. The remaining props pass
 * through to ChoiceField untouched.
 */
import type {Ref} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {ChoiceField} from '@/components/workspace/ChoiceField';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getReportFieldAlternativeTextTranslationKey, getReportFieldTypeTranslationKey} from '@/libs/model/PolicyUtils';
import type {PolicyReportField} from '@/types';

type FieldType = PolicyReportField['type'];

type TypeSelectorProps = {
    value?: string;
    label?: string;
    rightLabel?: string;
    subtitle?: string;
    errorText?: string;
    onInputChange?: (type: FieldType) => void;
    /** Called after the form has the new type. */
    onTypeSelected?: (type: FieldType) => void;
    ref?: Ref<PressableInstance>;
};

/** What a report field holds. */
export function TypeSelector({onInputChange, onTypeSelected, ...field}: TypeSelectorProps) {
    const {translate} = useLocalize();
    // Gives an empty text for a type without a translation key, so translate is not called without
    // one.
    const getText = (key: ReturnType<typeof getReportFieldTypeTranslationKey>) => (key ? translate(key) : '');
    return (
        <ChoiceField
            {...field}
            testID="TypeSelectorModal"
            choices={Object.values(CONST.REPORT_FIELD_TYPES).map((type) => ({
                value: type,
                label: Str.recapitalize(getText(getReportFieldTypeTranslationKey(type))),
                description: getText(getReportFieldAlternativeTextTranslationKey(type)),
            }))}
            onChoose={(type) => {
                // Must run before onTypeSelected, whose callers count on the form having the new
                // type already.
                onInputChange?.(type);
                onTypeSelected?.(type);
            }}
        />
    );
}
