type DateRequest = {
  /** A day, or a time of day: no more than that counts of the dates. */
  mode: 'date' | 'time';
  value: Date;
  minimumDate?: Date;
  maximumDate?: Date;
};

export type PickedImage = {uri: string; name: string /** Bytes. */; size: number; mime: string};

export type Pickers = {
  /** Android's dialog. Answers nothing when it is dismissed. */
  date(request: DateRequest): Promise<Date | undefined>;
  /** Photos of the phone's gallery, as JPEG where that loses nothing. None when the gallery is left without a choice. */
  images(options: {maxFiles: number}): Promise<PickedImage[]>;
};
