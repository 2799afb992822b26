import {NavigationRouteContext} from '@react-navigation/core';
import {use, useEffect, useEffectEvent} from 'react';
import {Navigation} from '@/libs/Navigation';
import {getTextParam} from '@/libs/Navigation/helpers/state';

/** For a page that lets somebody choose for another one: goes back to that, with the choice as one of its parameters. */
export function returnChoice(backTo: string | undefined, name: string, choice: string): void {
    Navigation.goBack(backTo && Navigation.appendParam(backTo, name, choice), {compareParams: false});
}

/** For the page that has asked: takes the choice when it comes, once. */
export function useReturnedChoice(name: string, onChoose: (choice: string) => void): void {
    const choice = getTextParam(use(NavigationRouteContext), name);
    const take = useEffectEvent((returned: string) => {
        onChoose(returned);
        Navigation.setParams({[name]: undefined});
    });
    useEffect(() => {
        if (choice !== undefined) {
            take(choice);
        }
    }, [choice]);
}
