namespace Simulation.Contracts;

/// <summary>Sums up several contracts for a single sign.</summary>
public static class ContractUtility
{
    public const string COLORED_STRING_FORMAT = "<color=#{0}>{1}</color>";

    public enum State { None, Done, Failed, Pending, OnGoing }

    /// <summary>The state that needs the player most.</summary>
    public static State GetState(ContractStateCounts counts) => counts switch
    {
        { Done: > 0 } => State.Done,
        { Failed: > 0 } => State.Failed,
        { Pending: > 0 } => State.Pending,
        { OnGoing: > 0 } => State.OnGoing,
        _ => State.None,
    };

    /// <summary>The one whose time runs out first.</summary>
    public static InGameContract? GetViewed(IEnumerable<InGameContract?> contracts) =>
        contracts.OfType<InGameContract>().MinBy(contract => contract.RemainingTime.Milliseconds);

    public static Color GetEvaluatedColor(Gradient gradient, float t) => gradient.Evaluate(t);
    public static string GetTimeColoredString(Color color, string text) => string.Format(COLORED_STRING_FORMAT, color.ToString().TrimStart('#'), text);
}
