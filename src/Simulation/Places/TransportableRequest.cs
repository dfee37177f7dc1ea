using Simulation.Configuration;
using Simulation.Model.Entities;

namespace Simulation.Places;

/// <summary>Somebody wants a number of units of one kind of cargo.</summary>
public sealed partial class TransportableRequest
{
    public Parameters.TransportableInfo TransportableInfo { get; set; } = HardCodedTransportable.NoTransportable;
    public RequestLength Length { get; set; }
    public int TargetCount { get; set; }
    public int CurrentCount { get; set; }

    /// <summary>The amount that was delivered last.</summary>
    public int LastLoad { get; private set; }

    /// <summary>Its reward has been paid.</summary>
    public bool IsCollected { get; set; }

    /// <summary>A vehicle serves it, or something was delivered.</summary>
    public bool IsActive { get; set; }

    public required SandboxDataChildFacility Facility { get; init; }

    /// <summary>Runs once, when the request is first seen complete.</summary>
    public Action? OnRequestCompleted { get; set; }

    /// <summary>A change that the player has paid for is on its way.</summary>
    public bool IsPending { get; set; }

    /// <summary>Only keeps a slot.</summary>
    public bool IsNone => TransportableInfo == HardCodedTransportable.NoTransportable;

    public int RemainingCount => Math.Max(0, TargetCount - CurrentCount);

    /// <summary>Reading it tells whoever waits for the request; so don't, where nobody should hear of it yet.</summary>
    public bool IsCompleted
    {
        get
        {
            if (IsNone || !(CurrentCount >= TargetCount || IsCollected)) return false;
            var onCompleted = OnRequestCompleted;
            OnRequestCompleted = null;
            onCompleted?.Invoke();
            return true;
        }
    }

    public bool UnClaimed => IsCompleted && !IsCollected;

    public void Fill(int count)
    {
        CurrentCount += count;
        LastLoad = count;
    }

    public static TransportableRequest Create(SandboxDataChildFacility facility, Serialized data) => new()
    {
        Facility = facility,
        TransportableInfo = Parameters.Current.TransportableInfos.GetValueOrDefault(data.Transportable) ?? HardCodedTransportable.NoTransportable,
        Length = data.Length,
        TargetCount = data.TargetCount,
        CurrentCount = data.CurrentCount,
        IsCollected = data.IsCompleted,
        IsActive = data.IsActive,
    };
}
