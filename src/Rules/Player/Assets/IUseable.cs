namespace ROzuredura;

/// <summary>An asset that is used when the player gets it and never lies in the wallet.</summary>
public interface IUseable
{
    void Use();
}
