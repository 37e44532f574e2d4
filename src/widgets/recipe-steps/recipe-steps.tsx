import {Fragment} from 'react';
import {inOrder} from '@/entities/recipes';
import type {RecipeStepDescription} from '@/shared/api';
import {Typography} from '@/shared/ui/atoms';
import {RecipePhoto} from './recipe-photo';

/** All steps under one another. One alone is told without a number and a picture. */
export const RecipeSteps = ({descriptionList}: {descriptionList?: RecipeStepDescription[]}) => {
  const steps = inOrder(descriptionList);
  return steps.map((step, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: steps never move, and two may have the same number
    <Fragment key={index}>
      {steps.length > 1 && (
        <>
          <Typography variant="title1" mx={12} mb="8px">{`Шаг ${step.NumberStep ?? index + 1}`}</Typography>
          <RecipePhoto media={step.Media} />
        </>
      )}
      <StepText>{step.Description}</StepText>
    </Fragment>
  ));
};

export const StepText = ({children}: {children?: string}) => (
  <Typography variant="text1" mx={12} mt="8px" mb={24}>
    {children}
  </Typography>
);
