using System.Numerics;

namespace ROzuredura.Engine.Effects;

/// <summary>What a picture of the world is taken with: a camera's, or a model view's in the interface.</summary>
internal readonly record struct CameraView(Matrix4x4 Matrix, Vector3 Eye, Vector3 Ahead, Vector2 Pixels);
