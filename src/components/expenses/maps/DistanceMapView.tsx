import {useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {MapView} from './MapView';
import {ExplainedPendingMapView, PendingMapView} from './PendingMapView';
import type {MapViewProps} from './types';

type DistanceMapViewProps = Omit<MapViewProps, 'onMapReady'> & {
    style?: StyleProp<ViewStyle>;
    overlayStyle?: StyleProp<ViewStyle>;
    /** The map stands for a receipt: no texts while it waits. */
    requireRouteToDisplayMap?: boolean;
};

/** A map that is covered until it is ready. It fills its parent. */
export function DistanceMapView({style, overlayStyle, requireRouteToDisplayMap = false, ...props}: DistanceMapViewProps) {
    const styles = useThemeStyles();
    // Without a service there is nothing to wait for.
    const [isMapReady, setIsMapReady] = useState(!CONFIG.MAP_STYLE_URL);
    return (
        <View style={[styles.mapViewOverlay, style]}>
            <MapView {...props} onMapReady={() => setIsMapReady(true)} />
            {!isMapReady && (
                <View style={[styles.mapLayer, overlayStyle]}>
                    {requireRouteToDisplayMap ? <PendingMapView isSmallerIcon style={styles.br0} /> : <ExplainedPendingMapView style={styles.br0} />}
                </View>
            )}
        </View>
    );
}
