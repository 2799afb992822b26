import {useEffect, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useSceneChange} from '@/hooks/navigation/useSceneChange';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {runAfterFirstScreen} from '@/libs/records/runAfterFirstScreen';
import {StyleVariables} from '@/styles';
import {FLOATING_BUTTON_SIZE, FloatingActionButton} from './FloatingActionButton';
import {FloatingCameraButton} from './FloatingCameraButton';

const MARGIN = 16;
const ABOVE_PLUS = MARGIN + FLOATING_BUTTON_SIZE + 12;

/** What a list keeps free at its end, so that its last row can be scrolled out from under the buttons. */
export const FLOATING_BUTTON_CLEARANCE = ABOVE_PLUS + FLOATING_BUTTON_SIZE + MARGIN;

const FLOATING = {position: 'absolute', right: MARGIN, bottom: MARGIN} as const;
const FLOATING_ABOVE = {...FLOATING, bottom: ABOVE_PLUS} as const;
const IN_COLUMN = {position: 'absolute', alignSelf: 'center', bottom: MARGIN} as const;
const BESIDE_COLUMN = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM};

/** The entries lead to the code of all that can be created, which the start doesn't need. */
const lateMenu = createLateModule(() => import('./CreateMenu'));

/** The plus button with its menu: at the foot of the wide layout's column of tabs, else floating in the lower corner of what holds it, below the camera. */
export function FloatingActionButtonAndPopover() {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {windowHeight} = useWindowDimensions();
    const anchor = useRef<ViewInstance>(null);
    const [isOpen, setIsOpen] = useState(false);
    const [isMenuNeeded, setIsMenuNeeded] = useState(false);
    const CreateMenu = useLateModule(lateMenu, isMenuNeeded || isOpen)?.CreateMenu;
    // The menu is drawn a moment later. Until then a second press on the button would close it.
    useSceneChange(isOpen);
    // Fetched ahead, so that it opens at once and without a connection too
    useEffect(() => runAfterFirstScreen(() => setIsMenuNeeded(true)), []);
    return (
        <>
            {shouldUseNarrowLayout && (
                <View style={FLOATING_ABOVE}>
                    <FloatingCameraButton />
                </View>
            )}
            <View ref={anchor} collapsable={false} style={shouldUseNarrowLayout ? FLOATING : IN_COLUMN}>
                <FloatingActionButton isActive={isOpen} isFloating={shouldUseNarrowLayout} onPress={() => setIsOpen(true)} />
            </View>
            {!!CreateMenu && (
                <CreateMenu
                    isVisible={isOpen}
                    onClose={() => setIsOpen(false)}
                    anchorRef={anchor}
                    anchorPosition={{horizontal: StyleVariables.navigationTabBarSize + MARGIN / 2, vertical: windowHeight - MARGIN}}
                    anchorAlignment={BESIDE_COLUMN}
                />
            )}
        </>
    );
}
