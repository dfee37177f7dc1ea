using Engine.Scenes;
using Simulation.Model;
using Simulation.Players;

namespace Client.Sequences.Returning;

/// <summary>One thing that greets a player who comes back. Its object is active while it plays.</summary>
public abstract class BaseReturnExperienceElement : Component
{
    public ReturnExperienceHandler.RewardsCompleted? OnComplete { get; set; }

    protected static PlayerData Player => PlayerData.Client!;
    protected static SandboxData World => SandboxData.Client!;

    /// <summary>Whether it has anything to show now.</summary>
    public abstract bool IsSequenceValid();

    public void BeginSequence(bool filterRequests, bool disableCameraDragging, bool debug)
    {
        if (debug || IsSequenceValid()) Play(filterRequests, disableCameraDragging);
        else EndSequence();
    }

    /// <summary>In every frame while it plays.</summary>
    public virtual void DoSequence() { }

    /// <summary>Once for each beginning: a second end would skip the next element, or pay the player twice.</summary>
    public void EndSequence()
    {
        if (OnComplete is not { } complete || IsDestroyed) return;

        OnComplete = null;
        if (Object.ActiveSelf) Leave();
        Object.SetActive(false);
        complete();
        OnEnded();
    }

    public virtual void Refresh() { }
    public virtual void SetPending() { }
    public virtual void ReleasePending() { }

    protected abstract void Play(bool filterRequests, bool disableCameraDragging);

    /// <summary>Takes away what it has shown.</summary>
    protected virtual void Leave() { }

    /// <summary>After the chain has gone on, whether this has shown anything or not.</summary>
    protected virtual void OnEnded() { }
}
