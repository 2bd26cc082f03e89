import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';

import { keepMandatoryOnTop } from './keepMandatoryOnTop';

const routeNames = ['Tabs', 'Settings', 'Documents', 'PolicyConfirmation', 'Lock', 'Welcome', 'Logout'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const { navigate } = CommonActions;
const { push, replace, popToTop } = StackActions;

it.each([
  ['Tabs Lock', navigate('Documents'), 'Tabs Lock'],
  ['Tabs Lock', push('Documents'), 'Tabs Lock'],
  ['Tabs Welcome', navigate('Documents'), 'Tabs Welcome'],
  ['Tabs Documents', navigate('Lock'), 'Tabs Documents Lock'],
  ['Tabs Lock', replace('Welcome'), 'Tabs Welcome'],
  ['Tabs Welcome', navigate('Lock'), 'Tabs Welcome Lock'],
  ['Tabs Lock', navigate('Logout'), 'Tabs Lock Logout'],
  ['Tabs Welcome', popToTop(), 'Tabs'],
  ['Tabs Settings Logout', push('Documents'), 'Tabs Settings Logout'],
  ['Tabs Settings Logout', navigate('Tabs', undefined, { pop: true }), 'Tabs'],
  ['Tabs PolicyConfirmation', push('Documents'), 'Tabs PolicyConfirmation'],
  ['Tabs PolicyConfirmation', replace('Documents'), 'Tabs Documents'],
  ['Tabs PolicyConfirmation', navigate('Lock'), 'Tabs PolicyConfirmation Lock'],
  ['Tabs PolicyConfirmation', navigate('Logout'), 'Tabs PolicyConfirmation Logout'],
])('%s after %j is %s', (before, action, after) => {
  const router = StackRouter({});
  const routes = before.split(' ').map((name) => ({ name }));
  const state = router.getRehydratedState({ routes }, options);
  const next = keepMandatoryOnTop(router).getStateForAction(state, action, options);
  expect(next?.routes.map(({ name }) => name).join(' ')).toBe(after);
});
