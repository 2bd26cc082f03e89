// `findBy…` and `waitFor` wait for one second by default, which is too short on a busy machine.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000 });
