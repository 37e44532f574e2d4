/*
 * Sets the limits that the support form applies.
 */
import type {AttachedFile} from '@/shared/ui/organisms';

export const MIN_TEXT_FIELD_LENGTH = 20;
export const MAX_TEXT_FIELD_LENGTH = 500;
export const MAX_FILES = 5;
/** Megabytes of all files together. */
export const MAX_FILES_SIZE = 10;
export const AVAILABLE_EXTENSIONS = ['jpg', 'png', 'jpeg', 'gif'];

/**
 * Sums sizes in bytes: exactly 10485760 still passes, one more does not.
 */
export const areTooLarge = (files: AttachedFile[]) =>
  files.reduce((sum, {size}) => sum + size, 0) > MAX_FILES_SIZE * 1024 * 1024;
