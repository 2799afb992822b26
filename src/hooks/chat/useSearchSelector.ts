/*
 * Joins the shared option list, a selection and the option picker into the props of a selection
 * list. The base hook owns the selected rows and hands them to the picker, and a pressed row comes
 * back through `toggleSelection`, which changes the selection or reports a single choice. The
 * outer hook adds the phone's contacts and the state of their import.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {useContactImport} from '@/hooks/app/useContactImport';
import {type Option, toggleOptionInSelection} from '@/libs/model/OptionsListUtils';
import {RESULTS} from '@/libs/services/ContactImport';
import type {ValueOf} from '@/types';
import {type OptionPickerConfig, useOptionPicker} from './useOptionPicker';
import {useOptionsList} from './useOptionsList';

export type SearchSelectorConfig = OptionPickerConfig & {
    selectionMode: ValueOf<typeof CONST.SEARCH_SELECTOR>;
    /**
     * Only the first render reads it; a later change doesn't touch the selection.
     */
    initialSelected?: readonly Option[];
    /**
     * Gets the whole new selection after a toggle, but isn't called for a direct
     * `setSelectedOptions`.
     */
    onSelectionChange?: (selectedOptions: Option[]) => void;
    onSingleSelect?: (option: Option) => void;
    /** False while the page still slides in. */
    shouldInitialize?: boolean;
};

export function useSearchSelectorBase({selectionMode, initialSelected, onSelectionChange, onSingleSelect, shouldInitialize, ...config}: SearchSelectorConfig) {
    const {options, areOptionsInitialized} = useOptionsList({shouldInitialize});
    const [selectedOptions, setSelectedOptions] = useState<readonly Option[]>(initialSelected ?? CONST.EMPTY_ARRAY);
    // Null, unlike an empty list, makes the picker show its placeholder until the options are
    // ready.
    const picker = useOptionPicker(areOptionsInitialized ? options : null, selectedOptions, config);
    const isSingle = selectionMode === CONST.SEARCH_SELECTOR.SELECTION_MODE_SINGLE;

    const toggleSelection = (option: Option) => {
        // A single choice goes to the caller and leaves `selectedOptions` as it is.
        if (isSingle) {
            onSingleSelect?.(option);
            return;
        }
        const selection = toggleOptionInSelection(selectedOptions, option);
        setSelectedOptions(selection);
        onSelectionChange?.(selection);
    };

    return {
        ...picker,
        areOptionsInitialized,
        selectedOptions,
        setSelectedOptions,
        toggleSelection,
        listProps: {...picker.listProps, onSelectRow: toggleSelection, canSelectMultiple: !isSingle, shouldSingleExecuteRowSelect: isSingle},
    };
}

/** All that a picker of people or chats needs. Spread its `listProps` on a `SelectionListWithSections`. */
export function useSearchSelector({enablePhoneContacts = false, ...config}: Omit<SearchSelectorConfig, 'contactOptions'> & {enablePhoneContacts?: boolean}) {
    const {contacts, contactPermissionState, importAndSaveContacts, setContactPermissionState} = useContactImport(enablePhoneContacts);
    // When contacts are off, undefined lets the picker fall back on its constant empty list.
    const selector = useSearchSelectorBase({...config, contactOptions: enablePhoneContacts ? contacts : undefined});

    const contactState = {
        permissionStatus: contactPermissionState,
        contactOptions: contacts,
        showImportUI: contactPermissionState !== RESULTS.GRANTED && contactPermissionState !== RESULTS.LIMITED,
        importContacts: importAndSaveContacts,
        initiateContactImportAndSetState: () => {
            // Set ahead of the import, which waits for running interactions, so that
            // `showImportUI` needn't wait for it.
            setContactPermissionState(RESULTS.GRANTED);
            runAfterInteractions(importAndSaveContacts);
        },
        setContactPermissionState,
    };
    return {...selector, contactState: enablePhoneContacts ? contactState : undefined};
}
