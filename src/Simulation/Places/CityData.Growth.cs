using Simulation.Configuration;
using Simulation.Contracts;
using Simulation.Contracts.Actions;
using Simulation.Events;

namespace Simulation.Places;

/// <summary>How a town grows with the experience that its requests bring.</summary>
public sealed partial class CityData
{
    private int _experience;

    public Parameters.CityLevelInfo LevelInfo { get; private set; }

    /// <summary>Since the town was founded.</summary>
    public int Experience
    {
        get => _experience;
        set
        {
            _experience = value;
            TryLevelUp();
        }
    }

    /// <summary>The way from this level to the next one, 0 to 1; 1 on the last level.</summary>
    public float GetRelativeXP() =>
        LevelInfo.NextLevel is { } next ? (Experience - LevelInfo.RequiredXP) / (float)(next.RequiredXP - LevelInfo.RequiredXP) : 1;

    /// <summary>One large gain may pass several levels; each is announced.</summary>
    public bool TryLevelUp()
    {
        if (LevelInfo.NextLevel is not { } next || Experience < next.RequiredXP) return false;

        LevelInfo = next;
        Level = next.Level;
        Sandbox.Player?.Events.Live?.ProgressCityUpgrade(Sandbox, Level);
        ContractManager.IncreaseContractProgress(Sandbox, new CityLevelUp(this));
        SandboxEventProcessor.TrackCityLevelUp(Sandbox, this);
        Presenters.Cities.LevelChanged(this);
        TryLevelUp();
        return true;
    }
}
