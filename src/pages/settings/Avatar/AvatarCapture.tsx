import {type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {View} from 'react-native';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {captureFile} from '@/platform/viewCapture';
import type {FileObject} from '@/types';

export type AvatarCaptureHandle = {
    /** The drawing as a picture, or nothing when it is not on the page. */
    capture: () => Promise<FileObject | undefined>;
};

/** Makes a picture of what is drawn in it. */
export function AvatarCapture({children, fileName, ref}: {children: ReactNode; fileName: string; ref?: Ref<AvatarCaptureHandle>}) {
    const styles = useThemeStyles();
    const view = useRef<ComponentRef<typeof View>>(null);
    useImperativeHandle(ref, () => ({capture: async () => (view.current ? captureFile(view.current, `${fileName}.png`) : undefined)}), [fileName]);
    return (
        <View ref={view} collapsable={false} style={styles.alignSelfCenter}>
            {children}
        </View>
    );
}
