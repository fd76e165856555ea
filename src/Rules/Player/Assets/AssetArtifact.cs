namespace ROzuredura;

public sealed class AssetArtifact : AssetCountable;
