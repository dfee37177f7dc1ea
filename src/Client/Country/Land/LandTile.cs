using Engine.Drawing;

namespace Client.Country.Land;

/// <summary>A square of the country, so that what lies beside the view needn't be drawn.</summary>
/// <param name="Ground">None out at sea.</param>
/// <param name="Rock">Mountains, where there are any.</param>
/// <param name="Water">None inland.</param>
public sealed record LandTile(Mesh? Ground, Mesh? Rock, Mesh? Water);
