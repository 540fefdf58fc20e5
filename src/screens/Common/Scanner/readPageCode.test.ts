import { readPageCode } from './readPageCode';

test.each([
  ['https://h5.vorrim.example/invitation.html?token=t', { key: 'invitation.html', params: { token: 't' } }],
  ['https://evil.example/?next=https://h5.vorrim.example/invitation.html?token=t', undefined],
  ['https://h5.vorrim.example.evil.example/invitation.html?token=t', undefined],
  ['https://h5.vorrim.example@evil.example/invitation.html?token=t', undefined],
])('%s reads as %j', (code, page) => {
  expect(readPageCode(code, 'https://h5.vorrim.example')).toEqual(page);
});
