using Simulation.Configuration;
using Simulation.Contracts.Actions;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts;

/// <summary>A contract that was offered to the player.</summary>
public sealed partial class InGameContract : SandboxDataChild
{
    public bool IsAccepted { get; set; }
    public bool IsCollected { get; set; }

    /// <summary>The client waits for the server's yes. From the click on everything counts: the server will have said yes before it hears or sees it.</summary>
    public bool IsBeingAccepted { get; set; }

    /// <summary>A copy of the configured contract.</summary>
    public Parameters.Contract? Contract { get; set; }

    /// <summary>Progress never goes back.</summary>
    public int CompletedCount { get; set => field = Math.Max(field, value); }

    /// <summary>Which of the things that happen count for it.</summary>
    public InGameFilter? Filter { get; set; }

    /// <summary>When it was offered, then when it was accepted.</summary>
    public Timestamp Timestamp { get; set; }

    public int ID => Contract?.ID ?? 0;
    public int MaxCount => Contract?.CompletionCount ?? 0;

    /// <summary>0 to 1, a third for each star.</summary>
    public float Progress => Contract?.EvaluateProgress(CompletedCount) ?? 0;

    public QelTimespan RemainingTime =>
        Timestamp + TimeLimit - Timekeeper.CurrentPhysicsStamp is { IsPositive: true } remaining ? remaining : QelTimespan.Zero;

    /// <summary>A contract that is complete goes on counting while it has time.</summary>
    public bool IsCounting => IsAccepted ? !TimedOut() : IsBeingAccepted;

    private QelTimespan TimeLimit => Contract?.TimeLimit ?? QelTimespan.Zero;

    public static InGameContract Create(SandboxData sandbox, Serialized data) => new()
    {
        Sandbox = sandbox,
        IsAccepted = data.IsAccepted,
        IsCollected = data.IsCollected,
        Contract = data.Contract,
        CompletedCount = data.CompletedCount,
        Filter = data.Filter,
        Timestamp = data.Timestamp,
    };

    public string GetLocalizedName() => Contract?.GetLocalizedName() ?? "";
    public string GetLocalizedDesc() => Contract?.GetLocalizedDesc() ?? "";
    public bool IsCompleted() => CompletedCount >= MaxCount;
    public bool TimedOut() => !RemainingTime.IsPositive;
    public bool IsFinished() => TimedOut() || IsCompleted();

    /// <summary>The reward for the best star so far; none before the first one.</summary>
    public Parameters.ContractReward? GetReward() => Contract?.GetReward(CompletedCount);

    public bool AnyCompleted() => GetReward() is not null;
    public int CompletedRewardCount() => Contract?.CompletedRewardCount(CompletedCount) ?? 0;
    public bool IsRatingMet(Parameters.ContractRating rating) => CompletedCount >= rating.GetRequiredCount(MaxCount);

    public void AcceptContract(int index)
    {
        if (!IsAccepted) Sandbox.SendEvent.ContractAccepted(new() { Index = index });
    }

    public void CollectReward(int index)
    {
        if (!IsCollected && IsFinished()) Sandbox.SendEvent.ContractCollected(new() { Index = index });
    }

    /// <summary>Lets the time be up, whatever was left of it.</summary>
    public void Expire() => Timestamp = Timekeeper.CurrentPhysicsStamp - TimeLimit;
}
