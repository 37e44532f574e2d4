import type {ReactNode} from 'react';
import {FakeBackground, Icon, type IconProps} from '../../atoms';
import {useTheme} from '../../theme';
import {type CaptionProps, CircleOverCard} from '../circle-over-card';
import {PageTemplate} from '../page-template';
import {useResponsiveWidth} from './use-responsive-width';

export type ActionPageTemplateProps = CaptionProps & {
  iconName?: IconProps['name'];
  iconProps?: Partial<IconProps>;
  /** Whatever else is to stand in the circle. */
  iconNode?: ReactNode;
  /** Puts the title and the subtitle under the circle instead of in the card. */
  isOuterTitle?: boolean;
  children?: ReactNode;
};

/** The page of a result, a confirmation or a gate. */
export const ActionPageTemplate = ({
  iconName,
  iconProps,
  iconNode,
  ...frameProps
}: ActionPageTemplateProps) => {
  const {additional} = useTheme().palette.background;
  const getResponsiveWidth = useResponsiveWidth();
  return (
    <PageTemplate isScrollable backgroundVariant="primary">
      <FakeBackground color={additional} />
      <CircleOverCard
        {...frameProps}
        diameter={getResponsiveWidth(264)}
        picture={
          <>
            {iconName && <Icon name={iconName} size={getResponsiveWidth(138)} {...iconProps} />}
            {iconNode}
          </>
        }
      />
    </PageTemplate>
  );
};
