namespace ROzuredura;

public sealed class AssetBossTicket : AssetCountable;
