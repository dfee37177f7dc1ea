using Simulation.Model.Entities;

namespace Simulation.Model;

/// <summary>What the player sees of the world's things, whatever their kind.</summary>
public interface IEntityPresenter
{
    /// <summary>A thing came into the world and wants its view.</summary>
    /// <param name="entity">The newcomer.</param>
    /// <param name="withOverlay">Also the icons over it. While the world loads, they come later, all at once.</param>
    void Created(SandboxDataChildEntity entity, bool withOverlay) { }

    /// <summary>The thing is about to leave the world; its view and overlay go.</summary>
    void Deleting(SandboxDataChildEntity entity) { }

    /// <summary>The icons over it must show something else.</summary>
    /// <param name="entity">The owner of the icons.</param>
    /// <param name="visibility">Also which of them are shown.</param>
    void OverlayChanged(SandboxDataChildEntity entity, bool visibility = false) { }

    /// <summary>Something changed that the icons over everything show.</summary>
    void AllOverlaysChanged() { }

    /// <summary>Arrows that point to cargo or customers may have to point elsewhere.</summary>
    void IndicatorsChanged() { }

    /// <summary>Something moved: which icon covers which may differ now.</summary>
    void OverlaysMoved() { }

    /// <summary>The selected thing is gone.</summary>
    /// <param name="withPanels">Also what the player had opened for it.</param>
    void SelectionLost(bool withPanels = false) { }

    /// <summary>Trees that it overlaps disappear.</summary>
    void ClearTrees(SandboxDataChildEntity entity) { }
}
