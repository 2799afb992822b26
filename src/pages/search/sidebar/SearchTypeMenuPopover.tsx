/*
 * Puts the search menu behind a button, in a sheet at the bottom of the screen. A choice is first
 * stored and the sheet closed; it is carried out when the sheet reports that it has hidden.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {Modal} from '@/components/kit/overlays/Modal';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {SearchQueryJSON} from '@/types';
import {SearchTypeMenu} from './SearchTypeMenu';

/**
 * A share of the window: at a height of 800 the menu gets at most 640.
 */
const MOST_HEIGHT = 0.8;

/** The sidebar's menu for a screen that has no room for it: a button, and a sheet. */
export function SearchTypeMenuPopover({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {windowHeight} = useWindowDimensions();
    const [isVisible, setIsVisible] = useState(false);
    // A ref, since storing the choice needs no redraw.
    const chosen = useRef<() => void>(undefined);
    // Closing without a choice stores undefined, so nothing is done afterwards.
    const closeThen = (act?: () => void) => {
        chosen.current = act;
        setIsVisible(false);
    };
    const actOnChoice = () => {
        chosen.current?.();
        // Emptied after use, so a choice isn't carried out twice.
        chosen.current = undefined;
    };
    return (
        <>
            <Button icon="Menu" accessibilityLabel={translate('searchPage.menu')} aria-haspopup="dialog" onPress={() => setIsVisible(true)} />
            <Modal
                isVisible={isVisible}
                type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED}
                onClose={() => closeThen()}
                onModalHide={actOnChoice}
                accessibilityLabel={translate('searchPage.menu')}
            >
                <View style={[styles.pt3, {maxHeight: windowHeight * MOST_HEIGHT}]}>
                    <SearchTypeMenu queryJSON={queryJSON} closeThen={closeThen} />
                </View>
            </Modal>
        </>
    );
}
