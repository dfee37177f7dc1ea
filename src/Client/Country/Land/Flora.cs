namespace Client.Country.Land;

/// <summary>The plants of a kind of ground.</summary>
/// <param name="Groves">Thick parts of woods, the usual one first.</param>
/// <param name="Edges">Their rims, and what stands alone.</param>
/// <param name="Small">Between them.</param>
/// <param name="Fields">The crops of farmers.</param>
/// <param name="Woodland">How much of the open land is wooded, 0 to 1.</param>
/// <param name="Farmland">How many of the places for fields are used, 0 to 1.</param>
internal sealed record Flora(string[] Groves, string[] Edges, string[] Small, string[] Fields, float Woodland, float Farmland)
{
    private static readonly Flora Gentle =
        new(["leafy grove", "leafy grove", "mixed grove"], ["leafy trees", "bushes"], ["bushes"], ["wheat", "cabbage", "meadow", "wheat"], 0.3f, 0.6f);

    /// <summary>The plants by the name of the ground.</summary>
    public static readonly IReadOnlyDictionary<string, Flora> All = new Dictionary<string, Flora>
    {
        ["Meadow"] = Gentle,
        ["Coast"] = Gentle with { Woodland = 0.25f, Farmland = 0.35f },
        ["Lake"] = Gentle with { Groves = ["mixed grove", "leafy grove"], Fields = ["cabbage", "meadow", "poppies"], Farmland = 0.45f },
        ["Hills"] = Gentle with { Fields = ["poppies", "meadow", "cabbage"], Farmland = 0.5f, Woodland = 0.25f },
        ["Pine"] = new(["fir grove"], ["fir trees", "bushes"], ["rocks", "bushes"], ["meadow"], 0.5f, 0.1f),
        ["Soot"] = new(["fir grove", "mixed grove"], ["fir trees", "heather"], ["heather", "rocks"], ["wheat", "cabbage"], 0.22f, 0.35f),
        ["Heath"] = new(["fir grove", "mixed grove"], ["fir trees", "heather"], ["heather", "heather", "rocks"], ["lavender", "meadow"], 0.2f, 0.25f),
        ["Alpine"] = new(["fir grove"], ["fir trees"], ["rocks", "bushes"], ["meadow"], 0.32f, 0.15f),
        ["Palm"] = new(["leafy grove", "palm grove"], ["palm grove", "bushes"], ["palm grove", "bushes"], ["cabbage", "poppies", "wheat"], 0.24f, 0.4f),
        ["Ash"] = new(["autumn grove"], ["autumn trees", "rocks"], ["rocks", "bushes"], ["lavender", "wheat"], 0.24f, 0.3f),
    };
}
