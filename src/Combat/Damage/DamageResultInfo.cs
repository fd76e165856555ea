/*
 * Carries the outcome of one hit from DamageManager to its caller.
 */
namespace ROzuredura;

public readonly record struct DamageResultInfo(float finalDamage, bool isCritical);
