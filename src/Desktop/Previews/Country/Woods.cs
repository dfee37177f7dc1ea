/*
 * Throws random points over the land and plants at those that pass the tests for noise, shore,
 * free room and height. A point that fails is dropped, not tried again, so the loop counts are
 * upper limits.
 */
using Art.Country;

namespace Desktop.Previews.Country;

/// <summary>Trees where nothing else is: thick in places, open in others, palms at the beach.</summary>
internal static class Woods
{
    public static void Plant(CountryBuilder country)
    {
        var land = country.Land;
        // A fixed seed gives the same woods each time. Later draws depend on which points pass, so
        // another limit below changes the trees after it too.
        var dice = new Random(11);
        for (int i = 0; i < 9000; i++)
        {
            float x = -125 + dice.NextSingle() * 250, z = -70 + dice.NextSingle() * 180;
            if (LandShape.Noise(x * 0.06f + 5, z * 0.06f + 5) < 0.52f || land.Shore(x, z) < 5 || land.Free(x, z) < 2.2f) continue;
            float y = land.Height(x, z);
            if (y > 7) continue;
            // Above 2.6 or beyond z = 45 only firs grow; elsewhere they are about 22 in 100.
            bool isFir = y > 2.6f || z > 45 || dice.NextDouble() > 0.78;
            country.Stand($"{(isFir ? "fir" : "tree")} {dice.Next(4)}", new(x, y - 0.1f, z), dice.NextSingle() * 6, 0.6f + dice.NextSingle() * 0.35f);
        }
        for (int i = 0; i < 450; i++)
        {
            float x = -110 + dice.NextSingle() * 120, z = -75 + dice.NextSingle() * 60;
            if (land.Shore(x, z) is > 2 and < 4 && land.Free(x, z) > 2) country.Stand("palm", new(x, land.Height(x, z), z), dice.NextSingle() * 6, 0.7f);
        }
    }
}
