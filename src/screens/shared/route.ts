import type { ComponentType } from 'react';

export interface RouteEntry {
  name: string;
  component: ComponentType;
  options: { headerShown: false; gestureEnabled?: false };
}

/** Swiping back would leave a step that must be finished or left by its own button. */
export const NO_SWIPE = { gestureEnabled: false } as const;

export const route = (name: string, component: ComponentType, options?: typeof NO_SWIPE): RouteEntry => ({
  name,
  component,
  options: { headerShown: false, ...options },
});
