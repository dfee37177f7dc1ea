namespace Simulation.Roads;

/// <summary>What the end of a road can stick to while the player drags it.</summary>
public interface IRoadSnapTarget
{
    bool IsSnapped { get; }
    bool IsSnapValid();
    void OnSnapReceived(Vector3 from);
    void OnSnapReleased();
    int GetID();

    /// <summary>What else counts as the same place; none for a road as a whole.</summary>
    List<IRoadSnapTarget>? GetRelatedTargets();

    float GetColliderSize();
    bool HasLoadingStation();
}
