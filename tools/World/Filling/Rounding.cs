namespace World.Filling;

/// <summary>How worked-out numbers are rounded, so that prices read well.</summary>
public static class Rounding
{
    /// <summary>Halves go up.</summary>
    public static int Whole(decimal value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);

    /// <summary>Two leading digits stay: 44800 becomes 45000.</summary>
    public static int Nice(decimal value)
    {
        var unit = 10m;
        while (value >= unit * 100) unit *= 10;
        return (int)(Math.Round(value / unit, MidpointRounding.AwayFromZero) * unit);
    }

    public static QelTimespan Scaled(QelTimespan time, decimal factor) =>
        QelTimespan.FromMilliseconds((long)Math.Round(time.Milliseconds * factor / 100) * 100);
}
