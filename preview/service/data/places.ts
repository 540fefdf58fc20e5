/** Where the phone is: the gate of the first project. */
export const position = { latitude: 30.2741, longitude: 120.1551 };
export const region = { province: '浙江省', city: '杭州市', area: '余杭区' };
export const address = '浙江省杭州市余杭区文一西路延伸段滨江花园三期工地';
