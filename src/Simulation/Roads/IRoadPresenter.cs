using Simulation.Collision;

namespace Simulation.Roads;

/// <summary>What the player sees of roads and junctions.</summary>
public interface IRoadPresenter
{
    /// <summary>How near the camera is, 0 to 1; a finger covers more road from farther away.</summary>
    float Zoom => 0;

    /// <summary>The player just built it.</summary>
    void Built(RoadData road) { }

    /// <summary>Its surface and width changed; stations and stops beside it follow.</summary>
    void LevelChanged(RoadData road) { }

    void BoosterStarted(RoadData road) { }
    void BoosterEnded(RoadData road) { }

    /// <summary>The things beside the road make room for what was built there, or come back.</summary>
    /// <param name="road">Where they stand.</param>
    /// <param name="animate">They grow in place of being there at once.</param>
    void SurroundingsChanged(RoadData road, bool animate) { }

    /// <summary>Other roads meet here now.</summary>
    void JunctionChanged(RoadJunctionData junction) { }

    /// <summary>A world has its borders, which are shown while the player builds.</summary>
    void BordersLoaded(List<Shape> outlines) { }
}
