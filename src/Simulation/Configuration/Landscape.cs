namespace Simulation.Configuration;

/// <summary>
/// The country as it was drawn: water, rock, woods and the look of each area. Places are pairs of x and z.
/// Only views need it; what blocks roads and buildings stands in the borders.
/// </summary>
public sealed class Landscape
{
    public const string AssetName = "Landscape";

    public List<float[]> Coast = [];
    public List<Outline> Islets = [];
    public List<Outline> Lakes = [];
    public List<Outline> Mountains = [];
    public List<River> Rivers = [];
    public List<Outline> Woods = [];

    /// <summary>Nothing grows on them.</summary>
    public List<Outline> Meadows = [];

    /// <summary>The looks of the areas, by number.</summary>
    public List<AreaLook> Areas = [];

    public static Landscape Load() =>
        ResourcesHelper.LoadAssetJson<Landscape>(AssetName) ?? throw new FileNotFoundException($"The country's outlines are missing: {AssetName}");

    public sealed class Outline
    {
        public string Name = "";
        public List<float[]> Points = [];
    }

    public sealed class River
    {
        public string Name = "";
        public float Width;
        public List<float[]> Line = [];

        /// <summary>Where roads may cross.</summary>
        public List<float[]> Fords = [];
    }

    public sealed class AreaLook
    {
        /// <summary>The plants or fields that cover it.</summary>
        public string Ground = "";

        /// <summary>Least x and z, greatest x and z.</summary>
        public float[] Bounds = [];

        /// <summary>Where the shield with its level stands while it is closed.</summary>
        public float[] Marker = [];
    }
}
