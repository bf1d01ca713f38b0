import { createStackNavigator } from '@react-navigation/stack';

import type { RouteParams } from '../../services/navigation/routes';

/**
 * What both stacks are made of; groups of routes stand beside this file. They give their screens by functions: the module
 * of a screen runs when the screen is first opened.
 */
export const { Group, Navigator, Screen } = createStackNavigator<RouteParams>();
