/*
 * Draws a user, a group and an org as vector pictures in a view box of 32 by 32, which scale with
 * the space their parent gives them.
 */
import { Path, Svg } from 'react-native-svg';

// What an avatar shows of an owner of whom nothing is known but the kind.

const person = 'M16 6.5a5.5 5.5 0 0 1 0 11a5.5 5.5 0 0 1 0-11ZM4.5 33v-3.5a9 9 0 0 1 9-9h5a9 9 0 0 1 9 9V33Z';
/**
 * The bodies end at y 33, below the view box. The group's stroke, 1 wide, covers 32.5 to 33.5
 * there, so no line shows along the bottom.
 */
const leftMember =
  'M7.5 10.6a3.4 3.4 0 0 1 0 6.8a3.4 3.4 0 0 1 0-6.8ZM0 33V24.4a5 5 0 0 1 5-5h5a5 5 0 0 1 5 5V33Z';
const rightMember =
  'M24.5 10.6a3.4 3.4 0 0 1 0 6.8a3.4 3.4 0 0 1 0-6.8ZM17 33V24.4a5 5 0 0 1 5-5h5a5 5 0 0 1 5 5V33Z';
const middleMember =
  'M16 7.4a4.6 4.6 0 0 1 0 9.2a4.6 4.6 0 0 1 0-9.2ZM7 33V25a6.5 6.5 0 0 1 6.5-6.5h5A6.5 6.5 0 0 1 25 25V33Z';
const pennant = 'M4 3h1.5v1.2h1.5v23.6h-1.5v1.2h-1.5ZM8.2 6L29 14.5L8.2 23Z';

export function UserIcon() {
  return (
    <Svg viewBox="0 0 32 32" width="100%" height="100%">
      <Path fillRule="evenodd" d={person} fill="#85929E" />
    </Svg>
  );
}

/**
 * The order of the list is the order of drawing: the middle member comes last and covers the inner
 * edges of the other two.
 */
export function GroupIcon() {
  return (
    <Svg viewBox="0 0 32 32" width="100%" height="100%">
      {[leftMember, rightMember, middleMember].map(member => (
        <Path key={member} fillRule="evenodd" d={member} fill="#85929E" stroke="#45515E" strokeWidth={1} />
      ))}
    </Svg>
  );
}

export function OrgIcon() {
  return (
    <Svg viewBox="0 0 32 32" width="75%" height="75%">
      <Path fillRule="evenodd" d={pennant} fill="#E6F2FF" fillOpacity={0.4} />
    </Svg>
  );
}
