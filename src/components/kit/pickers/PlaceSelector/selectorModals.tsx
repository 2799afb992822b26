import {useMemo} from 'react';
import {PushRowModal} from '@/components/kit/pickers/PushRowWithModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {getCountryNames, getStateNames} from './placeNames';

export type PlaceOption = {value: string; text: string};

type SelectorModalProps = {
    isVisible: boolean;
    /** Title of the panel. */
    label: string;
    onClose: () => void;
    onBackdropPress?: () => void;
};

type PlaceModalProps = SelectorModalProps & {names: Record<string, string>; current: string; onSelected: (option: PlaceOption) => void};

function PlaceModal({isVisible, label, onClose, onBackdropPress, names, current, onSelected}: PlaceModalProps) {
    const {translate} = useLocalize();
    return (
        <PushRowModal
            isVisible={isVisible}
            selectedOption={current}
            onOptionChange={(value) => onSelected({value, text: names[value] ?? ''})}
            onClose={onClose}
            onBackdropPress={onBackdropPress}
            optionsList={names}
            headerTitle={label}
            searchInputTitle={translate('common.search')}
        />
    );
}

export function CountrySelectorModal({
    currentCountry,
    onCountrySelected,
    ...props
}: SelectorModalProps & {currentCountry: string; onCountrySelected: (option: PlaceOption) => void}) {
    const {translate, localeCompare} = useLocalize();
    const names = useMemo(() => getCountryNames(translate, localeCompare), [translate, localeCompare]);
    return <PlaceModal {...props} names={names} current={currentCountry} onSelected={onCountrySelected} />;
}

export function StateSelectorModal({
    currentState,
    onStateSelected,
    ...props
}: SelectorModalProps & {currentState: string; onStateSelected: (option: PlaceOption) => void}) {
    const {translate, localeCompare} = useLocalize();
    const names = useMemo(() => getStateNames(translate, localeCompare), [translate, localeCompare]);
    return <PlaceModal {...props} names={names} current={currentState} onSelected={onStateSelected} />;
}
