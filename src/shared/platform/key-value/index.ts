/*
 * Keeps text through the global `localStorage` that the first import installs.
 */
import 'expo-sqlite/localStorage/install';
import {forgiving} from './forgiving';

export const keyValue = forgiving(() => localStorage);
