/*
 * Shows the notice with an id that can be changed, starting from 1, and two stories with a fixed
 * id.
 */
import type {ComponentProps} from 'react';
import {RecipeNotFound} from './recipe-not-found';

type Props = ComponentProps<typeof RecipeNotFound>;

export default {title: 'pages/RecipesList/RecipeNotFound', component: RecipeNotFound, args: {id: 1}};

export const RecipeNotFoundStory = (args: Props) => <RecipeNotFound {...args} />;
/**
 * Takes no args, so the controls do not affect it.
 */
export const NoFavouritesStory = () => <RecipeNotFound id={2} />;
export const NoProgramStory = () => <RecipeNotFound id={3} />;
