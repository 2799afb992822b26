/*
 * Lets the user search the per diem rates of one workspace and passes the pressed row to onSubmit.
 * The rates come from the workspace's per diem unit and the recent ones from the store, and
 * getDestinationListSections arranges both for the current search text.
 */
import {useState} from 'react';
import {OptionPicker} from '@/components/workspace/OptionPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {getPolicy} from '@/libs/records/policies';
import {type DestinationRow, getDestinationListSections} from './destinationSections';

type DestinationPickerProps = {
    policyID: string;
    /** A rate ID. */
    selectedDestination?: string;
    onSubmit: (row: DestinationRow) => void;
};

export function DestinationPicker({policyID, selectedDestination, onSubmit}: DestinationPickerProps) {
    const {translate, localeCompare} = useLocalize();
    const [searchValue, setSearchValue] = useState('');
    const [recentlyUsedDestinations] = useKorundWithSnapshot(memberKey(KORUNDKEYS.COLLECTION.POLICY_RECENTLY_USED_DESTINATIONS, policyID));
    // A workspace without a per diem unit or rates gives an empty list.
    const destinations = useComputed(() => Object.values(getPerDiemCustomUnit(getPolicy(policyID))?.rates ?? {}), [policyID]);
    // Only the search uses the trimmed text. The field keeps what was typed, so a space between
    // two words does not vanish while typing.
    const sections = getDestinationListSections({
        destinations,
        selectedDestination,
        recentlyUsedDestinations,
        localeCompare,
        translate,
        searchValue: searchValue.trim(),
    });
    return <OptionPicker sections={sections} optionCount={destinations.length} searchValue={searchValue} onSearch={setSearchValue} onSubmit={onSubmit} />;
}
