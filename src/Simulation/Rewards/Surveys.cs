namespace Simulation.Rewards;

/// <summary>Questions to the player that pay a reward.</summary>
public static class Surveys
{
    public class Parameter
    {
        public string ID = "";
        public bool IsEnabled;
        public RewardParameters.RewardContainer RewardContainer = new();
        public string URLBase = "";
    }
}
