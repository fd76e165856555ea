/*
 * Names the stages of a chat connection, starting from the default, Uninitialized.
 */
namespace ROzuredura;

public enum ChatState { Uninitialized, Connecting, Connected, Disconnecting, Disconnected }
