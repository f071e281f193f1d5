/*
 * Flattens React children and checks that they are of one component type, so that a fragment
 * around them makes no difference.
 */
import {
  Children,
  type ComponentType,
  Fragment,
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
} from 'react';

/** The children as one flat list: fragments opened, empty ones left out. */
export function removeFragments(children: ReactNode, list: ReactNode[] = []): ReactNode[] {
  // Children.forEach goes into lists but not into fragments, hence the recursion, which fills the
  // same list to keep the order.
  Children.forEach(children, child => {
    if (isValidElement<PropsWithChildren>(child) && child.type === Fragment) {
      removeFragments(child.props.children, list);
    } else if (child) list.push(child);
  });
  return list;
}

export function assertChildrenAreOfComponentType(
  children: ReactNode,
  type: ComponentType<never>,
  typeName = type.displayName || type.name,
): void {
  // The flat list holds no falsy child, so a stranger that is found is always truthy.
  const stranger = removeFragments(children).find(child => !isValidElement(child) || child.type !== type);
  if (stranger) throw new Error(`Child '${nameOf(stranger)}' is not type '${typeName}'`);
}

/**
 * Text names itself, a host element gives its tag, and a component its displayName or else its own
 * name.
 */
function nameOf(child: ReactNode): string {
  if (!isValidElement(child)) return String(child);
  if (typeof child.type === 'string') return child.type;
  return ('displayName' in child.type && String(child.type.displayName)) || child.type.name;
}
