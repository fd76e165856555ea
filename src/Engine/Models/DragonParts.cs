namespace ROzuredura.Engine;

public enum DragonHorns { None, Nubs, Curved, Swept, Ram, Antlers, Single, Crown }

public enum DragonEars { None, Fins, Long, Tufts, Leaves }

public enum DragonCrest { None, Spikes, Sail, Mane, Plates, Sprout, Flame }

public enum DragonWings { None, Bat, Feathers, Leaves, Fins, Double }

public enum DragonTail { Point, Spade, Club, Flame, Fin, Leaf, Tuft }

public enum DragonMuzzle { Round, Long, Beak, Snub }

public enum DragonPattern { Plain, Stripes, Spots, Saddle, Tips }

/// <summary>How the body is put together: on two legs, on four, without any, or all head; bent forward, under a shell, or like a bulb.</summary>
public enum DragonBuild { Upright, Crawler, Serpent, Ball, Wyvern, Bulwark, Bloom }

/// <summary>What light does on the skin: pearl, embers, water, moss.</summary>
public enum DragonSkin { None, Pearl, Ember, Wet, Moss }
