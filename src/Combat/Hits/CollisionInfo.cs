namespace ROzuredura;

/// <summary>One contact of a shot with a part, as seen on the camera's plane.</summary>
public readonly record struct CollisionInfo(float sqrDistance, CompBeHittable hitCompBeHittable, CompCollider hitCompCollider, Vector3 hitDirection);
