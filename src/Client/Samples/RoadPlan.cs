/*
 * Carries an allowed road draft from Surveyor to its user, with the price at the first level.
 */
using Simulation.Configuration;
using Simulation.Roads.Rules;

namespace Client.Samples;

/// <summary>A road that the rules allow.</summary>
public sealed record RoadPlan(RoadDraft Draft)
{
    /// <summary>
    /// The scaled length is cut to a whole number before it is multiplied: 2.9 costs as much as 2.
    /// </summary>
    public int Price => (int)(Draft.Spline.Length * Parameters.Current.RoadLengthScale) * Parameters.Current.RoadLevelInfos[0].CumulativeCostKm;
}
