/*
 * Presses a segment open and shut inside an accordion, and checks its content, its spoken label
 * and what its callback hears.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../text/Text';
import { Accordion } from './Accordion';
import { AccordionSegment } from './AccordionSegment';

test('a segment opens and closes, and tells what it was before', () => {
  const onToggled = jest.fn();
  render(
    <Accordion>
      <AccordionSegment title="Refunds" onToggled={onToggled}>
        <Text>Within five days</Text>
      </AccordionSegment>
    </Accordion>,
  );
  // The label names the next action, so finding it also proves which state the segment is in.
  const press = (label: string) => fireEvent.press(screen.getByLabelText(label));
  expect(screen.queryByText('Within five days')).toBeNull();
  press('Refunds, double tap to expand section');
  screen.getByText('Within five days');
  press('Refunds, double tap to close section');
  expect(screen.queryByText('Within five days')).toBeNull();
  expect(onToggled.mock.calls).toEqual([[false], [true]]);
});
