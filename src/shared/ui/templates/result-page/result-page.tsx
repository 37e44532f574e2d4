import {ActionPageTemplate, type ActionPageTemplateProps} from '../action-page-template';
import type {CaptionProps} from '../circle-over-card';
import {type ButtonsByCallback, CallbackButtons, type Callbacks} from './callback-buttons';

type ResultPageValues<Callback extends string> = Omit<ActionPageTemplateProps, 'children'> & {
  buttons?: ButtonsByCallback<Callback>;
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
        <CallbackButtons
          buttons={buttons}
          callbacks={callbacks}
          style={{marginTop: page.isOuterTitle ? 0 : 16}}
        />
      )}
    </ActionPageTemplate>
  );

type ResultPageProps<Callback extends string> = Callbacks<Callback> & CaptionProps;
