/**
 * Reports the server connection, keeping a failed first connection apart from a failed
 * reconnection.
 */
export const ws = {
  reconnected: 'Server connection has been established',
  reconnect: 'Establishing a connection to the server...',
  connectionFailed: 'Failed to connect to server',
  reconnectFailed: 'Failed to reconnect to the server',
};
