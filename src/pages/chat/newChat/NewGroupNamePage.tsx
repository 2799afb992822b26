import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setGroupDraft} from '@/libs/actions/Report';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {ChatNameForm} from '../settings/ChatNameForm';

const goBack = () => Navigation.goBack(ROUTES.NEW_CHAT_CONFIRM);

function saveName(reportName: string): void {
    setGroupDraft({reportName});
    goBack();
}

/** Names the group that is being put together. Without a name it is called after its members. */
export function NewGroupNamePage() {
    const [draft, metadata] = useKorund(KORUNDKEYS.NEW_GROUP_CHAT_DRAFT);
    return isLoadingKorundValue(metadata) ? null : <ChatNameForm name={draft?.reportName ?? ''} onSubmit={saveName} onBack={goBack} />;
}
