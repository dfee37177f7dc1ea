namespace Client.LiveEvents.Objectives;

/// <summary>One condition under which another objective joins a tile.</summary>
public abstract class ObjectiveMatchRule
{
    /// <param name="other">Wants to join.</param>
    /// <param name="count">So many are there before it.</param>
    public abstract bool Match(ObjectiveContents other, int count);

    public sealed class TypeMatchRule(string type) : ObjectiveMatchRule
    {
        public override bool Match(ObjectiveContents other, int count) => other.Type == type;
    }

    public sealed class PointMatchRule(int points) : ObjectiveMatchRule
    {
        public override bool Match(ObjectiveContents other, int count) => other.Points == points;
    }

    public sealed class CountMatchRule(int limit) : ObjectiveMatchRule
    {
        public const int NoLimit = -1;

        public override bool Match(ObjectiveContents other, int count) => limit < 0 || limit >= count;
    }
}
