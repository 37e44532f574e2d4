/*
 * Shows one story above a row of tabs, with the open panel between them. StoryBrowser holds the
 * story, the panel and the background; ShownStory holds what belongs to one story, its args and
 * its logged calls. A choice in the list goes to the address and the state, a change in the
 * controls goes through the args to the canvas, and a call by the component comes back as a line
 * in the actions panel.
 */
import {useCallback, useMemo, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Typography} from '@/shared/ui/atoms';
import {Tabs} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';
import {putInAddress, storyInAddress} from './address';
import {backgrounds} from './backgrounds';
import {Canvas} from './canvas';
import {Controls} from './controls';
import {loggingCallbacks} from './logging-callbacks';
import type {Story} from './stories';
import {StoryList} from './story-list';

const tabs = (['stories', 'notes', 'controls', 'backgrounds', 'actions'] as const).map(panel => ({
  label: panel,
  value: panel,
}));

type Panel = (typeof tabs)[number]['value'];

/** One story at a time, and panels that choose it, tell of it and change what it is given. */
export const StoryBrowser = () => {
  const {palette} = useTheme();
  // Handed over uncalled, so React calls it for the first state and not at each drawing. It gives
  // null when the address names no story, and then the list is open from the start.
  const [story, setStory] = useState(storyInAddress);
  const [panel, setPanel] = useState<Panel | undefined>(story ? undefined : 'stories');
  const [background, setBackground] = useState<string>(backgrounds[0].value);
  // Kept the same between drawings, so the memoized StoryList isn't drawn again when the panel or
  // the background changes.
  const choose = useCallback((next: Story) => {
    putInAddress(next);
    setStory(next);
    setPanel(undefined);
  }, []);
  return (
    <View style={[styles.page, {backgroundColor: palette.background.primary}]}>
      {story && (
        <ShownStory
          key={`${story.file}/${story.name}`}
          story={story}
          panel={panel}
          background={background}
          onChangeBackground={setBackground}
        />
      )}
      {/* Hidden, it stays where it was left. */}
      <ScrollView
        style={[styles.list, panel !== 'stories' && styles.hidden]}
        contentContainerStyle={styles.panel}
      >
        <StoryList onChoose={choose} />
      </ScrollView>
      <Tabs
        type="secondary"
        isScrollable
        tabs={tabs}
        activeTabValue={panel}
        onPress={pressed => setPanel(pressed === panel ? undefined : pressed)}
      />
    </View>
  );
};

type ShownStoryProps = {
  story: Story;
  panel?: Panel;
  background: string;
  onChangeBackground: (colour: string) => void;
};

const ShownStory = ({story, panel, background, onChangeBackground}: ShownStoryProps) => {
  // Read from the story at mount only. The parent's key of file and name mounts this anew for
  // another story, so args and calls start afresh, while the background, held by the parent,
  // stays.
  const [args, setArgs] = useState(story.args);
  const [calls, setCalls] = useState<string[]>([]);
  // Kept the same while calls grow, which lets the memoized Canvas skip the drawing that a logged
  // call causes. New callbacks each time would send a component that calls as it draws round
  // without end.
  const callbacks = useMemo(
    () =>
      loggingCallbacks(story, call => {
        console.info(call); // beside what the component itself has to say
        // Builds on the state of the moment, since this callback outlives the drawing that made
        // it: appending to the calls of that drawing would lose earlier lines.
        setCalls(earlier => [...earlier, call]);
      }),
    [story],
  );
  // Each panel's element is made here but just the open one is mounted. Half-typed text in a
  // control is lost when the panel closes; the args stay, as they are held above.
  const panels = {
    notes: <Typography variant="text2">{`${story.name}\nsrc/${story.file}.stories.tsx`}</Typography>,
    controls: <Controls story={story} args={args} onChange={setArgs} />,
    backgrounds: (
      <Tabs
        type="secondary"
        isScrollable
        tabs={backgrounds.map(({name, value}) => ({label: name, value}))}
        activeTabValue={background}
        onPress={onChangeBackground}
      />
    ),
    actions: <Typography variant="text2">{calls.join('\n')}</Typography>,
  };
  return (
    <>
      <View style={[styles.canvas, {backgroundColor: background}]}>
        <Canvas story={story} args={args} callbacks={callbacks} />
      </View>
      {panel && panel !== 'stories' && (
        <ScrollView style={styles.canvas} contentContainerStyle={styles.panel}>
          {panels[panel]}
        </ScrollView>
      )}
    </>
  );
};

/**
 * The open list takes three parts of the height to the story's one, while any other panel shares
 * it evenly with the story. Hiding by display keeps the list mounted, and with it the search text.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  canvas: {flex: 1, overflow: 'hidden'},
  list: {flex: 3},
  hidden: {display: 'none'},
  panel: {padding: 16, gap: 16},
});
