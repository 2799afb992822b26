import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {webStyle} from '@/styles';

/** What is left of a window whose page somebody has enlarged four times. A phone's keyboard leaves as little, but only for a moment. */
const SHORT_WINDOW_HEIGHT = 320;
const SCROLLED = webStyle({overflowY: 'auto'});
const WHOLE_PAGE = webStyle({flex: '1 0 100%'});

/** A page that scrolls by itself, below its header. Where the header would leave it no room, it scrolls away too. */
export function BelowHeader({header, children}: {header: ReactNode; children: ReactNode}) {
    const styles = useThemeStyles();
    const {windowHeight} = useWindowDimensions();
    const [hasTouchScreen] = useState(canUseTouchScreen);
    const isShort = !hasTouchScreen && windowHeight <= SHORT_WINDOW_HEIGHT;
    return (
        <View style={[styles.flex1, isShort && SCROLLED]}>
            {header}
            <View style={[styles.flex1, isShort && WHOLE_PAGE]}>{children}</View>
        </View>
    );
}
