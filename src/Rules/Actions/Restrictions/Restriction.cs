namespace ROzuredura;

public abstract class Restriction;
