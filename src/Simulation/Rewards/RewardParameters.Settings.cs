using Newtonsoft.Json;

namespace Simulation.Rewards;

public static partial class RewardParameters
{
    /// <summary>How rewards grow with the player's level: a curve over the levels, from the least to the most for each currency.</summary>
    public class Settings
    {
        public IntMinMax CoinsMinMax = new(1, 20);
        public IntMinMax EventTicketsMinMax = new(1, 2);
        public IntMinMax FuelMinMax = new(1, 5);

        /// <summary>A curve in the file takes the place of this one; filling it would only add keys.</summary>
        [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
        public AnimationCurve LevelCurve = new(new Keyframe(0, 0), new Keyframe(1, 1));

        public IntMinMax LevelMinMax = new(0, 100);
        public IntMinMax NotesMinMax = new(1, 2);
    }

    public class ValueMinMax<T>
    {
        public T Max = default!;
        public T Min = default!;
    }

    public class IntMinMax : ValueMinMax<int>
    {
        public IntMinMax() { }

        public IntMinMax(int min, int max)
        {
            Min = min;
            Max = max;
        }
    }
}
