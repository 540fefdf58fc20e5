import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import picture from '~/assets/icon_default_img.png';
import person from '~/assets/icon_defaultavatar.png';
import { Avatar } from './Avatar';

test('a missing or broken picture becomes the default one, until another is given', () => {
  const shown = () => screen.getByTestId('avatar').props.source;
  render(<Avatar testID="avatar" />);
  expect(shown()).toEqual(picture);
  screen.rerender(<Avatar testID="avatar" isAvatar src="https://f/old.jpg" />);
  expect(shown()).toEqual({ uri: 'https://f/old.jpg' });
  fireEvent(screen.getByTestId('avatar'), 'error');
  expect(shown()).toEqual(person);
  screen.rerender(<Avatar testID="avatar" isAvatar src="https://f/new.jpg" />);
  expect(shown()).toEqual({ uri: 'https://f/new.jpg' });
});

test('a circular one is round', () => {
  render(<Avatar testID="avatar" circular />);
  const { width, borderRadius } = StyleSheet.flatten(screen.getByTestId('avatar').props.style);
  expect(borderRadius).toBeGreaterThanOrEqual(width / 2);
});
