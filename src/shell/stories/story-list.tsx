/*
 * Lists the stories in groups by folder, narrowed by a search, and hands the pressed one to the
 * caller. The folders are worked out from the stories found, so one without a match has no
 * heading.
 */
import {memo, useState} from 'react';
import {Box, TouchableOpacity, Typography} from '@/shared/ui/atoms';
import {TextField} from '@/shared/ui/molecules';
import {type Story, stories} from './stories';

type Props = {onChoose: (story: Story) => void};

/** The stories by the folder that their titles name. */
export const StoryList = memo(({onChoose}: Props) => {
  const [wanted, setWanted] = useState('');
  // Looks in the titles, not in the export names. A blank search finds every story, as each title
  // includes the empty string.
  const found = stories.filter(({title}) => title.toLowerCase().includes(wanted.trim().toLowerCase()));
  const folders = [...new Set(found.map(folderOf))].sort();
  return (
    <>
      <TextField aria-label="Search" placeholder="Search" value={wanted} onChange={setWanted} />
      {folders.map(folder => (
        <Box key={folder}>
          <Typography variant="label">{folder}</Typography>
          {found
            .filter(story => folderOf(story) === folder)
            .map(story => (
              <Row key={`${story.file}/${story.name}`} story={story} onChoose={onChoose} />
            ))}
        </Box>
      ))}
    </>
  );
});

/**
 * 'Atoms/Button' gives 'Atoms/', and the row cuts off that length to show 'Button'. A title
 * without a slash gives -1 + 1 = 0, so its folder is empty and the row shows it whole.
 */
const folderOf = ({title}: Story) => title.slice(0, title.lastIndexOf('/') + 1);

const Row = ({story, onChoose}: Props & {story: Story}) => (
  <TouchableOpacity role="link" onPress={() => onChoose(story)} style={{paddingVertical: 8}}>
    <Typography variant="text2">{story.title.slice(folderOf(story).length)}</Typography>
    <Typography variant="caption1">{story.name}</Typography>
  </TouchableOpacity>
);
