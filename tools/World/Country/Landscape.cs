namespace World.Country;

/// <summary>How the country looks from above. Only views need it; what blocks roads and buildings stands in the borders.</summary>
public sealed class Landscape
{
    /// <summary>Points are pairs of x and z.</summary>
    public List<float[]> Coast = [];

    public List<Outline> Islets = [];
    public List<Outline> Lakes = [];
    public List<Outline> Mountains = [];
    public List<River> Rivers = [];
    public List<Outline> Woods = [];
    public List<AreaLook> Areas = [];

    /// <summary>The colour of each cargo type.</summary>
    public Dictionary<string, string> GoodColours = [];

    /// <summary>The family of buildings that each facility type belongs to.</summary>
    public Dictionary<string, string> FacilityLooks = [];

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

        /// <summary>Where a road may cross.</summary>
        public List<float[]> Fords = [];
    }

    public sealed class AreaLook
    {
        public string Ground = "";

        /// <summary>Least x and z, greatest x and z.</summary>
        public float[] Bounds = [];

        /// <summary>Where the shield with the level stands while the area is closed.</summary>
        public float[] Marker = [];
    }
}
