/*
 * Shows the attached files, a button to attach more and a helper line, with a gap between them.
 * The list belongs to the parent: deleting and picking both hand a whole new list to `onChange`,
 * and the field changes once that comes back as `value`.
 */
import {Box, Typography} from '../../atoms';
import {Button, FilesFieldItem} from '../../molecules';
import {SeparatedElements} from '../../templates';
import {useTheme} from '../../theme';
import {type AttachedFile, attach} from './attach';

export type {AttachedFile} from './attach';

export type FilesFormFieldProps = {
  value?: AttachedFile[];
  maxFiles?: number;
  helperText?: string;
  onChange: (files: AttachedFile[]) => void;
  /** Asks the user for at most so many files. It may reject, as when the choice is cancelled. */
  openFilePicker: (options: {maxFiles: number}) => Promise<AttachedFile[]>;
};

export const FilesFormField = ({
  value = [],
  maxFiles = 5,
  helperText,
  onChange,
  openFilePicker,
}: FilesFormFieldProps) => {
  const {tertiary} = useTheme().palette.text;
  // With five allowed and three attached, two are free. At zero or below the button is not drawn,
  // so the file picker is never asked for nothing.
  const free = maxFiles - value.length;
  const pick = async () => {
    // A refused or cancelled choice changes nothing.
    const picked = await openFilePicker({maxFiles: free}).catch(() => []);
    // The picker's answer is cut and rid of copies by `attach`, even if it brings more than was
    // asked for.
    if (picked.length > 0) onChange(attach(value, picked, maxFiles));
  };
  return (
    <SeparatedElements separatorComponent={Gap}>
      {value.map(({uri, name, size}) => (
        <FilesFieldItem
          key={uri}
          uri={uri}
          name={name}
          size={size}
          onDelete={() => onChange(value.filter(file => file.uri !== uri))}
        />
      ))}
      {free > 0 && (
        <Button color="secondary" onPress={pick}>
          Прикрепить документ
        </Button>
      )}
      {helperText && (
        <Typography variant="caption1" color={tertiary}>
          {helperText}
        </Typography>
      )}
    </SeparatedElements>
  );
};

const Gap = () => <Box height={12} />;
