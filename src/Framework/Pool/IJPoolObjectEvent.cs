namespace ROzuredura;

/// <summary>Makes the pools that an object needs, before the object's own pool is made.</summary>
public interface IJPoolCreator
{
    void Create_Pool();
}

public interface IJPoolObjectEvent
{
    void OnSpawnedBeforeEnable();
    void OnDespawned();
}

public interface IJPoolObjectEventAfterEnable
{
    void OnSpawnedAfterEnable();
}

public interface IJPoolObjectEventOnLifeTimeEnd
{
    void OnLifeTimeEnd();
}
