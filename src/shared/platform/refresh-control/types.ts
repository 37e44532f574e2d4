import type {ComponentType} from 'react';
import type {RefreshControlProps} from 'react-native';

export type {RefreshControlProps} from 'react-native';

/** What a scroll view takes as its `refreshControl`: a pull from its top asks for a refresh. */
export type RefreshControl = ComponentType<RefreshControlProps>;
