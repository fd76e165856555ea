/*
 * Grades the lines that the rules hand to their surroundings.
 */
namespace ROzuredura;

public enum LogLevel { Info, Warning, Error }
