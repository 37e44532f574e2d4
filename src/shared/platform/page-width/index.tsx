import {useWindowDimensions} from 'react-native';
import type {Scrolled as Contract, UsePageWidth} from './types';

/** A phone's scroll bars lie over the page. */
export const Scrolled: Contract = ({children}) => children;

export const usePageWidth: UsePageWidth = () => useWindowDimensions().width;
