import {useWindowDimensions as useToolkitWindowDimensions} from 'react-native';

export function useWindowDimensions(): {windowWidth: number; windowHeight: number} {
    const {width, height} = useToolkitWindowDimensions();
    return {windowWidth: width, windowHeight: height};
}
