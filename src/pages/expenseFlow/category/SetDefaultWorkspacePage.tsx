import {useState} from 'react';
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {UserListItem} from '@/components/kit/lists/SelectionList';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {OptionPicker} from '@/components/workspace/OptionPicker';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useNetwork} from '@/hooks/store/useNetwork';
import {useWorkspaceList} from '@/hooks/workspace/useWorkspaceList';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setDefaultWorkspace} from '@/libs/actions/Policy';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import type {SCREENS} from '@/SCREENS';

/** Asks somebody with several workspaces and no default one whose categories they want. */
export function SetDefaultWorkspacePage({route}: {route: ScreenRoute<typeof SCREENS.MONEY_REQUEST.SET_DEFAULT_WORKSPACE>}) {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [isLoadingApp] = useKorundWithSnapshot(KORUNDKEYS.IS_LOADING_APP);
    const isLoading = isLoadingApp && !isOffline;
    const [searchValue, setSearchValue] = useState('');
    const workspaces = useWorkspaceList({additionalFilter: isPaidGroupPolicy});
    const navigateTo = route.params?.navigateTo;

    const choose = ({policyID}: {policyID: string}) => {
        setDefaultWorkspace(policyID);
        if (navigateTo) {
            Navigation.navigate(navigateTo, {forceReplace: true});
        } else {
            Navigation.goBack();
        }
    };

    return (
        <ScreenWrapper testID="SetDefaultWorkspacePage" shouldEnableMaxHeight>
            <HeaderWithBackButton title={translate('expenseChoices.defaultWorkspace')} />
            {workspaces.length > 0 && (
                <OptionPicker
                    sections={[{title: '', data: tokenizedSearch(workspaces, searchValue, ({text}) => [text])}]}
                    optionCount={workspaces.length}
                    searchValue={searchValue}
                    onSearch={setSearchValue}
                    onSubmit={choose}
                    RowComponent={UserListItem}
                />
            )}
            {workspaces.length === 0 && isLoading && <FullScreenLoadingIndicator />}
            {workspaces.length === 0 && !isLoading && (
                <BlockingView icon="FolderOpen" title={translate('expenseChoices.noWorkspaces')} subtitle={translate('expenseChoices.noWorkspacesSubtitle')} />
            )}
        </ScreenWrapper>
    );
}
