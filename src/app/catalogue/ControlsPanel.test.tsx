import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithTheme } from '@/ui/theme/renderWithTheme';
import { ControlsPanel } from './ControlsPanel';

test.each([
  ['arrowColor', 'colour'],
  ['PAGE_BACKGROUND', 'colour'],
  ['colorName', 'text'],
  ['startDate', 'date'],
  ['update', 'text'],
  ['DateFormat', 'text'],
])('"%s" gets a %s control', (name, kind) => {
  renderWithTheme(<ControlsPanel values={{ [name]: 'red' }} onChange={() => {}} />);
  expect({
    hasSwatch: screen.queryByTestId('swatch') !== null,
    hasPicker: screen.queryByText(`${name}: none`) !== null,
  }).toEqual({ hasSwatch: kind === 'colour', hasPicker: kind === 'date' });
});

test('a number stays one while it is typed, beside the other arguments', () => {
  const onChange = jest.fn();
  renderWithTheme(<ControlsPanel values={{ size: 1, text: 'Go' }} onChange={onChange} />);
  for (const typed of ['', '-', '-2']) fireEvent.changeText(screen.getByLabelText('size'), typed);
  expect(onChange.mock.calls).toEqual([[{ size: -2, text: 'Go' }]]);
});
