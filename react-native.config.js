/** Read by the tool that links the native packages. */
module.exports = {
  dependencies: {
    // Android is located through the host. The package would bring it a whole SDK, and the right to read the phone's state.
    'react-native-amap-geolocation': { platforms: { android: null } },
  },
};
