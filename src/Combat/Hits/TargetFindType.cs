/*
 * Tells CompBeHittable.Find whether to take the nearest candidate or a random one.
 */
namespace ROzuredura;

public enum TargetFindType { Closest, Random }
