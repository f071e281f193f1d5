import { AccessibilityInfo } from 'react-native';
import { foreground } from './foreground';
import { speech } from './speech';

test('whoever uses another app is told nothing', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockReturnValue();
  const state = jest.spyOn(foreground, 'state', 'get').mockReturnValue('background');
  speech.speak('The camera is gone');
  expect(announce).not.toHaveBeenCalled();

  state.mockReturnValue('active');
  speech.speak('The camera is back');
  // An iPhone would break off the announcement of the button that was pressed, or this one for it.
  expect(announce.mock.calls).toEqual([['The camera is back', { queue: true }]]);
});
