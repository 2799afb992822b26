import {useState} from 'react';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getParticipantsOption, type Option} from '@/libs/model/OptionsListUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';

function listDraftedPeople(): Option[] {
    const participants = Korund.getField(KORUNDKEYS.NEW_GROUP_CHAT_DRAFT, 'participants') ?? [];
    return participants.filter(({accountID}) => accountID !== getCurrentUserAccountID()).map((person) => getParticipantsOption({...person, selected: true}));
}

const areSamePeople = (left: readonly Option[], right: readonly Option[]) =>
    left.length === right.length && left.every(({accountID, login}, index) => accountID === right[index]?.accountID && login === right[index]?.login);

/** Who is chosen for a group. It follows the draft, from which the next page may take people out. */
export function useGroupSelection(): [readonly Option[], (selection: readonly Option[]) => void] {
    const drafted = useComputed(listDraftedPeople, []);
    const [followed, setFollowed] = useState<readonly Option[]>(CONST.EMPTY_ARRAY);
    const [selection, setSelection] = useState<readonly Option[]>(CONST.EMPTY_ARRAY);
    if (!areSamePeople(followed, drafted)) {
        setFollowed(drafted);
        setSelection(areSamePeople(selection, drafted) ? selection : drafted);
    }
    return [selection, setSelection];
}
