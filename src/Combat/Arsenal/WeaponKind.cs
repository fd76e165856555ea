namespace ROzuredura;

/// <summary>How a weapon attacks. The last two only go on where the shot of another one ended.</summary>
internal enum WeaponKind { Spit, Volley, Slash, Lob, Breath, Swarm, Beam, Orb, Blast, Shards }
