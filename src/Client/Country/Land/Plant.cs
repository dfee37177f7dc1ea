namespace Client.Country.Land;

/// <summary>Something that grows or lies in the country until somebody builds there.</summary>
/// <param name="Model">Its name.</param>
/// <param name="At">Where it stands.</param>
/// <param name="Heading">Degrees, clockwise from above.</param>
/// <param name="Scale">The scale of the model.</param>
/// <param name="Size">The ground that it covers across and along, as it stands at heading 0. Round things have only the first: their radius.</param>
public readonly record struct Plant(string Model, Vector3 At, float Heading, float Scale, Vector2 Size)
{
    public bool IsRound => Size.Y == 0;
}
