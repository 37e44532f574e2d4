import type {ReactNode} from 'react';

/** Surrounds all that a page scrolls. */
export type Scrolled = (props: {children?: ReactNode}) => ReactNode;

/** The room that a page has from side to side: the window's width, less a scroll bar that stands beside the page. */
export type UsePageWidth = () => number;
