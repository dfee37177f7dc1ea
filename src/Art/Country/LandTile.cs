using Engine.Drawing;

namespace Art.Country;

/// <summary>A square of ground, and the water over it where there is any.</summary>
public sealed record LandTile(Model? Land, Model? Sea);
