namespace ROzuredura.Engine;

/// <summary>The one large thing at the end of the way by which a place is remembered.</summary>
public enum Landmark
{
    GreatEgg, Windmill, BrokenBridge,
    LavaGate, BellTower, Anvil,
    StrandedShip, Lighthouse, ShellHouse,
    GiantTree, MushroomTown, TreeGate,
    Cup, BrokenMoon, Watcher, Airship, Skull,
}
