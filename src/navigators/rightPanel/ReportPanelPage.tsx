import {useContext, useState} from 'react';
import {View} from 'react-native';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {getWideRHPWidth} from '@/libs/Navigation/helpers/panelWidths';
import {SUPER_WIDE_RIGHT_MODALS} from '@/libs/Navigation/relations';
import {StyleVariables} from '@/styles';
import {getPage} from '../pages';
import {PanelCoverContext} from './PanelCoverContext';

type ReportPanelPageProps = {route: {key: string; name: string; params?: object}};

/** A report in the panel. It keeps its own width, so that a wider page beneath it stays in sight. */
export function ReportPanelPage(props: ReportPanelPageProps) {
    const {key, name} = props.route;
    const styles = useThemeStyles();
    const coversWindow = useContext(PanelCoverContext);
    const {windowWidth} = useWindowDimensions();
    const {wideRHPRouteKeys} = useWideRHP();
    const [Page] = useState(() => getPage(name));

    // A page that slides out is in the list no more
    const [isWide, setIsWide] = useState(false);
    if (!isWide && wideRHPRouteKeys.includes(key)) {
        setIsWide(true);
    }

    const ownWidth = isWide ? getWideRHPWidth(windowWidth) : StyleVariables.sideBarWidth;
    const width = coversWindow || SUPER_WIDE_RIGHT_MODALS.has(name) ? '100%' : ownWidth;
    return (
        <View testID={`panel-${name}`} style={[styles.modalStackNavigatorContainer, {width}, !coversWindow && styles.panelEdge]}>
            <Page {...props} />
        </View>
    );
}
