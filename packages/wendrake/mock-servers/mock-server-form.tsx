/*
 * Draws a url field for each schema that has a mock server, and stores what is typed at each
 * change.
 */
import {useWendrake} from '../core/use-wendrake';
import {Layout, TextInput} from '../kit';

export const MockServerForm = () => {
  const {wendrake, settings} = useWendrake();
  // `??` falls back to the schema's own domain only when none is kept, so a field that was emptied
  // stays empty.
  return wendrake.getSchemas().map(
    ({name, server}) =>
      server && (
        <Layout.Row key={name} spacing={{top: 1, bottom: 1}}>
          <TextInput
            label={`Mock server url for ${name}`}
            description={'Autosave enabled\nExample: http://localhost:3100'}
            inputMode="url"
            value={settings.servers[name]?.domain ?? server.domain}
            onChangeText={domain =>
              wendrake.updateMockServerSettings(name, current => ({...current, domain}))
            }
          />
        </Layout.Row>
      ),
  );
};
