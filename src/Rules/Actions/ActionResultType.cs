/*
 * How an action ended; Success is zero, so also the value before running.
 */
namespace ROzuredura;

public enum ActionResultType { Success, Fail, Error, WaitingResponse }
