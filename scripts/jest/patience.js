// What a test waits for may take longer than the usual second on a busy machine.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 10_000 });
