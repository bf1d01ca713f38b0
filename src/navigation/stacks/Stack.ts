import { createStackNavigator } from '@react-navigation/stack';

import type { RouteParams } from '../../services/navigation/routes';

/** The signed-in stack; its groups of routes stand beside this file. */
export const Stack = createStackNavigator<RouteParams>();
