import type { ReactNode } from 'react';

/** Lets a mouse move a sideways list. Phones know only fingers. */
export const MouseDrag = ({ children }: { children: ReactNode }) => children;
