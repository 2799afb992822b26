/*
 * Edits a tag that is stored as one string with a part for each level. The string is split into
 * rows, one for each tag list; pressing a row opens a panel with the picker for that level. The
 * choice is merged back into the whole string by getTagAfterChoice and handed to onInputChange.
 */
import {type Ref, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {PanelModal} from '@/components/kit/overlays/PanelModal';
import {TagPicker} from '@/components/workspace/TagPicker';
import {useComputed} from '@/hooks/store/useComputed';
import {getCleanedTagName, getTagArrayFromName, getTagLists} from '@/libs/model/PolicyUtils';
import {getTagAfterChoice} from '@/libs/model/TagsOptionsListUtils';
import {getPolicy, getPolicyTags} from '@/libs/records/policies';

type TagSelectorProps = {
    label: string;
    policyID: string;
    value?: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
    ref?: Ref<PressableInstance>;
};

/** The tag of an expense, with a row for each of the workspace's lists. */
export function TagSelector({label, policyID, value = '', errorText, onInputChange, ref}: TagSelectorProps) {
    // Level of the row whose picker is open. Level 0 is a real level, so closed is undefined and
    // has to be tested as such.
    const [openLevel, setOpenLevel] = useState<number>();
    const lists = useComputed(() => getTagLists(getPolicyTags(policyID)).map(({name}) => getCleanedTagName(name)), [policyID]);
    const close = () => setOpenLevel(undefined);

    // With a single list the value is kept whole, even if it has a colon in it. With Region and
    // City, Europe:Lisbon becomes Europe at level 0 and Lisbon at level 1.
    const stored = lists.length > 1 ? getTagArrayFromName(value) : [value];
    // Levels for which there is no list stand in the last row: they are what is wrong with the record.
    const getLevel = (level: number) => stored.slice(level, level === lists.length - 1 ? undefined : level + 1).join(CONST.COLON);
    const getTitle = (level: number) => (lists.length > 1 ? `${label} - ${lists[level]}` : label);
    const choose = (level: number, tag: string) => {
        // Parts beyond the last list are dropped once a choice is made. With two lists,
        // Europe:Lisbon:Old shows Lisbon:Old in the last row, and choosing Lisbon there passes
        // Europe:Lisbon on as the known tag. Choosing exactly what the row shows passes an empty
        // tag for that level.
        const known = stored.slice(0, lists.length).join(CONST.COLON);
        onInputChange?.(getTagAfterChoice(getPolicy(policyID), getPolicyTags(policyID), level, known, tag === getLevel(level) ? '' : tag));
        close();
    };

    // The field has one ref and one error however many rows it takes, so both go to the first row.
    return (
        <>
            {lists.map((name, level) => (
                <MenuItemWithTopDescription
                    key={name}
                    ref={level === 0 ? ref : undefined}
                    shouldShowRightIcon
                    title={getLevel(level)}
                    description={getTitle(level)}
                    errorText={level === 0 ? errorText : undefined}
                    onPress={() => setOpenLevel(level)}
                />
            ))}
            <PanelModal testID="TagSelector" title={getTitle(openLevel ?? 0)} isVisible={openLevel !== undefined} onClose={close}>
                {openLevel !== undefined && (
                    <TagPicker
                        policyID={policyID}
                        tagListIndex={openLevel}
                        selectedTag={getLevel(openLevel)}
                        transactionTag={value}
                        onSubmit={({searchText}) => choose(openLevel, searchText)}
                        addBottomSafeAreaPadding
                    />
                )}
            </PanelModal>
        </>
    );
}
