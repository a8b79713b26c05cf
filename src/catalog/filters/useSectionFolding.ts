import { useState } from 'react';
import { useIsScreenReaderOn } from '../../platform/accessibility';
import type { FilterSection } from './filterSections';

const FIRST_ROWS = 7;

type Choices = Record<string, boolean>;

/** Sections begin open and short. With a screen reader they begin closed, and open whole. */
export function useSectionFolding(beforeChange: () => void) {
  const isReaderOn = useIsScreenReaderOn() ?? false;
  const [opened, setOpened] = useState<Choices>({});
  const [expanded, setExpanded] = useState<Choices>({});
  return {
    fold: ({ key, title, rows }: FilterSection) => {
      const isOpen = !title || (opened[key] ?? !isReaderOn);
      const isWhole = !title || (expanded[key] ?? isReaderOn);
      const shown = isWhole ? rows : rows.slice(0, FIRST_ROWS);
      return {
        key,
        title,
        isOpen,
        data: isOpen ? shown : [],
        /** The row that "View more" follows. */
        lastOfFirst: isWhole ? undefined : rows[FIRST_ROWS - 1],
      };
    },
    setOpen: (key: string, isOpen: boolean) => {
      beforeChange();
      setOpened({ ...opened, [key]: isOpen });
    },
    expand: (key: string) => {
      beforeChange();
      setExpanded({ ...expanded, [key]: true });
    },
  };
}
