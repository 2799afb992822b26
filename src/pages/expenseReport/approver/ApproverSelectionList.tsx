import {type ReactElement, useState} from 'react';
import {InviteMemberListItem, type ListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {ChoiceMark, ChorePage, NothingToChoose, PageIntro, useListSearch} from '../parts';

export type ApproverOption = ListItem & {login: string; value: number};

type ApproverSelectionListProps = {
    testID: string;
    title: string;
    subtitle: string;
    approvers: readonly ApproverOption[];
    canSelectMultiple?: boolean;
    isNotFound?: boolean;
    footerContent?: ReactElement;
    /** By the key of its row. */
    initiallyFocusedItemKey?: string;
    /** In place of a list without rows. */
    empty?: {title: string; subtitle: string};
    onSelectApprover?: (selected: ApproverOption[]) => void;
    onBackButtonPress: () => void;
};

/** A page on which one approver is chosen, or several. */
export function ApproverSelectionList({
    subtitle,
    approvers,
    canSelectMultiple = false,
    footerContent,
    initiallyFocusedItemKey,
    empty,
    onSelectApprover,
    ...page
}: ApproverSelectionListProps) {
    const {translate} = useLocalize();
    const [selected, setSelected] = useState(() => approvers.filter(({isSelected}) => isSelected));
    const {rows, textInputOptions} = useListSearch(approvers, ({text = '', login}) => [text, login]);
    const isChosen = ({login}: ApproverOption) => selected.some((one) => one.login === login);

    const toggle = (row: ApproverOption) => {
        const others = canSelectMultiple ? selected.filter(({login}) => login !== row.login) : [];
        const next = isChosen(row) ? others : [...others, {...row, isSelected: true}];
        setSelected(next);
        onSelectApprover?.(next);
    };

    return (
        <ChorePage {...page}>
            {approvers.length === 0 ? (
                <NothingToChoose
                    title={empty?.title ?? translate('reportChores.noApproverTitle')}
                    subtitle={empty?.subtitle ?? translate('reportChores.noApproverSubtitle')}
                />
            ) : (
                <>
                    <PageIntro>{subtitle}</PageIntro>
                    <SelectionList
                        data={rows.map((row) => ({...row, isSelected: isChosen(row)}))}
                        ListItem={InviteMemberListItem}
                        canSelectMultiple={canSelectMultiple}
                        initiallyFocusedItemKey={initiallyFocusedItemKey}
                        rightHandSideComponent={({isSelected}) => !canSelectMultiple && <ChoiceMark isSelected={isSelected} />}
                        onSelectRow={toggle}
                        textInputOptions={textInputOptions}
                        footerContent={footerContent}
                    />
                </>
            )}
        </ChorePage>
    );
}
