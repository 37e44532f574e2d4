import {View} from 'react-native';
import {Button, type ButtonProps} from '../../molecules';
import {ActionPageTemplate, type ActionPageTemplateProps} from '../action-page-template';
import type {CaptionProps} from '../circle-over-card';

type ResultPageValues<Callback extends string> = Omit<ActionPageTemplateProps, 'children'> & {
  /** What stands on each button, from top to bottom, by the callback that it calls. The first one is red. */
  buttons?: Record<Callback, string | ButtonProps>;
};

/**
 * Makes a page of a picture, two texts and buttons. A title or subtitle that is only known later is given as a prop.
 *
 *     export const RoomCreateSuccess = resultPage({
 *       iconName: 'IconCheck',
 *       title: 'Комната создана',
 *       buttons: {onDone: 'Хорошо'},
 *     });
 */
export const resultPage =
  <Callback extends string = never>({buttons, ...page}: ResultPageValues<Callback>) =>
  ({title = page.title, subtitle = page.subtitle, ...callbacks}: ResultPageProps<Callback>) => (
    <ActionPageTemplate {...page} title={title} subtitle={subtitle}>
      {buttons && (
        <View style={{gap: 8, marginTop: page.isOuterTitle ? 0 : 16}}>
          {Object.entries<string | ButtonProps>(buttons).map(([callback, button], index) => (
            <Button
              key={callback}
              size="large"
              color={index ? 'secondary' : 'primary'}
              onPress={(callbacks as Record<string, () => void>)[callback]}
              {...(typeof button === 'string' ? {children: button} : button)}
            />
          ))}
        </View>
      )}
    </ActionPageTemplate>
  );

type ResultPageProps<Callback extends string> = Record<Callback, () => void> & CaptionProps;
