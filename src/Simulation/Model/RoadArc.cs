using Simulation.Roads;

namespace Simulation.Model;

/// <summary>A stretch of one road. It starts at the higher milepost when it runs against the road.</summary>
public readonly record struct RoadArc(RoadData Road, float FromMilepost, float ToMilepost);
