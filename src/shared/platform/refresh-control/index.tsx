/*
 * Hands on React Native's own control under the shared contract.
 */
import {RefreshControl as Native} from 'react-native';
import type {RefreshControl as Contract} from './types';

export type {RefreshControlProps} from './types';

export const RefreshControl: Contract = Native;
