namespace ROzuredura;

public sealed class AssetEnergyWithAbility : AssetEnergy;
