using Newtonsoft.Json.Linq;
using Simulation.Configuration;
using Simulation.Model;
using Simulation.Model.Entities;

namespace Simulation.Contracts;

/// <summary>A contract that was offered to the player.</summary>
public sealed partial class InGameContract : SandboxDataChild
{
    public bool IsAccepted { get; set; }
    public bool IsCollected { get; set; }

    /// <summary>A copy of the configured contract.</summary>
    public Parameters.Contract? Contract { get; set; }

    /// <summary>Progress never goes back.</summary>
    public int CompletedCount { get; set => field = Math.Max(field, value); }

    /// <summary>Which of the things that happen count for it; nobody asks yet, so it only travels along.</summary>
    public JToken? Filter { get; set; }

    /// <summary>When it was offered, then when it was accepted.</summary>
    public Timestamp Timestamp { get; set; }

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
}
