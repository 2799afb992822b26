/*
 * Offers kilometers and miles as the two choices of a field, and hands the chosen one to its
 * caller. It keeps no state and does not compare the choice with the current value, so the caller
 * must deal with a unit chosen again.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {ChoiceField} from '@/components/workspace/ChoiceField';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getUnitTranslationKey} from '@/libs/model/WorkspacesSettingsUtils';
import type {DistanceUnit} from '@/types';

/**
 * The order here is the order in which the choices are given to the field.
 */
const UNITS: readonly DistanceUnit[] = [CONST.CUSTOM_UNITS.DISTANCE_UNIT_KILOMETERS, CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES];

/**
 * Without a defaultValue the field starts with no unit chosen.
 */
type UnitSelectorProps = {defaultValue?: DistanceUnit; label: string; setNewUnit: (unit: DistanceUnit) => void};

/** Whether distances are counted in miles or in kilometers. */
export function UnitSelector({defaultValue, label, setNewUnit}: UnitSelectorProps) {
    const {translate} = useLocalize();
    return (
        <ChoiceField
            testID="UnitSelectorModal"
            label={label}
            value={defaultValue}
            choices={UNITS.map((unit) => ({value: unit, label: Str.recapitalize(translate(getUnitTranslationKey(unit)))}))}
            onChoose={setNewUnit}
        />
    );
}
