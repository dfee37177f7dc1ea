namespace Simulation.Roads;

/// <summary>A thing that the end of a road can stick to while the player drags it.</summary>
public interface IRoadSnapTarget
{
    bool IsSnapped { get; }
    bool IsSnapValid();
    void OnSnapReceived(Vector3 from);
    void OnSnapReleased();
    int GetID();

    /// <summary>The other things that count as the same place; none for a road as a whole.</summary>
    List<IRoadSnapTarget>? GetRelatedTargets();

    float GetColliderSize();
    bool HasLoadingStation();
}
