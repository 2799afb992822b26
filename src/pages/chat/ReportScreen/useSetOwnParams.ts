import {CommonActions, useNavigation} from '@react-navigation/core';
import {useStableCallback} from '@/hooks/react/useStableCallback';

/** Changes the address of this screen, also while another lies over it. */
export function useSetOwnParams(): (params: {reportID?: string; reportActionID?: string}) => void {
    const navigation = useNavigation();
    return useStableCallback((params) => navigation.dispatch(CommonActions.setParams(params)));
}
