/*
 * Compares its Version with the simulation's each time it is enabled, and locks or frees the
 * button on the same object. After a change to Comparison or Version while enabled, ExecuteCheck
 * must be called.
 */
using Client.Interface.Tooltips;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Protocol;

namespace Client.Spare;

/// <summary>Locks the button beside it unless a version compares as asked with the simulation's.</summary>
public sealed class VersionLockedButton : Component
{
    public enum VersionComparison { EqualTo, LessThan, MoreThan, EqualOrLess, EqualOrMore, IsNot }

    public VersionComparison Comparison;
    public int Version;
    [Optional] public Image? LockedImage;

    /// <summary>
    /// Version stands on the left: with LessThan, a Version of 5 passes against a simulation at 6
    /// and fails at 5.
    /// </summary>
    public bool VersionCheck() => Comparison switch
    {
        VersionComparison.EqualTo => Version == SimulatorProtocol.SimulationVersion,
        VersionComparison.LessThan => Version < SimulatorProtocol.SimulationVersion,
        VersionComparison.MoreThan => Version > SimulatorProtocol.SimulationVersion,
        VersionComparison.EqualOrLess => Version <= SimulatorProtocol.SimulationVersion,
        VersionComparison.EqualOrMore => Version >= SimulatorProtocol.SimulationVersion,
        VersionComparison.IsNot => Version != SimulatorProtocol.SimulationVersion,
        _ => throw new ArgumentOutOfRangeException(nameof(Comparison)),
    };

    public void ExecuteCheck() => UpdateRelatedObjects(VersionCheck());

    public void UpdateRelatedObjects(bool state)
    {
        // True means unlocked. Tooltip and lock picture get the opposite, so they appear only on a
        // locked button; parts that are missing are skipped.
        Get<Button>()?.Interactable = state;
        Get<UITooltipTarget>()?.Enabled = !state;
        LockedImage?.Object.SetActive(!state);
    }

    protected override void OnEnabled() => ExecuteCheck();
}
